/*
 * Lays a clickable area over a box and passes the press on to whatever has to handle it. A handler
 * from the props wins; otherwise the choice falls on a chat option, a task option, a matching box
 * or the sign itself, in this order. Boxes of a task redraw on answer events, which keeps their
 * checked state current and removes the area after submission. Other boxes subscribe to nothing.
 */
import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { transText } from '@/texts/transText';
import { Clickable } from '@/view/Clickable';
import type { LayerProps } from './BoxProps';

/** Takes the presses on a box. An option can't be pressed any more once its task is answered. */
export class OnPressLayer extends SubComponent<LayerProps> {
  override subTo: Events = this.isPartOfTask()
    ? ['Task-answer was submitted', 'Task answer-state was changed']
    : undefined;

  override render() {
    const { width, height, videoId = null, hotkeys } = this.props;
    if (this.isPartOfTask()) {
      if (!gState.activeTask) throw new Error('9ac278c064');
      if (gState.activeTask.answerHasBeenSubmitted()) return null;
    }
    return (
      <Clickable
        label={`OnPressLayer ${videoId}`}
        aria-label={this.getName()}
        {...(this.isPartOfTask() && { accessibilityRole: 'checkbox', 'aria-checked': this.isSelected() })}
        hotkeys={hotkeys}
        onPress={this.props.onPress ?? this.getPressAction()}
        isRepeatable={!this.props.onPress && !this.isPartOfTask()}
        style={{ width, height }}
      />
    );
  }

  getName(): string | undefined {
    const { name, showLuIllustration, languageUnit, matchOption } = this.props;
    // What the learner has paired a sign with. Of a picture, that would give the sign away.
    const partner = matchOption?.isOnLeftSide && matchOption.matchedWith?.getLU();
    // A box named "Sign 1" that is paired with the unit for "Hello" is read out as "Sign 1:
    // Hello".
    if (partner) return `${name}: ${partner.getIllustrationReplacementText()}`;
    return name ?? (showLuIllustration ? languageUnit.getIllustrationReplacementText() : transText('Sign'));
  }

  isSelected(): boolean {
    const { option, matchOption } = this.props;
    // A box with neither kind of option counts as not selected.
    return !!(option ?? matchOption)?.isSelected;
  }

  isPartOfTask(): boolean {
    return !!this.props.isOption || !!this.props.isPartOfMatchingTask;
  }

  getPressAction(): () => void {
    const { chatStepOption, isOption, option, isPartOfMatchingTask, matchOption } = this.props;
    // Comes before isOption, so a box that is both goes through the chat's picker. If no picker is
    // registered, the press still sends the event.
    if (chatStepOption) {
      return () => {
        registry.pickOptionInChat?.(chatStepOption);
        notify('Task answer-state was changed');
      };
    }
    // Relies on option being set wherever isOption is.
    if (isOption) return () => option!.click();
    if (!isPartOfMatchingTask) return () => this.pressSign();
    if (!matchOption) throw new Error('!matchOption');
    return () => matchOption.click();
  }

  pressSign(): void {
    const videoId = this.props.videoId ?? this.props.languageUnit.getVideoId();
    // Looks only at states entered under this very id. A press on a sign without one is reported
    // and has no other effect.
    const sign = videoId && Object.hasOwn(gState.signStates, videoId) && gState.signStates[videoId];
    if (sign) sign.signWasPressed();
    else report('a29f568de4');
  }
}
