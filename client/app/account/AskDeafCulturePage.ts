/*
 * Asks how much contact the learner has had with Deaf culture, by passing a fixed question and
 * five answers to QuestionPage. multipleChoice is left out here, so whatever QuestionPage does by
 * default applies.
 */
import { QuestionPage } from './QuestionPage';

export default class AskDeafCulturePage extends QuestionPage {
  constructor(props: object) {
    super(props, 'AskDeafCulturePage', {
      id: 'experience-deaf-culture',
      headerId: 'Do you have experience with Deaf culture or the Deaf community?',
      options: [
        { textId: "Yes, I've participated in events and workshops on Deaf culture" },
        { textId: "Yes, I'm actively involved" },
        { textId: 'Yes, through friends or family' },
        { textId: "A little, I've learned about Deaf culture from online resources" },
        { textId: "I'm new to Deaf culture" },
      ],
    });
  }
}
