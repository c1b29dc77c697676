import type { LanguageTexts } from '../clientTranslations';
import { countForms } from '../countForms';
import { fill } from '../fill';
import { leadIn } from '../leadIn';
import { legalLinks } from '../legalLinks';
import { styledTextSpan } from '../styledTextSpan';
import { textLine } from '../textLine';

/** Italian. */
export const italian: LanguageTexts = {
  JoyNamePage: {
    'Create a profile to save your progress!': 'Crea un profilo per salvare i tuoi progressi!',
  },
  JoyLoadingAllDeafSignersPage: {
    'Did you know? All of our instructors are native Deaf signers.':
      'Lo sapevi? Tutti i nostri insegnanti sono *sordi e segnano da sempre*.',
  },
  JoyHelloPage: {
    "Hi there! I'm Joy!": 'Ciao! Sono Joy!',
  },
  JoyAfterHelloPage: {
    'Just X quick questions before we start your first lesson!': (n) =>
      fill('Solo *[n] domande veloci* prima della tua prima lezione!')(n || 3),
  },
  WelcomePage: {
    'Welcome to ASL Kestrune 👋': 'Ti diamo il benvenuto su Palvido 👋',
    '[name of app]': 'Palvido',
    '[app slogan]': 'Apri le porte al mondo della lingua dei segni.',
    'Get started': 'Inizia',
    'I already have an account': 'Ho già un account',
    'I accept Terms Of Service and Privacy Policy': () => [
      'Accetto i ',
      legalLinks.terms('termini di servizio'),
      textLine(),
      'e l’',
      legalLinks.privacy('informativa sulla privacy'),
    ],
    'You need to accept Terms Of Service and Privacy Policy before going further.': () => [
      'Devi accettare i ',
      legalLinks.terms('termini di servizio'),
      ' e l’',
      legalLinks.privacy('informativa sulla privacy'),
      ' prima di continuare.',
    ],
    'Do you accept our Privacy Policy and Terms Of Service?':
      'Accetti l’informativa sulla privacy e i termini di servizio?',
    Cancel: 'Annulla',
    'You must agree to continue.': 'Devi accettare per continuare.',
  },
  AskChallengesPastPage: {
    'What challenges have you previously faced when learning a new language?':
      'Che cosa è stato difficile quando hai imparato una lingua?',
    "Pick as many or few as you'd like.": 'Scegli tutte le risposte che vuoi.',
    "It's my first time": 'È la mia prima volta',
    'Lack of practice opportunities': 'Poche occasioni per esercitarsi',
    'Fear of making mistakes': 'Paura di sbagliare',
    'Lack of time': 'Poco tempo',
    'Lack of progress': 'Pochi progressi',
    'Lack of motivation': 'Poca motivazione',
    Next: 'Avanti',
  },
  AskDeafCulturePage: {
    'Do you have experience with Deaf culture or the Deaf community?':
      'Hai esperienza con la cultura sorda o la comunità sorda?',
    "Yes, I've participated in events and workshops on Deaf culture": 'Sì, da eventi e laboratori',
    "Yes, I'm actively involved": 'Sì, partecipo attivamente',
    'Yes, through friends or family': 'Sì, tramite amici o familiari',
    "A little, I've learned about Deaf culture from online resources": 'Un po’, da Internet',
    "I'm new to Deaf culture": 'No, per me è una novità',
  },
  AskFamiliarityPage: {
    'How familiar are you with sign language?': 'Quanto conosci la lingua dei segni?',
    'No prior experience': 'Parto da zero',
    'I know a few signs': 'Conosco qualche segno',
    'I can understand some conversations': 'Capisco conversazioni semplici',
    'I can comfortably engage in conversations': 'So conversare bene',
    "I'm fluent": 'Segno fluentemente',
  },
  AskInclusivityStepPage: {
    'Do you believe that learning ASL is a step towards a more inclusive society?':
      'Imparare la LIS è un passo verso una società più inclusiva?',
    'Strongly believe': 'Assolutamente sì',
    Believe: 'Sì',
    'Somewhat believe': 'Un po’',
    "Don't really believe": 'Non proprio',
    "Don't believe at all": 'Per niente',
  },
  AskTimeDailyPage: {
    'How much time can you dedicate to learning sign language per day?':
      'Quanto tempo puoi dedicare ogni giorno alla lingua dei segni?',
    '5 minutes per day': '5 minuti al giorno',
    '15 minutes per day': '15 minuti al giorno',
    '30 minutes per day': '30 minuti al giorno',
    '60+ minutes per day': '60 minuti o più',
    "I'm not sure": 'Non lo so ancora',
  },
  JoyAskWhyHerePage: {
    'Why are you learning ASL?': 'Perché impari la LIS?',
  },
  AskWhyHerePage: {
    'What motivates you to learn sign language?': 'Che cosa ti spinge a imparare la lingua dei segni?',
    'Signing with a family member': 'Una persona in famiglia',
    'Signing at work': 'Il lavoro',
    'Supporting my education': 'La scuola o l’università',
    "I'm Deaf myself": 'Sono una persona sorda',
    'Connecting with people': 'Conoscere altre persone',
    'For fun!': 'Solo per divertimento!',
  },
  NonPlaceSpecific: {
    Yes: 'Sì',
    No: 'No',
    OK: 'OK',
    'Hi [name]!': fill('Ciao [name]!'),
    'Hi!': 'Ciao!',
    Other: 'Altro',
    'Hello!': 'Ciao!',
  },
  WelcomeEmailPage: {
    'Create a profile to save your progress.': 'Crea un profilo per salvare i tuoi progressi.',
  },
  WelcomeNamePage: {
    'First we need your email and first name': 'Prima ci servono la tua e-mail e il tuo nome',
  },
  OnbSlideShowPage: {
    'Culture & Grammar': 'Cultura e grammatica',
    'Learn powerful ways to express yourself. And learn about Deaf culture!':
      'Impara nuovi modi di esprimerti e scopri la cultura sorda!',
    'Fun with fingerspelling': 'Divertiti con l’alfabeto manuale',
    'Enjoy our fingerspelling-modules. With fingerspelling you can do so much!':
      'Scopri i nostri moduli sull’alfabeto manuale: potrai scrivere qualsiasi parola!',
    'Collections & Dictionary': 'Raccolte e dizionario',
    'Find signs you need in our dictionary. And use collections to learn the signs you want!':
      'Trova nel dizionario i segni che ti servono e imparali con le raccolte!',
    'Adjustable speed': 'Velocità regolabile',
    'Signs too fast? Click the turtle-icon to slow them down!':
      'I segni sono troppo veloci? Tocca la tartaruga per rallentarli!',
    'Practice makes perfect!': 'La pratica rende perfetti!',
    'With our flashcards and quizzes you can retain what you learned!':
      'Con le nostre carte e i quiz ricordi quello che impari!',
  },
  CollectionEditPage: {
    'Open [open popup]': 'Apri',
    'See sign': 'Guarda il segno',
    'Add [add sign]': 'Aggiungi',
    'Close [close popup]': 'Chiudi',
    Update: 'Aggiorna',
  },
  WithNMinutesADayPage: {
    'With [n] minutes a day you can learn more than [m] signs per month': fill(
      'Con [n] minuti al giorno puoi imparare più di [m] segni al mese',
    ),
    'With [n] minutes a day you can learn [m] signs per month': fill(
      'Con [n] minuti al giorno puoi imparare [m] segni al mese',
    ),
  },
  BrowsePage: {
    Explore: 'Esplora',
    'Show more': 'Mostra altro',
    Search: 'Cerca',
    'Search for signs or collections': 'Cerca segni o raccolte',
    'Matching collections': 'Raccolte trovate',
    'Matching signs': 'Segni trovati',
    Public: 'Pubbliche',
    'My collections': 'Le mie raccolte',
    'Add collection': 'Nuova raccolta',
    'Enter collection title': 'Come si chiama la tua raccolta?',
    'Enter a title': 'Inserisci un titolo',
    'OK [submit]': 'OK',
    'Add signs': 'Aggiungi segni',
    'Add sign': 'Aggiungi segno',
    'Signs will appear here as you add them.': 'I segni che aggiungi appariranno qui.',
  },
  CollectionPage: {
    'Signs in collection': 'Segni nella raccolta',
    'Vocabulary list': 'Vocabolario',
    'Select a sign to get started': 'Scegli un segno per iniziare',
    'Other collections': 'Altre raccolte',
    'Current sign': 'Segno attuale',
    Favorite: 'Preferito',
    Favorites: 'Preferiti',
    'Copy link': 'Copia link',
    'Click to copy a link for sharing the collection': 'Copia un link per condividere la raccolta',
    'My signs': 'I miei segni',
    Edit: 'Modifica',
    'Search for signs to add': 'Cerca segni da aggiungere',
  },
  NewModulePage: {
    'You reached a new module!': 'Hai raggiunto un nuovo modulo!',
  },
  HomePage: {
    "Test your knowledge and refresh what you've learnt!": 'Mettiti alla prova e ripassa quello che hai imparato!',
    'Go to practice mode': 'Vai agli esercizi',
    'Someone you know may want to learn sign language too!':
      'Forse anche qualcuno che conosci vuole imparare la lingua dei segni!',
    Start: 'Inizia',
    Topics: 'Argomenti',
    'Continue lesson:': 'Continua la lezione:',
    'Start lesson:': 'Inizia la lezione:',
    Practice: 'Esercizi',
    Profile: 'Profilo',
    Streak: 'Giorni di fila',
    Points: 'Punti',
    Signs: 'Segni',
    'Welcome to [name of app]!': 'Ti diamo il benvenuto su Palvido!',
    'To enter this module you must complete at least one lesson in the previous module.':
      'Prima completa almeno una lezione del modulo precedente.',
    'Next lesson:': 'Prossima lezione:',
  },
  ErrorWrapper: {
    'Oops! Something went wrong.': 'Ops! Qualcosa è andato storto.',
    'Oops! Something went wrong. We have been notified and will try to fix the error.':
      'Ops! Qualcosa è andato storto. Lo sappiamo e cercheremo di risolvere il problema.',
    'We have been notified, and will try to fix this bug.': 'Lo sappiamo e cercheremo di risolvere il problema.',
    'More info': 'Più informazioni',
    'Go home': 'Vai alla home',
    "To get things to work again, you could try restarting the app. If that doesn't work, reinstalling may or may not help.":
      'Prova a riavviare l’app. Se non basta, puoi provare a reinstallarla.',
    'We have been notified of this problem, but it is also possibility to send us feedback if you want (by clicking "Give feedback" from the Profile-page).':
      'Conosciamo già il problema. Se vuoi, scrivici comunque dal tuo profilo, con «Invia un commento».',
    'Error message:': 'Messaggio di errore:',
  },
  INSTRUCTION: {
    'This is how you sign [luText]': (sign) => leadIn('Così si segna ', sign),
    'Speed [bottom bar]': 'Velocità',
    'Continue [bottom bar]': 'Avanti',
    Skip: 'Salta',
  },
  SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS: {
    'Answer:': 'Risposta:',
    'Your answer:': 'La tua risposta:',
    'Correct answer:': 'Risposta giusta:',
  },
  SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE: {
    'Almost, but not quite!': 'Quasi, ma non del tutto!',
    'Notice the sign order': 'Fai attenzione all’ordine dei segni',
  },
  YES_OR_NO_TO_TRANSLATION: {
    'Is she signing [luText]?': (sign) => leadIn('Lei sta segnando ', sign, true),
    'Is he signing [luText]?': (sign) => leadIn('Lui sta segnando ', sign, true),
  },
  SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS: {
    'Pick the correct word': 'Scegli la parola giusta',
  },
  SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS: {
    'Pick out [luText]': (sign) => leadIn('Scegli ', sign),
  },
  FILL_IN_GLOSS_HOLE: {
    'Fill in the missing sign': 'Quale segno manca?',
  },
  MATCH_SIGNS_WITH_IMAGES: {
    'Tap the matching pair': 'Trova le coppie giuste',
  },
  SEE_IMAGE_PICK_FROM_2_SIGN_OPTIONS: {
    'Pick the correct sign': 'Scegli il segno giusto',
  },
  SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS: {
    'Select the correct image': 'Scegli l’immagine giusta',
    'Pick the correct option': 'Scegli la risposta giusta',
  },
  ConversationLesson: {
    'Translate [bottom bar]': 'Sottotitoli',
  },
  ChatLesson: {
    'Choose an option to go further': 'Scegli una risposta per continuare',
  },
  AskNotificationsPage: {
    'Not now': 'Non ora',
    'Users who say yes to reminders make more progress': 'Chi riceve i promemoria fa più progressi',
    'Get reminders': 'Sì, ricordamelo',
  },
  AuthCodePage: {
    'Enter the code first': 'Prima inserisci il codice',
    '[code] is not the correct code': fill('[code] non è il codice giusto'),
    'Something went wrong. It seems that no auth-code was sent.':
      'Qualcosa è andato storto. Sembra che non sia stato inviato nessun codice.',
    'Too many wrong codes were entered. Try again in an hour.':
      'Sono stati inseriti troppi codici sbagliati. Riprova tra un’ora.',
    'Something went wrong': 'Qualcosa è andato storto',
    'Access Code': 'Codice di accesso',
    'Please enter your 4 digit code': 'Inserisci il codice di 4 cifre',
    'Code [AuthCodePage]': 'Codice',
    "We've sent a code to [email]. If it doesn't arrive, check your spam folder.": (email) => [
      'Abbiamo inviato un codice a ',
      styledTextSpan(`${email ?? ''}`, 'bold', 'rgb(104, 109, 115)'),
      '. Se non arriva, controlla lo spam.',
    ],
  },
  ChooseRepetitionTypePage: {
    'Take our quiz to test your knowledge.': 'Mettiti alla prova con il nostro quiz.\n',
    'Or test your recall with flashcards.': 'Oppure esercitati con le carte.',
    'Start quiz': 'Inizia il quiz',
    'Start flashcards': 'Inizia le carte',
    Quiz: 'Quiz',
    Flashcards: 'Carte',
  },
  DeleteUserPage: {
    'Sure?': 'Sicuro?',
    'Are you sure that you want to delete your account?': 'Vuoi davvero eliminare il tuo account?',
    'You deleted the account': 'Il tuo account è stato eliminato',
    'Log in first': 'Prima accedi',
    'To delete your account, log in.': 'Accedi per eliminare il tuo account.',
  },
  DictionaryPage: {
    'Search for signs': 'Cerca segni',
  },
  FinishedLessonPage: {
    'Signs learned': 'Segni imparati',
    'Points earned': 'Punti ottenuti',
    Score: 'Risultato',
    'Repeat lesson': 'Ripeti la lezione',
    'Signs reviewed': 'Segni ripassati',
    'Signs shown': 'Segni mostrati',
    Restart: 'Ricomincia',
    'Next lesson': 'Prossima lezione',
    'You completed your first lesson!': 'Hai completato la tua prima lezione!',
    'You answered [n]% correctly!': fill('Hai risposto bene al [n]%!'),
    "You've finished [n] lessons!": fill('Hai completato [n] lezioni!'),
    'You completed the lesson!': 'Hai completato la lezione!',
    'You completed the session!': 'Hai completato la sessione!',
    'You earned [n] points!': fill('Hai ottenuto [n] punti!'),
  },
  LetsTryYourFirstLessonPage: {
    "Let's try a quick lesson 🌟": 'Proviamo una lezione veloce 🌟',
    'Complete your first lesson!': 'Completa la tua prima lezione!',
  },
  LetsAuthenticatePageWithLaterOption: {
    "Let's create your profile": 'Crea il tuo profilo',
    "Creating your profile ensures that you don't lose your progress": 'Con un profilo non perdi i tuoi progressi',
    Later: 'Più tardi',
    'Try us first': 'Prima provo',
  },
  LogInPage: {
    'Good to see you again!': 'È bello rivederti!',
    'First you must provide your email': 'Prima inserisci la tua e-mail',
    'What is your e-mail address?': 'Qual è il tuo indirizzo e-mail?',
    'E-mail': 'E-mail',
    'Good to see you!': 'È bello vederti!',
  },
  GiveNamePage: {
    'What is your first name?': 'Come ti chiami?',
  },
  ModulePage: {
    'Learn new concepts': 'Scopri qualcosa di nuovo',
    'Chat with sign language teacher': 'Chatta con l’insegnante',
    'Learn new signs': 'Impara nuovi segni',
    'Ready for a conversation?': 'Ti va una conversazione?',
  },
  ProfilePage: {
    Language: 'Lingua',
    'Norwegian (bokmål)': 'Norvegese (bokmål)',
    'Norwegian (nynorsk)': 'Norvegese (nynorsk)',
    Ukrainian: 'Ucraino',
    Russian: 'Russo',
    'Your profile': 'Il tuo profilo',
    'User info': 'I tuoi dati',
    'Practice reminders': 'Promemoria',
    'Privacy and Legal': 'Privacy e note legali',
    Name: 'Nome',
    'Terms and Conditions': 'Termini e condizioni',
    'Privacy Policy': 'Informativa sulla privacy',
    'Delete account': 'Elimina account',
    'Send notifications': 'Ricevi notifiche',
    'Send emails': 'Ricevi e-mail',
    'User since': 'Con noi dal',
    'App version': 'Versione dell’app',
    'Give feedback': 'Invia un commento',
    'Log out': 'Esci',
    'Your progress': 'I tuoi progressi',
    'Recent activity': 'Attività recente',
    '[n] days': countForms('[n] giorno', '[n] giorni'),
    'Current streak': 'Serie attuale',
    'Record streak': 'Serie più lunga',
    Share: 'Condividi',
    Register: 'Registrati',
    'Log in': 'Accedi',
  },
  RepetitionWithCardsPage: {
    Question: 'Domanda',
    'How do you say:': 'Come si segna:',
    'Answer [repeition with cards]': 'Risposta',
    'You need to choose an alternative first': 'Prima scegli una risposta',
    'How well did you remember this?': 'Quanto bene te lo ricordavi?',
    'Well [FlashCard]': 'Bene',
    'Partly [FlashCard]': 'In parte',
    'Badly [FlashCard]': 'Male',
  },
  SuccessfullyCreatedUserPage: {
    'Welcome, [name]': (name) => ['Ciao, ', styledTextSpan(`${name ?? ''}`, 'boldest')],
    'We hope you will like it here!': 'Speriamo che ti piaccia!',
    "Your profile was sucessfully created. We hope you'll like it here.":
      'Il tuo profilo è pronto. Speriamo che ti piaccia.',
  },
  YouHaventLearnedEnoughToRepeatPage: {
    "You haven't learned enough yet": 'Ti mancano ancora alcuni segni',
    "Start learning and you'll be ready to practice in no time": 'Impara ancora un po’ e presto potrai esercitarti',
    'Learn more first': 'Continua a imparare',
  },
  StreakWasExtendedPage: {
    Mon: 'Lun',
    Tue: 'Mar',
    Wed: 'Mer',
    Thu: 'Gio',
    Fri: 'Ven',
    Sat: 'Sab',
    Sun: 'Dom',
    'How do streaks work?': 'Come funzionano le serie?',
    'day streak (singular)': 'giorno di fila',
    'day streak': 'giorni di fila',
    'Great start!': 'Ottimo inizio!',
    "You're on a roll!": 'Vai alla grande!',
    "You're building a habit!": 'Sta diventando un’abitudine!',
    'Very well done!': 'Molto bene!',
    'This is impressive!': 'Davvero notevole!',
    'Keep your streak going by learning at least every other day.':
      'Impara almeno un giorno sì e uno no per continuare la serie.',
    'Great start! Keep your streak going by learning at least every other day.':
      'Ottimo inizio! Impara almeno un giorno sì e uno no per continuare la serie.',
    'Well done! Keep your streak going by learning at least every other day.':
      'Ben fatto! Impara almeno un giorno sì e uno no per continuare la serie.',
    'Maintain your streak! Learn daily and make steady progress.':
      'Mantieni la serie! Impara ogni giorno e avanza passo dopo passo.',
  },
  StreakAchievementPage: {
    'How streaks work': 'Come funzionano le serie',
    'See your streak journey': 'Guarda il tuo percorso',
    'Congratulations!': 'Congratulazioni!',
    'Bronze streak': 'Serie di bronzo',
    'Silver streak': 'Serie d’argento',
    'Golden streak': 'Serie d’oro',
    'Jade streak': 'Serie di giada',
    'Ruby streak': 'Serie di rubino',
    'Diamond streak': 'Serie di diamante',
    'New streak record!': 'Nuovo record!',
  },
  ShareNudgePage: {
    'Share the joy of sign language': 'Condividi la gioia della lingua dei segni',
    'Help friends and family learn sign language (...)':
      'Aiuta amici e familiari a imparare la lingua dei segni. Insieme è più divertente!',
    'Sharing is caring': 'Passaparola',
    "I've enjoyed learning sign language with [name of app]. Maybe you would as well?":
      'Mi è piaciuto imparare la lingua dei segni con Palvido. Forse piacerà anche a te?',
    'Learn sign language with [name of app]': 'Impara la lingua dei segni con Palvido',
  },
  ThankYouForSharingPage: {
    'Thank you for sharing': 'Grazie per aver condiviso',
    'Thank you for sharing the joy of ASL with others!': 'Grazie per aver condiviso la gioia della LIS!',
    'Share with more people': 'Condividi con altri',
  },
  StreakAcievementExplanationPage: {
    'Your streak journey': 'Il tuo percorso',
    'Keep your streak and unlock awards.': 'Mantieni la serie e sblocca i premi.',
  },
  StreakExplanationPage: {
    'The goal is to not miss two days in a row. If you miss two days in a row the streak resets.':
      'Non saltare mai due giorni di fila, altrimenti la serie ricomincia da capo.',
    'How to keep the streak': 'Come mantenere la serie',
    "Don't worry, if you miss a day we have you covered.": 'Tranquillo: un giorno di pausa va bene.',
  },
  StreakEndedPage: {
    'Your streak record:': 'Il tuo record:',
    'Your streak ended': 'La tua serie è finita',
    'You kept your streak for [n] days!': fill('La tua serie è durata [n] giorni!'),
    'Can you beat your record?': 'Riesci a battere il tuo record?',
    'Break your own streak record and unlock new streak achievements!': 'Batti il tuo record e sblocca nuovi premi!',
  },
  LessonPage: {
    "It's time for you to try now!": 'Ora tocca a te!',
    'Complete a quick lesson before we continue your introduction':
      'Completa una lezione veloce prima di continuare l’introduzione',
    'Check [bottom bar]': 'Controlla',
    'Well done!': 'Ben fatto!',
    'Incorrect answer': 'Risposta sbagliata',
    'You answered correctly!': 'Risposta giusta!',
    '[n] correct answers in a row!': fill('[n] risposte giuste di fila!'),
    "Next time you'll get it right!": 'La prossima volta ce la farai!',
    'Answer the task first': 'Prima rispondi alla domanda',
    Continue: 'Continua',
  },
  FinishedRepetitionPage: {
    'New session': 'Nuova sessione',
  },
  lessonFlowMessages: {
    'Awesome! You’re working hard and learning new words!': 'Fantastico! Ti impegni e impari nuove parole!',
    'Super impressive!': 'Davvero notevole!',
    'Amazing! [n] in a row!': fill('Incredibile! [n] di fila!'),
    'Outstanding! [n] in a row!': fill('Eccezionale! [n] di fila!'),
    'You’re getting good at this!': 'Stai diventando bravo!',
    'You worked hard and got [n] right in a row!': fill('Ti sei impegnato: [n] risposte giuste di fila!'),
    'You’re the best!': 'Sei il massimo!',
    'Good effort!': 'Bell’impegno!',
    'Don’t give up!': 'Non mollare!',
    'Don’t worry! Mistakes help you learn.': 'Tranquillo! Sbagliando si impara.',
    'Even when you’re wrong, you’re still learning!': 'Anche quando sbagli, impari!',
    'Mistakes are the best way to learn!': 'Gli errori sono il modo migliore per imparare!',
    'You can do it!': 'Ce la puoi fare!',
    'Great work! Let’s make this a bit harder…': 'Ottimo lavoro! Rendiamolo un po’ più difficile…',
    'Let’s review the exercises you missed!': 'Rivediamo gli esercizi che hai sbagliato!',
  },
  ClassroomAddNamePage: {
    'What is the name of your classroom?': 'Come si chiama la tua classe?',
    'Name of your classroom': 'Nome della classe',
    'Enter name': 'Inserisci un nome',
    Back: 'Indietro',
    'First you must give the class a name': 'Prima dai un nome alla classe',
  },
  ClassroomCreatedPage: {
    'Classroom Created': 'Classe creata',
    'Success!': 'Fatto!',
    'Your classroom, [name], is now active.': fill('La tua classe, [name], è ora attiva.'),
    'Here you can keep track of the progress of your students.': 'Qui puoi seguire i progressi dei tuoi studenti.',
  },
  ClassroomIntroPage: {
    'Welcome to [name of school service]': 'Ti diamo il benvenuto nelle classi Palvido',
    'Discover the power of online courses': 'Scopri la forza dei corsi online',
    'Create classroom': 'Crea una classe',
    'Learn in the comfort of your home': 'Impara comodamente da casa',
    'Create your first classroom to get started': 'Crea la tua prima classe per iniziare',
    "Let's begin": 'Iniziamo',
  },
  ClassroomInvitePage: {
    'Use the URL below to invite your students': 'Usa il link qui sotto per invitare i tuoi studenti',
    'You can also share your classroom with this code:': 'Puoi condividere la classe anche con questo codice:',
    'Invite students': 'Invita studenti',
    Copy: 'Copia',
  },
  ClassroomOverviewPage: {
    'Classroom:': 'Classe:',
    'You can see your students activity (...)':
      'In questa pagina vedi l’attività dei tuoi studenti. Puoi anche invitarne di nuovi.',
    Classrooms: 'Classi',
    Settings: 'Impostazioni',
    'New class': 'Nuova classe',
    Home: 'Home',
    Students: 'Studenti',
    '[n] points': fill('[n] punti'),
    "You don't have any students yet": 'Non hai ancora studenti',
    "This student doesn't have any activity yet": 'Questo studente non ha ancora attività',
    'Brimsel Klasserom': 'Classe Palvido',
  },
  JoinClassroomPage: {
    "When you've joined a class the teacher can see your progress.":
      'Quando sei in una classe, l’insegnante vede i tuoi progressi.',
    Class: 'Classe',
    'Maybe later': 'Forse più tardi',
    'Join class': 'Unisciti alla classe',
  },
  YouEnrolledInClassroomPage: {
    'Enrolment successful!': 'Iscrizione riuscita!',
    "You've joined the class [className] with [teacherName]": fill(
      'Ora sei nella classe [className] con [teacherName]',
    ),
  },
  authFields: {
    'First we need your first name': 'Prima ci serve il tuo nome',
    'You need to add your e-mail address': 'Inserisci il tuo indirizzo e-mail',
    'The e-mail address is not valid': 'L’indirizzo e-mail non è valido',
    'Fill in your first name, not your email': 'Inserisci il tuo nome, non l’e-mail',
    'The correct code is only 4 digits long': 'Il codice giusto ha solo 4 cifre',
    'The correct code contains numbers only': 'Il codice giusto contiene solo numeri',
  },
  Notifications: {
    'Keep crushing it 💪': 'Continua così 💪',
    'Your learning habit is [n] days strong! Learn a bit more to keep it going': fill(
      'Impari da [n] giorni! Continua ancora un po’',
    ),
    'Just waiting to learn some sign language with you 🤗': 'Aspetto solo di imparare qualche segno con te 🤗',
    'How about a quick break to practice sign language?': 'Che ne dici di una pausa con la lingua dei segni?',
    'Continue your progress 💪': 'Continua i tuoi progressi 💪',
    'You have finished [x] lessons so far 🥳 Time for another one?': fill(
      'Finora hai completato [x] lezioni 🥳 Ne facciamo un’altra?',
    ),
    'You have finished [x] lessons this week 🥳 Time for another one?': fill(
      'Questa settimana hai completato [x] lezioni 🥳 Ne facciamo un’altra?',
    ),
    '🕓 Time for your daily sign language lesson': '🕓 È l’ora della tua lezione di lingua dei segni',
    'Take 5 minutes and learn some more': 'Prenditi 5 minuti e impara ancora un po’',
    'Do you remember "[sign]" in sign language?': fill('Ti ricordi il segno per «[sign]»?'),
    "Let's practice some sign language!": 'Esercitiamoci un po’ con la lingua dei segni!',
    'Ready to learn some sign language?': 'Ti va di imparare qualche segno?',
    'The next lesson, "[x]", is waiting for you': fill('La prossima lezione, «[x]», ti aspetta'),
    'Ready for a break with some sign language?': 'Ti va una pausa con la lingua dei segni?',
    "Your sign language lessons won't do themselves 🤷\u200d♀\ufe0f":
      'Le lezioni di lingua dei segni non si fanno da sole 🤷\u200d♀\ufe0f',
    'Time for some sign language!': 'È l’ora della lingua dei segni!',
    "Today you'll learn: [list of words] 🎖": fill('Oggi impari: [list of words] 🎖'),
    "You've been through [n] signs so far 🎉": fill('Finora hai visto [n] segni 🎉'),
    'Take 5 minutes and learn some more!': 'Prenditi 5 minuti e impara ancora un po’!',
    "You've earned [n] points so far 🌟": fill('Finora hai ottenuto [n] punti 🌟'),
    'Time to earn some more?': 'Ne guadagni ancora qualcuno?',
    'Continue your sign language journey 🌞': 'Continua il tuo viaggio nella lingua dei segni 🌞',
    "We can't wait to teach you more sign language": 'Non vediamo l’ora di insegnarti altri segni',
    'Your first lesson, “[lesson name]”, is waiting for you': fill('La tua prima lezione, «[lesson name]», ti aspetta'),
    "Don't give up!": 'Non mollare!',
    'Give sign language another try! 💪': 'Dai un’altra possibilità alla lingua dei segni! 💪',
    '[name], we miss you!': fill('[name], ci manchi!'),
    'We miss you!': 'Ci manchi!',
    'Want to learn some sign language today?': 'Vuoi imparare qualche segno oggi?',
    'Ready to practice?': 'Ti va di esercitarti?',
    "Don't forget your goal of learning sign language 💫":
      'Non dimenticare il tuo obiettivo: imparare la lingua dei segni 💫',
    'Hi there!': 'Ehi, ciao!',
    "🔇These reminders don't seem to be working. So we'll stop sending them for now":
      '🔇 Questi promemoria non sembrano aiutarti. Per ora smettiamo di inviarli',
    "It's been 30 days 👋": 'Sono passati 30 giorni 👋',
    'Get back into sign language with a quick lesson?': 'Riprendiamo la lingua dei segni con una lezione veloce?',
  },
};
