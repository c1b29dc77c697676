/*
 * Puts one multiple-choice question about hurdles met in earlier language learning. The class adds
 * no behaviour of its own: it hands QuestionPage a page name and a settings object, with
 * multipleChoice set to match the sub-heading's invitation to pick several.
 */
import { QuestionPage } from './QuestionPage';

export default class AskChallengesPastPage extends QuestionPage {
  constructor(props: object) {
    super(props, 'AskChallengesPastPage', {
      id: 'past-challenges',
      multipleChoice: true,
      headerId: 'What challenges have you previously faced when learning a new language?',
      subHeaderId: "Pick as many or few as you'd like.",
      options: [
        { textId: "It's my first time" },
        { textId: 'Lack of practice opportunities' },
        { textId: 'Fear of making mistakes' },
        { textId: 'Lack of time' },
        { textId: 'Lack of progress' },
        { textId: 'Lack of motivation' },
      ],
    });
  }
}
