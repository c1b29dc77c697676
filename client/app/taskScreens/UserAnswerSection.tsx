/*
 * Draws the answer to the active task while the user builds it and, after a wrong submission, the
 * right answer above it. `render` reads the task and the shared size params at each draw, then
 * leaves the choice of view to `drawUserAnswer` and `drawRightAnswer`, which both switch on the
 * task type. Depending on the type, an answer is plain text, a hole or spelling view, or wrapping
 * rows of buttons. The section redraws on its own two events, and the buttons in it are told not
 * to subscribe to answer changes themselves.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { fs } from '@/core/fs';
import { gState } from '@/core/gState';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import type { Task } from '@/tasks/Task';
import type { TaskOption } from '@/tasks/TaskOption';
import type { TextId } from '@/texts/TextId';
import { Div } from '@/view/Div';
import { FillInHoleAnswerSection } from './FillInHoleAnswerSection';
import { getSizeParams } from './getSizeParams';
import { countAnswerRows, getRowWidth } from './layOutOptionRows';
import { optionRowGap, optionRowHeight } from './optionRowHeight';
import { SpellAnswerSection } from './SpellAnswerSection';
import { TextOption } from './TextOption';

/** The answer as it grows. Once it turned out wrong, the right one stands above it. */
export class UserAnswerSection extends SubComponent {
  override subTo: Events = ['Task-answer was submitted', 'Task answer-state was changed'];

  override render() {
    const task = gState.activeTask!;
    const isSubmitted = task.answerHasBeenSubmitted();
    // Picks of this type show in the answer section only once submitted. `getHeightOfWords` relies
    // on that: it takes the larger of options and answer, not their sum.
    if (!isSubmitted && task.getTaskType() === 'SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS') return null;
    const isWrong = isSubmitted && !task.answerIsCorrect();
    const sizes = getSizeParams();
    return (
      <View style={{ marginTop: sizes.getMarginTopUserAnswer(), alignItems: 'center' }}>
        {isWrong && (
          <>
            <Header textId="Correct answer:" />
            {drawRightAnswer(task)}
          </>
        )}
        <Header textId="Your answer:" marginTop={isWrong ? sizes.getMarginTopUserAnswerHeader2() : undefined} />
        {drawUserAnswer(task)}
      </View>
    );
  }
}

function drawUserAnswer(task: Task): ReactNode {
  switch (task.taskType) {
    case 'SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS':
      return <AnswerText text={task.getTextSoFar()} />;
    case 'SPELL_FROM_VIDEO':
      return task.answerHasBeenSubmitted() ? (
        <AnswerText text={task.getCurrentAnswer()} />
      ) : (
        <SpellAnswerSection marginTopCW={6} />
      );
    case 'FILL_IN_GLOSS_HOLE':
      return <FillInHoleAnswerSection marginTopCW={6} />;
    case 'MATCH_SIGNS_WITH_IMAGES':
    case 'SEE_TRANSLATION_ANSWER_YES_OR_NO':
      return null;
    default:
      // Before submission the row count comes from the right answer, not from the picks: if its
      // words fill two rows, two rows are kept even while nothing is picked. Afterwards the count
      // is left out, so one row is the minimum and the picks decide the rest.
      return (
        <WordButtons
          items={[...task.getSequenceOfSelectedOptions()]}
          rowCount={
            task.answerHasBeenSubmitted() ? undefined : countAnswerRows(task.getMainLu().getGlossButtonTexts() ?? [])
          }
        />
      );
  }
}

function drawRightAnswer(task: Task): ReactNode {
  switch (task.taskType) {
    case 'SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS':
    case 'SPELL_FROM_VIDEO':
      return <AnswerText text={task.getMainLu().getTranslation()} />;
    case 'SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS':
      // Brings one text, several or none into a flat list: 'a' gives ['a'], ['a', 'b'] stays as it
      // is, and a missing answer gives an empty list.
      return <WordButtons items={[task.getCustomQuestionAnswer() ?? []].flat()} />;
    case 'FILL_IN_GLOSS_HOLE':
      return <FillInHoleAnswerSection marginTopCW={6} showCorrectOption />;
    default:
      return <WordButtons items={task.getMainLu().getGlossButtonTexts() ?? []} />;
  }
}

/**
 * `getHeightOfWords` reckons fs(24) for a header and fs(22) for a line of answer text, so a new
 * size here or in `AnswerText` needs new numbers there.
 */
const Header = ({ textId, marginTop }: { textId: TextId; marginTop?: number }) => (
  <Div
    textId={textId}
    makeBolder
    fontSizeFS={16}
    color="#011E2B"
    textAlignCenter
    marginTopNum={marginTop}
    marginBottomNum={fs(2)}
  />
);

const AnswerText = ({ text }: { text?: string }) => (
  <Div
    text={text}
    fontSizeFS={16}
    lineHeightFS={22}
    minHeightNum={fs(22)}
    color="black"
    textAlignCenter
    maxWidthNum={getRowWidth()}
  />
);

interface WordButtonsProps {
  items: (string | TaskOption)[];
  /** Rows to keep free from the start, so that the buttons below don't move while the answer grows. */
  rowCount?: number;
}

/** Picks can be taken back by a tap until the answer is given. */
const WordButtons = ({ items, rowCount = 1 }: WordButtonsProps) => (
  <View
    style={{
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'center',
      maxWidth: getRowWidth(),
      minHeight: Math.max(1, rowCount) * (optionRowHeight() + optionRowGap()),
    }}
  >
    {items.map((item, i) => {
      // Right answers mostly come as bare strings with no option behind them, picks as options
      // that know their own text.
      const option = typeof item === 'string' ? undefined : item;
      return (
        <TextOption
          key={i}
          option={option}
          text={option ? option.getShownText() : (item as string)}
          marginBottom={optionRowGap()}
          dontSubscribeToAnswerStateChange
          dontShowAsSelected={gState.activeTask?.answerHasBeenSubmitted()}
        />
      );
    })}
  </View>
);
