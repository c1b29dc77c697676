import type { LanguageTexts } from '../clientTranslations';
import { countForms } from '../countForms';
import { fill } from '../fill';
import { leadIn } from '../leadIn';
import { legalLinks } from '../legalLinks';
import { styledTextSpan } from '../styledTextSpan';
import { textLine } from '../textLine';

/** French. */
export const french: LanguageTexts = {
  JoyNamePage: {
    'Create a profile to save your progress!': 'Crée un profil pour enregistrer tes progrès !',
  },
  JoyLoadingAllDeafSignersPage: {
    'Did you know? All of our instructors are native Deaf signers.':
      'Le savais-tu ? Tous nos enseignants sont *sourds et signent depuis toujours*.',
  },
  JoyHelloPage: {
    "Hi there! I'm Joy!": 'Salut ! Je m’appelle Joy !',
  },
  JoyAfterHelloPage: {
    'Just X quick questions before we start your first lesson!': (n) =>
      fill('Juste *[n] petites questions* avant ta première leçon !')(n || 3),
  },
  WelcomePage: {
    'Welcome to ASL Kestrune 👋': 'Bienvenue sur Palvido 👋',
    '[name of app]': 'Palvido',
    '[app slogan]': 'Ouvre-toi au monde de la langue des signes.',
    'Get started': 'Commencer',
    'I already have an account': 'J’ai déjà un compte',
    'I accept Terms Of Service and Privacy Policy': () => [
      'J’accepte les ',
      legalLinks.terms('conditions d’utilisation'),
      textLine(),
      'et la ',
      legalLinks.privacy('politique de confidentialité'),
    ],
    'You need to accept Terms Of Service and Privacy Policy before going further.': () => [
      'Tu dois accepter les ',
      legalLinks.terms('conditions d’utilisation'),
      ' et la ',
      legalLinks.privacy('politique de confidentialité'),
      ' avant de continuer.',
    ],
    'Do you accept our Privacy Policy and Terms Of Service?':
      'Acceptes-tu notre politique de confidentialité et nos conditions d’utilisation ?',
    Cancel: 'Annuler',
    'You must agree to continue.': 'Tu dois accepter pour continuer.',
  },
  AskChallengesPastPage: {
    'What challenges have you previously faced when learning a new language?':
      'Qu’est-ce qui a été difficile quand tu as appris une langue ?',
    "Pick as many or few as you'd like.": 'Choisis autant de réponses que tu veux.',
    "It's my first time": 'C’est ma première fois',
    'Lack of practice opportunities': 'Pas assez d’occasions de pratiquer',
    'Fear of making mistakes': 'La peur de faire des erreurs',
    'Lack of time': 'Le manque de temps',
    'Lack of progress': 'Le manque de progrès',
    'Lack of motivation': 'Le manque de motivation',
    Next: 'Suivant',
  },
  AskDeafCulturePage: {
    'Do you have experience with Deaf culture or the Deaf community?':
      'Connais-tu la culture sourde ou la communauté sourde ?',
    "Yes, I've participated in events and workshops on Deaf culture": 'Oui, par des événements et des ateliers',
    "Yes, I'm actively involved": 'Oui, j’y participe activement',
    'Yes, through friends or family': 'Oui, par des amis ou ma famille',
    "A little, I've learned about Deaf culture from online resources": 'Un peu, grâce à Internet',
    "I'm new to Deaf culture": 'Non, c’est nouveau pour moi',
  },
  AskFamiliarityPage: {
    'How familiar are you with sign language?': 'Quel est ton niveau en langue des signes ?',
    'No prior experience': 'Je débute complètement',
    'I know a few signs': 'Je connais quelques signes',
    'I can understand some conversations': 'Je comprends des conversations simples',
    'I can comfortably engage in conversations': 'Je peux tenir une conversation',
    "I'm fluent": 'Je signe couramment',
  },
  AskInclusivityStepPage: {
    'Do you believe that learning ASL is a step towards a more inclusive society?':
      'Apprendre la LSF, est-ce un pas vers une société plus inclusive ?',
    'Strongly believe': 'Tout à fait',
    Believe: 'Oui',
    'Somewhat believe': 'Un peu',
    "Don't really believe": 'Pas vraiment',
    "Don't believe at all": 'Pas du tout',
  },
  AskTimeDailyPage: {
    'How much time can you dedicate to learning sign language per day?':
      'Combien de temps peux-tu consacrer chaque jour à la langue des signes ?',
    '5 minutes per day': '5 minutes par jour',
    '15 minutes per day': '15 minutes par jour',
    '30 minutes per day': '30 minutes par jour',
    '60+ minutes per day': '60 minutes ou plus',
    "I'm not sure": 'Je ne sais pas encore',
  },
  JoyAskWhyHerePage: {
    'Why are you learning ASL?': 'Pourquoi apprends-tu la LSF ?',
  },
  AskWhyHerePage: {
    'What motivates you to learn sign language?': 'Pourquoi veux-tu apprendre la langue des signes ?',
    'Signing with a family member': 'Pour quelqu’un de ma famille',
    'Signing at work': 'Pour mon travail',
    'Supporting my education': 'Pour mes études',
    "I'm Deaf myself": 'Je suis moi-même sourd·e',
    'Connecting with people': 'Pour rencontrer des gens',
    'For fun!': 'Juste pour le plaisir !',
  },
  NonPlaceSpecific: {
    Yes: 'Oui',
    No: 'Non',
    OK: 'OK',
    'Hi [name]!': fill('Salut [name] !'),
    'Hi!': 'Salut !',
    Other: 'Autre',
    'Hello!': 'Bonjour !',
  },
  WelcomeEmailPage: {
    'Create a profile to save your progress.': 'Crée un profil pour enregistrer tes progrès.',
  },
  WelcomeNamePage: {
    'First we need your email and first name': 'Il nous faut d’abord ton e-mail et ton prénom',
  },
  OnbSlideShowPage: {
    'Culture & Grammar': 'Culture et grammaire',
    'Learn powerful ways to express yourself. And learn about Deaf culture!':
      'Apprends à t’exprimer autrement et découvre la culture sourde !',
    'Fun with fingerspelling': 'L’alphabet manuel, c’est amusant',
    'Enjoy our fingerspelling-modules. With fingerspelling you can do so much!':
      'Découvre nos modules sur l’alphabet manuel. Tu pourras épeler tous les mots !',
    'Collections & Dictionary': 'Collections et dictionnaire',
    'Find signs you need in our dictionary. And use collections to learn the signs you want!':
      'Trouve les signes dont tu as besoin dans le dictionnaire et apprends-les avec les collections !',
    'Adjustable speed': 'Vitesse réglable',
    'Signs too fast? Click the turtle-icon to slow them down!':
      'Les signes vont trop vite ? Appuie sur la tortue pour les ralentir !',
    'Practice makes perfect!': 'C’est en forgeant qu’on devient forgeron !',
    'With our flashcards and quizzes you can retain what you learned!':
      'Avec nos cartes et nos quiz, tu retiens ce que tu apprends !',
  },
  CollectionEditPage: {
    'Open [open popup]': 'Ouvrir',
    'See sign': 'Voir le signe',
    'Add [add sign]': 'Ajouter',
    'Close [close popup]': 'Fermer',
    Update: 'Mettre à jour',
  },
  WithNMinutesADayPage: {
    'With [n] minutes a day you can learn more than [m] signs per month': fill(
      'Avec [n] minutes par jour, tu peux apprendre plus de [m] signes par mois',
    ),
    'With [n] minutes a day you can learn [m] signs per month': fill(
      'Avec [n] minutes par jour, tu peux apprendre [m] signes par mois',
    ),
  },
  BrowsePage: {
    Explore: 'Explorer',
    'Show more': 'Voir plus',
    Search: 'Recherche',
    'Search for signs or collections': 'Chercher un signe ou une collection',
    'Matching collections': 'Collections trouvées',
    'Matching signs': 'Signes trouvés',
    Public: 'Public',
    'My collections': 'Mes collections',
    'Add collection': 'Nouvelle collection',
    'Enter collection title': 'Comment s’appelle ta collection ?',
    'Enter a title': 'Saisis un titre',
    'OK [submit]': 'OK',
    'Add signs': 'Ajouter des signes',
    'Add sign': 'Ajouter un signe',
    'Signs will appear here as you add them.': 'Les signes que tu ajoutes apparaîtront ici.',
  },
  CollectionPage: {
    'Signs in collection': 'Signes de la collection',
    'Vocabulary list': 'Vocabulaire',
    'Select a sign to get started': 'Choisis un signe pour commencer',
    'Other collections': 'Autres collections',
    'Current sign': 'Signe actuel',
    Favorite: 'Favori',
    Favorites: 'Favoris',
    'Copy link': 'Copier le lien',
    'Click to copy a link for sharing the collection': 'Copie un lien pour partager la collection',
    'My signs': 'Mes signes',
    Edit: 'Modifier',
    'Search for signs to add': 'Cherche des signes à ajouter',
  },
  NewModulePage: {
    'You reached a new module!': 'Tu as atteint un nouveau module !',
  },
  HomePage: {
    "Test your knowledge and refresh what you've learnt!": 'Teste tes connaissances et révise ce que tu as appris !',
    'Go to practice mode': 'S’entraîner',
    'Someone you know may want to learn sign language too!':
      'Quelqu’un que tu connais voudrait peut-être aussi apprendre la langue des signes !',
    Start: 'Commencer',
    Topics: 'Thèmes',
    'Continue lesson:': 'Continuer la leçon :',
    'Start lesson:': 'Commencer la leçon :',
    Practice: 'S’entraîner',
    Profile: 'Profil',
    Streak: 'Jours d’affilée',
    Points: 'Points',
    Signs: 'Signes',
    'Welcome to [name of app]!': 'Bienvenue sur Palvido !',
    'To enter this module you must complete at least one lesson in the previous module.':
      'Termine d’abord au moins une leçon du module précédent.',
    'Next lesson:': 'Prochaine leçon :',
  },
  ErrorWrapper: {
    'Oops! Something went wrong.': 'Oups ! Un problème est survenu.',
    'Oops! Something went wrong. We have been notified and will try to fix the error.':
      'Oups ! Un problème est survenu. Nous en sommes informés et allons essayer de le corriger.',
    'We have been notified, and will try to fix this bug.':
      'Nous en sommes informés et allons essayer de corriger ce problème.',
    'More info': 'Plus d’infos',
    'Go home': 'Accueil',
    "To get things to work again, you could try restarting the app. If that doesn't work, reinstalling may or may not help.":
      'Essaie de redémarrer l’appli. Si ça ne suffit pas, tu peux essayer de la réinstaller.',
    'We have been notified of this problem, but it is also possibility to send us feedback if you want (by clicking "Give feedback" from the Profile-page).':
      'Nous connaissons déjà ce problème. Tu peux quand même nous écrire depuis ton profil, avec « Donner ton avis ».',
    'Error message:': 'Message d’erreur :',
  },
  INSTRUCTION: {
    'This is how you sign [luText]': (sign) => leadIn('Voici comment signer ', sign),
    'Speed [bottom bar]': 'Vitesse',
    'Continue [bottom bar]': 'Suivant',
    Skip: 'Passer',
  },
  SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS: {
    'Answer:': 'Réponse :',
    'Your answer:': 'Ta réponse :',
    'Correct answer:': 'Bonne réponse :',
  },
  SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE: {
    'Almost, but not quite!': 'Presque, mais pas tout à fait !',
    'Notice the sign order': 'Fais attention à l’ordre des signes',
  },
  YES_OR_NO_TO_TRANSLATION: {
    'Is she signing [luText]?': (sign) => leadIn('Est-ce qu’elle signe ', sign, true),
    'Is he signing [luText]?': (sign) => leadIn('Est-ce qu’il signe ', sign, true),
  },
  SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS: {
    'Pick the correct word': 'Choisis le bon mot',
  },
  SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS: {
    'Pick out [luText]': (sign) => leadIn('Choisis ', sign),
  },
  FILL_IN_GLOSS_HOLE: {
    'Fill in the missing sign': 'Quel signe manque ?',
  },
  MATCH_SIGNS_WITH_IMAGES: {
    'Tap the matching pair': 'Trouve les paires',
  },
  SEE_IMAGE_PICK_FROM_2_SIGN_OPTIONS: {
    'Pick the correct sign': 'Choisis le bon signe',
  },
  SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS: {
    'Select the correct image': 'Choisis la bonne image',
    'Pick the correct option': 'Choisis la bonne réponse',
  },
  ConversationLesson: {
    'Translate [bottom bar]': 'Sous-titres',
  },
  ChatLesson: {
    'Choose an option to go further': 'Choisis une réponse pour continuer',
  },
  AskNotificationsPage: {
    'Not now': 'Pas maintenant',
    'Users who say yes to reminders make more progress': 'Les rappels aident à progresser',
    'Get reminders': 'Oui, rappelle-le-moi',
  },
  AuthCodePage: {
    'Enter the code first': 'Saisis d’abord le code',
    '[code] is not the correct code': fill('[code] n’est pas le bon code'),
    'Something went wrong. It seems that no auth-code was sent.':
      'Un problème est survenu. Il semble qu’aucun code n’a été envoyé.',
    'Too many wrong codes were entered. Try again in an hour.':
      'Trop de codes erronés ont été saisis. Réessaie dans une heure.',
    'Something went wrong': 'Un problème est survenu',
    'Access Code': 'Code d’accès',
    'Please enter your 4 digit code': 'Saisis ton code à 4 chiffres',
    'Code [AuthCodePage]': 'Code',
    "We've sent a code to [email]. If it doesn't arrive, check your spam folder.": (email) => [
      'Nous avons envoyé un code à ',
      styledTextSpan(`${email ?? ''}`, 'bold', 'rgb(104, 109, 115)'),
      '. S’il n’arrive pas, regarde dans tes spams.',
    ],
  },
  ChooseRepetitionTypePage: {
    'Take our quiz to test your knowledge.': 'Teste tes connaissances avec notre quiz.\n',
    'Or test your recall with flashcards.': 'Ou entraîne-toi avec des cartes.',
    'Start quiz': 'Commencer le quiz',
    'Start flashcards': 'Commencer les cartes',
    Quiz: 'Quiz',
    Flashcards: 'Cartes',
  },
  DeleteUserPage: {
    'Sure?': 'Sûr ?',
    'Are you sure that you want to delete your account?': 'Veux-tu vraiment supprimer ton compte ?',
    'You deleted the account': 'Ton compte est supprimé',
    'Log in first': 'Connecte-toi d’abord',
    'To delete your account, log in.': 'Connecte-toi pour supprimer ton compte.',
  },
  DictionaryPage: {
    'Search for signs': 'Chercher un signe',
  },
  FinishedLessonPage: {
    'Signs learned': 'Signes appris',
    'Points earned': 'Points gagnés',
    Score: 'Score',
    'Repeat lesson': 'Refaire la leçon',
    'Signs reviewed': 'Signes révisés',
    'Signs shown': 'Signes montrés',
    Restart: 'Recommencer',
    'Next lesson': 'Prochaine leçon',
    'You completed your first lesson!': 'Tu as terminé ta première leçon !',
    'You answered [n]% correctly!': fill('Tu as [n] % de bonnes réponses !'),
    "You've finished [n] lessons!": fill('Tu as terminé [n] leçons !'),
    'You completed the lesson!': 'Tu as terminé la leçon !',
    'You completed the session!': 'Tu as terminé la session !',
    'You earned [n] points!': fill('Tu as gagné [n] points !'),
  },
  LetsTryYourFirstLessonPage: {
    "Let's try a quick lesson 🌟": 'Essayons une petite leçon 🌟',
    'Complete your first lesson!': 'Termine ta première leçon !',
  },
  LetsAuthenticatePageWithLaterOption: {
    "Let's create your profile": 'Crée ton profil',
    "Creating your profile ensures that you don't lose your progress": 'Avec un profil, tu ne perds pas tes progrès',
    Later: 'Plus tard',
    'Try us first': 'Essayer d’abord',
  },
  LogInPage: {
    'Good to see you again!': 'Content de te revoir !',
    'First you must provide your email': 'Saisis d’abord ton adresse e-mail',
    'What is your e-mail address?': 'Quelle est ton adresse e-mail ?',
    'E-mail': 'E-mail',
    'Good to see you!': 'Content de te voir !',
  },
  GiveNamePage: {
    'What is your first name?': 'Quel est ton prénom ?',
  },
  ModulePage: {
    'Learn new concepts': 'Découvre de nouvelles notions',
    'Chat with sign language teacher': 'Discute avec ton enseignante',
    'Learn new signs': 'Apprends de nouveaux signes',
    'Ready for a conversation?': 'Prêt pour une conversation ?',
  },
  ProfilePage: {
    Language: 'Langue',
    'Norwegian (bokmål)': 'Norvégien (bokmål)',
    'Norwegian (nynorsk)': 'Norvégien (nynorsk)',
    Ukrainian: 'Ukrainien',
    Russian: 'Russe',
    'Your profile': 'Ton profil',
    'User info': 'Tes informations',
    'Practice reminders': 'Rappels d’entraînement',
    'Privacy and Legal': 'Confidentialité et mentions légales',
    Name: 'Nom',
    'Terms and Conditions': 'Conditions d’utilisation',
    'Privacy Policy': 'Politique de confidentialité',
    'Delete account': 'Supprimer le compte',
    'Send notifications': 'Recevoir des notifications',
    'Send emails': 'Recevoir des e-mails',
    'User since': 'Membre depuis',
    'App version': 'Version de l’appli',
    'Give feedback': 'Donner ton avis',
    'Log out': 'Se déconnecter',
    'Your progress': 'Tes progrès',
    'Recent activity': 'Activité récente',
    '[n] days': countForms('[n] jour', '[n] jours'),
    'Current streak': 'Série en cours',
    'Record streak': 'Plus longue série',
    Share: 'Partager',
    Register: 'S’inscrire',
    'Log in': 'Se connecter',
  },
  RepetitionWithCardsPage: {
    Question: 'Question',
    'How do you say:': 'Comment signes-tu :',
    'Answer [repeition with cards]': 'Réponse',
    'You need to choose an alternative first': 'Choisis d’abord une réponse',
    'How well did you remember this?': 'T’en souvenais-tu bien ?',
    'Well [FlashCard]': 'Bien',
    'Partly [FlashCard]': 'En partie',
    'Badly [FlashCard]': 'Mal',
  },
  SuccessfullyCreatedUserPage: {
    'Welcome, [name]': (name) => ['Bienvenue, ', styledTextSpan(`${name ?? ''}`, 'boldest')],
    'We hope you will like it here!': 'Nous espérons que tu te plairas ici !',
    "Your profile was sucessfully created. We hope you'll like it here.":
      'Ton profil est créé. Nous espérons que tu te plairas ici.',
  },
  YouHaventLearnedEnoughToRepeatPage: {
    "You haven't learned enough yet": 'Il te manque encore quelques signes',
    "Start learning and you'll be ready to practice in no time":
      'Apprends encore un peu et tu pourras bientôt t’entraîner',
    'Learn more first': 'Continuer à apprendre',
  },
  StreakWasExtendedPage: {
    Mon: 'Lun',
    Tue: 'Mar',
    Wed: 'Mer',
    Thu: 'Jeu',
    Fri: 'Ven',
    Sat: 'Sam',
    Sun: 'Dim',
    'How do streaks work?': 'Comment fonctionnent les séries ?',
    'day streak (singular)': 'jour d’affilée',
    'day streak': 'jours d’affilée',
    'Great start!': 'Bon début !',
    "You're on a roll!": 'Tu es bien parti !',
    "You're building a habit!": 'Ça devient une habitude !',
    'Very well done!': 'Très bien !',
    'This is impressive!': 'C’est impressionnant !',
    'Keep your streak going by learning at least every other day.':
      'Apprends au moins un jour sur deux pour continuer ta série.',
    'Great start! Keep your streak going by learning at least every other day.':
      'Bon début ! Apprends au moins un jour sur deux pour continuer ta série.',
    'Well done! Keep your streak going by learning at least every other day.':
      'Bravo ! Apprends au moins un jour sur deux pour continuer ta série.',
    'Maintain your streak! Learn daily and make steady progress.':
      'Garde ta série ! Apprends chaque jour et avance pas à pas.',
  },
  StreakAchievementPage: {
    'How streaks work': 'Comment fonctionnent les séries',
    'See your streak journey': 'Voir ton parcours',
    'Congratulations!': 'Félicitations !',
    'Bronze streak': 'Série de bronze',
    'Silver streak': 'Série d’argent',
    'Golden streak': 'Série d’or',
    'Jade streak': 'Série de jade',
    'Ruby streak': 'Série de rubis',
    'Diamond streak': 'Série de diamant',
    'New streak record!': 'Nouveau record !',
  },
  ShareNudgePage: {
    'Share the joy of sign language': 'Partage la joie de la langue des signes',
    'Help friends and family learn sign language (...)':
      'Aide tes amis et ta famille à apprendre la langue des signes. À plusieurs, c’est plus amusant !',
    'Sharing is caring': 'Partager, c’est aimer',
    "I've enjoyed learning sign language with [name of app]. Maybe you would as well?":
      'J’ai pris plaisir à apprendre la langue des signes avec Palvido. Ça te dirait aussi ?',
    'Learn sign language with [name of app]': 'Apprends la langue des signes avec Palvido',
  },
  ThankYouForSharingPage: {
    'Thank you for sharing': 'Merci d’avoir partagé',
    'Thank you for sharing the joy of ASL with others!': 'Merci de partager la joie de la LSF avec d’autres !',
    'Share with more people': 'Partager avec d’autres',
  },
  StreakAcievementExplanationPage: {
    'Your streak journey': 'Ton parcours',
    'Keep your streak and unlock awards.': 'Garde ta série et débloque des récompenses.',
  },
  StreakExplanationPage: {
    'The goal is to not miss two days in a row. If you miss two days in a row the streak resets.':
      'Ne saute jamais deux jours de suite, sinon ta série repart à zéro.',
    'How to keep the streak': 'Comment garder ta série',
    "Don't worry, if you miss a day we have you covered.": 'Pas d’inquiétude : un jour de pause, ça va.',
  },
  StreakEndedPage: {
    'Your streak record:': 'Ton record :',
    'Your streak ended': 'Ta série est terminée',
    'You kept your streak for [n] days!': fill('Ta série a duré [n] jours !'),
    'Can you beat your record?': 'Peux-tu battre ton record ?',
    'Break your own streak record and unlock new streak achievements!':
      'Bats ton propre record et débloque de nouvelles récompenses !',
  },
  LessonPage: {
    "It's time for you to try now!": 'À toi de jouer !',
    'Complete a quick lesson before we continue your introduction':
      'Fais une petite leçon avant la suite de l’introduction',
    'Check [bottom bar]': 'Vérifier',
    'Well done!': 'Bravo !',
    'Incorrect answer': 'Mauvaise réponse',
    'You answered correctly!': 'Bonne réponse !',
    '[n] correct answers in a row!': fill('[n] bonnes réponses d’affilée !'),
    "Next time you'll get it right!": 'La prochaine fois, tu y arriveras !',
    'Answer the task first': 'Réponds d’abord à la question',
    Continue: 'Continuer',
  },
  FinishedRepetitionPage: {
    'New session': 'Nouvelle session',
  },
  lessonFlowMessages: {
    'Awesome! You’re working hard and learning new words!':
      'Super ! Tu travailles bien et tu apprends de nouveaux mots !',
    'Super impressive!': 'Très impressionnant !',
    'Amazing! [n] in a row!': fill('Génial ! [n] d’affilée !'),
    'Outstanding! [n] in a row!': fill('Exceptionnel ! [n] d’affilée !'),
    'You’re getting good at this!': 'Tu deviens vraiment fort !',
    'You worked hard and got [n] right in a row!': fill('Tu as bien travaillé : [n] bonnes réponses d’affilée !'),
    'You’re the best!': 'Tu es au top !',
    'Good effort!': 'Bel effort !',
    'Don’t give up!': 'N’abandonne pas !',
    'Don’t worry! Mistakes help you learn.': 'Pas d’inquiétude ! On apprend de ses erreurs.',
    'Even when you’re wrong, you’re still learning!': 'Même quand tu te trompes, tu apprends !',
    'Mistakes are the best way to learn!': 'Se tromper, c’est la meilleure façon d’apprendre !',
    'You can do it!': 'Tu peux y arriver !',
    'Great work! Let’s make this a bit harder…': 'Beau travail ! Passons à quelque chose de plus difficile…',
    'Let’s review the exercises you missed!': 'Revoyons les exercices que tu as manqués !',
  },
  ClassroomAddNamePage: {
    'What is the name of your classroom?': 'Comment s’appelle ta classe ?',
    'Name of your classroom': 'Nom de ta classe',
    'Enter name': 'Saisis un nom',
    Back: 'Retour',
    'First you must give the class a name': 'Donne d’abord un nom à la classe',
  },
  ClassroomCreatedPage: {
    'Classroom Created': 'Classe créée',
    'Success!': 'C’est fait !',
    'Your classroom, [name], is now active.': fill('Ta classe, [name], est maintenant active.'),
    'Here you can keep track of the progress of your students.': 'Ici, tu peux suivre les progrès de tes élèves.',
  },
  ClassroomIntroPage: {
    'Welcome to [name of school service]': 'Bienvenue dans les classes Palvido',
    'Discover the power of online courses': 'Découvre la force des cours en ligne',
    'Create classroom': 'Créer une classe',
    'Learn in the comfort of your home': 'Apprends tranquillement chez toi',
    'Create your first classroom to get started': 'Crée ta première classe pour commencer',
    "Let's begin": 'Allons-y',
  },
  ClassroomInvitePage: {
    'Use the URL below to invite your students': 'Utilise le lien ci-dessous pour inviter tes élèves',
    'You can also share your classroom with this code:': 'Tu peux aussi partager ta classe avec ce code :',
    'Invite students': 'Inviter des élèves',
    Copy: 'Copier',
  },
  ClassroomOverviewPage: {
    'Classroom:': 'Classe :',
    'You can see your students activity (...)':
      'Sur cette page, tu vois l’activité de tes élèves. Tu peux aussi en inviter de nouveaux.',
    Classrooms: 'Classes',
    Settings: 'Paramètres',
    'New class': 'Nouvelle classe',
    Home: 'Accueil',
    Students: 'Élèves',
    '[n] points': fill('[n] points'),
    "You don't have any students yet": 'Tu n’as pas encore d’élèves',
    "This student doesn't have any activity yet": 'Cet élève n’a pas encore d’activité',
    'Brimsel Klasserom': 'Classe Palvido',
  },
  JoinClassroomPage: {
    "When you've joined a class the teacher can see your progress.":
      'Quand tu es dans une classe, l’enseignant voit tes progrès.',
    Class: 'Classe',
    'Maybe later': 'Peut-être plus tard',
    'Join class': 'Rejoindre la classe',
  },
  YouEnrolledInClassroomPage: {
    'Enrolment successful!': 'Inscription réussie !',
    "You've joined the class [className] with [teacherName]": fill(
      'Tu as rejoint la classe [className] avec [teacherName]',
    ),
  },
  authFields: {
    'First we need your first name': 'Il nous faut d’abord ton prénom',
    'You need to add your e-mail address': 'Saisis ton adresse e-mail',
    'The e-mail address is not valid': 'L’adresse e-mail n’est pas valide',
    'Fill in your first name, not your email': 'Saisis ton prénom, pas ton e-mail',
    'The correct code is only 4 digits long': 'Le bon code n’a que 4 chiffres',
    'The correct code contains numbers only': 'Le bon code ne contient que des chiffres',
  },
  Notifications: {
    'Keep crushing it 💪': 'Continue comme ça 💪',
    'Your learning habit is [n] days strong! Learn a bit more to keep it going': fill(
      'Tu apprends depuis [n] jours ! Continue encore un peu',
    ),
    'Just waiting to learn some sign language with you 🤗': 'J’attends juste d’apprendre quelques signes avec toi 🤗',
    'How about a quick break to practice sign language?': 'Une petite pause en langue des signes ?',
    'Continue your progress 💪': 'Continue tes progrès 💪',
    'You have finished [x] lessons so far 🥳 Time for another one?': fill(
      'Tu as déjà terminé [x] leçons 🥳 On en fait une autre ?',
    ),
    'You have finished [x] lessons this week 🥳 Time for another one?': fill(
      'Tu as terminé [x] leçons cette semaine 🥳 On en fait une autre ?',
    ),
    '🕓 Time for your daily sign language lesson': '🕓 C’est l’heure de ta leçon de langue des signes',
    'Take 5 minutes and learn some more': 'Prends 5 minutes pour apprendre encore un peu',
    'Do you remember "[sign]" in sign language?': fill('Te souviens-tu du signe « [sign] » ?'),
    "Let's practice some sign language!": 'Pratiquons un peu la langue des signes !',
    'Ready to learn some sign language?': 'Prêt à apprendre quelques signes ?',
    'The next lesson, "[x]", is waiting for you': fill('La prochaine leçon, « [x] », t’attend'),
    'Ready for a break with some sign language?': 'Envie d’une pause en langue des signes ?',
    "Your sign language lessons won't do themselves 🤷\u200d♀\ufe0f":
      'Tes leçons de langue des signes ne se feront pas toutes seules 🤷\u200d♀\ufe0f',
    'Time for some sign language!': 'C’est l’heure de la langue des signes !',
    "Today you'll learn: [list of words] 🎖": fill('Aujourd’hui, tu apprendras : [list of words] 🎖'),
    "You've been through [n] signs so far 🎉": fill('Tu as déjà vu [n] signes 🎉'),
    'Take 5 minutes and learn some more!': 'Prends 5 minutes pour apprendre encore un peu !',
    "You've earned [n] points so far 🌟": fill('Tu as déjà gagné [n] points 🌟'),
    'Time to earn some more?': 'On en gagne d’autres ?',
    'Continue your sign language journey 🌞': 'Continue ton voyage en langue des signes 🌞',
    "We can't wait to teach you more sign language": 'Nous avons hâte de t’apprendre d’autres signes',
    'Your first lesson, “[lesson name]”, is waiting for you': fill('Ta première leçon, « [lesson name] », t’attend'),
    "Don't give up!": 'N’abandonne pas !',
    'Give sign language another try! 💪': 'Donne une nouvelle chance à la langue des signes ! 💪',
    '[name], we miss you!': fill('[name], tu nous manques !'),
    'We miss you!': 'Tu nous manques !',
    'Want to learn some sign language today?': 'Envie d’apprendre quelques signes aujourd’hui ?',
    'Ready to practice?': 'Prêt à t’entraîner ?',
    "Don't forget your goal of learning sign language 💫":
      'N’oublie pas ton objectif : apprendre la langue des signes 💫',
    'Hi there!': 'Coucou !',
    "🔇These reminders don't seem to be working. So we'll stop sending them for now":
      '🔇 Ces rappels ne semblent pas t’aider. Nous arrêtons donc de les envoyer pour l’instant',
    "It's been 30 days 👋": 'Ça fait 30 jours 👋',
    'Get back into sign language with a quick lesson?': 'On reprend la langue des signes avec une petite leçon ?',
  },
};
