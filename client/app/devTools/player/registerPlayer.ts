import { mayUseDevTools } from '@/core/mayUseDevTools';
import { registry } from '@/core/registry';

declare module '@/core/registry' {
  interface Registry {
    /** One step of the player. */
    pickClickable: () => void;
    welcomeAlgo: () => void;
    welcomePageAlgo: () => void;
    onboardingAlgo: () => void;
    hardReset: () => void;
    goToNextPageTesting: () => void;
    /** Answers the task on screen. */
    taskBunny: () => void;
    /** Answers the whole lesson, or leaves its last step. */
    lessonBunnyWholeThing: () => void;
    lessonBunny: () => void;
  }
}

const loadPlayer = () => import('./PlaythroughAlgo');
const loadReset = () => import('./hardReset');
const loadBunny = () => import('../harness/lessonBunny');

const entries = {
  pickClickable: loadPlayer,
  algo: loadPlayer,
  welcomeAlgo: loadPlayer,
  welcomePageAlgo: loadPlayer,
  onboardingAlgo: loadPlayer,
  hardReset: loadReset,
  hardResetAlgo: loadReset,
  goToNextPageTesting: () => import('./goToNextPageTesting'),
  taskBunny: loadBunny,
  lessonBunnyWholeThing: loadBunny,
  lessonBunny: loadBunny,
};

// Learners never need the code: these fetch it when they are called, and it takes their place.
for (const [name, load] of Object.entries(entries) as [keyof typeof entries, () => Promise<unknown>][]) {
  registry[name] = (...args: []) => void load().then(() => registry[name]!(...args));
}
registry.runSearchWordCommands = (text) => {
  // Whoever searches offline misses nothing.
  if (mayUseDevTools())
    import('./runSearchWordCommands').then(
      (module) => module.runSearchWordCommands(text),
      () => {},
    );
};
