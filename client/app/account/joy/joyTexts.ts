/*
 * Holds the German texts of the mascot's pages and adds them to the app's translations as soon as
 * the module is loaded. The English text itself is the key, so it has to match the id a page uses
 * to the letter, with its line breaks and asterisks: "Let's set a\nstreak goal!" is both a
 * headerId in the page setup and a key here. Whoever rewords the English text has to change the
 * key along with it. The German side sets its own line breaks, so 'Let's ace those tests!' has
 * none while its translation has one.
 */
import { buildTransObj } from '@/texts/buildTransObj';
import { addLanguage, type LanguageTexts } from '@/texts/clientTranslations';

/**
 * For the type checker alone: this merges into the existing TextTables and leaves nothing at run
 * time. Taking the type from the object spares a second list of keys, and satisfies checks the
 * object without widening its literal keys to those of LanguageTexts.
 */
declare module '@/texts/TextId' {
  interface TextTables {
    mascot: typeof mascotTexts;
  }
}

// Few learners meet the mascot's pages, so their texts come along with them.
const mascotTexts = {
  Joy: {
    'COURSE BUILDING...': 'DEIN KURS ENTSTEHT …',
    'LOADING...': 'LÄDT …',
    'Get ready to join the more than *1,000,000 people* who have learned ASL with ASL Kestrune!':
      'Mehr als *1.000.000 Menschen* haben\nmit Palvido Gebärden gelernt.\nGleich gehörst du dazu!',

    "Let's chat with\nloved ones!": 'Dann plaudert ihr\nbald zusammen!',
    "Let's boost\nyour career!": 'Das bringt dich\nim Beruf weiter!',
    "Let's ace those tests!": 'Dann packen wir\ndie Prüfungen!',
    'ASL is so fun!': 'DGS macht so viel Spaß!',
    "Let's make the world\na bit more inclusive!": 'So wird die Welt\nein Stück offener!',
    "You're in the\nright place!": 'Dann bist du\nhier genau richtig!',

    "What's your daily\nlearning goal?": 'Wie viel möchtest du\nam Tag lernen?',
    '5 minutes / day': '5 Minuten am Tag',
    '10 minutes / day': '10 Minuten am Tag',
    '15 minutes / day': '15 Minuten am Tag',
    '20 minutes / day': '20 Minuten am Tag',
    Casual: 'Entspannt',
    Regular: 'Regelmäßig',
    Serious: 'Ehrgeizig',
    Intense: 'Intensiv',
    "That's *25 signs*\nin your first week!": 'Das sind *25 Gebärden*\nin der ersten Woche!',
    "That's *50 signs*\nin your first week!": 'Das sind *50 Gebärden*\nin der ersten Woche!',
    "That's *75 signs*\nin your first week!": 'Das sind *75 Gebärden*\nin der ersten Woche!',
    "That's *100 signs*\nin your first week!": 'Das sind *100 Gebärden*\nin der ersten Woche!',

    "I'll remind you to practice,\nso it becomes a habit!": 'Ich erinnere dich ans Üben.\nSo bleibst du dran!',
    'Remind me to practice': 'Erinnere mich ans Üben',
    "Don't allow": 'Nicht erlauben',

    "Let's set a\nstreak goal!": 'Wie viele Tage in Folge\nnimmst du dir vor?',
    '7 day streak': '7 Tage in Folge',
    '14 day streak': '14 Tage in Folge',
    '30 day streak': '30 Tage in Folge',
    '50 day streak': '50 Tage in Folge',
    'Strong start': 'Starker Anfang',
    'Clearly committed': 'Fest entschlossen',
    'Unstoppable streak': 'Nicht zu bremsen',
    'Incredible dedication': 'Voller Einsatz',
    'You can do it!': 'Das schaffst du!',
    'Slow and steady\nwins the race!': 'Schritt für Schritt\nkommst du ans Ziel!',
    "Think of all\nyou'll learn!": 'Stell dir vor, was du\ndann alles kannst!',
    "With dedication like\nthis you'll get far!": 'Mit so viel Einsatz\nkommst du weit!',
    "I'm committed": 'Ich bin dabei',

    'Here is what you can achieve in 3 months!': 'Das schaffst du\nin drei Monaten!',
    'Sign in ASL with confidence': 'Sicher gebärden',
    'Fun exercises to discover\nnew signs and sentences': 'Übungen, die Spaß machen, mit\nneuen Gebärden und Sätzen',
    'Build up your vocabulary': 'Viele Gebärden kennen',
    'Common signs and practical\nphrases to use every day': 'Häufige Gebärden und nützliche\nSätze für jeden Tag',
    'Develop a learning habit': 'Gern und regelmäßig lernen',
    'Practice feature, great dictionary\nand fingerspelling exercises':
      'Mit Wiederholungen, Wörterbuch\nund Fingeralphabet',
  },
} satisfies LanguageTexts;
// Runs on import, so this module has to be loaded before a page asks for one of its texts.
addLanguage('German', mascotTexts);
// Has to follow addLanguage, or the texts just added would not be part of what is built.
buildTransObj();
