/*
 * Makes the question it is given the active one in `gState`, and leaves all drawing to
 * `QuestionaireStepScreen`.
 */
import { gState } from '@/core/gState';
import { emptyPageSettings } from '@/navigation/emptyPageSettings';
import { Page } from '@/navigation/Page';
import { QuestionaireStep, type QuestionFields } from './QuestionaireStep';
import { QuestionaireStepScreen } from './QuestionaireStepScreen';

/** A page that asks one question. */
export class QuestionPage extends Page {
  constructor(props: object, pageName: Page['pageName'], question: QuestionFields) {
    super(props, pageName, emptyPageSettings);
    // A new step is built with each page, so choices start from the options' defaults. The screen
    // reads it without a null check, so it must be set before the first render.
    gState.activeQuestionaireStep = new QuestionaireStep(question);
  }

  override render() {
    return <QuestionaireStepScreen />;
  }
}
