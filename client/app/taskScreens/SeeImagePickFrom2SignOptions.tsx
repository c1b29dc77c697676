/*
 * Shows a picture, or a text in its place, above the two signs to choose from, and draws both
 * again when the answer is submitted.
 */
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { Task_Options } from '@/tasks/Task_Options';
import { BoxOptions } from './BoxOptions';
import { getActiveTask } from './getActiveTask';
import { getReplacementTexts } from './getReplacementTexts';
import { MainLuBox } from './MainLuBox';

/** Which sign is this picture? */
export class SeeImagePickFrom2SignOptions extends SubComponent {
  override subTo: Events = 'Task-answer was submitted';

  override render() {
    const task = getActiveTask(Task_Options);
    const unit = task.getMainLu();
    // A unit without a concept id gets the text even if the task does not ask for it. The empty
    // caption then keeps the text from appearing twice, except for colours.
    const isText = task.replaceIllustrationWithText || !unit.getConceptId();
    return (
      <>
        <MainLuBox
          showLuIllustration
          {...(isText && getReplacementTexts([unit.getIllustrationReplacementText() ?? '']))}
          // A patch of colour keeps its name under it.
          caption={isText && !unit.getIllustrationColor() ? '' : undefined}
        />
        <BoxOptions />
      </>
    );
  }
}
