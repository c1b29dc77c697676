/*
 * Teaches sports, winning and losing, with a dialogue about playing football as the second lesson.
 * Its glosses can use words from other modules whatever the order, since `unitTable` gathers the
 * gloss words of all rows before it resolves a sentence. That is how SAMSTAG finds Saturday from
 * Time.
 */
import { conversation, normal, type WrittenModule } from '../writtenLesson';

/**
 * FUSSBALL is spelt with SS because upper-casing "Fußball" turns ß into SS, and the lookup needs
 * an exact match. Team carries =TEAM, the word it would get by default, because a line without any
 * column counts as a mere mention and defines nothing. The sides of a dialogue need not alternate:
 * < speaks at 2s and 8s before > answers at its own 2s.
 */
export const Sports: WrittenModule = {
  title: 'Sport',
  englishTitle: 'Sports',
  icon: 'sports',
  needsLogIn: true,
  lessons: [
    normal(
      'NORMAL_Play_and_sports',
      'Spiel und Sport',
      'sports_g1_jm',
      `
      2s Play | Spielen
      6s Football | Fußball | @Soccer_ball
      10s Swim | Schwimmen | @Person_swimming
      14s Run | Laufen / Rennen | @Person_running
      18s Cycle | Rad fahren | @Person_biking
      24s I can swim. | Ich kann schwimmen. | ICH SCHWIMMEN KÖNNEN
      `,
    ),
    conversation(
      'CONVO_Shall_we_play',
      'Spielst du mit?',
      'playtogether_g1_jm',
      'playtogether_g2_ew',
      `
      < 2s We are playing football today. | Heute spielen wir Fußball. | HEUTE WIR FUSSBALL SPIELEN
      < 8s Would you like to play too? | Möchtest du auch mitspielen? | DU AUCH SPIELEN MÖCHTEN
      > 2s I am working today. | Heute arbeite ich. | HEUTE ICH ARBEITEN
      < 14s Do you have time on Saturday? | Hast du am Samstag Zeit? | SAMSTAG DU ZEIT HABEN
      > 8s Yes, I have time. | Ja, da habe ich Zeit. | JA ICH ZEIT HABEN
      < 20s Good, we will play together. | Gut, dann spielen wir zusammen. | GUT WIR ZUSAMMEN SPIELEN
      > 12s Bye
      `,
    ),
    normal(
      'NORMAL_Winning_and_losing',
      'Gewinnen und verlieren',
      'winning_g1_jm',
      `
      2s Win | Gewinnen | ~opposites
      6s Lose | Verlieren (Spiel) | ~opposites
      10s Team | =TEAM
      14s Our | Unser | ~pronouns
      20s Our team wins! | Unser Team gewinnt! | UNSER TEAM GEWINNEN
      `,
    ),
    normal(
      'NORMAL_Dancing_and_climbing',
      'Tanzen, turnen, klettern',
      'sports_g2_jm',
      `
      2s Dance | Tanzen | @Woman_dancing
      6s Climb | Klettern | @Person_climbing
      10s Ride (a horse) | Reiten | @Horse_racing
      14s Ski | Ski fahren | @Skis
      18s Tennis | @
      `,
    ),
  ],
};
