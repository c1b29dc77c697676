import { getTimeAgoStr } from './getTimeAgoStr';
import { registry } from './registry';

interface HasId {
  id: string | number;
}

/** The fields that reports show, of all model classes together; each has some of them. */
export interface LoggedModel {
  objectType: string;
  getLogStr?(full?: boolean): string;

  id?: string | number;
  type?: string;
  text?: string;
  taskType?: string;
  lessonId?: string;
  lessonInfoScreenId?: string;
  languageUnitId?: string;
  luId?: string;
  videoId?: string;
  lu?: HasId;
  isCorrect?: boolean;
  taskResponse?: unknown;

  chatStepCompletions?: unknown[];
  lessonInfoScreenCompletions?: unknown[];
  taskResponsesAndInstructionCompletions?: unknown[];
  conversationSteps?: unknown[];
  progressPercentage?: number;
  lastTimeCompleted?: Date;
  lastTimeEntered?: Date;
  isRedoHistoryObject?: boolean;

  idOfChatStepThisLeadsTo?: number | null;
  pageToOpen?: string;
  addShareIcon?: boolean;
  opensShare?: boolean;
  opensRating?: boolean;
  isWrong?: boolean;

  illustrationId?: string;
  openPage?: string;
  leadsTo?: number | null;
  options?: unknown[];

  isSaidByUser?: boolean;
  isSaidByOtherPerson?: boolean;
  luOptions?: unknown[];
  idOfLuThatMustBeShownFirst?: string;
  videoIds?: unknown;
  indexInFlow?: number;
  whenUserSawSign?: Date;
  luIdOfChosenOption?: string;
  userHasPressedContinueButton?: boolean;

  selfRating?: number;
  mainLuId?: string;
  answerWasCorrect?: boolean;

  playOnce?: boolean;
  hasClickedToPlay?: boolean | null;
  shouldAutoplay?: boolean;
  numberOfReplays?: number;
  hasNotifiedOfStart?: boolean;
  isUnmounted?: boolean;
  numberOfPlaysAttempts?: number;
  isPaused?: boolean;
  wasLoadedOnFirstAttempt?: boolean;
  videoSpeedMax?: number;
  lastRegisteredTime?: number;
  msLastOnEnded?: number;
  getVideoSourceDescription?(full?: boolean): string;

  str?: string;
  isSelected?: boolean;
  isCorrectAnswer?(): boolean;

  hasBeenSubmitted?: boolean | null;
  mainLu?: HasId;
  lu1?: HasId;
  lu2?: HasId;
  signLu?: HasId;
  glossTextWithHole?: string;
  correctOption?: unknown;
  optionRows?: unknown[][];
  extraParams?: Record<string, unknown>;
}

type Token = string | false | null | undefined | 0;
type Write = (value: unknown, full?: boolean) => string;

const braces = (...tokens: Token[]) => `{${tokens.filter(Boolean).join(' ')}}`;
const quoted = (text?: string) => text && `"${text}"`;
const ago = (label: string, time?: Date | number) => time && `${label}${getTimeAgoStr(time)}`;

/** A type that has no abbreviation gives its own name. */
export const getTaskTypeLogStrName = (taskType?: string | null): string =>
  taskType ? (registry.taskTypeLogAbbreviations?.[taskType] ?? taskType) : '!TT';

const byId = (short: string) => (model: LoggedModel) => `${short}<${model.id ?? ''}>`;

