/*
 * Teaches words for jobs in three sets of signs and then uses them in a dialogue with a baker. The
 * template strings are data: one line per unit, columns parted by " | ", in the form that
 * `unitRow` reads. Glosses also lean on words from other modules, such as DEIN and WAS from
 * UsefulSigns.
 */
import { conversation, normal, type WrittenModule } from '../writtenLesson';

/**
 * An = extra replaces the default gloss word, so Doctor has to list both ARZT and ÄRZTIN. Cook
 * (person) has none and gets KOCH from its first translation, which ICH KOCH WERDEN MÖCHTEN then
 * finds. The dialogue's first line has no columns after the id, so it only adds a clip to the
 * question defined at 20s in the lesson before; writing its columns again would make `unitTable`
 * throw.
 */
export const Professions: WrittenModule = {
  title: 'Berufe',
  englishTitle: 'Professions',
  icon: 'puzzle1',
  needsLogIn: true,
  lessons: [
    normal(
      'NORMAL_Doctor_and_police',
      'Ärztin, Polizei, Feuerwehr',
      'professions_g1_jm',
      `
      2s Doctor | Arzt / Ärztin | @Health_worker =ARZT =ÄRZTIN
      6s Nurse | Pflegekraft
      10s Police | Polizei | @Police_car
      14s Fire brigade | Feuerwehr | @Fire_engine
      20s I need a doctor. | Ich brauche einen Arzt. | ICH ARZT BRAUCHEN
      `,
    ),
    normal(
      'NORMAL_Baker_and_gardener',
      'Bäcker, Gärtnerin, Koch',
      'professions_g2_jm',
      `
      2s Baker | Bäcker / Bäckerin | =BÄCKER =BÄCKERIN
      6s Cook (person) | Koch / Köchin | @Cook
      10s Gardener | Gärtner / Gärtnerin
      14s Hairdresser | Friseur / Friseurin
      18s Carpenter | Tischler / Tischlerin
      `,
    ),
    normal(
      'NORMAL_What_do_you_do_for_a_living',
      'Was bist du von Beruf?',
      'job_g1_jm',
      `
      2s Profession | Beruf
      6s Study | Studieren | @Graduation_cap
      10s Apprenticeship | Ausbildung
      14s Become | Werden
      20s What is your profession? | Was bist du von Beruf? | DEIN BERUF WAS
      26s I would like to become a cook. | Ich möchte Koch werden. | ICH KOCH WERDEN MÖCHTEN
      `,
    ),
    conversation(
      'CONVO_The_baker',
      'Ein Bäcker erzählt',
      'baker_g1_ew',
      'baker_g2_jm',
      `
      < 2s What is your profession?
      > 2s I am a baker. | Ich bin Bäcker. | ICH BÄCKER
      < 8s When do you get up? | Wann stehst du auf? | DU AUFSTEHEN WANN
      > 8s I get up at night. | Ich stehe nachts auf. | NACHT ICH AUFSTEHEN
      < 14s Do you like your profession? | Magst du deinen Beruf? | DU DEIN BERUF MÖGEN
      > 14s Yes, my bread is delicious! | Ja, mein Brot ist lecker! | JA MEIN BROT LECKER
      < 20s I will come tomorrow! | Morgen komme ich vorbei! | MORGEN ICH KOMMEN
      `,
    ),
  ],
};
