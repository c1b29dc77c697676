import { gState } from '@/core/gState';

/** Adds a press to what error reports tell: "TxtOpn Hallo <LessonPage>". */
export const logTaskPress = (what: string): void =>
  void gState.buttonPressHistory.push(`${what} <${gState.activePage}>`);
