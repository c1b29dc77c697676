/*
 * Asks for the learner's present level in sign language. The settings given to QuestionPage list
 * the answers in rising order, from no experience to fluent.
 */
import { QuestionPage } from './QuestionPage';

export default class AskFamiliarityPage extends QuestionPage {
  constructor(props: object) {
    super(props, 'AskFamiliarityPage', {
      id: 'familiarity-sign-language',
      headerId: 'How familiar are you with sign language?',
      options: [
        { textId: 'No prior experience' },
        { textId: 'I know a few signs' },
        { textId: 'I can understand some conversations' },
        { textId: 'I can comfortably engage in conversations' },
        { textId: "I'm fluent" },
      ],
    });
  }
}
