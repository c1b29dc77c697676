/*
 * Lays out a matching task as two columns of square boxes, numbered signs on the left and pictures
 * or replacement texts on the right. Both columns are built by the same function, which hands each
 * box its match option and passes the column's remaining props on to it. The whole is drawn again
 * when the answer is submitted.
 */
import { View } from 'react-native';
import { cw, getStandardWidth } from '@/core/cw';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { Box } from '@/signs/Box';
import type { BoxProps } from '@/signs/BoxProps';
import { getIfLuIllustrationHasNoCaptions } from '@/tasks/luIllustrationDisplayParams';
import type { MatchOption } from '@/tasks/MatchOption';
import { Task_Match } from '@/tasks/Task_Match';
import { transText } from '@/texts/transText';
import { getActiveTask } from './getActiveTask';
import { getAvailableLearnContentHeight } from './getAvailableLearnContentHeight';
import { getReplacementTexts } from './getReplacementTexts';

/** Two signs on the left, their meanings on the right. */
export class MatchSignsWithImages extends SubComponent {
  override subTo: Events = 'Task-answer was submitted';

  override render() {
    const task = getActiveTask(Task_Match);
    const signs = task.getLeftSideOptions();
    const pictures = task.getRightSideOptions();
    // Two options with the same unit on one side could not be told apart, and their boxes would
    // share a key. The check also fails if both options are missing, as undefined equals
    // undefined.
    if (signs[0]?.lu === signs[1]?.lu) throw new Error('h74c0g3sd0');
    if (pictures[0]?.lu === pictures[1]?.lu) throw new Error('8d2h8se72i');
    const units = pictures.map((option) => option.getLU());
    // Replacement texts switch the captions off. With real pictures, captions appear as soon as
    // one of the units is not listed as having none.
    const isText = task.getIfToReplaceIllustrationWithText();
    return (
      <View style={{ flexDirection: 'row', justifyContent: 'center' }}>
        <Column options={signs} showCaptionOnSubmit />
        <Column
          options={pictures}
          marginLeft={cw(12)}
          showLuIllustration
          showCaption={!isText && !units.every(getIfLuIllustrationHasNoCaptions)}
          {...(isText && getReplacementTexts(units.map((unit) => unit.getIllustrationReplacementText() ?? '')))}
        />
      </View>
    );
  }
}

/**
 * `marginLeft` is taken out of the props so that it moves the column and not each box in it.
 */
function Column({ options, marginLeft, ...props }: BoxProps & { options: MatchOption[] }) {
  // Two sides and the cw(12) between the columns fill the smaller of height and width. With 300
  // pixels there and 12 for the gap, a side is 144.
  const side = (Math.min(getAvailableLearnContentHeight(), getStandardWidth()) - cw(12)) / 2;
  return (
    <View style={{ marginLeft }}>
      {options.map((option, i) => (
        <Box
          key={option.getLU().getId()}
          languageUnit={option.getLU()}
          name={props.showLuIllustration ? undefined : transText('Sign [n]', i + 1)}
          width={side}
          height={side}
          marginTop={i ? cw(28) : undefined}
          largerBorderRadius
          isPartOfMatchingTask
          matchOption={option}
          captionsAreInGloss={false}
          {...props}
        />
      ))}
    </View>
  );
}
