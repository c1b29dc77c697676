/*
 * Puts a given step into gState for as long as the popup is mounted, because the header and
 * content components read their step from there. The step that was active is kept and put back on
 * unmount. onlyShows stops MainLearnContent from recording the step as shown.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import type { LearnElement } from '@/engine/LearnElement';
import { showElement } from '@/engine/showElement';
import { calculateSizeParams } from '@/taskScreens/calculateSizeParams';
import { HeaderOfLearnContent } from './HeaderOfLearnContent';
import { MainLearnContent } from './MainLearnContent';

/** Shows a step by itself. The lesson under the popup gets its own step back afterwards. */
export function LearnContentInPopup({ element }: { element: LearnElement }) {
  // Runs during the first render, before the children are drawn, so they already find the new
  // step. An effect would come too late for their first drawing.
  const [before] = useState(() => replaceStep(element));
  // The cleanup restores the earlier step; null is passed if there was none.
  useEffect(() => () => void replaceStep(before), []);
  return (
    <View style={{ backgroundColor: 'white' }}>
      <HeaderOfLearnContent />
      <MainLearnContent onlyShows />
    </View>
  );
}
// Runs on import, which is why LearnContent imports this module without using a name from it.
registry.LearnContentInPopup = LearnContentInPopup;

/** Returns what was there. */
function replaceStep(element: LearnElement | null): LearnElement | null {
  // The return value below covers neither of these kinds, so they are refused before gState is
  // touched.
  if (element?.objectType === 'ChatStep' || element?.objectType === 'ConversationStep') throw new Error('bcd8956ecc');
  // Has to be read before showElement replaces the step. The sizes are worked out after it, for
  // the step now active.
  const { activeInstruction, activeLessonInfoScreen, activeTask, activeFlowScreen } = gState;
  showElement(element);
  calculateSizeParams();
  return activeInstruction ?? activeLessonInfoScreen ?? activeTask ?? activeFlowScreen;
}
