/*
 * Lines up the segments of the word in one row and shrinks them together if they would be wider
 * than the screen.
 */
import { View } from 'react-native';
import { cw, getStandardWidth } from '@/core/cw';
import { fs } from '@/core/fs';
import { Task_Spell } from '@/tasks/Task_Spell';
import { getStrLengthEstimation } from '@/texts/getStrLengthEstimation';
import { getActiveTask } from './getActiveTask';
import { SpellAnswerElement } from './SpellAnswerElement';

/** The word being spelled. */
export function SpellAnswerSection({ marginTopCW }: { marginTopCW: number }) {
  const segments = getActiveTask(Task_Spell).getSegmentArr();
  // Letters count with their estimated width, the others with the cw(28) that a hole takes up. A
  // total of 400 on a width of 300 gives a scale of 0.75; a shorter word stays at 1.
  const width = segments.reduce(
    (sum, segment) => sum + (segment.str ? getStrLengthEstimation(segment.str, 'normal', fs(15)) : cw(28)),
    0,
  );
  return (
    <View style={{ flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center', marginTop: marginTopCW }}>
      {segments.map((segment, i) => (
        <SpellAnswerElement key={i} segment={segment} sf={Math.min(1, getStandardWidth() / width)} />
      ))}
    </View>
  );
}
