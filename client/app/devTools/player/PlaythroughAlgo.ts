import { gState } from '@/core/gState';
import { logToDevConsole } from '@/core/logToDevConsole';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { settings } from '@/core/settings';
import { sleep } from '@/core/sleep';
import { goPage } from '@/navigation/goPage';
import { fillEmptyFields } from './fillEmptyFields';
import { mayPlay } from './mayPlay';
import { isLessonOnScreen, playLessonOnScreen } from './playLessonOnScreen';

declare module '@/core/registry' {
  interface Registry {
    playthroughAlgo: PlaythroughAlgo;
  }
}

const MS_BETWEEN_STEPS = 200;
const PAUSE_MS = 300;
const PAUSE_AFTER_LESSON_STEP_MS = 1000;
const MS_UNTIL_PAGE_IS_COMPLETE = 700;
const LONGEST_WAIT_MS = 15_000;
const LEAVE_LESSON_PROBABILITY = 0.005;
/** Most pages have few ways on and much else to press. */
const wayOn = /^(Button|Mobile navbar) /;
const WAY_ON_RATE = 10;

/** These lead out of the app or to what isn't for learners, or delete the account. */
const leftAlone = /^(Dev|ConsoleView)|^Button Yes$|^ProfilePageItem (Terms|Privacy|Show test)/;

/** Lets the app play itself at random, as a tester who taps through it and wants to see everything. */
export class PlaythroughAlgo {
  active = false;
  /** How long it has been on each page. */
  private secondsByPage = new Map<string, number>();
  /** Where a press led last, by page and label. */
  private targetByPress = new Map<string, string>();
  private lastPress?: string;
  /** Since when there has been nothing to do. */
  private msStuck?: number;
  private msLastStep = 0;

  algo = async (page?: string): Promise<void> => {
    if (!(await mayPlay())) return;
    if (page) goPage(page);
    this.algoStep();
  };

  welcomeAlgo = (): Promise<void> => this.algo('WelcomePage');

  algoStep = (): void => {
    if (settings.playthroughTurnedOff) return;
    // Nobody is there to confirm alerts.
    gState.playthroughMode = true;
    this.pickClickable();
    setTimeout(this.algoStep, MS_BETWEEN_STEPS);
  };

  /** One step. What fails in it is reported, and the next one goes on from there. */
  pickClickable = async (): Promise<void> => {
    if (this.active) return;
    this.active = true;
    try {
      await this.takeStep();
    } catch (error) {
      report('pickClickable', error);
    }
    this.active = false;
  };

  private async takeStep(): Promise<void> {
    this.lookWhereItIs();
    const isPageComplete = Date.now() - (gState.pageHistoryMs.at(-1) ?? 0) >= MS_UNTIL_PAGE_IS_COMPLETE;
    await sleep(PAUSE_MS);
    if (!isPageComplete) return;
    if (answerPopup() || (await fillEmptyFields())) return;
    if (isLessonOnScreen() && Math.random() >= LEAVE_LESSON_PROBABILITY) {
      this.msStuck = undefined;
      await playLessonOnScreen();
      await sleep(PAUSE_AFTER_LESSON_STEP_MS);
    } else this.pressSomething();
  }

  private lookWhereItIs(): void {
    const page = gState.activePage;
    const now = Date.now();
    if (this.msLastStep) this.secondsByPage.set(page, this.getSeconds(page) + (now - this.msLastStep) / 1000);
    this.msLastStep = now;
    if (this.lastPress) this.targetByPress.set(this.lastPress, page);
    this.lastPress = undefined;
  }

  private pressSomething(): void {
    const weights = Object.keys(gState.clickables).map((label) => [label, this.getWeight(label)] as const);
    logToDevConsole('Labels:');
    for (const [label, weight] of weights) logToDevConsole(`- ${label} [${weight}]`);
    let rest = Math.random() * weights.reduce((total, [, weight]) => total + weight, 0);
    const drawn = weights.find(([, weight]) => (rest -= weight) < 0);
    if (!drawn) {
      this.leaveDeadEnd();
      return;
    }
    const [label] = drawn;
    logToDevConsole(`Clicking: ${label}`);
    this.lastPress = getPress(label);
    this.msStuck = undefined;
    gState.clickables[label]!();
  }

  /** A page may still be loading. */
  private leaveDeadEnd(): void {
    this.msStuck ??= Date.now();
    if (Date.now() - this.msStuck < LONGEST_WAIT_MS) return;
    this.msStuck = undefined;
    report('8d94c1c4d4', gState.activePage);
    goPage('HomePage');
  }

  private getSeconds = (page: string): number => this.secondsByPage.get(page) ?? 0;

  /** What leads to pages where it was least comes first. Most of what it hasn't tried yet stays on the page. */
  private getWeight(label: string): number {
    if (!gState.clickables[label] || leftAlone.test(label)) return 0;
    const target = this.targetByPress.get(getPress(label)) ?? gState.activePage;
    const rate = wayOn.test(label) ? WAY_ON_RATE : 1;
    return rate / (1 + this.getSeconds(target)) ** 3;
  }
}

const getPress = (label: string) => `${gState.activePage} ${label}`;

/** Either button may be the one that goes on. Returns whether there was one: no finger reaches what lies behind. */
function answerPopup(): boolean {
  const box = gState.popupBoxObj;
  const press = (Date.now() % 2 && box?.getButton2OnPress()) || box?.getButton1OnPress();
  press?.();
  return !!press;
}

const playthroughAlgo = new PlaythroughAlgo();
registry.playthroughAlgo = playthroughAlgo;
registry.pickClickable = playthroughAlgo.pickClickable;
registry.algo = playthroughAlgo.algo;
registry.welcomeAlgo = playthroughAlgo.welcomeAlgo;
registry.welcomePageAlgo = playthroughAlgo.welcomeAlgo;
registry.onboardingAlgo = playthroughAlgo.welcomeAlgo;
