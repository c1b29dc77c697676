/*
 * Collects country names, questions about origin and holiday words into one module object. Plain
 * lists supply rows only, while the two fixed lessons pair their rows with an explicit list of
 * exercises that name signs by their English text. Those exercises run from teaching a sign to
 * comparing it with others, so their order matters as much as the rows do.
 */
import { ask, fixed, match, normal, teach, type WrittenModule, whichPicture } from '../writtenLesson';

/**
 * Rows such as "China | #countries" leave out the German column because the word is the same in
 * both languages; the field after it is recognisable by its marker. In the question on the largest
 * country the sign is Canada, so the correct reply is the string "Nein, das ist Russland", which
 * must equal one of the options letter for letter. The signs given to match and whichPicture here
 * all have an @ picture, while Holiday, which has none, is only taught.
 */
export const Countries: WrittenModule = {
  title: 'Länder',
  englishTitle: 'Countries',
  icon: 'travel_suitcase',
  needsLogIn: true,
  lessons: [
    normal(
      'NORMAL_Germany_and_its_neighbours',
      'Deutschland und seine Nachbarn',
      'countries_g1_lk',
      `
      2s Germany | Deutschland | #countries @Flag_of_Germany
      6s Austria | Österreich | #countries @Flag_of_Austria
      10s Switzerland | Schweiz | #countries @Flag_of_Switzerland
      14s Poland | Polen | #countries @Flag_of_Poland
      18s Denmark | Dänemark | #countries @Flag_of_Denmark
      22s Netherlands | Niederlande | #countries @Flag_of_Netherlands
      `,
    ),
    normal(
      'NORMAL_Countries_of_Europe',
      'Quer durch Europa',
      'countries_g2_lk',
      `
      2s Europe | Europa
      6s France | Frankreich | #countries @Flag_of_France
      10s Italy | Italien | #countries @Flag_of_Italy
      14s Spain | Spanien | #countries @Flag_of_Spain
      18s Turkey | Türkei | #countries @Flag_of_Turkey
      22s Greece | Griechenland | #countries @Flag_of_Greece
      `,
    ),
    fixed(
      'STATICS_Biggest_Country_in_the_world',
      'Das größte Land der Welt',
      'countries_g3_lk',
      `
      2s Russia | Russland | #countries @Flag_of_Russia
      6s Canada | Kanada | #countries @Flag_of_Canada
      10s China | #countries @Flag_of_China
      `,
      [
        teach('Russia'),
        teach('Canada'),
        match('Russia', 'Canada'),
        teach('China'),
        ask(
          'Ist das das größte Land der Welt?',
          'Canada',
          [['Ja'], ['Nein, das ist Russland']],
          'Nein, das ist Russland',
        ),
        match('China', 'Russia'),
      ],
      { notAvailable: true },
    ),
    normal(
      'NORMAL_Where_do_you_come_from',
      'Woher kommst du?',
      'origin_g1_lk',
      `
      2s Country | Land (Staat)
      6s World | Welt | @Globe_showing_europe_africa
      10s From where | Woher
      16s Where do you come from? | Woher kommst du? | DU KOMMEN WOHER
      22s I come from Germany. | Ich komme aus Deutschland. | ICH DEUTSCHLAND KOMMEN
      `,
    ),
    fixed(
      'STATICS_Vacation_plans',
      'Meer oder Berge?',
      'holidayplans_g1_lk',
      `
      2s Holiday | Urlaub
      6s Sea | Meer | @Water_wave
      10s Mountain | Berg | @
      14s Sun | Sonne | @
      `,
      [
        teach('Holiday'),
        teach('Sea'),
        teach('Mountain'),
        match('Sea', 'Mountain'),
        ask('Wohin möchte sie im Urlaub?', 'Sea', [['Ans Meer'], ['In die Berge'], ['Nach Hause']], 'Ans Meer'),
        teach('Sun'),
        whichPicture('Was wünscht sie sich im Urlaub?', 'Sun', 'Mountain'),
        match('Sun', 'Sea'),
      ],
    ),
  ],
};
