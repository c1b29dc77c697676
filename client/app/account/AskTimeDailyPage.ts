/*
 * Asks for the daily learning time through QuestionPage, with four amounts and a way out for the
 * undecided. The amounts are text ids, not numbers to reckon with.
 */
import { QuestionPage } from './QuestionPage';

export default class AskTimeDailyPage extends QuestionPage {
  constructor(props: object) {
    super(props, 'AskTimeDailyPage', {
      id: 'minutes-per-day',
      headerId: 'How much time can you dedicate to learning sign language per day?',
      options: [
        { textId: '5 minutes per day' },
        { textId: '15 minutes per day' },
        { textId: '30 minutes per day' },
        { textId: '60+ minutes per day' },
        { textId: "I'm not sure" },
      ],
    });
  }
}
