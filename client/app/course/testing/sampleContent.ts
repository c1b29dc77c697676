/*
 * Holds a compact German course as plain data and puts a private copy of it into the shared gState
 * for a test. The entries refer to each other by key: modules list lesson ids, while lessons and
 * collections name units, so a renamed key has to be changed in each place that names it. In
 * CHAT_First the second step branches: "Ja" goes 1 on to the Hello step, whose null ends the chat,
 * and "Nein" goes 2 on to "Bis bald!". The collection Greetings_basics also names a single video,
 * greet_g2_cd[4s], which belongs to "Thank you".
 */
import { State } from '@/core/defaultState';
import { gState } from '@/core/gState';
import type { ContentData } from '@/curriculum/contentTypes';
import { resetCaches } from '../resetCaches';

/**
 * A small curriculum with one of each: every kind of lesson, fragments, a branching chat, a choice in a conversation,
 * hand-written tasks, a hidden module, a lesson for phones only and a text without a sign.
 */
export const sampleContent: ContentData = {
  msUpdate: 1679682366007,
  signLanguage: 'German_Sign_Language',
  oldLuIds: null,
  videoIdSizings: { '(default)': { a: 0, b: 0, c: 100, d: 0 } },
  LUs: {
    Hello: { translation: 'Hallo', videoIds: ['greet_g1_ab[3s]', 'greet_g2_cd[1s]'], matchTaskGroup: 'greetings' },
    Bye: { translation: 'Tschüss', videoId: 'greet_g1_ab[9s]', matchTaskGroup: 'greetings' },
    'Thank you': { translations: ['Danke', 'Dankeschön'], videoIds: ['greet_g1_ab[15s]', 'greet_g2_cd[4s]'] },
    I: { translation: 'Ich', videoId: 'pron_g1_ab[2s]' },
    You: { translation: 'Du', videoId: 'pron_g1_ab[7s]' },
    Yes: { translation: 'Ja', videoId: 'pron_g1_ab[12s]' },
    No: { translation: 'Nein', videoId: 'pron_g1_ab[1m4s]' },
    House: { translation: 'Haus', videoId: 'things_g1_ab[2s]', conceptId: 'House' },
    Book: { translation: 'Buch', videoId: 'things_g1_ab[6s]', conceptId: 'Book' },
    Ball: { videoId: 'things_g1_ab[10s]', conceptId: 'Ball' },
    Tree: { translation: 'Baum', videoId: 'things_g1_ab[14s]', conceptId: 'Tree' },
    Happy: { translation: 'Glücklich', videoId: 'feel_g1_cd[2s]', conceptId: 'Happy2' },
    A: { videoId: 'abc_g1_ab[1s]', isLetter: true, imageTaskGroup: 'letters' },
    '1': { videoId: 'num_g1_ab[1s]', isNumber: true, imageTaskGroup: 'numbers' },
    'I am happy.': {
      translation: 'Ich bin glücklich.',
      videoId: 'sent_g1_ab[2s]',
      signSequence: ['I', 'Happy'],
      gloss: 'ICH GLÜCKLICH',
      glossLUs: { ICH: 'I', GLÜCKLICH: 'Happy' },
    },
    'Are you happy?': {
      translation: 'Bist du glücklich?',
      videoId: 'sent_g1_cd[2s]',
      signSequence: ['You', 'Happy'],
      gloss: 'DU GLÜCKLICH?',
      addGlossButtons: true,
    },
    'You are happy.': {
      translation: 'Du bist glücklich.',
      videoId: 'sent_g1_ab[8s]',
      signSequence: ['You', 'Happy'],
    },
  },
  nonSignLUs: { 'Sign language': { translation: 'Gebärdensprache' } },
  lessons: {
    STATICS_Hello: {
      lessonType: 'STATIC_LESSON',
      title: 'Hallo sagen',
      staticFlow: [
        { typeOfThing: 'INSTRUCTION', lu: 'Hello' },
        { typeOfThing: 'INSTRUCTION', lu: 'Bye' },
        { typeOfThing: 'TASK', taskType: 'MATCH_SIGNS_WITH_IMAGES', lu1: 'Hello', lu2: 'Bye' },
        {
          typeOfThing: 'TASK',
          taskType: 'SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION',
          customHeader: 'Was bedeutet das?',
          mainLu: 'Bye',
          textOptionRows: [['Hallo', 'Tschüss']],
          customQuestionAnswer: 'Tschüss',
        },
        { typeOfThing: 'TASK', taskType: 'SEE_TRANSLATION_ANSWER_YES_OR_NO', mainLu: 'Hello', luOfText: 'Bye' },
        {
          typeOfThing: 'LESSON_INFO_SCREEN',
          id: 'hello-info',
          headlineText: 'Gut gemacht',
          textParagraphs: ['Mimik gehört dazu.'],
          signToShow: 'Hello',
        },
      ],
    },
    NORMAL_Things: { lessonType: 'NORMAL_LESSON', title: 'Dinge', luIds: ['House', 'Book', 'Ball', 'Tree'] },
    NORMAL_Feelings: {
      lessonType: 'NORMAL_LESSON',
      title: 'Gefühle',
      luIds: [['I am happy.', 'I', 'Happy'], 'You', 'Thank you'],
    },
    CHAT_First: {
      lessonType: 'CHAT_LESSON',
      title: 'Erster Chat',
      chatFlow: [
        { who: 'OTHER_PERSON', text: 'Hallo! Weiter?' },
        {
          who: 'USER',
          options: [
            { text: 'Ja', jumpsAhead: 1 },
            { text: 'Nein', jumpsAhead: 2 },
          ],
        },
        { who: 'OTHER_PERSON', lu: 'Hello', showCaption: true, captionsAreInGloss: true, jumpsAhead: null },
        { who: 'OTHER_PERSON', text: 'Bis bald!' },
      ],
    },
    CONVO_First: {
      lessonType: 'CONVERSATION_LESSON',
      title: 'Erstes Gespräch',
      convoFlow: [
        { who: 'OTHER_PERSON', videoId: 'greet_g1_ab[3s]', lu: 'Hello' },
        { who: 'USER', videoId: 'greet_g2_cd[1s]', lu: 'Hello' },
        { who: 'OTHER_PERSON', videoId: 'sent_g1_cd[2s]', lu: 'Are you happy?' },
        { who: 'USER', luOptions: ['I am happy.', 'You are happy.'] },
      ],
    },
    NORMAL_Letters: { lessonType: 'NORMAL_LESSON', title: 'Zeichen', luIds: ['A', '1', 'Yes', 'No'] },
    STATICS_Mixed: {
      lessonType: 'STATIC_LESSON',
      title: 'Gemischtes',
      // Types of task that are only ever written by hand
      staticFlow: [
        { taskType: 'SPELL_FROM_VIDEO', mainLu: 'House', holesString: 'H**s', correctAnswer: 'au', keyStrings: 'eio' },
        {
          taskType: 'SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS',
          customHeader: 'Was passt?',
          mainLu: 'Tree',
          textOptionRows: [['Baum'], ['Haus'], ['Ball']],
          customQuestionAnswer: ['Baum'],
        },
        {
          taskType: 'SEE_TEXT_SENTENCE_SPECIFY_SIGN_SEQUENCE',
          mainLu: 'I am happy.',
          textOptions: ['GLÜCKLICH', 'ICH', 'DU'],
        },
        {
          typeOfThing: 'TASK',
          taskType: 'SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS',
          mainLu: 'House',
          options: ['House', 'Book'],
        },
      ],
    },
    NORMAL_Later: { lessonType: 'NORMAL_LESSON', title: 'Später', luIds: ['Yes', 'No'] },
    CHAT_Phone: {
      lessonType: 'CHAT_LESSON',
      title: 'Nur App',
      notAvailableWeb: true,
      chatFlow: [{ who: 'OTHER_PERSON', text: 'Hi' }],
    },
  },
  modules: {
    Greetings: {
      title: 'Begrüßung',
      iconFilenamePredix: 'hi',
      mustAuthenticate: false,
      lessonIds: ['STATICS_Hello', 'NORMAL_Things', 'CHAT_First', 'CONVO_First'],
    },
    UsefulSigns: {
      title: 'Nützliches',
      iconFilenamePredix: 'questions',
      mustAuthenticate: false,
      lessonIds: ['NORMAL_Feelings', 'CHAT_Phone'],
    },
    DailyWords: {
      title: 'Alltag',
      iconFilenamePredix: 'toaster',
      mustAuthenticate: true,
      lessonIds: ['NORMAL_Letters', 'STATICS_Mixed'],
    },
    Hidden: { title: 'Später', mustAuthenticate: true, versionTag: 'NEXT', lessonIds: ['NORMAL_Later'] },
  },
  lessonTitles: { NORMAL_Things: { English: 'Things', German: 'dinge im Haus' } },
  moduleTitles: { Greetings: { English: 'Greetings', German: 'Begrüßung' } },
  collections: {
    Feelings: {
      title: 'Gefühle',
      iconId: 'emotions_and_feelings_basics',
      lus: ['Happy', 'I am happy.'],
      related: ['Things', 'Greetings_basics'],
    },
    Things: {
      title: 'Dinge',
      iconId: 'tools',
      lus: ['House', 'Book', 'Ball', 'Tree'],
      related: ['Feelings', 'Greetings_basics'],
    },
    Greetings_basics: {
      title: 'Begrüßung',
      iconId: 'greetings_hi',
      lus: ['Hello', 'Bye', 'greet_g2_cd[4s]'],
      related: ['Feelings', 'Things'],
    },
  },
};

