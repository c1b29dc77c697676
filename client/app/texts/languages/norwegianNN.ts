import type { LanguageTexts } from '../clientTranslations';
import { countForms } from '../countForms';
import { fill } from '../fill';
import { leadIn } from '../leadIn';
import { legalLinks } from '../legalLinks';
import { styledTextSpan } from '../styledTextSpan';

/** Norwegian (nynorsk), where it differs from bokmål. */
export const norwegianNN: LanguageTexts = {
  JoyNamePage: {
    'Create a profile to save your progress!': 'Lag ein profil for å lagre framgangen din!',
  },
  JoyHelloPage: {
    "Hi there! I'm Joy!": 'Hei! Eg heiter Joy!',
  },
  JoyAfterHelloPage: {
    'Just X quick questions before we start your first lesson!': (n) =>
      fill('Berre *[n] raske spørsmål* før vi startar den første leksjonen!')(n || 3),
  },
  WelcomePage: {
    'Welcome to ASL Kestrune 👋': 'Velkomen til Palvido 👋',
    '[app slogan]': 'Opne ei verd av teiknspråk.',
    'I already have an account': 'Eg har allereie ein konto',
    'I accept Terms Of Service and Privacy Policy': () => [
      'Eg godtek ',
      legalLinks.terms('vilkåra'),
      ' og ',
      legalLinks.privacy('personvernerklæringa'),
    ],
    'You need to accept Terms Of Service and Privacy Policy before going further.': () => [
      'Du må godta ',
      legalLinks.terms('vilkåra'),
      ' og ',
      legalLinks.privacy('personvernerklæringa'),
      ' før du går vidare.',
    ],
    'Do you accept our Privacy Policy and Terms Of Service?': 'Godtek du vilkåra og personvernerklæringa?',
  },
  AskDeafCulturePage: {
    'Do you have experience with Deaf culture or the Deaf community?':
      'Har du erfaring med døvekultur eller døvemiljøet?',
  },
  AskFamiliarityPage: {
    'How familiar are you with sign language?': 'Kor godt kan du teiknspråk?',
    'No prior experience': 'Eg er heilt ny',
    'I know a few signs': 'Eg kan nokre teikn',
    'I can understand some conversations': 'Eg forstår enkle samtalar',
    'I can comfortably engage in conversations': 'Eg kan føre ein samtale',
    "I'm fluent": 'Eg er flytande',
  },
  AskTimeDailyPage: {
    'How much time can you dedicate to learning sign language per day?': 'Kor mykje tid har du til å lære kvar dag?',
    '5 minutes per day': '5 minutt om dagen',
    '15 minutes per day': '15 minutt om dagen',
    '30 minutes per day': '30 minutt om dagen',
    '60+ minutes per day': '60 minutt eller meir',
    "I'm not sure": 'Eg er ikkje sikker',
  },
  JoyAskWhyHerePage: {
    'Why are you learning ASL?': 'Kvifor lærer du teiknspråk?',
  },
  AskWhyHerePage: {
    'What motivates you to learn sign language?': 'Kva motiverer deg til å lære teiknspråk?',
    'Signing with a family member': 'Nokon i familien',
    "I'm Deaf myself": 'Eg er sjølv døv',
    'For fun!': 'Berre for moro skuld!',
  },
  NonPlaceSpecific: {
    No: 'Nei',
    Other: 'Anna',
  },
  WelcomeEmailPage: {
    'Create a profile to save your progress.': 'Lag ein profil for å lagre framgangen din.',
  },
  WelcomeNamePage: {
    'First we need your email and first name': 'Først treng vi e-posten og førenamnet ditt',
  },
  CollectionEditPage: {
    'Open [open popup]': 'Opne',
    'See sign': 'Sjå teiknet',
    'Add [add sign]': 'Legg til',
    'Close [close popup]': 'Lukk',
  },
  BrowsePage: {
    'Show more': 'Vis meir',
    'Search for signs or collections': 'Søk etter teikn eller samlingar',
    'Matching collections': 'Samlingar som passar',
    'Matching signs': 'Teikn som passar',
    Public: 'Offentleg',
    'My collections': 'Mine samlingar',
    'Enter collection title': 'Kva skal samlinga heite?',
    'Enter a title': 'Skriv ein tittel',
    'Add signs': 'Legg til teikn',
    'Add sign': 'Legg til teikn',
    'Signs will appear here as you add them.': 'Teikna du legg til, kjem fram her.',
  },
  CollectionPage: {
    'Signs in collection': 'Teikn i samlinga',
    'Select a sign to get started': 'Vel eit teikn for å kome i gang',
    'Other collections': 'Andre samlingar',
    'Current sign': 'Dette teiknet',
    Favorite: 'Favoritt',
    Favorites: 'Favorittar',
    'Copy link': 'Kopier lenkje',
    'Click to copy a link for sharing the collection': 'Kopier ei lenkje og del samlinga',
    'My signs': 'Mine teikn',
    'Search for signs to add': 'Søk etter teikn å leggje til',
  },
  NewModulePage: {
    'You reached a new module!': 'Du har kome til ein ny modul!',
  },
  HomePage: {
    "Test your knowledge and refresh what you've learnt!": 'Test deg sjølv og frisk opp det du har lært!',
    'Someone you know may want to learn sign language too!': 'Kanskje nokon du kjenner òg vil lære teiknspråk!',
    Topics: 'Tema',
    'Continue lesson:': 'Hald fram med leksjonen:',
    Streak: 'Dagar på rad',
    Points: 'Poeng',
    Signs: 'Teikn',
    'Welcome to [name of app]!': 'Velkomen til Palvido!',
    'To enter this module you must complete at least one lesson in the previous module.':
      'Du må fullføre minst éin leksjon i den førre modulen først.',
    'Next lesson:': 'Neste leksjon:',
  },
  ErrorWrapper: {
    'Oops! Something went wrong.': 'Oi! Noko gjekk gale.',
    'Oops! Something went wrong. We have been notified and will try to fix the error.':
      'Oi! Noko gjekk gale. Vi har fått beskjed og skal prøve å rette feilen.',
    'More info': 'Meir info',
    'Go home': 'Til startsida',
    "To get things to work again, you could try restarting the app. If that doesn't work, reinstalling may or may not help.":
      'Prøv å starte appen på nytt. Om det ikkje hjelper, kan du prøve å installere han på nytt.',
    'Error message:': 'Feilmelding:',
  },
  INSTRUCTION: {
    'This is how you sign [luText]': (sign) => leadIn('Slik seier du ', sign),
    Skip: 'Hopp over',
  },
  SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS: {
    'Correct answer:': 'Rett svar:',
  },
  SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE: {
    'Almost, but not quite!': 'Nesten, men ikkje heilt!',
    'Notice the sign order': 'Legg merke til rekkjefølgja på teikna',
  },
  YES_OR_NO_TO_TRANSLATION: {
    'Is she signing [luText]?': (sign) => leadIn('Seier ho ', sign, true),
    'Is he signing [luText]?': (sign) => leadIn('Seier han ', sign, true),
  },
  SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS: {
    'Pick the correct word': 'Vel rett ord',
  },
  SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS: {
    'Pick out [luText]': (sign) => leadIn('Vel ', sign),
  },
  FILL_IN_GLOSS_HOLE: {
    'Fill in the missing sign': 'Kva teikn manglar?',
  },
  MATCH_SIGNS_WITH_IMAGES: {
    'Tap the matching pair': 'Finn para som høyrer saman',
  },
  SEE_IMAGE_PICK_FROM_2_SIGN_OPTIONS: {
    'Pick the correct sign': 'Vel rett teikn',
  },
  SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS: {
    'Select the correct image': 'Vel rett bilete',
    'Pick the correct option': 'Vel rett svar',
  },
  ChatLesson: {
    'Choose an option to go further': 'Vel eit svar for å gå vidare',
  },
  AskNotificationsPage: {
    'Not now': 'Ikkje no',
    'Users who say yes to reminders make more progress': 'Dei som seier ja til påminningar, kjem lenger',
    'Get reminders': 'Ja, minn meg på det',
  },
  AuthCodePage: {
    '[code] is not the correct code': fill('[code] er ikkje rett kode'),
    'Something went wrong. It seems that no auth-code was sent.':
      'Noko gjekk gale. Det ser ikkje ut til at det vart sendt nokon kode.',
    'Too many wrong codes were entered. Try again in an hour.':
      'Det er skrive inn for mange feil kodar. Prøv igjen om ein time.',
    'Something went wrong': 'Noko gjekk gale',
    'Access Code': 'Tilgangskode',
    'Please enter your 4 digit code': 'Skriv inn den firesifra koden',
    "We've sent a code to [email]. If it doesn't arrive, check your spam folder.": (email) => [
      'Vi har sendt ein kode til ',
      styledTextSpan(`${email ?? ''}`, 'bold', 'rgb(104, 109, 115)'),
      '. Sjekk søppelposten om han ikkje kjem.',
    ],
  },
  ChooseRepetitionTypePage: {
    'Take our quiz to test your knowledge.': 'Test deg sjølv med quizen vår.\n',
    'Or test your recall with flashcards.': 'Eller øv med kort.',
  },
  DeleteUserPage: {
    'Are you sure that you want to delete your account?': 'Er du sikker på at du vil slette kontoen din?',
  },
  DictionaryPage: {
    'Search for signs': 'Søk etter teikn',
  },
  FinishedLessonPage: {
    'Signs learned': 'Lærte teikn',
    Score: 'Resultat',
    'Repeat lesson': 'Ta leksjonen på nytt',
    'Signs reviewed': 'Repeterte teikn',
    'Signs shown': 'Viste teikn',
    'You completed your first lesson!': 'Du har fullført den første leksjonen din!',
    'You answered [n]% correctly!': fill('Du svarte rett på [n] %!'),
    "You've finished [n] lessons!": fill('Du har fullført [n] leksjonar!'),
    'You completed the session!': 'Du har fullført økta!',
  },
  LetsTryYourFirstLessonPage: {
    "Let's try a quick lesson 🌟": 'Lat oss prøve ein kort leksjon 🌟',
    'Complete your first lesson!': 'Fullfør den første leksjonen din!',
  },
  LetsAuthenticatePageWithLaterOption: {
    "Let's create your profile": 'Lag ein profil',
    "Creating your profile ensures that you don't lose your progress": 'Med ein profil mistar du ikkje framgangen din',
    Later: 'Seinare',
  },
  LogInPage: {
    'Good to see you again!': 'Så fint å sjå deg igjen!',
    'What is your e-mail address?': 'Kva er e-postadressa di?',
    'Good to see you!': 'Så fint å sjå deg!',
  },
  GiveNamePage: {
    'What is your first name?': 'Kva er førenamnet ditt?',
  },
  ModulePage: {
    'Learn new concepts': 'Lær noko nytt',
    'Chat with sign language teacher': 'Chat med teiknspråklæraren',
    'Learn new signs': 'Lær nye teikn',
    'Ready for a conversation?': 'Klar for ein samtale?',
  },
  ProfilePage: {
    Language: 'Språk',
    'Norwegian (bokmål)': 'Norsk (bokmål)',
    'Norwegian (nynorsk)': 'Norsk (nynorsk)',
    'Practice reminders': 'Påminningar om øving',
    Name: 'Namn',
    'Privacy Policy': 'Personvernerklæring',
    'Send notifications': 'Send varsel',
    'User since': 'Brukar sidan',
    'Give feedback': 'Gi tilbakemelding',
    'Your progress': 'Framgangen din',
    'Recent activity': 'Nyleg aktivitet',
    '[n] days': countForms('[n] dag', '[n] dagar'),
    'Current streak': 'Dagar på rad no',
    'Record streak': 'Flest dagar på rad',
  },
  RepetitionWithCardsPage: {
    'How do you say:': 'Korleis seier du:',
    'You need to choose an alternative first': 'Du må velje eit svar først',
    'How well did you remember this?': 'Kor godt hugsa du dette?',
    'Partly [FlashCard]': 'Delvis',
  },
  SuccessfullyCreatedUserPage: {
    'Welcome, [name]': (name) => ['Velkomen, ', styledTextSpan(`${name ?? ''}`, 'boldest')],
    'We hope you will like it here!': 'Vi håpar du vil trivast her!',
    "Your profile was sucessfully created. We hope you'll like it here.":
      'Profilen din er klar. Vi håpar du vil trivast her.',
  },
  YouHaventLearnedEnoughToRepeatPage: {
    "You haven't learned enough yet": 'Du har ikkje lært nok enno',
    "Start learning and you'll be ready to practice in no time": 'Lær litt til, så kan du snart øve',
    'Learn more first': 'Lær meir først',
  },
  StreakWasExtendedPage: {
    Mon: 'Mån',
    Tue: 'Tys',
    Sat: 'Lau',
    Sun: 'Søn',
    'How do streaks work?': 'Korleis verkar dagar på rad?',
    'day streak': 'dagar på rad',
    'Great start!': 'God start!',
    "You're building a habit!": 'Du byggjer ein vane!',
    'Very well done!': 'Veldig bra!',
    'Keep your streak going by learning at least every other day.':
      'Lær minst annankvar dag for å halde rekkja i gang.',
    'Great start! Keep your streak going by learning at least every other day.':
      'God start! Lær minst annankvar dag for å halde rekkja i gang.',
    'Well done! Keep your streak going by learning at least every other day.':
      'Bra jobba! Lær minst annankvar dag for å halde rekkja i gang.',
  },
  StreakAchievementPage: {
    'How streaks work': 'Slik verkar dagar på rad',
    'See your streak journey': 'Sjå reisa di',
    'Congratulations!': 'Gratulerer!',
  },
  ShareNudgePage: {
    'Share the joy of sign language': 'Del gleda ved teiknspråk',
    'Help friends and family learn sign language (...)':
      'Hjelp vener og familie med å lære teiknspråk. Det er morosamare saman!',
  },
  StreakAcievementExplanationPage: {
    'Your streak journey': 'Reisa di',
  },
  StreakExplanationPage: {
    'The goal is to not miss two days in a row. If you miss two days in a row the streak resets.':
      'Ikkje hopp over to dagar på rad, for då byrjar rekkja på nytt.',
    'How to keep the streak': 'Slik held du rekkja i gang',
  },
  StreakEndedPage: {
    'Your streak ended': 'Rekkja di er broten',
    'You kept your streak for [n] days!': fill('Du heldt det gåande i [n] dagar!'),
  },
  LessonPage: {
    "It's time for you to try now!": 'No er det din tur!',
    'Well done!': 'Bra jobba!',
    'Incorrect answer': 'Feil svar',
    'You answered correctly!': 'Du svarte rett!',
    '[n] correct answers in a row!': fill('[n] rette svar på rad!'),
    "Next time you'll get it right!": 'Neste gong klarer du det!',
    'Answer the task first': 'Svar på oppgåva først',
    Continue: 'Hald fram',
  },
  FinishedRepetitionPage: {
    'New session': 'Ny økt',
  },
  lessonFlowMessages: {
    'Don’t give up!': 'Ikkje gi opp!',
    'Mistakes are the best way to learn!': 'Feil er den beste måten å lære på!',
    'You can do it!': 'Du klarer det!',
    'Great work! Let’s make this a bit harder…': 'Bra jobba! Lat oss gjere det litt vanskelegare …',
    'Let’s review the exercises you missed!': 'Lat oss sjå på oppgåvene du bomma på!',
  },
};
