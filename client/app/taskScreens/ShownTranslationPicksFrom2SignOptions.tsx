/*
 * Stacks the sign options of the active task, each half as high as the room allows.
 */
import { View } from 'react-native';
import { cw } from '@/core/cw';
import { Task_Options } from '@/tasks/Task_Options';
import { getActiveTask } from './getActiveTask';
import { getAvailableLearnContentHeight } from './getAvailableLearnContentHeight';
import { getSignWidth } from './getSignWidth';
import { SignOption } from './SignOption';

/** Which of two signs means the word in the header? */
export function ShownTranslationPicksFrom2SignOptions() {
  // With 424 available and cw(24) being 24, each sign is 200 high. The gap between them takes
  // cw(7.5) of the reserve, and the rest stays free.
  const height = (getAvailableLearnContentHeight() - cw(24)) / 2;
  const options = getActiveTask(Task_Options).getOptions();
  return (
    <View style={{ alignItems: 'center' }}>
      {options.map((option, i) => (
        <SignOption
          key={option.getLU()?.getId()}
          option={option}
          options={options}
          width={getSignWidth(height)}
          height={height}
          marginTop={i ? cw(7.5) : undefined}
        />
      ))}
    </View>
  );
}
