/*
 * Builds a screen with a random text of the wanted kind that is not yet in the caller's set, and
 * adds it there. The caller must pass the same set each time for repeats to be avoided. Once all
 * texts of a kind were shown, the whole set is emptied, including anything of the other kind.
 */
import { pickRandom } from '@/tasks/pickRandom';
import type { TextId } from '@/texts/TextId';
import { transText } from '@/texts/transText';
import { FlowScreen } from './FlowScreen';

/**
 * The keys double as the type of the resulting FlowScreen.
 */
const texts: Record<'WELL-DONE' | 'PEP-TALK', TextId[]> = {
  'WELL-DONE': [
    'Awesome! You’re working hard and learning new words!',
    'Super impressive!',
    'Amazing! [n] in a row!',
    'Outstanding! [n] in a row!',
    'You’re getting good at this!',
    'You worked hard and got [n] right in a row!',
    'You’re the best!',
    'Good effort!',
  ],
  'PEP-TALK': [
    'Don’t give up!',
    'Don’t worry! Mistakes help you learn.',
    'Even when you’re wrong, you’re still learning!',
    'Mistakes are the best way to learn!',
    'You can do it!',
  ],
};

/** One of several texts. None comes again before all were shown; `shown` remembers them. */
export function makeEncouragement(type: keyof typeof texts, shown: Set<string>, streak?: number): FlowScreen {
  const all = texts[type];
  if (all.every((text) => shown.has(text))) shown.clear();
  const text = pickRandom(all.filter((candidate) => !shown.has(candidate)));
  shown.add(text);
  return new FlowScreen({ type, text: transText(text, streak) });
}
