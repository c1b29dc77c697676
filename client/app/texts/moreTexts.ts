// A screen needs a text that `german` lacks? Add a row here: English as passed to `trans`, then German.
// A text with placeholders goes through `fill`: 'Hi [name]!': fill('Hallo [name]!').
import type { Translation } from './clientTranslations';

export const moreTexts: Record<string, Translation> = {
  'You already have an account.': 'Du hast schon ein Konto.',
  'The link was copied': 'Der Link ist kopiert',
  'Collection title': 'Titel der Sammlung',
  'Issue successfully reported!': 'Danke, deine Meldung ist angekommen!',
  'Pick out signs in the correct order': 'Tippe die Gebärden in der richtigen Reihenfolge an',
  'Spell what is being signed': 'Was wird hier buchstabiert?',
  'Translate to English': 'Übersetze ins Deutsche',
  Hello: 'Hallo',
  Goodbye: 'Tschüss',
  You: 'Du',
  Me: 'Ich',
  House: 'Haus',
};
