/*
 * Builds a module about exams that opens with a lesson borrowed from School and continues with
 * three of its own. The borrowed one is a plain string with the lesson's id, so its text is edited
 * in School and not here.
 */
import { conversation, normal, type WrittenModule } from '../writtenLesson';

/**
 * "Schwer (schwierig)" stays whole as the translation, while the note is cut off for
 * alsoDeemedCorrect and for the gloss word SCHWER. PRÜFUNG SCHWER therefore becomes the sequence
 * Exam, Difficult, as long as no later unit claims SCHWER.
 */
export const School2: WrittenModule = {
  title: 'Prüfungszeit',
  englishTitle: 'Exam time',
  icon: 'school_building',
  needsLogIn: true,
  lessons: [
    'NORMAL_School_Subjects',
    normal(
      'NORMAL_Exams',
      'Üben und bestehen',
      'exam_g1_lk',
      `
      2s Exam | Prüfung
      6s Practise | Üben
      10s Easy | Leicht (einfach) | ~opposites
      14s Difficult | Schwer (schwierig) | ~opposites
      18s Pass (an exam) | Bestehen (Prüfung)
      24s The exam is difficult. | Die Prüfung ist schwer. | PRÜFUNG SCHWER
      `,
    ),
    normal(
      'NORMAL_At_university',
      'An der Universität',
      'university_g1_lk',
      `
      2s University | Universität
      6s Library | Bibliothek
      10s Course | Kurs
      14s Certificate | Zeugnis
      20s I am learning in the library. | Ich lerne in der Bibliothek. | BIBLIOTHEK ICH LERNEN
      `,
    ),
    conversation(
      'CONVO_Before_the_exam',
      'Morgen ist Prüfung',
      'beforeexam_g1_tb',
      'beforeexam_g2_ew',
      `
      < 2s When is the exam? | Wann ist die Prüfung? | PRÜFUNG WANN
      > 2s The exam is tomorrow. | Morgen ist die Prüfung. | MORGEN PRÜFUNG
      < 6s Are you practising today? | Übst du heute? | HEUTE DU ÜBEN
      > 8s Yes, together with my friend. | Ja, zusammen mit meiner Freundin. | JA MEIN FREUNDIN ZUSAMMEN
      `,
    ),
  ],
};
