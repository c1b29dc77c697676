/*
 * Asks for reasons to learn, several at once; the answers come from whyHereOptions instead of
 * being listed here.
 */
import { QuestionPage } from './QuestionPage';
import { whyHereOptions } from './whyHereOptions';

export default class AskWhyHerePage extends QuestionPage {
  constructor(props: object) {
    super(props, 'AskWhyHerePage', {
      id: 'why-here',
      multipleChoice: true,
      headerId: 'What motivates you to learn sign language?',
      options: whyHereOptions,
    });
  }
}
