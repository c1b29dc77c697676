/*
 * Teaches days, times of day, the clock and the seasons, with a chat on how signing places time in
 * space. The chat takes no recording; it points to Yesterday, a unit of the first lesson, by its
 * id, so the two have to stay equal. Its example „Morgen ich arbeiten“ repeats a gloss from that
 * lesson. Glosses elsewhere depend on words from here, such as HEUTE in Sports.
 */
import { answer, chat, normal, sign, type WrittenModule } from '../writtenLesson';

/**
 * Winter has only extras, in one column split at spaces: imageTaskGroup becomes seasons and
 * alsoDeemedCorrect becomes Kalt, while the gloss word WINTER comes from the id. Tomorrow owns the
 * gloss word MORGEN, and Morning is written Vormittag, so they don't compete; if two units share a
 * gloss word, the later row wins. "What time is it?" has no gloss and so isn't marked as a
 * sentence, and its question mark keeps it from being marked as a word.
 */
export const Time: WrittenModule = {
  title: 'Zeit',
  englishTitle: 'Time',
  icon: 'clock',
  needsLogIn: true,
  lessons: [
    normal(
      'NORMAL_Today_and_tomorrow',
      'Gestern, heute, morgen',
      'today_g1_lk',
      `
      2s Today | Heute | ~days
      6s Tomorrow | Morgen (nächster Tag) | ~days
      10s Yesterday | Gestern | ~days
      14s Time | Zeit
      20s Do you have time today? | Hast du heute Zeit? | HEUTE DU ZEIT HABEN
      26s I am working tomorrow. | Morgen arbeite ich. | MORGEN ICH ARBEITEN
      `,
    ),
    normal(
      'NORMAL_Days_of_the_week',
      'Von Montag bis Sonntag',
      'weekdays_g1_lk',
      `
      2s Week | Woche
      6s Monday | Montag | #weekdays
      10s Tuesday | Dienstag | #weekdays
      14s Wednesday | Mittwoch | #weekdays
      18s Thursday | Donnerstag | #weekdays
      22s Friday | Freitag | #weekdays
      26s Saturday | Samstag / Sonnabend | #weekdays
      30s Sunday | Sonntag | #weekdays
      `,
    ),
    normal(
      'NORMAL_From_morning_to_night',
      'Vom Vormittag bis in die Nacht',
      'timeofday_g1_lk',
      `
      2s Morning | Vormittag | ~timesofday
      6s Noon | Mittag | ~timesofday
      10s Evening | Abend | ~timesofday
      14s Night | Nacht | @Crescent_moon
      20s Are you coming this evening? | Kommst du heute Abend? | HEUTE ABEND DU KOMMEN
      `,
    ),
    chat('CHAT_The_timeline', 'Die Zeit liegt im Raum', [
      'Ist dir aufgefallen, wohin ich bei „gestern“ zeige?',
      sign('Yesterday'),
      answer('Nach hinten!'),
      'Genau. Bei uns liegt die Vergangenheit hinter der Schulter und die Zukunft vor dem Körper.',
      answer('Und heute?'),
      'Heute ist hier, direkt vor dir. Die Zeit kommt im Satz meist zuerst: „Morgen ich arbeiten“.',
      answer('Und wie zeige ich, dass etwas vorbei ist?'),
      'Sagst du einmal „gestern“, wissen alle Bescheid. Vergangenheitsformen wie „ging“ oder „aß“ gibt es nicht.',
      answer('Herrlich, das gefällt mir!'),
    ]),
    normal(
      'NORMAL_What_time_is_it',
      'Wie spät ist es?',
      'clock_g1_lk',
      `
      2s Clock | Uhr | @Alarm_clock
      6s Hour | Stunde
      10s Minute | =MINUTE
      14s What time is it? | Wie spät ist es?
      18s Soon | Bald
      24s I am coming soon. | Ich komme bald. | BALD ICH KOMMEN
      `,
    ),
    normal(
      'NORMAL_The_seasons',
      'Die Jahreszeiten',
      'seasons_g1_lk',
      `
      2s Year | Jahr
      6s Spring | Frühling | #seasons
      10s Summer | Sommer | #seasons
      14s Autumn | Herbst | #seasons
      18s Winter | #seasons +Kalt
      `,
    ),
  ],
};
