/*
 * Takes the learner from the classroom to homework, school things, subjects and reading. Lesson
 * ids matter beyond this module: School2 opens with NORMAL_School_Subjects by its id, so a rename
 * has to be made in both places. Case counts too, as spareLessons holds a separate
 * NORMAL_School_subjects.
 */
import { conversation, normal, type WrittenModule } from '../writtenLesson';

export const School: WrittenModule = {
  title: 'Schule',
  englishTitle: 'School',
  icon: 'school_building',
  needsLogIn: true,
  lessons: [
    normal(
      'NORMAL_At_school',
      'In der Schule',
      'school_g1_lk',
      `
      2s School | Schule | @
      6s Teacher | Lehrer / Lehrerin | @
      10s Pupil | Schüler / Schülerin
      14s Question | Frage
      18s Homework | Hausaufgaben
      24s I have a question. | Ich habe eine Frage. | ICH FRAGE HABEN
      `,
    ),
    conversation(
      'CONVO_Homework',
      'Hilfst du mir bei den Hausaufgaben?',
      'homework_g1_ay',
      'homework_g2_ew',
      `
      < 2s Do you have homework? | Hast du Hausaufgaben? | DU HAUSAUFGABEN HABEN
      > 2s Yes, and I do not understand it. | Ja, und ich verstehe sie nicht. | JA ICH VERSTEHEN NICHT
      < 8s Can I help you? | Kann ich dir helfen? | ICH HELFEN KÖNNEN
      > 6s Yes, please.
      < 14s Come, let us learn together. | Komm, wir lernen zusammen. | KOMMEN WIR ZUSAMMEN LERNEN
      `,
    ),
    normal(
      'NORMAL_Pen_and_paper',
      'Stift und Papier',
      'pencilcase_g1_lk',
      `
      2s Pen | Stift | @
      6s Paper | Papier | @Page_facing_up
      10s Scissors | Schere | @
      14s Exercise book | Heft
      20s Where is my pen? | Wo ist mein Stift? | MEIN STIFT WO
      `,
    ),
    normal(
      'NORMAL_School_Subjects',
      'Schulfächer',
      'subjects_g1_lk',
      `
      2s Maths | Mathe | #subjects
      6s German | Deutsch | #subjects
      10s English | Englisch | #subjects
      14s Art | Kunst | #subjects
      18s Biology | Biologie | #subjects
      `,
    ),
    normal(
      'NORMAL_Reading_and_explaining',
      'Lesen, malen, erklären',
      'lesson_g1_lk',
      `
      2s Read | Lesen | @Open_book
      6s Paint | Malen | @Artist_palette
      10s Explain | Erklären
      14s Know | Wissen
      20s Can you explain it? | Kannst du es erklären? | DU ERKLÄREN KÖNNEN
      26s I do not know. | Ich weiß es nicht. | ICH WISSEN NICHT
      `,
    ),
  ],
};