/** How a report shows an object of the learner's course and records. */
const renderings: Record<string, (model: LoggedModel, write: Write, full?: boolean) => string> = {
  Lesson: byId('Lsn'),
  LanguageUnit: byId('LU'),
  Collection: byId('Cn'),
  LessonInfoScreen: byId('LIS'),
  Module: byId('Md'),
  FlowScreen: ({ type }) => `FlS<${type}>`,
  LanguageUnitHistory: ({ languageUnitId }) => `LUH<${languageUnitId}>`,
  InstructionCompletion: ({ languageUnitId }) => `IC<${languageUnitId}>`,
  LessonInfoScreenCompletion: ({ lessonInfoScreenId }) => `LISC<${lessonInfoScreenId}>`,
  FlashCardResponse: ({ selfRating }) => `FCR<${selfRating}>{}`,

  LessonHistory: (history, write) => {
    const { progressPercentage: progress } = history;
    const list = (label: string, steps?: unknown[]) => steps && `${label} ${write(steps)}`;
    return `LH<${history.lessonId}>${braces(
      list('chtStpCpltns', history.chatStepCompletions),
      list('lsnInfScrnCpltns', history.lessonInfoScreenCompletions),
      list('tskRspAndInstCpltns', history.taskResponsesAndInstructionCompletions),
      typeof progress === 'number' && `pp ${Math.round(progress * 100) / 100}`,
      list('cnvStps', history.conversationSteps),
      ago('ltCmpltd ', history.lastTimeCompleted),
      ago('ltEntrd ', history.lastTimeEntered),
      history.isRedoHistoryObject && 'isRedo',
    )}`;
  },

  ChatStepOption: (option) =>
    `ChStO<${[option.luId, quoted(option.text)].filter(Boolean).join(' ')}>${braces(
      option.idOfChatStepThisLeadsTo && `→${option.idOfChatStepThisLeadsTo}`,
      option.pageToOpen && `opn:${option.pageToOpen}`,
      option.addShareIcon && 'aSI',
      option.opensShare && 'opnShr',
      option.opensRating && 'opnR',
      option.isCorrect && 'crct',
      option.isWrong && 'wrng',
    )}`,

  ChatStep: (step, write) =>
    `ChS<${step.id}>${braces(
      step.luId,
      step.videoId,
      quoted(step.text),
      step.illustrationId,
      step.openPage && `opn:${step.openPage}`,
      step.leadsTo && `→${step.leadsTo}`,
      step.options && write(step.options),
    )}`,

  ConversationStep: (step, write) =>
    `CoS<${step.lu?.id ?? `lu-id ${step.luId}`}>${braces(
      step.isSaidByUser && 'usr',
      step.isSaidByOtherPerson && 'oth',
      step.luOptions && write(step.luOptions),
      step.idOfLuThatMustBeShownFirst && `frst-${step.idOfLuThatMustBeShownFirst}`,
      step.videoId,
      !!step.videoIds && write(step.videoIds),
      step.indexInFlow && `iIF-${step.indexInFlow}`,
      ago('wUSS-', step.whenUserSawSign),
      !!step.taskResponse && `tRsp-${write(step.taskResponse)}`,
      step.luIdOfChosenOption && `lUCO-${step.luIdOfChosenOption}`,
      step.userHasPressedContinueButton && 'uHPCB',
    )}`,

  TaskResponse: ({ taskType, mainLuId, answerWasCorrect }) => {
    const type = taskType ? `<${getTaskTypeLogStrName(taskType)}${mainLuId ? `◇${mainLuId}` : ''}>` : '';
    return `TR${type}${braces(answerWasCorrect === true && '✅', answerWasCorrect === false && '❌')}`;
  },

  SignState: (sign, _write, full) =>
    `SgnSt<${sign.videoId || sign.lu?.id}>${braces(
      sign.playOnce && 'pl1',
      sign.hasClickedToPlay && 'hsClPl',
      sign.shouldAutoplay && 'shAPl',
      sign.numberOfReplays && `⟳-${sign.numberOfReplays}`,
      sign.hasNotifiedOfStart && 'ntfidStrt',
      sign.isUnmounted && 'unmntd',
      sign.numberOfPlaysAttempts && `plyAttmts-${sign.numberOfPlaysAttempts}`,
      sign.isPaused && 'psed',
      sign.wasLoadedOnFirstAttempt && 'lded1st',
      sign.videoSpeedMax && `vsSpd-${sign.videoSpeedMax}`,
      sign.lastRegisteredTime && `last-RgstrdTm-${sign.lastRegisteredTime}`,
      ago('msLstEndd-', sign.msLastOnEnded),
      sign.getVideoSourceDescription?.(full),
    )}`,

  TaskOption: (option) => {
    const marks = `${option.isSelected ? '🔘 ' : ''}${option.isCorrectAnswer?.() ? '✅ ' : ''}`;
    return `TO<${option.lu?.id ?? option.str}>{${marks}}`;
  },

  Task: (task, write, full) => {
    const extra = Object.entries(task.extraParams ?? {});
    return `Tsk-${getTaskTypeLogStrName(task.taskType)}<${task.mainLu?.id ?? ''}>${braces(
      task.hasBeenSubmitted && 'sbmtd',
      task.lu1 && `lu1:${task.lu1.id}`,
      task.lu2 && `lu2:${task.lu2.id}`,
      task.signLu && task.signLu !== task.mainLu && `sLu:${task.signLu.id}`,
      task.glossTextWithHole && `gTWHL:${task.glossTextWithHole}`,
      !!task.correctOption && `cOpt:${write(task.correctOption)}`,
      full &&
        task.optionRows &&
        `optRows:${task.optionRows.map((row) => `[${row.map((it) => write(it)).join('|')}]`).join('')}`,
      extra.length > 0 && `xPrms:${extra.map(([name, value]) => `${name}:${write(value)}`).join('|')}`,
    )}`;
  },
};

/** A type without a rendering gives no text. */
export const getModelLogStr = (model: LoggedModel, write: Write, full?: boolean): string =>
  Object.hasOwn(renderings, model.objectType) ? renderings[model.objectType]!(model, write, full) : '';
