import type { LanguageTexts } from './clientTranslations';
import { countForms } from './countForms';
import { fill } from './fill';
import { leadIn } from './leadIn';
import { legalLinks } from './legalLinks';
import { styledTextSpan } from './styledTextSpan';
import { wordNotFound } from './wordNotFound';

/**
 * The German texts, by the screen that shows them: the English text as passed to `trans`, then the German one. One with
 * placeholders goes through `fill`: 'Hi [name]!': fill('Hallo [name]!').
 */
export const german = {
  JoyNamePage: {
    'Create a profile to save your progress!': 'Erstelle ein Profil, um\ndeinen Fortschritt zu speichern!',
  },
  JoyWhatYouAchievePage: {
    'Sign in ASL with confidence': null,
  },
  JoyLoadingAllDeafSignersPage: {
    'Did you know? All of our instructors are native Deaf signers.':
      'Wusstest du? Alle unsere Lehrkräfte\nsind *gehörlose Muttersprachler*.',
  },
  JoyHelloPage: {
    "Hi there! I'm Joy!": 'Hallo! Ich bin Joy!',
  },
  JoyAfterHelloPage: {
    'Just X quick questions before we start your first lesson!': (n) =>
      `Nur *${n || 3} schnelle Fragen*,\nbevor wir deine erste Lektion starten!`,
  },
  JoyLoading1MillUsersPage: {
    'Get ready to join the more than *1,000,000 people* who have learned ASL with ASL Kestrune!': null,
  },
  WelcomePage: {
    'Welcome to ASL Kestrune 👋': 'Willkommen bei Palvido 👋',
    '[name of app]': 'Palvido',
    '[app slogan]': 'Öffne die Welt der Gebärdensprache.',
    'Get started': 'Los geht’s',
    'I already have an account': 'Ich habe schon ein Konto',
    'I accept Terms Of Service and Privacy Policy': () => [
      'Ich stimme den ',
      legalLinks.terms('Nutzungsbedingungen'),
      ' und den ',
      legalLinks.privacy('Privatsphärebestimmungen'),
      ' zu',
    ],
    'You need to accept Terms Of Service and Privacy Policy before going further.': () => [
      'Du musst die ',
      legalLinks.terms('Nutzungsbedingungen'),
      ' und die ',
      legalLinks.privacy('Datenschutzrichtlinie'),
      ' akzeptieren, bevor Sie fortfahren.',
    ],
    'Do you accept our Privacy Policy and Terms Of Service?': 'Einverstanden mit Nutzungsbedingungen und Datenschutz?',
    Cancel: 'Abbrechen',
    'You must agree to continue.': 'Stimme bitte zu, um weiterzumachen.',
  },
  JoinMillPlusUsersPage: {
    'Make real impact 🚀': 'Bewirke wirklich etwas 🚀',
    'Join 1,000,000+': 'Über 1.000.000 sind dabei',
    "I'm ready": 'Ich bin bereit',
  },
  ReviewsPage: {
    'What other learners say': 'Was andere Lernende sagen',
  },
  AskChallengesPastPage: {
    'What challenges have you previously faced when learning a new language?':
      'Was fiel dir beim Sprachenlernen bisher schwer?',
    "Pick as many or few as you'd like.": 'Wähle alles, was auf dich zutrifft.',
    "It's my first time": 'Es ist mein erstes Mal',
    'Lack of practice opportunities': 'Zu wenig Gelegenheit zum Üben',
    'Fear of making mistakes': 'Angst vor Fehlern',
    'Lack of time': 'Zu wenig Zeit',
    'Lack of progress': 'Kaum Fortschritte',
    'Lack of motivation': 'Fehlende Motivation',
    Next: 'Weiter',
  },
  AskDeafCulturePage: {
    'Do you have experience with Deaf culture or the Deaf community?':
      'Hast du schon Erfahrung mit der Gehörlosenkultur?',
    "Yes, I've participated in events and workshops on Deaf culture": 'Ja, aus Veranstaltungen und Workshops',
    "Yes, I'm actively involved": 'Ja, ich bin selbst aktiv dabei',
    'Yes, through friends or family': 'Ja, durch Freunde oder Familie',
    "A little, I've learned about Deaf culture from online resources": 'Ein wenig, aus dem Internet',
    "I'm new to Deaf culture": 'Nein, das ist neu für mich',
  },
  AskFamiliarityPage: {
    'How familiar are you with sign language?': 'Wie gut kannst du schon Gebärdensprache?',
    'No prior experience': 'Ich fange ganz neu an',
    'I know a few signs': 'Ich kenne ein paar Gebärden',
    'I can understand some conversations': 'Ich verstehe einfache Gespräche',
    'I can comfortably engage in conversations': 'Ich kann mich gut unterhalten',
    "I'm fluent": 'Ich gebärde fließend',
  },
  AskInclusivityStepPage: {
    'Do you believe that learning ASL is a step towards a more inclusive society?':
      'Ist das Erlernen von DGS ein Schritt zu mehr Inklusion?',
    'Strongly believe': 'Auf jeden Fall',
    Believe: 'Ja',
    'Somewhat believe': 'Ein bisschen',
    "Don't really believe": 'Eher nicht',
    "Don't believe at all": 'Gar nicht',
  },
  AskTimeDailyPage: {
    'How much time can you dedicate to learning sign language per day?': 'Wie viel Zeit hast du am Tag zum Lernen?',
    '5 minutes per day': '5 Minuten am Tag',
    '15 minutes per day': '15 Minuten am Tag',
    '30 minutes per day': '30 Minuten am Tag',
    '60+ minutes per day': '60 Minuten oder mehr',
    "I'm not sure": 'Das weiß ich noch nicht',
  },
  JoyAskWhyHerePage: {
    'Why are you learning ASL?': 'Warum lernst du DGS?',
  },
  AskWhyHerePage: {
    'What motivates you to learn sign language?': 'Warum möchtest du Gebärdensprache lernen?',
    'Signing with a family member': 'Für jemanden in der Familie',
    'Signing at work': 'Für die Arbeit',
    'Supporting my education': 'Für Schule oder Studium',
    "I'm Deaf myself": 'Ich bin selbst taub',
    'Connecting with people': 'Um mit Menschen in Kontakt zu kommen',
    'For fun!': 'Einfach aus Spaß!',
  },
  NonPlaceSpecific: {
    Yes: 'Ja',
    No: 'Nein',
    OK: 'OK',
    'Hi [name]!': fill('Hallo [name]!'),
    'Hi!': 'Hallo!',
    Other: 'Sonstiges',
    'Hello!': 'Hallo!',
  },
  WelcomeEmailPage: {
    'Create a profile to save your progress.': 'Erstelle ein Profil, um deinen\nFortschritt zu speichern.',
  },
  WelcomeNamePage: {
    'First we need your email and first name': 'Verrate uns zuerst deine E-Mail-Adresse und deinen Vornamen',
  },
  OnbSlideShowPage: {
    'Culture & Grammar': 'Kultur & Grammatik',
    'Learn powerful ways to express yourself. And learn about Deaf culture!':
      'Lerne kraftvolle Wege, dich auszudrücken.\nUnd entdecke die Kultur der Gehörlosen!',
    'Fun with fingerspelling': 'Spaß mit dem Fingeralphabet',
    'Enjoy our fingerspelling-modules. With fingerspelling you can do so much!':
      'Entdecke unsere Module zum Fingeralphabet.\nDamit buchstabierst du jedes Wort!',
    'Collections & Dictionary': 'Sammlungen & Wörterbuch',
    'Find signs you need in our dictionary. And use collections to learn the signs you want!':
      'Finde im Wörterbuch jede Gebärde, die du\nbrauchst, und lerne sie mit Sammlungen!',
    'Adjustable speed': 'Du bestimmst das Tempo',
    'Signs too fast? Click the turtle-icon to slow them down!':
      'Gebärden zu schnell? Klick auf das\nSchildkröten-Icon, um sie zu verlangsamen!',
    'Practice makes perfect!': 'Übung macht den Meister!',
    'With our flashcards and quizzes you can retain what you learned!':
      'Mit unseren Karteikarten und Quizzen\nkannst du dir das Gelernte merken!',
  },
  CollectionEditPage: {
    'Open [open popup]': 'Öffnen',
    'See sign': 'Gebärde ansehen',
    'Add [add sign]': 'Hinzufügen',
    'Close [close popup]': 'Schließen',
    Update: 'Aktualisieren',
  },
  WithNMinutesADayPage: {
    'With [n] minutes a day you can learn more than [m] signs per month': fill(
      'Mit [n] Minuten pro Tag\nkannst du mehr als\n[m] Gebärden pro Monat lernen',
    ),
    'With [n] minutes a day you can learn [m] signs per month': fill(
      'Mit [n] Minuten pro Tag\nkannst du [m] Gebärden\npro Monat lernen',
    ),
  },
  BrowsePage: {
    Explore: 'Entdecken',
    'Show more': 'Mehr anzeigen',
    Search: 'Suche',
    'Search for signs or collections': 'Gebärde oder Sammlung suchen',
    'Matching collections': 'Passende Sammlungen',
    'Matching signs': 'Passende Gebärden',
    Public: 'Öffentlich',
    'My collections': 'Meine Sammlungen',
    'Add collection': 'Neue Sammlung',
    'Enter collection title': 'Wie soll deine Sammlung heißen?',
    'Enter a title': 'Titel eingeben',
    'OK [submit]': 'OK',
    'Add signs': 'Gebärden hinzufügen',
    'Add sign': 'Gebärde hinzufügen',
    'Signs will appear here as you add them.': 'Hier erscheinen die Gebärden, die du hinzufügst.',
  },
  CollectionPage: {
    'Signs in collection': 'Gebärden in der Sammlung',
    'Vocabulary list': 'Vokabelliste',
    'Select a sign to get started': 'Wähle eine Gebärde und leg los',
    'Other collections': 'Andere Sammlungen',
    'Current sign': 'Aktuelle Gebärde',
    Favorite: 'Favorit',
    Favorites: 'Favoriten',
    'Copy link': 'Link kopieren',
    'Click to copy a link for sharing the collection': 'Kopiere den Link und teile deine Sammlung',
    'My signs': 'Meine Gebärden',
    Edit: 'Bearbeiten',
    'Search for signs to add': 'Gebärde suchen',
  },
  NewModulePage: {
    'You reached a new module!': 'Du hast ein neues Modul erreicht!',
  },
  HomePage: {
    "Test your knowledge and refresh what you've learnt!": 'Teste dein Wissen und frische auf, was du gelernt hast!',
    'Go to practice mode': 'Jetzt üben',
    'Someone you know may want to learn sign language too!':
      'Jemand den du kennst, möchte vielleicht auch Gebärdensprache lernen!',
    Start: 'Starten',
    Topics: 'Themen',
    'Continue lesson:': 'Lektion fortsetzen:',
    'Start lesson:': 'Lektion starten:',
    Practice: 'Üben',
    Profile: 'Profil',
    Streak: 'Tage in Folge',
    Points: 'Punkte',
    Signs: 'Gebärden',
    'Welcome to [name of app]!': 'Willkommen bei Palvido!',
    'To enter this module you must complete at least one lesson in the previous module.':
      'Schließe zuerst mindestens eine Lektion im vorherigen Modul ab.',
    'Next lesson:': 'Nächste Lektion:',
  },
  ErrorWrapper: {
    'Oops! Something went wrong.': 'Ups! Da ist etwas schiefgelaufen.',
    'Oops! Something went wrong. We have been notified and will try to fix the error.':
      'Ups! Da ist etwas schiefgelaufen. Wir wissen Bescheid und kümmern uns darum.',
    'We have been notified, and will try to fix this bug.': 'Wir wissen Bescheid und kümmern uns darum.',
    'More info': 'Mehr Infos',
    'Go home': 'Zur Startseite',
    "To get things to work again, you could try restarting the app. If that doesn't work, reinstalling may or may not help.":
      'Starte die App am besten einmal neu. Wenn das nicht hilft, kannst du es mit einer Neuinstallation versuchen.',
    'We have been notified of this problem, but it is also possibility to send us feedback if you want (by clicking "Give feedback" from the Profile-page).':
      'Wir wissen schon von dem Problem. Wenn du magst, schreib uns trotzdem: in deinem Profil unter „Feedback geben“.',
    'Error message:': 'Fehlermeldung:',
  },
  INSTRUCTION: {
    'This is how you sign [luText]': (sign) => leadIn('So gebärdet man ', sign),
    'Speed [bottom bar]': 'Tempo',
    'Continue [bottom bar]': 'Nächstes',
    Skip: 'Überspringen',
  },
  SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS: {
    'Answer:': 'Antwort:',
    'Your answer:': 'Deine Antwort:',
    'Correct answer:': 'Richtige Antwort:',
  },
  SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE: {
    'Almost, but not quite!': 'Fast richtig!',
    'Notice the sign order': 'Achte auf die Reihenfolge der Gebärden',
  },
  YES_OR_NO_TO_TRANSLATION: {
    'Is she signing [luText]?': (sign) => leadIn('Gebärdet sie ', sign, true),
    'Is he signing [luText]?': (sign) => leadIn('Gebärdet er ', sign, true),
  },
  SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS: {
    'Pick the correct word': 'Wähle das richtige Wort',
  },
  SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS: {
    'Pick out [luText]': (sign) => leadIn('Wähle ', sign),
  },
  FILL_IN_GLOSS_HOLE: {
    'Fill in the missing sign': 'Welche Gebärde fehlt?',
  },
  MATCH_SIGNS_WITH_IMAGES: {
    'Tap the matching pair': 'Finde die passenden Paare',
  },
  SEE_IMAGE_PICK_FROM_2_SIGN_OPTIONS: {
    'Pick the correct sign': 'Wähle die richtige Gebärde',
  },
  SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS: {
    'Select the correct image': 'Wähle das richtige Bild',
    'Pick the correct option': 'Was passt zur Gebärde?',
  },
  ConversationLesson: {
    'Translate [bottom bar]': 'Untertitel',
  },
  ChatLesson: {
    'Choose an option to go further': 'Wähle eine Antwort, um weiterzumachen',
  },
  AskNotificationsPage: {
    'Not now': 'Jetzt nicht',
    'Users who say yes to reminders make more progress': 'Erinnerungen halten\ndich auf Kurs',
    'Get reminders': 'Ja, erinnere mich',
    "With reminders you're more\nlikely to make progress": 'Mit Erinnerungen\nkommst du eher voran',
    'With reminders you\nmake more progress': 'Mit Erinnerungen\nkommst du weiter',
    'Users who say yes to reminders\nmake 35% more progress': 'Wer sich erinnern lässt,\nkommt 35 % weiter',
    'Users who say yes to\nreminders make more progress': 'Wer sich erinnern lässt,\nkommt weiter',
    'You make more progress\nwith our reminders': 'Unsere Erinnerungen\nbringen dich voran',
    'You make more progress\nwith reminders': 'Erinnerungen\nbringen dich voran',
  },
  AuthCodePage: {
    'Enter the code first': 'Gib zuerst den Code ein',
    '[code] is not the correct code': fill('[code] ist nicht der richtige Code'),
    'Something went wrong. It seems that no auth-code was sent.':
      'Da ist etwas schiefgelaufen. Geh zurück und lass dir einen neuen Code schicken.',
    'Too many wrong codes were entered. Try again in an hour.':
      'Es wurden zu viele falsche Codes eingegeben. Versuch es in einer Stunde noch einmal.',
    'Something went wrong': 'Da ist etwas schiefgelaufen',
    'Access Code': 'Dein Zugangscode',
    'Please enter your 4 digit code': 'Gib deinen 4-stelligen Code ein',
    'Code [AuthCodePage]': 'Code',
    "We've sent a code to [email]. If it doesn't arrive, check your spam folder.": (email) => [
      'Wir haben den Code an ',
      styledTextSpan(`${email ?? ''}`, 'bold', 'rgb(104, 109, 115)'),
      ' gesendet.',
    ],
  },
  ChooseRepetitionTypePage: {
    'Take our quiz to test your knowledge.': 'Teste dein Wissen mit unserem Quiz.\n',
    'Or test your recall with flashcards.': 'Oder übe mit Karteikarten.',
    'Start quiz': 'Quiz starten',
    'Start flashcards': 'Karteikarten starten',
    Quiz: 'Quiz',
    Flashcards: 'Karteikarten',
  },
  DeleteUserPage: {
    'Sure?': 'Bist du sicher?',
    'Are you sure that you want to delete your account?': 'Möchtest du dein Konto wirklich löschen?',
    'You deleted the account': 'Dein Konto ist gelöscht',
    'Log in first': 'Erst anmelden',
    'To delete your account, log in.': 'Melde dich an, um dein Konto zu löschen.',
  },
  DictionaryPage: {
    'Search for signs': 'Gebärden suchen',
    '[word/sentence] was not found': wordNotFound.German,
  },
  FinishedLessonPage: {
    'Signs learned': 'Gelernte Gebärden',
    'Points earned': 'Erreichte Punkte',
    Score: 'Ergebnis',
    'Repeat lesson': 'Lektion wiederholen',
    'Signs reviewed': 'Wiederholte Gebärden',
    'Signs shown': 'Gezeigte Gebärden',
    Restart: 'Von vorn beginnen',
    'Next lesson': 'Nächste Lektion',
    'You completed your first lesson!': 'Du hast deine erste Lektion geschafft!',
    'You answered [n]% correctly!': fill('Du hast [n]% richtig beantwortet!'),
    "You've finished [n] lessons!": fill('Du hast [n] Lektionen abgeschlossen!'),
    'You completed the lesson!': 'Du hast die Lektion geschafft!',
    'You completed the session!': 'Du hast die Übung geschafft!',
    'You earned [n] points!': fill('Du hast [n] Punkte erreicht!'),
  },
  LetsTryYourFirstLessonPage: {
    "Let's try a quick lesson 🌟": 'Probier eine kurze Lektion aus 🌟',
    'Complete your first lesson!': 'Deine erste Lektion wartet auf dich!',
  },
  LetsAuthenticatePageWithLaterOption: {
    "Let's create your profile": 'Erstelle dein Profil',
    "Creating your profile ensures that you don't lose your progress":
      'Mit einem Profil geht dein Fortschritt nicht verloren',
    Later: 'Später',
    'Try us first': 'Erst mal ausprobieren',
  },
  LogInPage: {
    'Good to see you again!': 'Schön, dich wiederzusehen!',
    'First you must provide your email': 'Gib zuerst deine E-Mail-Adresse ein',
    'What is your e-mail address?': 'Wie lautet deine E-Mail-Adresse?',
    'E-mail': 'E-Mail',
    'Good to see you!': 'Schön, dass du da bist!',
  },
  GiveNamePage: {
    'What is your first name?': 'Wie ist dein Vorname?',
  },
  ModulePage: {
    'Learn new concepts': 'Entdecke Neues',
    'Chat with sign language teacher': 'Chatte mit deiner Lehrerin',
    'Learn new signs': 'Lerne neue Gebärden',
    'Ready for a conversation?': 'Bereit für ein Gespräch?',
  },
  ProfilePage: {
    Language: 'Sprache',
    'Norwegian (bokmål)': 'Norwegisch (Bokmål)',
    'Norwegian (nynorsk)': 'Norwegisch (Nynorsk)',
    Ukrainian: 'Ukrainisch',
    Russian: 'Russisch',
    'Your profile': 'Dein Profil',
    'User info': 'Deine Angaben',
    'Practice reminders': 'Erinnerungen ans Üben',
    'Privacy and Legal': 'Datenschutz und Rechtliches',
    Name: 'Name',
    Phone: 'Telefon',
    'Terms and Conditions': 'Nutzungsbedingungen',
    'Privacy Policy': 'Datenschutzrichtlinie',
    'Delete account': 'Konto löschen',
    'Send notifications': 'Mitteilungen erhalten',
    'Send emails': 'E-Mails erhalten',
    'User since': 'Dabei seit',
    'App version': 'App-Version',
    'Give feedback': 'Feedback geben',
    'Log out': 'Abmelden',
    'Your progress': 'Dein Fortschritt',
    'Recent activity': 'Letzte Aktivität',
    '[n] days': countForms('[n] Tag', '[n] Tage'),
    'Current streak': 'Aktuelle Erfolgssträhne',
    'Record streak': 'Längste Erfolgssträhne',
    Share: 'Teilen',
    Register: 'Registrieren',
    'Log in': 'Anmelden',
  },
  RepetitionWithCardsPage: {
    Question: 'Frage',
    'How do you say:': 'Wie gebärdest du:',
    'Answer [repeition with cards]': 'Antwort',
    'You need to choose an alternative first': 'Wähle zuerst eine Antwort aus',
    'How well did you remember this?': 'Wie gut hast du\ndich daran erinnert?',
    'Well [FlashCard]': 'Gut',
    'Partly [FlashCard]': 'Etwas',
    'Badly [FlashCard]': 'Schlecht',
  },
  SuccessfullyCreatedUserPage: {
    'Welcome, [name]': (name) => ['Willkommen, ', styledTextSpan(`${name ?? ''}`, 'boldest')],
    'We hope you will like it here!': 'Wir hoffen, es gefällt dir hier!',
    "Your profile was sucessfully created. We hope you'll like it here.":
      'Dein Profil wurde erfolgreich erstellt! \nWir hoffen, dass es dir hier gefällt.',
  },
  YouHaventLearnedEnoughToRepeatPage: {
    "You haven't learned enough yet": 'Hier fehlen noch ein paar Gebärden',
    "Start learning and you'll be ready to practice in no time": 'Lerne ein bisschen weiter, dann kannst du bald üben',
    'Learn more first': 'Weiterlernen',
  },
  StreakWasExtendedPage: {
    Mon: 'Mo',
    Tue: 'Di',
    Wed: 'Mi',
    Thu: 'Do',
    Fri: 'Fr',
    Sat: 'Sa',
    Sun: 'So',
    'How do streaks work?': 'Wie funktionieren Erfolgssträhnen?',
    'day streak (singular)': 'Tage-Erfolgssträhne',
    'day streak': 'Tage-Erfolgssträhne',
    'Great start!': 'Toller Anfang!',
    "You're on a roll!": 'Du hast einen Lauf!',
    "You're building a habit!": 'Das wird zur Gewohnheit!',
    'Very well done!': 'Sehr gut gemacht!',
    'This is impressive!': 'Das ist beeindruckend!',
    'Keep your streak going by learning at least every other day.':
      'Lerne mindestens jeden zweiten Tag, damit deine Erfolgssträhne weitergeht.',
    'Great start! Keep your streak going by learning at least every other day.':
      'Toller Anfang! Lerne mindestens jeden zweiten Tag, damit deine Erfolgssträhne weitergeht.',
    'Well done! Keep your streak going by learning at least every other day.':
      'Gut gemacht! Lerne mindestens jeden zweiten Tag, damit deine Erfolgssträhne weitergeht.',
    'Maintain your streak! Learn daily and make steady progress.':
      'Bleib dran! Lerne jeden Tag und komm Schritt für Schritt voran.',
  },
  StreakAchievementPage: {
    'How streaks work': 'So funktionieren Erfolgssträhnen',
    'See your streak journey': 'Sieh dir deinen Weg an',
    'Congratulations!': 'Herzlichen Glückwunsch!',
    'Bronze streak': 'Bronze-Strähne',
    'Silver streak': 'Silber-Strähne',
    'Golden streak': 'Gold-Strähne',
    'Jade streak': 'Jade-Strähne',
    'Ruby streak': 'Rubin-Strähne',
    'Diamond streak': 'Diamant-Strähne',
    'New streak record!': 'Neuer Rekord!',
  },
  ShareNudgePage: {
    'Share the joy of sign language': 'Teile die Freude an der Gebärdensprache',
    'Help friends and family learn sign language (...)':
      'Jetzt gemeinsam mit Freunden und Familie Gebärdensprache lernen!',
    'Sharing is caring': 'Weitersagen',
    "I've enjoyed learning sign language with [name of app]. Maybe you would as well?":
      'Es hat mir Spaß gemacht, mit Palvido Gebärdensprache zu lernen. Vielleicht möchtest du sie auch nutzen?',
    'Learn sign language with [name of app]': 'Lerne Gebärdensprache mit Palvido!',
  },
  ThankYouForSharingPage: {
    'Thank you for sharing': 'Danke fürs Teilen',
    'Thank you for sharing the joy of ASL with others!': 'Danke, dass du deine Freude an der DGS mit anderen teilst!',
    'Share with more people': 'Noch jemandem weitersagen',
  },
  StreakAcievementExplanationPage: {
    'Your streak journey': 'Deine Erfolgssträhne',
    'Keep your streak and unlock awards.': 'Bleib dran und sammle Auszeichnungen.',
  },
  StreakExplanationPage: {
    'The goal is to not miss two days in a row. If you miss two days in a row the streak resets.':
      'Lass nie zwei Tage hintereinander aus, sonst beginnt deine Erfolgssträhne von vorn.',
    'How to keep the streak': 'So hältst du deine Erfolgssträhne',
    "Don't worry, if you miss a day we have you covered.": 'Keine Sorge: Ein Tag Pause ist in Ordnung.',
  },
  StreakEndedPage: {
    'Your streak record:': 'Dein Rekord:',
    'Your streak ended': 'Deine Erfolgssträhne ist zu Ende',
    'You kept your streak for [n] days!': fill('Du hältst die Erfolgssträhne seit [n] Tagen aufrecht'),
    'Can you beat your record?': 'Schaffst du einen neuen Rekord?',
    'Break your own streak record and unlock new streak achievements!':
      'Brich deinen eigenen Rekord und hol dir neue Auszeichnungen!',
  },
  LessonPage: {
    "It's time for you to try now!": 'Jetzt bist du dran!',
    'Complete a quick lesson before we continue your introduction':
      'Beende eine kurze Lektion, bevor\nwir mit der Einführung weitermachen',
    'Check [bottom bar]': 'Prüfen',
    'Well done!': 'Gut gemacht!',
    'Incorrect answer': 'Leider falsch',
    'You answered correctly!': 'Das war richtig!',
    '[n] correct answers in a row!': fill('[n] richtige in Folge!'),
    "Next time you'll get it right!": 'Beim nächsten Mal klappt’s!',
    'Answer the task first': 'Löse zuerst die Aufgabe',
    Continue: 'Weiter',
    '[name of dog]': null,
    '[name of women]': null,
  },
  FinishedRepetitionPage: {
    'New session': 'Noch eine Runde',
  },
  lessonFlowMessages: {
    'Awesome! You’re working hard and learning new words!': 'Super! Du bleibst dran und lernst neue Wörter!',
    'Super impressive!': 'Richtig stark!',
    'Amazing! [n] in a row!': fill('Toll! [n] in Folge!'),
    'Outstanding! [n] in a row!': fill('Hervorragend! [n] in Folge!'),
    'You’re getting good at this!': 'Du wirst immer besser!',
    'You worked hard and got [n] right in a row!': fill('Du hast hart gearbeitet und [n] in Folge richtig!'),
    'You’re the best!': 'Du bist spitze!',
    'Good effort!': 'Gut, dass du dranbleibst!',
    'Don’t give up!': 'Gib nicht auf!',
    'Don’t worry! Mistakes help you learn.': 'Keine Sorge! Aus Fehlern lernst du.',
    'Even when you’re wrong, you’re still learning!': 'Auch wenn du danebenliegst, lernst du dazu!',
    'Mistakes are the best way to learn!': 'Aus Fehlern lernt man am meisten!',
    'You can do it!': 'Du schaffst das!',
    'Great work! Let’s make this a bit harder…': 'Stark! Jetzt wird es etwas schwieriger\u00A0…',
    'Let’s review the exercises you missed!': 'Schauen wir uns noch mal an, was nicht geklappt hat!',
  },
  ClassroomAddNamePage: {
    'What is the name of your classroom?': 'Wie heißt dein Klassenzimmer?',
    'Name of your classroom': 'Name deines Klassenzimmers',
    'Enter name': 'Namen eingeben',
    Back: 'Zurück',
    'First you must give the class a name': 'Gib der Klasse zuerst einen Namen',
  },
  ClassroomCreatedPage: {
    'Classroom Created': 'Klassenzimmer erstellt',
    'Success!': 'Geschafft!',
    'Your classroom, [name], is now active.': fill('Dein Klassenzimmer [name] ist jetzt ativiert.'),
    'Here you can keep track of the progress of your students.':
      'Hier kannst du dem Fortschritt deiner Schüler*innen folgen',
  },
  ClassroomIntroPage: {
    'Welcome to [name of school service]': 'Willkommen im Palvido Klassenzimer',
    'Discover the power of online courses': 'Diskutiert über die \nStärke von online Kursen',
    'Create classroom': 'Klassenzimmer erstellen',
    'Learn in the comfort of your home': 'Lerne ganz bequem zu Hause',
    'Create your first classroom to get started': 'Erstelle dein erstes Klassenzimmer und leg los',
    "Let's begin": 'Fangen wir an',
  },
  ClassroomInvitePage: {
    'Use the URL below to invite your students': 'Nutze den URL um deine Schüler*innen einzuladen',
    'You can also share your classroom with this code:': 'Oder teile dein Klassenzimmer mit diesem Code:',
    'Invite students': 'Schüler*innen einladen',
    Copy: 'Kopieren',
  },
  ClassroomOverviewPage: {
    'Classroom:': 'Klassenzimmer:',
    'You can see your students activity (...)':
      'Auf dieser Seite kannst du die Aktivitäten deiner Schüler*innen sehen. Du kannst auch neue Schüler hier einladen.',
    Classrooms: 'Klassenzimmer',
    Settings: 'Einstellungen',
    'New class': 'Neue Klasse',
    Home: 'Start',
    Students: 'Schüler*innen',
    '[n] points': fill('[n] Punkte'),
    "You don't have any students yet": 'Noch ist niemand in deiner Klasse',
    "This student doesn't have any activity yet": 'Hier gibt es noch keine Aktivität',
    'Brimsel Klasserom': 'Palvido Klassenzimmer',
  },
  JoinClassroomPage: {
    "When you've joined a class the teacher can see your progress.":
      'In einer Klasse kann deine Lehrkraft deinen Fortschritt sehen.',
    Class: 'Klasse',
    'Maybe later': 'Vielleicht später',
    'Join class': 'Klasse beitreten',
  },
  YouEnrolledInClassroomPage: {
    'Enrolment successful!': 'Du bist dabei!',
    "You've joined the class [className] with [teacherName]": fill(
      'Du bist dem Kurs [className] mit [teacherName] beigetreten',
    ),
  },
  authFields: {
    'First we need your first name': 'Verrate uns zuerst deinen Vornamen',
    'You need to add your e-mail address': 'Gib deine E-Mail-Adresse ein',
    'The e-mail address is not valid': 'Diese E-Mail-Adresse ist nicht gültig',
    'Fill in your first name, not your email': 'Hier gehört dein Vorname hin, nicht deine E-Mail-Adresse',
    'The correct code is only 4 digits long': 'Der Code hat nur 4 Ziffern',
    'The correct code contains numbers only': 'Der Code besteht nur aus Ziffern',
  },
  Notifications: {
    'Keep crushing it 💪': 'Du bist auf Kurs 💪',
    'Your learning habit is [n] days strong! Learn a bit more to keep it going': fill(
      'Du lernst jetzt schon seit [n] Tagen! Mach weiter so!',
    ),
    'Just waiting to learn some sign language with you 🤗': 'Lass uns noch mehr Gebärdensprache lernen 🤗',
    'How about a quick break to practice sign language?': 'Wie wärs mit einer kleinen Runde Gebärdensprache?',
    'Continue your progress 💪': 'Weiter geht’s 💪',
    'You have finished [x] lessons so far 🥳 Time for another one?': fill(
      'Du hast schon [x] Module geschafft! 🥳 Wie wärs mit noch einem?',
    ),
    'You have finished [x] lessons this week 🥳 Time for another one?': fill(
      'Du hast diese Woche schon [x] Module geschafft! 🥳 Wie wärs mit noch einem?',
    ),
    '🕓 Time for your daily sign language lesson': '🕓 Auf geht’s, es ist wieder Zeit für Gebärdensprache!',
    'Take 5 minutes and learn some more': 'Nimm dir 5 Minuten und lern etwas Neues',
    'Do you remember "[sign]" in sign language?': fill('Weißt du noch die Gebärde für “[sign]”?'),
    "Let's practice some sign language!": 'Lass uns ein paar Gebärden üben!',
    'Ready to learn some sign language?': 'Lust auf ein paar neue Gebärden?',
    'The next lesson, "[x]", is waiting for you': fill('Die nächste Lektion “[x]” wartet auf dich'),
    'Ready for a break with some sign language?': 'Bereit für eine kleine Pause mit Gebärdensprache?',
    "Your sign language lessons won't do themselves 🤷\u200d♀\uFE0F":
      'Pssst! Dein DGS-Unterricht macht sich nicht von selbst',
    'Time for some sign language!': 'Zeit für Gebärdensprache!',
    "Today you'll learn: [list of words] 🎖": fill('Heute lernst du: [list of words] 🎖'),
    "You've been through [n] signs so far 🎉": fill('Du hast schon [n] Gebärden gelernt! 🎉'),
    'Take 5 minutes and learn some more!': '5 Minuten reichen, um noch mehr zu lernen!',
    "You've earned [n] points so far 🌟": fill('Du hast schon [n] Punkte 🌟'),
    'Time to earn some more?': 'Holst du dir noch ein paar?',
    'Continue your sign language journey 🌞': 'Gehe weiter auf deiner Reise mit Gebärdensprache! 🌞',
    "We can't wait to teach you more sign language":
      'Wir können es kaum erwarten, dir noch mehr Gebärdensprache beizubringen!',
    'Your first lesson, “[lesson name]”, is waiting for you': fill(
      'Deine erste Lektion “[lesson name]” wartet auf dich',
    ),
    "Don't give up!": 'Bleib dran!',
    'Give sign language another try! 💪': 'Gib der Gebärdensprache noch eine Chance! 💪',
    '[name], we miss you!': fill('[name], wir vermissen dich!'),
    'We miss you!': 'Wir vermissen dich!',
    'Want to learn some sign language today?': 'Wie wäre es heute mit etwas Gebärdensprache?',
    'Ready to practice?': 'Bereit zum Üben?',
    "Don't forget your goal of learning sign language 💫": 'Vergiss nicht dein Ziel Gebärdensprache zu lernen!',
    'Hi there!': 'Hallo du!',
    "🔇These reminders don't seem to be working. So we'll stop sending them for now":
      '🔇 Unsere Erinnerungen helfen dir wohl gerade nicht. Wir machen damit erst mal Pause',
    "It's been 30 days 👋": '30 Tage ist es her 👋',
    'Get back into sign language with a quick lesson?':
      'Wie wäre es mit einer kleinen Lektion DGS, um wieder reinzukommen?',
  },
  /** What several screens say. A new text goes to its screen's section, or else here. */
  MoreTexts: {
    'You already have an account.': 'Du hast schon ein Konto.',
    'Please log in again': 'Melde dich bitte noch einmal an',
    'Someone logged in as [email] on another device. Was that you? Then enter the code that we send there. What you learn here is kept.':
      fill(
        'Auf einem anderen Gerät hat sich jemand mit [email] angemeldet. Warst du das? Dann gib den Code ein, den wir dorthin schicken. Was du hier lernst, bleibt gespeichert.',
      ),
    'Send code': 'Code senden',
    'Keep what you have learned': 'Damit nichts verloren geht',
    'Is [email] your address? Confirm it with a code before you log out. Then you find everything again.': fill(
      'Ist [email] deine Adresse? Bestätige sie mit einem Code, bevor du dich abmeldest. Dann findest du alles wieder.',
    ),
    'Not everything is saved yet': 'Noch nicht alles ist gespeichert',
    'What you did last is only on this device. If you log out now, it is lost. Are you online?':
      'Was du zuletzt gemacht hast, ist nur auf diesem Gerät. Meldest du dich jetzt ab, geht es verloren. Bist du online?',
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
    Choose: 'Auswahl',
    'Clear search': 'Suche leeren',
    'Search for stuff': 'Durchsuchen',
    Progress: 'Fortschritt',
    'Issue successfully reported!': 'Danke für deine Meldung!',
    'Pick out signs in the correct order': 'Wähle die Gebärden in der richtigen Reihenfolge',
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
  },
} satisfies LanguageTexts;
