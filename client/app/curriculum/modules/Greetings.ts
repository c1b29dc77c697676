/*
 * Gives newcomers their first lessons, mixing hand-ordered exercises, a chat, a word list and a
 * closing dialogue. For fixed(), the text block lists the signs with their clip times, and the
 * array after it sets the exact run of exercises, which refer to signs by their English text. That
 * text therefore acts as a key: changing "Thank you" in the block means changing it in teach(),
 * ask() and match() too. The dialogue relies on the same idea, since its lines carry English alone
 * and take up sentences from earlier lessons.
 */
import {
  answer,
  ask,
  chat,
  conversation,
  fixed,
  info,
  isIt,
  match,
  normal,
  sign,
  teach,
  type WrittenModule,
  whichPicture,
} from '../writtenLesson';

/**
 * needsLogIn is false here, unlike in the other modules, so these lessons are marked as open
 * without an account. The first lesson lets the learner guess House and Book from pictures before
 * any teaching, and neither gets a teach() step. In ask(), the last argument is the right choice
 * and has to be spelt like one of the options: 'Danke' is used, although the card reads "Danke /
 * Dankeschön". isIt('Bye', 'Hello') names two different signs, so the fitting reply is no. Both
 * replies to Lena's question lead to the same next line.
 */
export const Greetings: WrittenModule = {
  title: 'Begrüßung',
  englishTitle: 'Greetings',
  icon: 'hi',
  needsLogIn: false,
  lessons: [
    fixed(
      'STATICS_Iconic_signs',
      'Errate die Gebärde',
      'iconic_g1_lk',
      `
      2s House | Haus | @
      6s Book | Buch | @
      10s Tree | Baum | @
      14s Ball | @
      18s Beard | Bart | @
      `,
      [
        whichPicture('Rate mal: Was siehst du?', 'House', 'Ball'),
        whichPicture('Und was ist das?', 'Book', 'Tree'),
        teach('Tree'),
        match('House', 'Tree'),
        teach('Ball'),
        info({
          id: 'signs-are-pictures',
          headlineText: 'Viele Gebärden sind Bilder',
          textParagraphs: [
            'Beim Buch klappst du ein Buch auf. Solche Gebärden kannst du oft schon erraten.',
            'Aber nicht alle sind so. Deshalb lernst du sie hier Schritt für Schritt.',
          ],
          signToShow: 'Book',
        }),
        teach('Beard'),
        match('Beard', 'Book'),
      ],
    ),
    fixed(
      'STATICS_Hello_and_bye',
      'Hallo und Tschüss',
      'hello_g1_lk',
      `
      2s Hello | Hallo | ~greetings
      6s Bye | Tschüss | ~greetings
      10s Thank you | Danke / Dankeschön | ~greetings
      `,
      [
        teach('Hello'),
        teach('Bye'),
        match('Hello', 'Bye'),
        teach('Thank you'),
        ask(
          'Was bedeutet diese Gebärde?',
          'Thank you',
          [
            ['Hallo', 'Danke'],
            ['Tschüss', 'Bitte'],
          ],
          'Danke',
        ),
        isIt('Bye', 'Hello'),
        match('Thank you', 'Hello'),
      ],
    ),
    chat('CHAT_What_is_sign_language', 'Was ist Gebärdensprache?', [
      'Hallo! Ich bin Lena. Ich bin gehörlos und zeige dir die Deutsche Gebärdensprache, kurz DGS.',
      sign('Hello'),
      answer('Hallo Lena!'),
      'Schön, dass du da bist! Was meinst du: Gebärden alle Menschen auf der Welt gleich?',
      answer('Ja, bestimmt.', 'Nein, oder?'),
      'Nein, auch wenn viele das glauben. Es gibt weit über hundert Gebärdensprachen. Schon in Österreich gebärdet man anders als in Deutschland.',
      answer('Ist DGS dann einfach Deutsch mit den Händen?'),
      'Nein, DGS ist eine eigene Sprache mit eigener Grammatik. Seit 2002 ist sie in Deutschland auch gesetzlich anerkannt.',
      'Und das Beste: Zum Lernen brauchst du nur deine Augen, deine Hände und ein bisschen Mut.',
      answer('Das will ich lernen!'),
      'Das freut mich. Fünf Minuten am Tag reichen für den Anfang. Bis gleich!',
    ]),
    normal(
      'NORMAL_How_are_you',
      'Wie geht es dir?',
      'howareyou_g1_lk',
      `
      2s I | Ich | ~pronouns
      6s You | Du | ~pronouns
      10s Good | Gut | ~opposites
      14s Bad | Schlecht | ~opposites
      18s How are you? | Wie geht es dir?
      22s I am well. | Mir geht es gut. | ICH GUT
      `,
    ),
    fixed(
      'STATICS_How_are_you_feeling',
      'Dein Gesicht spricht mit',
      'feeling_g1_lk',
      `
      2s Happy | Glücklich | @Happy2
      6s Sad | Traurig | @Frowning_face
      10s Tired | Müde | @Yawning_face
      `,
      [
        teach('Happy'),
        teach('Sad'),
        info({
          id: 'face-speaks',
          headlineText: 'Schau auf das Gesicht',
          textParagraphs: [
            'Die Hände sagen, was du meinst. Das Gesicht sagt, wie du es meinst.',
            'Wer mit fröhlichem Gesicht „traurig“ gebärdet, verwirrt alle. Trau dich also, mit dem Gesicht mitzusprechen!',
          ],
          signsToShow: ['Happy', 'Sad'],
        }),
        match('Happy', 'Sad'),
        teach('Tired'),
        ask('Wie fühlt sie sich?', 'Tired', [['Müde'], ['Glücklich'], ['Traurig']], 'Müde'),
        match('Tired', 'Happy'),
      ],
    ),
    conversation(
      'CONVO_A_first_meeting',
      'Das erste Treffen',
      'firstmeeting_g1_tb',
      'firstmeeting_g2_lk',
      `
      < 2s Hello
      > 2s Hello
      < 6s How are you?
      > 6s I am well.
      `,
    ),
  ],
};