/**
 * Starts over with this content and a fresh state, and returns the copy in use. Every test needs its own: readers
 * write into it, and what they build is kept for the run.
 */
export function holdContent(content: ContentData = sampleContent): ContentData {
  // Content and caches have to change together. A course built for the previous test is kept for
  // the run, so without this step a reader could be handed lessons and units of the old content
  // although gState already holds the new one. It has to happen before the first read of the new
  // content; the lines below only copy and assign, so no reader comes in between.
  resetCaches();
  // The copy is deep, because readers write into nested entries: a spread would still share each
  // lesson and unit with sampleContent, and one test's changes would show up in the next. An
  // object reached by two paths stays one object in the copy, as with built-in lessons, which
  // stand both in `lessons` and in their module. structuredClone throws on functions, so content
  // passed in has to be plain data.
  const contentData = structuredClone(content);
  // Writes into the existing gState instead of replacing it, since other modules hold the same
  // imported object. Sources further right win, so contentData comes last and a default of that
  // name in State can't displace it. Only fields that a new State has are reset; a field that a
  // test added beyond those survives. Progress set by holdProgress before this call can be lost,
  // as it lives on gState as well.
  Object.assign(gState, new State(), { contentData });
  // This is the very object that gState was given, not the argument, so a test can adjust it and
  // readers will see the change. Setting `lessons.NORMAL_Things.title` on the result, for example,
  // alters the course in use, while sampleContent keeps "Dinge". Make such changes before the
  // first read, because what is built from the content is kept and need not follow later edits.
  return contentData;
}
