/*
 * Asks for an opinion on ASL and inclusion, as a five-step scale from strongest agreement to none.
 * QuestionPage receives it as plain settings, without multipleChoice.
 */
import { QuestionPage } from './QuestionPage';

export default class AskInclusivityStepPage extends QuestionPage {
  constructor(props: object) {
    super(props, 'AskInclusivityStepPage', {
      id: 'step-inclusion',
      headerId: 'Do you believe that learning ASL is a step towards a more inclusive society?',
      options: [
        { textId: 'Strongly believe' },
        { textId: 'Believe' },
        { textId: 'Somewhat believe' },
        { textId: "Don't really believe" },
        { textId: "Don't believe at all" },
      ],
    });
  }
}
