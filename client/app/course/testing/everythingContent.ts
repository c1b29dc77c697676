import type { ContentData, LuId } from '@/curriculum/contentTypes';
import { languageUnitTable } from '@/curriculum/languageUnitTable';

/** Signs of the app's own course, so that their clips and pictures are at hand. */
const luIds: LuId[] = [
  ...['I', 'You', 'Today', 'Tomorrow', 'Yesterday', 'Every day', 'Drink', 'Eat', 'Cook', 'Work', 'Would like'],
  ...['Coffee', 'Tea', 'Water', 'Milk', 'Bread', 'Cheese', 'Apple', 'Cup', 'Plate', 'Spoon', 'Happy', 'Sad', 'Tired'],
  ...['Warm', 'Cold', 'Good', 'Bad', 'A', 'B', '1', '2', 'Anna (fingerspelled)', 'How are you?', 'I am well.'],
  ...['I drink coffee every day.', 'I would like to drink water.', 'Do you drink tea?', 'I am working tomorrow.'],
];

/**
 * A made-up course with what the app's own leaves out but a server copy may bring: interchangeable words and units, info
 * screens in normal lessons, lessons with fragments, a repetition lesson and hand-written values of every kind.
 */
export const everythingContent: ContentData = {
  msUpdate: 1700000000000,
  signLanguage: 'German_Sign_Language',
  oldLuIds: null,
  videoIdSizings: { '(default)': { a: 0, b: 0, c: 100, d: 0 }, kitchen: { a: 5, b: 10, c: 90, d: 2 } },
  sourceVidCategories: { eatdrink_g1_lk: 'kitchen' },
  LUs: Object.fromEntries(luIds.map((id) => [id, languageUnitTable[id]!])),
  nonSignLUs: { Decaf: { translation: 'Koffeinfrei' } },
  glossAlts: [
    ['KAFFEE', 'TEE', 'WASSER', 'MILCH'],
    ['TRINKEN', 'ESSEN', 'KOCHEN', 'ARBEITEN'],
    ['JEDEN-TAG', 'HEUTE', 'MORGEN', 'GESTERN'],
    ['ICH', 'DU'],
  ],
  altGroups: {
    'Any with 2 sign-alternatives, high-priority': [['Coffee', 'Tea', 'Milk']],
    'Any with 2 sign-alternatives': [['Warm', 'Cold', 'Good']],
    Any: [['Drink', 'Eat', 'Cook', 'Work']],
    'Match-task, high-priority': [['Happy', 'Sad', 'Tired']],
    'Match-task': [],
  },
  normalsInfoScreens: {
    start: {
      id: 'drinks-start',
      headlineText: 'Gleich gibt es Kaffee',
      textParagraphs: ['In dieser Lektion geht es ums Trinken.'],
      addTo: 'NORMAL_Drinks',
      showOnLessonStart: true,
    },
    afterTea: {
      id: 'after-tea',
      headlineText: 'Abwarten und Tee trinken',
      textParagraphs: ['Der Beutel geht in der Gebärde auf und ab.'],
      signsToShow: ['Tea', 'Cup'],
      addTo: 'NORMAL_Drinks',
      luIdToShowAfter: 'Tea',
    },
  },
  modules: {
    Basics: {
      title: 'Grundlagen',
      iconFilenamePredix: 'hi',
      mustAuthenticate: false,
      lessonIds: ['NORMAL_Drinks', 'NORMAL_People_and_days', 'NORMAL_My_coffee'],
    },
    Again: {
      title: 'Noch einmal',
      iconFilenamePredix: 'clock',
      mustAuthenticate: false,
      lessonIds: ['NORMAL_Repetition', 'CONVO_Choosing', 'STATICS_Spelling'],
    },
  },
  lessons: {
    NORMAL_Drinks: {
      lessonType: 'NORMAL_LESSON',
      title: 'Getränke',
      subTitle: 'Kaffee, Tee und mehr',
      lessonTopic: 'kitchen',
      luIds: ['Coffee', 'Tea', 'Water', 'Milk', 'Do you drink tea?'],
    },
    NORMAL_People_and_days: {
      lessonType: 'NORMAL_LESSON',
      title: 'Ich und du, heute und morgen',
      luIds: ['I', 'You', 'Today', 'Tomorrow', 'Yesterday'],
    },
    NORMAL_My_coffee: {
      lessonType: 'NORMAL_LESSON',
      title: 'Mein Kaffee',
      lessonTopic: 'kitchen',
      oldId: 'NORMAL_Coffee',
      luIds: [
        ['I drink coffee every day.', 'Drink', 'Coffee'],
        ['Cup', 'Plate'],
        'Tired',
        ['I would like to drink water.', 'Water', 'Would like'],
      ],
      dontInstruct: ['Cup'],
      staticTaskParamArr: [
        { taskType: 'SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS', mainLu: 'Water', options: ['Water', 'Tea'] },
      ],
      handcraftedStuff: {
        'I drink coffee every day.': {
          infoScreen: { id: 'time-first', headlineText: 'Die Zeit steht vorn', textParagraph: 'Erst wann, dann wer.' },
          glossHole: ['JEDEN-TAG ICH [KAFFEE|TEE|WASSER] TRINKEN', 'JEDEN-TAG ICH KAFFEE [TRINKEN|KOCHEN]'],
          signSequence: ['TEE', 'MORGEN'],
          textOptions: ['Morgen koche ich Kaffee', 'Gestern war ich müde'],
        },
        Drink: { textOption: 'Essen', yesOrNo: ['Drink', 'Eat'] },
        Coffee: {
          instructOptions: ['Tee', 'Milch'],
          match: ['Tea', 'Cup'],
          pickFrom2Signs: 'Tea',
          pickFrom4Signs: ['Tea', 'Milk', 'Water'],
          manyAlternatives: [
            ['Coffee', 'Tea', 'Water'],
            ['Bread', 'Cheese', 'Apple'],
          ],
          spell: ['K**fee | ou', 'K****e | iou | hard'],
        },
        Cup: { instructOption: 'Teller', match: 'Plate', SEE_TRANSLATION_ANSWER_YES_OR_NO: { luOfText: 'Spoon' } },
        Tired: {
          infoScreens: [
            { id: 'tired-1', headlineText: 'Müde?', signToShow: 'Tired' },
            { id: 'tired-2', headlineText: 'Dann hilft Kaffee', signToShow: 'Coffee' },
          ],
          match: 'Happy',
          replacementTask: { SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS: { options: ['Tired', 'Sad'] } },
        },
        Plate: { match: 'Spoon', yesOrNo: 'Cup' },
        Water: { pickFrom2Signs: 'Milk', yesOrNo: ['Water', 'Milk'] },
        'Would like': { textOptions: ['Trinken', 'Warm', 'Arbeiten'], pickFrom2Signs: 'Drink' },
        'I would like to drink water.': {
          glossHole: 'ICH WASSER TRINKEN [MÖCHTEN|ARBEITEN]',
          signSequence: ['TEE'],
          textOption: 'Ich möchte Tee trinken',
        },
      },
    },
    NORMAL_Repetition: {
      lessonType: 'NORMAL_LESSON',
      title: 'Wiederholung',
      isRepLesson: true,
      luIds: ['Coffee', 'Drink', 'Tired', 'Today', 'I am working tomorrow.', 'Do you drink tea?'],
      handcraftedStuff: {
        Coffee: { match: 'Bread', yesOrNo: 'Tea', pickFrom4Signs: ['Water', 'Apple', 'Spoon'] },
        Drink: { textOptions: ['Essen', 'Kochen', 'Arbeiten'], yesOrNo: 'Eat' },
        Tired: { match: 'Happy', pickFrom2Signs: 'Sad' },
        Today: { pickFrom2Signs: ['Tomorrow', 'Yesterday'] },
        'Do you drink tea?': { glossHole: 'DU [TEE|WASSER|MILCH] TRINKEN', textOption: 'Trinkst du Milch?' },
        'I am working tomorrow.': { glossHole: 'MORGEN ICH [ARBEITEN|TRINKEN|ESSEN]', signSequence: ['HEUTE'] },
      },
    },
    CONVO_Choosing: {
      lessonType: 'CONVERSATION_LESSON',
      title: 'Was sagst du?',
      fullConvoId: 'choosing',
      convoFlow: [
        { isSaidByOtherPerson: true, luId: 'Do you drink tea?' },
        { isSaidByUser: true, luIdsOfOptions: ['I drink coffee every day.', 'I would like to drink water.'] },
        { who: 'OTHER_PERSON', lu: 'How are you?' },
        { who: 'USER', luOptions: ['I am well.', 'I am working tomorrow.'] },
      ],
    },
    STATICS_Spelling: {
      lessonType: 'STATIC_LESSON',
      title: 'Buchstabieren',
      staticFlow: [
        { typeOfThing: 'INSTRUCTION', lu: 'Anna (fingerspelled)' },
        {
          taskType: 'SPELL_FROM_VIDEO',
          mainLu: 'Anna (fingerspelled)',
          holesString: 'A-*-*-A',
          correctAnswer: 'NN',
          keyStrings: 'MBE',
        },
        {
          taskType: 'SEE_TEXT_SENTENCE_SPECIFY_SIGN_SEQUENCE',
          mainLu: 'I am working tomorrow.',
          textOptionRows: [
            ['ARBEITEN', 'ICH'],
            ['HEUTE', 'MORGEN'],
          ],
        },
        {
          taskType: 'SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS',
          customHeader: 'Was kann man trinken?',
          mainLu: 'Drink',
          textOptionRows: [['Kaffee'], ['Brot'], ['Tee'], ['Käse']],
          customQuestionAnswer: ['Kaffee', 'Tee'],
        },
      ],
    },
  },
  lessonTitles: { NORMAL_Drinks: { English: 'Drinks' } },
  moduleTitles: { Basics: { English: 'Basics', German: 'Grundlagen' } },
  collections: {
    Drinks: {
      title: 'Getränke',
      iconId: 'ice_coffee',
      lus: ['Coffee', 'Tea', 'Milk', 'Water'],
      related: ['Food', 'Moods'],
    },
    Food: {
      iconId: 'groceries_bag',
      luIdArr: ['Bread', 'Cheese', languageUnitTable.Apple!.videoId!],
      related: ['Drinks', 'Moods'],
    },
    Moods: { title: 'Stimmung', lus: ['Happy', 'Sad', 'Tired'], related: ['Drinks', 'Food'] },
  },
};
