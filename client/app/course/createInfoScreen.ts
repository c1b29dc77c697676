import type { InfoScreenEntry } from '@/curriculum/contentTypes';
import { LessonInfoScreen } from './LessonInfoScreen';

/** An info screen whose signs are all there. */
export function createInfoScreen(entry: InfoScreenEntry): LessonInfoScreen {
  const screen = new LessonInfoScreen(entry);
  screen.getSignsToShow();
  return screen;
}
