import { logEventSegment } from '@/analytics/logEventSegment';

export interface TeacherQuote {
  name: string;
  /** What the teacher does, and where. */
  role: string;
  quote: string;
  portraitId: string;
}

/** Made up, like their drawn faces: an edition that shows them puts its own teachers here. */
export const teacherQuotes: TeacherQuote[] = [
  {
    name: 'Mara',
    role: 'ASL teacher in Ohio',
    quote: 'My students come to class\nwith signs they already know.',
    portraitId: 'AONB_Teacher_Mara',
  },
  {
    name: 'Jonas',
    role: 'ASL professor in Oregon',
    quote: 'Short lessons, clear signs:\nthat is how practice sticks.',
    portraitId: 'AONB_Teacher_Jonas',
  },
  {
    name: 'Elif',
    role: 'ASL teacher in Vermont',
    quote: 'It teaches Deaf culture too,\nnot just one word after another.',
    portraitId: 'AONB_Teacher_Elif_fake',
  },
];

/** Tells which teacher a press led to. */
export const logTeacherClick = (teacher: TeacherQuote): void =>
  logEventSegment('Onboarding-click teacher-box', {
    destinationTeacher: teacher.name,
    destinationTeacherIndex: teacherQuotes.indexOf(teacher),
  });
