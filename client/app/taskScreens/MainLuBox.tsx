/*
 * Draws the main or second sign of whatever is on screen, an active task or a lesson info screen,
 * both read from the global state. The two exported components differ in one flag, which picks the
 * language unit, the top margin and the subscription. The unit and the height give the box its
 * key, and the caption switches come from the task if there is one, otherwise from the info
 * screen.
 */
import { cw, getStandardWidth } from '@/core/cw';
import { gState } from '@/core/gState';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { Box } from '@/signs/Box';
import type { BoxProps } from '@/signs/BoxProps';
import type { getReplacementTexts } from './getReplacementTexts';
import { getSignWidth } from './getSignWidth';
import { getSizeParams } from './getSizeParams';

type PassedOn = Pick<
  BoxProps,
  | 'showLuIllustration'
  | 'sf'
  | 'marginTopFactor'
  | 'marginLeftFactor'
  | 'videoSpeedMax'
  | 'caption'
  | keyof ReturnType<typeof getReplacementTexts>
>;

/** The sign of the step on screen. */
export const MainLuBox = (props: PassedOn) => <MainOrSecondaryLuBox isMainLu {...props} />;

/** The second sign of the step, under the first. */
export const SecondaryLuBox = (props: PassedOn) => <MainOrSecondaryLuBox isMainLu={false} {...props} />;

class MainOrSecondaryLuBox extends SubComponent<PassedOn & { isMainLu: boolean }> {
  /**
   * Settled once, when the component is created: just the boxes whose height may change with the
   * answer listen for the submission.
   */
  override subTo: Events = canShrink(this.props.isMainLu) ? 'Task-answer was submitted' : undefined;

  override render() {
    // The caller's props are spread last on the box, so they win over the width, the margin and
    // the caption switches set before them.
    const { isMainLu, ...passedOn } = this.props;
    const { activeTask: task } = gState;
    // In this task the sign is the answer, so it must not appear before the learner has submitted.
    if (task?.getTaskType() === 'SEE_TEXT_SENTENCE_SPECIFY_SIGN_SEQUENCE' && !task.answerHasBeenSubmitted())
      return null;
    const unit = getUnit(isMainLu);
    const height = getSizeParams().getHeightMainSign();
    return (
      <Box
        // A box never changes: another height takes another box.
        key={`${unit.getId()} ${height}`}
        languageUnit={unit}
        width={passedOn.showLuIllustration ? getStandardWidth() : getSignWidth(height)}
        height={height}
        marginTop={isMainLu ? undefined : cw(8)}
        addGreyOutline
        {...(task ? getTaskSwitches() : getInfoScreenSwitches())}
        {...passedOn}
      />
    );
  }
}

/** The answer to some tasks needs room. */
function canShrink(isMainLu: boolean): boolean {
  const type = gState.activeTask?.getTaskType();
  return (
    type === 'SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE' || (isMainLu && type === 'SEE_TRANSLATION_ANSWER_YES_OR_NO')
  );
}

function getUnit(isMainLu: boolean) {
  const { activeTask: task, activeLessonInfoScreen: infoScreen } = gState;
  if (!task && !infoScreen) throw new Error('55650eb224');
  // Tells a task without a second sign apart from the general case below, which also catches an
  // info screen that lacks the wanted unit.
  if (task && !isMainLu && !task.getSecondaryLu()) throw new Error('8aa3e5e289');
  // A task that has `getSignLu` decides by it which sign is shown; other tasks and info screens
  // give their main unit.
  const main = task && 'getSignLu' in task ? task.getSignLu() : (task ?? infoScreen)?.getMainLu();
  const unit = isMainLu ? main : (task ?? infoScreen)?.getSecondaryLu();
  if (!unit) throw new Error('cce6a1e83f');
  return unit;
}

function getTaskSwitches(): Partial<BoxProps> {
  // Needs an active task; the render method calls this just when there is one.
  const task = gState.activeTask!;
  return {
    showCaption: task.getIfToShowMainLuCaptions(),
    showCaptionOnSubmit: task.getIfToShowMainLuCaptionsOnSubmit(),
    captionsAreInGloss: task.getIfMainLuCaptionsAreInGloss(),
  };
}

function getInfoScreenSwitches(): Partial<BoxProps> {
  const screen = gState.activeLessonInfoScreen!;
  // A screen without autoplay gets both switches: the video waits for the learner and then plays
  // once.
  const waits = !screen.getIfToAutoplay();
  return {
    dontAutoplay: waits,
    playOnce: waits,
    showCaption: screen.getIfToShowCaptions(),
    captionsAreInGloss: screen.getIfCaptionsAreInGloss(),
  };
}
