// A screen needs a text that `german` lacks? Add a row here: English as passed to `trans`, then German.
// A text with placeholders goes through `fill`: 'Hi [name]!': fill('Hallo [name]!').
import type { Translation } from './clientTranslations';
import { fill } from './fill';

/**
 * The key is the whole lookup: it must match the text passed to `trans` character by character,
 * line breaks and bracketed parts included, or no row is found. Brackets in a key do not by
 * themselves call for `fill`. In 'Add sign [search row]' they only belong to the id, so its German
 * is a plain text, while 'Sign [n]' called with 3 runs the function from `fill` and gives 'Gebärde
 * 3'. The rows with [title] and [name of app] place just the title in German, since the app's name
 * is written out there.
 */
export const moreTexts: Record<string, Translation> = {
  'You already have an account.': 'Du hast schon ein Konto.',
  'Please log in again': 'Melde dich bitte noch einmal an',
  'Someone logged in as [email] on another device. Was that you? Then enter the code that we send there. What you learn here is kept.':
    fill(
      'Auf einem anderen Gerät hat sich jemand mit [email] angemeldet. Warst du das? Dann gib den Code ein, den wir dorthin schicken. Was du hier lernst, bleibt gespeichert.',
    ),
  'Send code': 'Code senden',
  'The link was copied': 'Der Link ist kopiert',
  'Loading...': 'Lädt …',
  'This page could not be loaded. Are you online?': 'Die Seite lädt gerade nicht. Bist du online?',
  Exit: 'Beenden',
  'Report a problem': 'Problem melden',
  'There is a wrong sign.': 'Eine Gebärde ist falsch.',
  'A sign is not quite right.': 'Eine Gebärde stimmt nicht ganz.',
  'The sign is wrong.': 'Die Gebärde ist falsch.',
  'The sign is not quite right.': 'Die Gebärde stimmt nicht ganz.',
  'My answer should have been accepted.': 'Meine Antwort ist auch richtig.',
  'Something else is wrong.': 'Etwas anderes stimmt nicht.',
  'This deletes your account and everything you have learned. Do you want that?':
    'Damit löschst du dein Konto und alles, was du gelernt hast. Möchtest du das?',
  'This deletes everything you have learned on this device. Do you want that?':
    'Damit löschst du alles, was du auf diesem Gerät gelernt hast. Möchtest du das?',
  'The app will now answer tasks by itself, at random and in your name. Do you want that?':
    'Die App löst jetzt selbst Aufgaben, zufällig und in deinem Namen. Möchtest du das?',
  Send: 'Senden',
  'What do you like, and what could be better?': 'Was gefällt dir, und was können wir besser machen?',
  'Thank you for your feedback!': 'Danke für dein Feedback!',
  'Your feedback could not be sent. Try again in a moment.':
    'Dein Feedback kam nicht an. Versuch es gleich noch einmal.',
  'New collection': 'Neue Sammlung',
  'Collection title': 'Titel der Sammlung',
  'Enter new title': 'Wie soll sie jetzt heißen?',
  'User-made collections': 'Von anderen gesammelt',
  'First you need to add at least 3 signs': 'Dafür braucht die Sammlung mindestens 3 Gebärden',
  'First you need to add at least 5 signs': 'Dafür braucht die Sammlung mindestens 5 Gebärden',
  'was copied': 'ist kopiert',
  'Add sign [search row]': 'Hinzufügen',
  'See sign [search row]': 'Ansehen',
  'Already added': 'Schon drin',
  Variant: 'Variante',
  'Variant:': 'Variante:',
  'Previous sign': 'Vorherige Gebärde',
  'Next sign': 'Nächste Gebärde',
  'This collection was not found': 'Diese Sammlung gibt es nicht mehr',
  'Download app': 'App laden',
  'Open in app': 'In der App öffnen',
  'Open share dialogue': 'Teilen',
  'Make my collection public': 'Für alle sichtbar machen',
  'Your collection can be found\nby others through search': 'Andere können deine Sammlung\nüber die Suche finden',
  'Your collection can not be found\nby others through search':
    'Andere können deine Sammlung nicht\nüber die Suche finden',
  'You need to add at least 5 items to your collection before you can make it public':
    'Mit mindestens 5 Gebärden kannst du deine Sammlung für alle sichtbar machen.',
  'This sign has already been added': 'Diese Gebärde ist schon dabei.',
  'See "[title]" on [name of app]': fill('„[title]“ auf Palvido'),
  'See the "[title]" collection on [name of app]:': fill('Schau dir die Sammlung „[title]“ auf Palvido an:'),
  Remove: 'Entfernen',
  Close: 'Schließen',
  'Issue successfully reported!': 'Danke für deine Meldung!',
  'Pick out signs in the correct order': 'Tippe die Gebärden in der richtigen Reihenfolge an',
  'Spell what is being signed': 'Was wird hier buchstabiert?',
  'Translate to English': 'Übersetze ins Deutsche',
  'Sign [n]': fill('Gebärde [n]'),
  Sign: 'Gebärde',
  'Guess the correct translation': 'Rate mal: Was heißt das?',
  'What is being signed?': 'Was wird hier gebärdet?',
  Hello: 'Hallo',
  Goodbye: 'Tschüss',
  You: 'Du',
  Me: 'Ich',
  House: 'Haus',
};
