import type { LanguageTexts } from '../clientTranslations';
import { countForms } from '../countForms';
import { fill } from '../fill';
import { leadIn } from '../leadIn';
import { legalLinks } from '../legalLinks';
import { styledTextSpan } from '../styledTextSpan';
import { textLine } from '../textLine';

/** Brazilian Portuguese. */
export const brazilian: LanguageTexts = {
  JoyNamePage: {
    'Create a profile to save your progress!': 'Crie um perfil para salvar seu progresso!',
  },
  JoyLoadingAllDeafSignersPage: {
    'Did you know? All of our instructors are native Deaf signers.':
      'Você sabia? Todos os nossos professores são *surdos e sinalizam desde sempre*.',
  },
  JoyHelloPage: {
    "Hi there! I'm Joy!": 'Oi! Eu sou a Joy!',
  },
  JoyAfterHelloPage: {
    'Just X quick questions before we start your first lesson!': (n) =>
      fill('Só *[n] perguntas rápidas* antes da sua primeira lição!')(n || 3),
  },
  WelcomePage: {
    'Welcome to ASL Kestrune 👋': 'Boas-vindas ao Palvido 👋',
    '[name of app]': 'Palvido',
    '[app slogan]': 'Abra as portas para o mundo da língua de sinais.',
    'Get started': 'Começar',
    'I already have an account': 'Já tenho uma conta',
    'I accept Terms Of Service and Privacy Policy': () => [
      'Aceito os ',
      legalLinks.terms('termos de serviço'),
      textLine(),
      'e a ',
      legalLinks.privacy('política de privacidade'),
    ],
    'You need to accept Terms Of Service and Privacy Policy before going further.': () => [
      'Você precisa aceitar os ',
      legalLinks.terms('termos de serviço'),
      ' e a ',
      legalLinks.privacy('política de privacidade'),
      ' antes de continuar.',
    ],
    'Do you accept our Privacy Policy and Terms Of Service?':
      'Você aceita nossa política de privacidade e nossos termos de serviço?',
    Cancel: 'Cancelar',
    'You must agree to continue.': 'Você precisa aceitar para continuar.',
  },
  AskChallengesPastPage: {
    'What challenges have you previously faced when learning a new language?':
      'O que foi difícil quando você aprendeu um idioma?',
    "Pick as many or few as you'd like.": 'Escolha quantas respostas quiser.',
    "It's my first time": 'É a minha primeira vez',
    'Lack of practice opportunities': 'Poucas chances de praticar',
    'Fear of making mistakes': 'Medo de errar',
    'Lack of time': 'Falta de tempo',
    'Lack of progress': 'Falta de progresso',
    'Lack of motivation': 'Falta de motivação',
    Next: 'Próximo',
  },
  AskDeafCulturePage: {
    'Do you have experience with Deaf culture or the Deaf community?':
      'Você já conhece a cultura surda ou a comunidade surda?',
    "Yes, I've participated in events and workshops on Deaf culture": 'Sim, por eventos e oficinas',
    "Yes, I'm actively involved": 'Sim, participo ativamente',
    'Yes, through friends or family': 'Sim, por amigos ou familiares',
    "A little, I've learned about Deaf culture from online resources": 'Um pouco, pela internet',
    "I'm new to Deaf culture": 'Não, é novidade para mim',
  },
  AskFamiliarityPage: {
    'How familiar are you with sign language?': 'Quanto você já sabe de língua de sinais?',
    'No prior experience': 'Estou começando do zero',
    'I know a few signs': 'Conheço alguns sinais',
    'I can understand some conversations': 'Entendo conversas simples',
    'I can comfortably engage in conversations': 'Consigo conversar bem',
    "I'm fluent": 'Sou fluente',
  },
  AskInclusivityStepPage: {
    'Do you believe that learning ASL is a step towards a more inclusive society?':
      'Aprender Libras é um passo para uma sociedade mais inclusiva?',
    'Strongly believe': 'Com certeza',
    Believe: 'Sim',
    'Somewhat believe': 'Um pouco',
    "Don't really believe": 'Acho que não',
    "Don't believe at all": 'De jeito nenhum',
  },
  AskTimeDailyPage: {
    'How much time can you dedicate to learning sign language per day?':
      'Quanto tempo por dia você tem para aprender língua de sinais?',
    '5 minutes per day': '5 minutos por dia',
    '15 minutes per day': '15 minutos por dia',
    '30 minutes per day': '30 minutos por dia',
    '60+ minutes per day': '60 minutos ou mais',
    "I'm not sure": 'Ainda não sei',
  },
  JoyAskWhyHerePage: {
    'Why are you learning ASL?': 'Por que você está aprendendo Libras?',
  },
  AskWhyHerePage: {
    'What motivates you to learn sign language?': 'O que motiva você a aprender língua de sinais?',
    'Signing with a family member': 'Alguém da família',
    'Signing at work': 'O trabalho',
    'Supporting my education': 'Os estudos',
    "I'm Deaf myself": 'Sou uma pessoa surda',
    'Connecting with people': 'Conhecer pessoas',
    'For fun!': 'Só por diversão!',
  },
  NonPlaceSpecific: {
    Yes: 'Sim',
    No: 'Não',
    OK: 'OK',
    'Hi [name]!': fill('Oi, [name]!'),
    'Hi!': 'Oi!',
    Other: 'Outro',
    'Hello!': 'Olá!',
  },
  WelcomeEmailPage: {
    'Create a profile to save your progress.': 'Crie um perfil para salvar seu progresso.',
  },
  WelcomeNamePage: {
    'First we need your email and first name': 'Primeiro precisamos do seu e-mail e do seu nome',
  },
  OnbSlideShowPage: {
    'Culture & Grammar': 'Cultura e gramática',
    'Learn powerful ways to express yourself. And learn about Deaf culture!':
      'Aprenda novas formas de se expressar e conheça a cultura surda!',
    'Fun with fingerspelling': 'Diversão com o alfabeto manual',
    'Enjoy our fingerspelling-modules. With fingerspelling you can do so much!':
      'Aproveite nossos módulos de alfabeto manual. Com ele você soletra qualquer palavra!',
    'Collections & Dictionary': 'Coleções e dicionário',
    'Find signs you need in our dictionary. And use collections to learn the signs you want!':
      'Encontre no dicionário os sinais de que precisa e aprenda com as coleções!',
    'Adjustable speed': 'Velocidade ajustável',
    'Signs too fast? Click the turtle-icon to slow them down!':
      'Os sinais estão rápidos demais? Toque na tartaruga para ir mais devagar!',
    'Practice makes perfect!': 'A prática leva à perfeição!',
    'With our flashcards and quizzes you can retain what you learned!':
      'Com nossos cartões e quizzes, você lembra o que aprendeu!',
  },
  CollectionEditPage: {
    'Open [open popup]': 'Abrir',
    'See sign': 'Ver sinal',
    'Add [add sign]': 'Adicionar',
    'Close [close popup]': 'Fechar',
    Update: 'Atualizar',
  },
  WithNMinutesADayPage: {
    'With [n] minutes a day you can learn more than [m] signs per month': fill(
      'Com [n] minutos por dia, você pode aprender mais de [m] sinais por mês',
    ),
    'With [n] minutes a day you can learn [m] signs per month': fill(
      'Com [n] minutos por dia, você pode aprender [m] sinais por mês',
    ),
  },
  BrowsePage: {
    Explore: 'Explorar',
    'Show more': 'Mostrar mais',
    Search: 'Buscar',
    'Search for signs or collections': 'Busque sinais ou coleções',
    'Matching collections': 'Coleções encontradas',
    'Matching signs': 'Sinais encontrados',
    Public: 'Públicas',
    'My collections': 'Minhas coleções',
    'Add collection': 'Nova coleção',
    'Enter collection title': 'Como vai se chamar sua coleção?',
    'Enter a title': 'Digite um título',
    'OK [submit]': 'OK',
    'Add signs': 'Adicionar sinais',
    'Add sign': 'Adicionar sinal',
    'Signs will appear here as you add them.': 'Os sinais que você adicionar aparecerão aqui.',
  },
  CollectionPage: {
    'Signs in collection': 'Sinais da coleção',
    'Vocabulary list': 'Vocabulário',
    'Select a sign to get started': 'Escolha um sinal para começar',
    'Other collections': 'Outras coleções',
    'Current sign': 'Sinal atual',
    Favorite: 'Favorito',
    Favorites: 'Favoritos',
    'Copy link': 'Copiar link',
    'Click to copy a link for sharing the collection': 'Copie um link para compartilhar a coleção',
    'My signs': 'Meus sinais',
    Edit: 'Editar',
    'Search for signs to add': 'Busque sinais para adicionar',
  },
  NewModulePage: {
    'You reached a new module!': 'Você chegou a um novo módulo!',
  },
  HomePage: {
    "Test your knowledge and refresh what you've learnt!": 'Teste seus conhecimentos e revise o que aprendeu!',
    'Go to practice mode': 'Ir para a prática',
    'Someone you know may want to learn sign language too!':
      'Alguém que você conhece talvez também queira aprender língua de sinais!',
    Start: 'Começar',
    Topics: 'Temas',
    'Continue lesson:': 'Continuar a lição:',
    'Start lesson:': 'Começar a lição:',
    Practice: 'Praticar',
    Profile: 'Perfil',
    Streak: 'Dias seguidos',
    Points: 'Pontos',
    Signs: 'Sinais',
    'Welcome to [name of app]!': 'Boas-vindas ao Palvido!',
    'To enter this module you must complete at least one lesson in the previous module.':
      'Primeiro conclua pelo menos uma lição do módulo anterior.',
    'Next lesson:': 'Próxima lição:',
  },
  ErrorWrapper: {
    'Oops! Something went wrong.': 'Ops! Algo deu errado.',
    'Oops! Something went wrong. We have been notified and will try to fix the error.':
      'Ops! Algo deu errado. Já fomos avisados e vamos tentar corrigir o erro.',
    'We have been notified, and will try to fix this bug.': 'Já fomos avisados e vamos tentar corrigir o erro.',
    'More info': 'Mais informações',
    'Go home': 'Ir para o início',
    "To get things to work again, you could try restarting the app. If that doesn't work, reinstalling may or may not help.":
      'Tente reiniciar o app. Se não resolver, você pode tentar reinstalar.',
    'We have been notified of this problem, but it is also possibility to send us feedback if you want (by clicking "Give feedback" from the Profile-page).':
      'Já sabemos do problema. Se quiser, escreva para nós mesmo assim, em "Dar feedback" no seu perfil.',
    'Error message:': 'Mensagem de erro:',
  },
  INSTRUCTION: {
    'This is how you sign [luText]': (sign) => leadIn('É assim que se sinaliza ', sign),
    'Speed [bottom bar]': 'Velocidade',
    'Continue [bottom bar]': 'Próximo',
    Skip: 'Pular',
  },
  SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS: {
    'Answer:': 'Resposta:',
    'Your answer:': 'Sua resposta:',
    'Correct answer:': 'Resposta certa:',
  },
  SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE: {
    'Almost, but not quite!': 'Quase, mas ainda não!',
    'Notice the sign order': 'Preste atenção na ordem dos sinais',
  },
  YES_OR_NO_TO_TRANSLATION: {
    'Is she signing [luText]?': (sign) => leadIn('Ela está sinalizando ', sign, true),
    'Is he signing [luText]?': (sign) => leadIn('Ele está sinalizando ', sign, true),
  },
  SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS: {
    'Pick the correct word': 'Escolha a palavra certa',
  },
  SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS: {
    'Pick out [luText]': (sign) => leadIn('Escolha ', sign),
  },
  FILL_IN_GLOSS_HOLE: {
    'Fill in the missing sign': 'Qual sinal está faltando?',
  },
  MATCH_SIGNS_WITH_IMAGES: {
    'Tap the matching pair': 'Encontre os pares',
  },
  SEE_IMAGE_PICK_FROM_2_SIGN_OPTIONS: {
    'Pick the correct sign': 'Escolha o sinal certo',
  },
  SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS: {
    'Select the correct image': 'Escolha a imagem certa',
    'Pick the correct option': 'Escolha a opção certa',
  },
  ConversationLesson: {
    'Translate [bottom bar]': 'Legendas',
  },
  ChatLesson: {
    'Choose an option to go further': 'Escolha uma resposta para continuar',
  },
  AskNotificationsPage: {
    'Not now': 'Agora não',
    'Users who say yes to reminders make more progress': 'Quem recebe lembretes progride mais',
    'Get reminders': 'Sim, quero lembretes',
  },
  AuthCodePage: {
    'Enter the code first': 'Primeiro digite o código',
    '[code] is not the correct code': fill('[code] não é o código certo'),
    'Something went wrong. It seems that no auth-code was sent.':
      'Algo deu errado. Parece que nenhum código foi enviado.',
    'Too many wrong codes were entered. Try again in an hour.':
      'Foram digitados muitos códigos errados. Tente novamente em uma hora.',
    'Something went wrong': 'Algo deu errado',
    'Access Code': 'Código de acesso',
    'Please enter your 4 digit code': 'Digite o código de 4 dígitos',
    'Code [AuthCodePage]': 'Código',
    "We've sent a code to [email]. If it doesn't arrive, check your spam folder.": (email) => [
      'Enviamos um código para ',
      styledTextSpan(`${email ?? ''}`, 'bold', 'rgb(104, 109, 115)'),
      '. Se ele não chegar, olhe na caixa de spam.',
    ],
  },
  ChooseRepetitionTypePage: {
    'Take our quiz to test your knowledge.': 'Teste seus conhecimentos com nosso quiz.\n',
    'Or test your recall with flashcards.': 'Ou pratique com cartões.',
    'Start quiz': 'Começar quiz',
    'Start flashcards': 'Começar cartões',
    Quiz: 'Quiz',
    Flashcards: 'Cartões',
  },
  DeleteUserPage: {
    'Sure?': 'Tem certeza?',
    'Are you sure that you want to delete your account?': 'Você quer mesmo excluir sua conta?',
    'You deleted the account': 'Sua conta foi excluída',
    'Log in first': 'Entre primeiro',
    'To delete your account, log in.': 'Entre para excluir sua conta.',
  },
  DictionaryPage: {
    'Search for signs': 'Buscar sinais',
  },
  FinishedLessonPage: {
    'Signs learned': 'Sinais aprendidos',
    'Points earned': 'Pontos ganhos',
    Score: 'Resultado',
    'Repeat lesson': 'Repetir a lição',
    'Signs reviewed': 'Sinais revisados',
    'Signs shown': 'Sinais mostrados',
    Restart: 'Recomeçar',
    'Next lesson': 'Próxima lição',
    'You completed your first lesson!': 'Você concluiu sua primeira lição!',
    'You answered [n]% correctly!': fill('Você acertou [n]%!'),
    "You've finished [n] lessons!": fill('Você concluiu [n] lições!'),
    'You completed the lesson!': 'Você concluiu a lição!',
    'You completed the session!': 'Você concluiu a sessão!',
    'You earned [n] points!': fill('Você ganhou [n] pontos!'),
  },
  LetsTryYourFirstLessonPage: {
    "Let's try a quick lesson 🌟": 'Vamos tentar uma lição rápida 🌟',
    'Complete your first lesson!': 'Conclua sua primeira lição!',
  },
  LetsAuthenticatePageWithLaterOption: {
    "Let's create your profile": 'Crie seu perfil',
    "Creating your profile ensures that you don't lose your progress": 'Com um perfil, você não perde seu progresso',
    Later: 'Mais tarde',
    'Try us first': 'Experimentar primeiro',
  },
  LogInPage: {
    'Good to see you again!': 'Que bom ver você de novo!',
    'First you must provide your email': 'Primeiro digite seu e-mail',
    'What is your e-mail address?': 'Qual é o seu e-mail?',
    'E-mail': 'E-mail',
    'Good to see you!': 'Que bom ver você!',
  },
  GiveNamePage: {
    'What is your first name?': 'Qual é o seu nome?',
  },
  ModulePage: {
    'Learn new concepts': 'Aprenda algo novo',
    'Chat with sign language teacher': 'Converse com a professora',
    'Learn new signs': 'Aprenda novos sinais',
    'Ready for a conversation?': 'Vamos conversar?',
  },
  ProfilePage: {
    Language: 'Idioma',
    'Norwegian (bokmål)': 'Norueguês (bokmål)',
    'Norwegian (nynorsk)': 'Norueguês (nynorsk)',
    Ukrainian: 'Ucraniano',
    Russian: 'Russo',
    'Your profile': 'Seu perfil',
    'User info': 'Seus dados',
    'Practice reminders': 'Lembretes de prática',
    'Privacy and Legal': 'Privacidade e termos legais',
    Name: 'Nome',
    'Terms and Conditions': 'Termos e condições',
    'Privacy Policy': 'Política de privacidade',
    'Delete account': 'Excluir conta',
    'Send notifications': 'Receber notificações',
    'Send emails': 'Receber e-mails',
    'User since': 'Usuário desde',
    'App version': 'Versão do app',
    'Give feedback': 'Dar feedback',
    'Log out': 'Sair',
    'Your progress': 'Seu progresso',
    'Recent activity': 'Atividade recente',
    '[n] days': countForms('[n] dia', '[n] dias'),
    'Current streak': 'Sequência atual',
    'Record streak': 'Maior sequência',
    Share: 'Compartilhar',
    Register: 'Cadastrar-se',
    'Log in': 'Entrar',
  },
  RepetitionWithCardsPage: {
    Question: 'Pergunta',
    'How do you say:': 'Como se sinaliza:',
    'Answer [repeition with cards]': 'Resposta',
    'You need to choose an alternative first': 'Primeiro escolha uma resposta',
    'How well did you remember this?': 'Você se lembrou bem disso?',
    'Well [FlashCard]': 'Bem',
    'Partly [FlashCard]': 'Em parte',
    'Badly [FlashCard]': 'Mal',
  },
  SuccessfullyCreatedUserPage: {
    'Welcome, [name]': (name) => ['Boas-vindas, ', styledTextSpan(`${name ?? ''}`, 'boldest')],
    'We hope you will like it here!': 'Esperamos que você goste daqui!',
    "Your profile was sucessfully created. We hope you'll like it here.":
      'Seu perfil foi criado. Esperamos que você goste daqui.',
  },
  YouHaventLearnedEnoughToRepeatPage: {
    "You haven't learned enough yet": 'Ainda faltam alguns sinais',
    "Start learning and you'll be ready to practice in no time": 'Aprenda mais um pouco e logo você poderá praticar',
    'Learn more first': 'Aprender mais',
  },
  StreakWasExtendedPage: {
    Mon: 'Seg',
    Tue: 'Ter',
    Wed: 'Qua',
    Thu: 'Qui',
    Fri: 'Sex',
    Sat: 'Sáb',
    Sun: 'Dom',
    'How do streaks work?': 'Como funcionam as sequências?',
    'day streak (singular)': 'dia seguido',
    'day streak': 'dias seguidos',
    'Great start!': 'Ótimo começo!',
    "You're on a roll!": 'Você está indo bem!',
    "You're building a habit!": 'Está virando um hábito!',
    'Very well done!': 'Muito bem!',
    'This is impressive!': 'Impressionante!',
    'Keep your streak going by learning at least every other day.':
      'Aprenda pelo menos dia sim, dia não para manter sua sequência.',
    'Great start! Keep your streak going by learning at least every other day.':
      'Ótimo começo! Aprenda pelo menos dia sim, dia não para manter sua sequência.',
    'Well done! Keep your streak going by learning at least every other day.':
      'Muito bem! Aprenda pelo menos dia sim, dia não para manter sua sequência.',
    'Maintain your streak! Learn daily and make steady progress.':
      'Mantenha sua sequência! Aprenda todos os dias e avance passo a passo.',
  },
  StreakAchievementPage: {
    'How streaks work': 'Como funcionam as sequências',
    'See your streak journey': 'Veja sua jornada',
    'Congratulations!': 'Parabéns!',
    'Bronze streak': 'Sequência de bronze',
    'Silver streak': 'Sequência de prata',
    'Golden streak': 'Sequência de ouro',
    'Jade streak': 'Sequência de jade',
    'Ruby streak': 'Sequência de rubi',
    'Diamond streak': 'Sequência de diamante',
    'New streak record!': 'Novo recorde!',
  },
  ShareNudgePage: {
    'Share the joy of sign language': 'Compartilhe a alegria da língua de sinais',
    'Help friends and family learn sign language (...)':
      'Ajude amigos e familiares a aprender língua de sinais. Juntos é mais divertido!',
    'Sharing is caring': 'Conte para alguém',
    "I've enjoyed learning sign language with [name of app]. Maybe you would as well?":
      'Gostei de aprender língua de sinais com o Palvido. Que tal você também?',
    'Learn sign language with [name of app]': 'Aprenda língua de sinais com o Palvido',
  },
  ThankYouForSharingPage: {
    'Thank you for sharing': 'Obrigado por compartilhar',
    'Thank you for sharing the joy of ASL with others!':
      'Obrigado por compartilhar a alegria de Libras com outras pessoas!',
    'Share with more people': 'Compartilhar com mais gente',
  },
  StreakAcievementExplanationPage: {
    'Your streak journey': 'Sua jornada',
    'Keep your streak and unlock awards.': 'Mantenha sua sequência e desbloqueie prêmios.',
  },
  StreakExplanationPage: {
    'The goal is to not miss two days in a row. If you miss two days in a row the streak resets.':
      'Nunca pule dois dias seguidos, senão sua sequência recomeça.',
    'How to keep the streak': 'Como manter a sequência',
    "Don't worry, if you miss a day we have you covered.": 'Não se preocupe: um dia de pausa não tem problema.',
  },
  StreakEndedPage: {
    'Your streak record:': 'Seu recorde:',
    'Your streak ended': 'Sua sequência acabou',
    'You kept your streak for [n] days!': fill('Sua sequência durou [n] dias!'),
    'Can you beat your record?': 'Você consegue bater seu recorde?',
    'Break your own streak record and unlock new streak achievements!':
      'Bata seu próprio recorde e desbloqueie novos prêmios!',
  },
  LessonPage: {
    "It's time for you to try now!": 'Agora é a sua vez!',
    'Complete a quick lesson before we continue your introduction':
      'Conclua uma lição rápida antes de continuar a introdução',
    'Check [bottom bar]': 'Conferir',
    'Well done!': 'Muito bem!',
    'Incorrect answer': 'Resposta errada',
    'You answered correctly!': 'Você acertou!',
    '[n] correct answers in a row!': fill('[n] respostas certas seguidas!'),
    "Next time you'll get it right!": 'Na próxima você acerta!',
    'Answer the task first': 'Primeiro responda à tarefa',
    Continue: 'Continuar',
  },
  FinishedRepetitionPage: {
    'New session': 'Nova sessão',
  },
  lessonFlowMessages: {
    'Awesome! You’re working hard and learning new words!':
      'Demais! Você está se esforçando e aprendendo novas palavras!',
    'Super impressive!': 'Superimpressionante!',
    'Amazing! [n] in a row!': fill('Incrível! [n] seguidas!'),
    'Outstanding! [n] in a row!': fill('Excelente! [n] seguidas!'),
    'You’re getting good at this!': 'Você está ficando bom nisso!',
    'You worked hard and got [n] right in a row!': fill('Você se esforçou e acertou [n] seguidas!'),
    'You’re the best!': 'Você é demais!',
    'Good effort!': 'Bom esforço!',
    'Don’t give up!': 'Não desista!',
    'Don’t worry! Mistakes help you learn.': 'Não se preocupe! A gente aprende com os erros.',
    'Even when you’re wrong, you’re still learning!': 'Mesmo quando erra, você está aprendendo!',
    'Mistakes are the best way to learn!': 'Errar é a melhor forma de aprender!',
    'You can do it!': 'Você consegue!',
    'Great work! Let’s make this a bit harder…': 'Ótimo trabalho! Vamos deixar um pouco mais difícil…',
    'Let’s review the exercises you missed!': 'Vamos rever os exercícios que você errou!',
  },
  ClassroomAddNamePage: {
    'What is the name of your classroom?': 'Qual é o nome da sua turma?',
    'Name of your classroom': 'Nome da turma',
    'Enter name': 'Digite um nome',
    Back: 'Voltar',
    'First you must give the class a name': 'Primeiro dê um nome à turma',
  },
  ClassroomCreatedPage: {
    'Classroom Created': 'Turma criada',
    'Success!': 'Deu certo!',
    'Your classroom, [name], is now active.': fill('Sua turma, [name], agora está ativa.'),
    'Here you can keep track of the progress of your students.': 'Aqui você acompanha o progresso dos seus alunos.',
  },
  ClassroomIntroPage: {
    'Welcome to [name of school service]': 'Boas-vindas às turmas do Palvido',
    'Discover the power of online courses': 'Descubra a força dos cursos online',
    'Create classroom': 'Criar turma',
    'Learn in the comfort of your home': 'Aprenda no conforto da sua casa',
    'Create your first classroom to get started': 'Crie sua primeira turma para começar',
    "Let's begin": 'Vamos começar',
  },
  ClassroomInvitePage: {
    'Use the URL below to invite your students': 'Use o link abaixo para convidar seus alunos',
    'You can also share your classroom with this code:': 'Você também pode compartilhar a turma com este código:',
    'Invite students': 'Convidar alunos',
    Copy: 'Copiar',
  },
  ClassroomOverviewPage: {
    'Classroom:': 'Turma:',
    'You can see your students activity (...)':
      'Nesta página você vê a atividade dos seus alunos. Também pode convidar novos alunos.',
    Classrooms: 'Turmas',
    Settings: 'Configurações',
    'New class': 'Nova turma',
    Home: 'Início',
    Students: 'Alunos',
    '[n] points': fill('[n] pontos'),
    "You don't have any students yet": 'Você ainda não tem alunos',
    "This student doesn't have any activity yet": 'Este aluno ainda não tem atividade',
    'Brimsel Klasserom': 'Turma Palvido',
  },
  JoinClassroomPage: {
    "When you've joined a class the teacher can see your progress.":
      'Quando você entra em uma turma, o professor vê seu progresso.',
    Class: 'Turma',
    'Maybe later': 'Talvez mais tarde',
    'Join class': 'Entrar na turma',
  },
  YouEnrolledInClassroomPage: {
    'Enrolment successful!': 'Inscrição concluída!',
    "You've joined the class [className] with [teacherName]": fill(
      'Você entrou na turma [className] com [teacherName]',
    ),
  },
  authFields: {
    'First we need your first name': 'Primeiro precisamos do seu nome',
    'You need to add your e-mail address': 'Digite seu e-mail',
    'The e-mail address is not valid': 'O e-mail não é válido',
    'Fill in your first name, not your email': 'Digite seu nome, não seu e-mail',
    'The correct code is only 4 digits long': 'O código certo tem só 4 dígitos',
    'The correct code contains numbers only': 'O código certo tem só números',
  },
  Notifications: {
    'Keep crushing it 💪': 'Continue assim 💪',
    'Your learning habit is [n] days strong! Learn a bit more to keep it going': fill(
      'Você aprende há [n] dias! Aprenda mais um pouco para continuar',
    ),
    'Just waiting to learn some sign language with you 🤗': 'Só esperando para aprender sinais com você 🤗',
    'How about a quick break to practice sign language?': 'Que tal uma pausa rápida com língua de sinais?',
    'Continue your progress 💪': 'Continue seu progresso 💪',
    'You have finished [x] lessons so far 🥳 Time for another one?': fill(
      'Você já concluiu [x] lições 🥳 Vamos para mais uma?',
    ),
    'You have finished [x] lessons this week 🥳 Time for another one?': fill(
      'Você concluiu [x] lições nesta semana 🥳 Vamos para mais uma?',
    ),
    '🕓 Time for your daily sign language lesson': '🕓 Hora da sua lição diária de língua de sinais',
    'Take 5 minutes and learn some more': 'Tire 5 minutos e aprenda mais um pouco',
    'Do you remember "[sign]" in sign language?': fill('Você se lembra do sinal de "[sign]"?'),
    "Let's practice some sign language!": 'Vamos praticar língua de sinais!',
    'Ready to learn some sign language?': 'Vamos aprender alguns sinais?',
    'The next lesson, "[x]", is waiting for you': fill('A próxima lição, "[x]", está esperando por você'),
    'Ready for a break with some sign language?': 'Que tal uma pausa com língua de sinais?',
    "Your sign language lessons won't do themselves 🤷\u200d♀\ufe0f":
      'Suas lições de língua de sinais não se fazem sozinhas 🤷\u200d♀\ufe0f',
    'Time for some sign language!': 'Hora da língua de sinais!',
    "Today you'll learn: [list of words] 🎖": fill('Hoje você vai aprender: [list of words] 🎖'),
    "You've been through [n] signs so far 🎉": fill('Você já viu [n] sinais 🎉'),
    'Take 5 minutes and learn some more!': 'Tire 5 minutos e aprenda mais um pouco!',
    "You've earned [n] points so far 🌟": fill('Você já ganhou [n] pontos 🌟'),
    'Time to earn some more?': 'Que tal ganhar mais alguns?',
    'Continue your sign language journey 🌞': 'Continue sua jornada na língua de sinais 🌞',
    "We can't wait to teach you more sign language": 'Mal podemos esperar para ensinar mais sinais a você',
    'Your first lesson, “[lesson name]”, is waiting for you': fill(
      'Sua primeira lição, "[lesson name]", está esperando por você',
    ),
    "Don't give up!": 'Não desista!',
    'Give sign language another try! 💪': 'Dê mais uma chance à língua de sinais! 💪',
    '[name], we miss you!': fill('[name], sentimos sua falta!'),
    'We miss you!': 'Sentimos sua falta!',
    'Want to learn some sign language today?': 'Quer aprender alguns sinais hoje?',
    'Ready to practice?': 'Vamos praticar?',
    "Don't forget your goal of learning sign language 💫": 'Não esqueça seu objetivo: aprender língua de sinais 💫',
    'Hi there!': 'Oi, tudo bem?',
    "🔇These reminders don't seem to be working. So we'll stop sending them for now":
      '🔇 Parece que estes lembretes não estão ajudando. Vamos parar de enviar por enquanto',
    "It's been 30 days 👋": 'Já faz 30 dias 👋',
    'Get back into sign language with a quick lesson?': 'Vamos voltar à língua de sinais com uma lição rápida?',
  },
};
