/*
 * Draws the two options of the active task as boxes of equal size. The task type decides between
 * pictures and signs, and pictures may in turn give way to words. The words are worked out
 * beforehand for both options together, because getReplacementTexts takes the whole list.
 */
import { View } from 'react-native';
import { cw, getStandardWidth } from '@/core/cw';
import { report } from '@/core/report';
import { Box } from '@/signs/Box';
import { Task_Options } from '@/tasks/Task_Options';
import type { AnyTaskTypeName } from '@/tasks/taskTypes';
import { withoutNote } from '@/tasks/withoutNote';
import { transText } from '@/texts/transText';
import { getActiveTask } from './getActiveTask';
import { getHotkeys } from './getHotkeys';
import { getReplacementTexts } from './getReplacementTexts';
import { getSizeParams } from './getSizeParams';

/**
 * Used only for the check below: another type is reported, but its options are still drawn as
 * signs.
 */
const typesWithSigns = new Set<AnyTaskTypeName>([
  'SEE_IMAGE_PICK_FROM_2_SIGN_OPTIONS',
  'SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS',
  'SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS',
]);

/** Two pictures or signs side by side, to choose from. */
export function BoxOptions() {
  const task = getActiveTask(Task_Options);
  const options = task.getOptions();
  // The layout depends on exactly two: each box gets half the width left after a gap of cw(10), so
  // 375 with a gap of 10 gives 182.5 each.
  if (options.length !== 2) throw new Error('86329164f9');
  const arePictures = task.getTaskType() === 'SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS';
  if (!arePictures && !typesWithSigns.has(task.getTaskType())) report('4fe4eda427');
  // Words can replace pictures only; for signs this is false whatever the task says.
  const areTexts = arePictures && task.getIfToReplaceIllustrationWithText();
  // An option without a language unit or replacement text yields an empty string. For signs the
  // words are not used as name or caption: the name is built from the position, counted from 1.
  const words = options.map((option) =>
    areTexts ? withoutNote(option.getLU()?.getIllustrationReplacementText() ?? '') : option.getShownText(),
  );
  return (
    <View
      style={{ flexDirection: 'row', justifyContent: 'space-between', width: getStandardWidth(), marginTop: cw(8) }}
    >
      {options.map((option, i) => (
        <Box
          key={option.getLU()?.getId()}
          isOption
          option={option}
          languageUnit={option.getLU()}
          width={(getStandardWidth() - cw(10)) / 2}
          height={getSizeParams().getHeightOptionRows()}
          name={arePictures ? words[i] : transText('Sign [n]', i + 1)}
          caption={arePictures ? words[i] : undefined}
          hotkeys={getHotkeys(i + 1)}
          showLuIllustration={arePictures}
          // A patch of colour has its name under it even where words stand for the pictures.
          showCaption={task.getIfToShowOptionCaptions() && !(areTexts && !option.getLU()?.getIllustrationColor())}
          showCaptionOnSubmit={task.getIfToShowOptionCaptionsOnSubmit() && !areTexts}
          captionsAreInGloss={task.getIfOptionCaptionsAreInGloss()}
          {...(areTexts && getReplacementTexts(words))}
        />
      ))}
    </View>
  );
}
