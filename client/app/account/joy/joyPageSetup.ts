/*
 * Maps page names to the work due before that page is drawn and hands the map to a PrePageFunObj,
 * which runs an entry when its page becomes the active one or its question has been replaced.
 * Pages that ask get a new question in gState; every entry also puts empty settings in place of
 * the former page's.
 */
import { gState } from '@/core/gState';
import { emptyPageSettings } from '@/navigation/emptyPageSettings';
import { QuestionaireStep, type QuestionFields } from '../QuestionaireStep';
import { whyHereOptions } from '../whyHereOptions';
import { PrePageFunObj } from './PrePageFunObj';

const clearSettings = () => {
  // The imported object itself is assigned, not a copy, so these settings are to be replaced as a
  // whole, not written to.
  gState.activePageSettings = emptyPageSettings;
};

/**
 * Returns a function, so no question exists until its page is due, and a page prepared again
 * starts with nothing selected.
 */
const ask = (question: QuestionFields) => () => {
  // PrePageFunObj compares this very object later on: while it stays in place, preparing the same
  // page again keeps the answers given so far.
  gState.activeQuestionaireStep = new QuestionaireStep(question);
  clearSettings();
};

/** What the mascot's pages need before it is drawn above them. */
export const joyPageSetup = new PrePageFunObj(
  new Map([
    ['JoyNotificationsPage', clearSettings],
    ['JoyWhatYouAchievePage', clearSettings],
    [
      'JoyAskWhyHerePage',
      ask({ id: 'why-here', multipleChoice: true, headerId: 'Why are you learning ASL?', options: whyHereOptions }),
    ],
    [
      'JoyAskLearningGoalPage',
      ask({
        id: 'learning-goal',
        headerId: "What's your daily\nlearning goal?",
        options: [
          {
            textId: '5 minutes / day',
            greyTextId: 'Casual',
            responseId: "That's *25 signs*\nin your first week!",
          },
          {
            textId: '10 minutes / day',
            greyTextId: 'Regular',
            responseId: "That's *50 signs*\nin your first week!",
          },
          {
            textId: '15 minutes / day',
            greyTextId: 'Serious',
            responseId: "That's *75 signs*\nin your first week!",
          },
          {
            textId: '20 minutes / day',
            greyTextId: 'Intense',
            responseId: "That's *100 signs*\nin your first week!",
          },
        ],
      }),
    ],
    [
      'JoyStreakGoalPage',
      ask({
        id: 'streak-goal',
        headerId: "Let's set a\nstreak goal!",
        options: [
          { textId: '7 day streak', greyTextId: 'Strong start', responseId: 'You can do it!' },
          {
            textId: '14 day streak',
            greyTextId: 'Clearly committed',
            responseId: 'Slow and steady\nwins the race!',
          },
          { textId: '30 day streak', greyTextId: 'Unstoppable streak', responseId: "Think of all\nyou'll learn!" },
          {
            textId: '50 day streak',
            greyTextId: 'Incredible dedication',
            responseId: "With dedication like\nthis you'll get far!",
          },
        ],
      }),
    ],
  ]),
);
