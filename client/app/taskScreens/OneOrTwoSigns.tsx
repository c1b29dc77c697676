/*
 * Shows the sign of a teacher's question through the shared main box, or two signs side by side if
 * the task has a second unit. The pair gets its caption switches straight from the task.
 */
import { View } from 'react-native';
import { cw, getStandardWidth } from '@/core/cw';
import { Box } from '@/signs/Box';
import { Task_Options } from '@/tasks/Task_Options';
import { getActiveTask } from './getActiveTask';
import { getSizeParams } from './getSizeParams';
import { MainLuBox } from './MainLuBox';

/**
 * Taken off the standard width before it is halved, so that both boxes and the gap fill it
 * exactly.
 */
const GAP = 7.5;

/** What a teacher's question is about. */
export function OneOrTwoSigns() {
  const task = getActiveTask(Task_Options);
  if (!task.getSecondaryLu()) return <MainLuBox />;
  return (
    <View style={{ flexDirection: 'row' }}>
      {[task.getLu1(), task.getLu2()].map((unit, i) => (
        <Box
          key={unit?.getId()}
          languageUnit={unit}
          width={(getStandardWidth() - cw(GAP)) / 2}
          height={getSizeParams().getHeightMainSign()}
          marginLeft={i ? cw(GAP) : undefined}
          addGreyOutline
          showCaption={task.getIfToShowMainLuCaptions()}
          showCaptionOnSubmit={task.getIfToShowMainLuCaptionsOnSubmit()}
        />
      ))}
    </View>
  );
}
