/*
 * Shows whether the submitted answer to the active task was right, with a line of encouragement,
 * in a card that can be pressed as a whole to leave the task. The box reads the task from the
 * shared state and hands it to the verdict, which takes its colours, picture and texts from the
 * task's own judgement. Until an answer is submitted, nothing is drawn.
 */
import { View } from 'react-native';
import { cw, getStandardWidth } from '@/core/cw';
import { fs } from '@/core/fs';
import { gState } from '@/core/gState';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { screenWidth } from '@/core/screenWidth';
import { leaveActiveTask } from '@/engine/leaveActiveTask';
import { bottomBarSectionHeight } from '@/taskScreens/bottomBarHeight';
import { getRightAnswerText } from '@/taskScreens/getRightAnswerText';
import type { Task } from '@/tasks/Task';
import { trans } from '@/texts/trans';
import { transText } from '@/texts/transText';
import { Clickable } from '@/view/Clickable';
import { Div } from '@/view/Div';
import { StyledText } from '@/view/StyledText';

const DARK = '#011E2B';
/**
 * Keeps the text in the layout tree, where a screen reader finds it, while it takes one
 * transparent pixel out of the flow. Leaving the element out, or hiding it with display none,
 * would silence it too.
 */
const UNSEEN = { position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent' } as const;
const STREAK_TO_PRAISE = 3;

/** The verdict on an answer. It takes the place of the bar at the foot of the lesson and leads on from there. */
export class AnswerResponseBox extends SubComponent {
  /**
   * These are the moments at which a verdict can appear or has to go, as the active task or its
   * state has changed.
   */
  override subTo: Events = [
    'Verdict is there',
    'Changed task/instruction/info-screen',
    'Moved on from answered task in conversation',
  ];

  override render() {
    const task = gState.activeTask;
    // Without an active task the optional call gives undefined, which also ends in null.
    return task?.answerHasBeenSubmitted() ? <Verdict task={task} /> : null;
  }
}

/**
 * Expects a task whose answer has been submitted. A wrong answer turns the card grey and adds the
 * right answer as unseen text.
 */
function Verdict({ task }: { task: Task }) {
  const isRight = task.answerIsCorrect();
  const [verdict, encouragement] = getTexts(task);
  return (
    <View
      style={{
        width: screenWidth(),
        height: bottomBarSectionHeight(),
        alignItems: 'center',
        paddingTop: cw(6),
        paddingBottom: cw(16),
      }}
    >
      <Clickable
        label="Answer response box"
        isNext
        hotkeys={['right']}
        onPress={leaveActiveTask}
        style={{
          width: getStandardWidth(),
          flexGrow: 1,
          alignItems: 'center',
          justifyContent: 'center',
          borderRadius: cw(12),
          backgroundColor: isRight ? '#D4F2BD' : '#EDEFF2',
        }}
      >
        <View style={{ flexDirection: 'row', alignItems: 'center' }}>
          <Div
            sourceId={isRight ? 'Illustration_DogHead_Happy1' : 'Illustration_DogHead_Sad'}
            heightCW={40}
            marginRightCW={10}
          />
          <View>
            <Div text={verdict} makeBoldest fontSizeFS={13.5} color={DARK} />
            <StyledText
              text={encouragement}
              fitWidthNum={cw(224)}
              style={{ fontSize: fs(13.5), marginTop: fs(-2), color: DARK }}
            />
            {!isRight && (
              // Whoever doesn't see it marked above hears it.
              <StyledText text={`${transText('Correct answer:')} ${getRightAnswerText(task)}`} style={UNSEEN} />
            )}
          </View>
        </View>
        <AnswerResponseBoxButton />
      </Clickable>
    </View>
  );
}

/**
 * Gives a pair: the headline first, the encouragement second. The cases run from right, through
 * almost right, to wrong, and the first that fits wins.
 */
function getTexts(task: Task) {
  if (task.answerIsCorrect()) {
    // Without a lesson history the streak counts as 0, which leads to the plain sentence. A streak
    // of 2 does so too, while 3 is praised with its number.
    const streak = gState.activeLessonHistory?.getNumberOfCorrectAnswersInARow() ?? 0;
    return [
      trans('Well done!'),
      streak >= STREAK_TO_PRAISE ? trans('[n] correct answers in a row!', streak) : trans('You answered correctly!'),
    ];
  }
  // Reached for wrong answers only, so having picked the right signs must mean that their order
  // was wrong. Not every kind of task has this method, hence the test with "in" before the call.
  if ('userPickedTheRightSigns' in task && task.userPickedTheRightSigns())
    return [trans('Almost, but not quite!'), trans('Notice the sign order')];
  return [trans('Incorrect answer'), trans("Next time you'll get it right!")];
}

/** Only looks like a button: the whole card is one. */
export const AnswerResponseBoxButton = () => (
  <Div widthCW={111.6} heightCW={29.6} marginTopCW={8} borderRadiusCW={24} backgroundColor="#FFFFFF" putContentCenter>
    <Div textId="Continue" makeBoldest fontSizeFS={13} color={DARK} />
  </Div>
);
