/*
 * Draws the sign options of the active task as rows of square boxes, each half the standard width
 * less the gap.
 */
import { View } from 'react-native';
import { cw, getStandardWidth } from '@/core/cw';
import { Task_Options } from '@/tasks/Task_Options';
import { getActiveTask } from './getActiveTask';
import { SignOption } from './SignOption';

const GAP = 7.5;

/** Which of four signs means the word in the header? */
export function ShownTranslationPicksFrom4SignOptions() {
  const task = getActiveTask(Task_Options);
  const side = (getStandardWidth() - cw(GAP)) / 2;
  // A task without rows renders nothing. The first row has the top margin too, which sets it off
  // from what stands above.
  return task.getOptionRows()?.map((row, i) => (
    <View key={i} style={{ flexDirection: 'row', justifyContent: 'center', marginTop: cw(GAP) }}>
      {row.map((option, j) => (
        <SignOption
          key={option.getLU()?.getId()}
          option={option}
          options={task.getOptions()}
          width={side}
          height={side}
          marginLeft={j ? cw(GAP) : undefined}
        />
      ))}
    </View>
  ));
}
