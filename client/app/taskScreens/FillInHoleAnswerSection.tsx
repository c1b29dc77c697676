/*
 * Shows the gloss of the active fill-in task as one row: the words before the hole, the hole or
 * the option standing in it, and the words after. Whether the option is the learner's or the
 * correct one depends on a prop. A single scale, computed from the task's words and options,
 * shrinks text, gaps, button and empty bar together. The section listens for answer-state changes,
 * so a new pick is drawn at once.
 */
import { View } from 'react-native';
import { cw, getStandardWidth } from '@/core/cw';
import { fs } from '@/core/fs';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { Task_GlossHole } from '@/tasks/Task_GlossHole';
import { getStrLengthEstimation } from '@/texts/getStrLengthEstimation';
import { StyledText } from '@/view/StyledText';
import { getActiveTask } from './getActiveTask';
import { EMPTY_HOLE } from './SpellAnswerElement';
import { TextOption } from './TextOption';

interface Props {
  marginTopCW: number;
  /** Instead of the learner's. */
  showCorrectOption?: boolean;
}

const FONT = 16;
const HOLE = 60;
const GAP = 10;
const FRAME_WITH_MARK = 33;

/** The signs of a sentence, with the picked one in its hole. */
export class FillInHoleAnswerSection extends SubComponent<Props> {
  override subTo: Events = 'Task answer-state was changed';

  override render() {
    const { marginTopCW, showCorrectOption } = this.props;
    const task = getActiveTask(Task_GlossHole);
    // The text is cut at '[]'. If the marker is missing, all words land in `before` and `after`
    // stays empty; an empty side renders no text.
    const [before = '', after = ''] = task
      .getGlossTextWithHole()
      .split('[]')
      .map((text) => text.trim());
    const option = showCorrectOption ? task.getCorrectOption() : task.getSelectedOption();
    const scale = getScale(task, before + after);
    const text = (words: string) => (
      <StyledText text={words} style={{ fontFamily: 'normal', fontSize: fs(FONT) * scale, color: '#011E2B' }} />
    );
    return (
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'center',
          height: cw(40),
          marginTop: cw(marginTopCW),
          gap: cw(GAP) * scale,
        }}
      >
        {!!before && text(before)}
        {option ? (
          <TextOption key={option.getText()} option={option} sf={scale} marginLeft={0} marginRight={0} />
        ) : (
          <View style={{ width: fs(HOLE) * scale, height: 3, marginTop: fs(FONT), backgroundColor: EMPTY_HOLE }} />
        )}
        {!!after && text(after)}
      </View>
    );
  }
}

const SHRINK = 0.95;
const MOST_SHRINKS = 10;

/** Small enough for the longest word that can be picked, so that no pick changes it. */
function getScale(task: Task_GlossHole, words: string): number {
  const measure = (text: string) => getStrLengthEstimation(text, 'normal', fs(FONT));
  const options = task.getOptions().map((option) => measure(option.getShownText()) + fs(FRAME_WITH_MARK));
  // The hole counts as wide as the widest option with its frame, or the empty bar if that is
  // wider, and both gaps count even if one side has no words.
  const width = measure(words) + Math.max(fs(HOLE), ...options) + 2 * cw(GAP);
  let scale = 1;
  // A row 1.2 times too wide takes four steps: 1.2 × 0.95³ is still 1.03, 1.2 × 0.95⁴ is 0.98, so
  // the scale becomes about 0.81. After ten steps it stops near 0.6, even if the row is still too
  // wide.
  for (let i = 0; i < MOST_SHRINKS && width * scale > getStandardWidth(); i++) scale *= SHRINK;
  return scale;
}
