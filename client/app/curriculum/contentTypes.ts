import type { InterfaceLanguage } from '@/core/interfaceLanguages';

/**
 * The form of the curriculum, the same for the built-in copy and the server's. It is plain JSON. The order of the keys
 * in `modules`, `lessons` and `collections` is the order on screen, so none of them looks like a number.
 */

/** The English gloss or sentence, as an exact string: a key of `LUs` or `nonSignLUs`. */
export type LuId = string;
/** Recording and time in it: "greet_g1_ab[3s]", "greet_g1_ab[1m4s]". A video id belongs to one unit. */
export type VideoId = string;
export type LessonId = string;
export type ModuleId = string;
export type OneOrList<T> = T | T[];

export interface ContentData {
  /** When the copy was made; a stored copy counts only when it is newer than the built-in one. */
  msUpdate: number;
  /** "German_Sign_Language" */
  signLanguage: string;
  modules: Record<ModuleId, ModuleEntry>;
  lessons: Record<LessonId, LessonEntry>;
  LUs: Record<LuId, LanguageUnitEntry>;
  /** Units that may lack videos. One of these wins over a unit of the same id in `LUs`. */
  nonSignLUs: Record<LuId, LanguageUnitEntry>;
  collections?: Record<string, CollectionEntry>;
  lessonTitles: Record<LessonId, TitleRecord>;
  moduleTitles: Record<ModuleId, TitleRecord>;
  /** Retired id to present id; read for Norwegian Sign Language only. */
  oldLuIds: Record<LuId, LuId> | null;
  /** By video id, by category name or under "(default)". */
  videoIdSizings: Record<string, SizingRecord>;

  // Only a server copy carries these.
  /** Groups of glosses that mean the same, the first being the primary one. */
  glossAlts?: string[][];
  altGroups?: Record<AltGroupName, LuId[][]>;
  normalsInfoScreens?: Record<string, InfoScreenEntry & { addTo: LessonId }>;
  /** Recording name (a video id up to its "[") to category. */
  sourceVidCategories?: Record<string, string>;

  // Only a built-in copy carries these.
  moreTranslations?: Record<string, { NorwegianNN: string }>;
  moduleImages?: Record<string, unknown>;
}

export type AltGroupName =
  | 'Any with 2 sign-alternatives, high-priority'
  | 'Any with 2 sign-alternatives'
  | 'Any'
  | 'Match-task, high-priority'
  | 'Match-task';

export type TitleRecord = { English: string } & { [L in InterfaceLanguage]?: string };

/** Percentages: cut off the top and the bottom, width, leftward skew. Absent: 0, 0, 100, 0. */
export interface SizingRecord {
  a?: number;
  b?: number;
  c?: number;
  d?: number;
}

export interface ModuleEntry {
  /** Written from the key when the course is built. */
  id?: ModuleId;
  title: string;
  /** Overwritten by the module's place in the course. */
  mustAuthenticate: boolean;
  /** The module id when absent. */
  iconFilenamePredix?: string;
  iconFilenamePredixNew?: string;
  /** A module with tags is shown only when the course has one of them. */
  versionTag?: OneOrList<string>;
  versionTags?: OneOrList<string>;
  lessonIds: LessonId[];
  /** In the built-in copy only; the course reads `lessonIds`. */
  lessons?: LessonEntry[];
}

export type LessonType = 'NORMAL_LESSON' | 'STATIC_LESSON' | 'CHAT_LESSON' | 'CONVERSATION_LESSON';

export interface LessonBase {
  /** Written from the key when the course is built. */
  id?: LessonId;
  title?: string;
  subTitle?: string;
  notAvailable?: boolean;
  notAvailableWeb?: boolean;
  /** The other lessons of a topic lend their units as wrong options. */
  lessonTopic?: string;
  versionTag?: OneOrList<string>;
  versionTags?: OneOrList<string>;
  versionHash?: string;
  /** The id the lesson had before; never a key of the same lessons table. */
  oldId?: LessonId;
  extraPreloads?: VideoId[];
  videoIdsToPrioritize?: VideoId[];
  /** On one lesson at most. */
  isForOnboarding?: boolean;
  isRepLesson?: boolean;
  dontInstruct?: LuId[];
  handcraftedStuff?: Record<LuId, HandcraftedUnitData>;
  staticTaskParamArr?: OneOrList<StaticTaskParams>[];
  comments?: Record<string, string>;

  // Carried along, without effect.
  showLoginPrompt?: boolean;
  newAlgo?: boolean;
  infoScreenParamArr?: unknown[];
  lessonErrorArr?: unknown[];
}

export interface NormalLessonEntry extends LessonBase {
  lessonType: 'NORMAL_LESSON';
  /** Two units at least. A list is a unit to learn, followed by its fragments. */
  luIds: (LuId | LuId[])[];
}
export interface ChatLessonEntry extends LessonBase {
  lessonType: 'CHAT_LESSON';
  chatFlow: ChatStepEntry[];
}
export interface ConversationLessonEntry extends LessonBase {
  lessonType: 'CONVERSATION_LESSON';
  convoFlow: ConversationStepEntry[];
  /** The film of the whole conversation. */
  fullConvoId?: string;
}
export interface StaticLessonEntry extends LessonBase {
  lessonType: 'STATIC_LESSON';
  /** Four items at least. */
  staticFlow: StaticFlowItem[];
}
export type LessonEntry = NormalLessonEntry | ChatLessonEntry | ConversationLessonEntry | StaticLessonEntry;

export type Speaker = 'OTHER_PERSON' | 'USER';

export interface ChatStepEntry {
  who: Speaker;
  /** A step has a text, a unit or options. */
  text?: string;
  options?: ChatOptionEntry[];
  /** So many places on; null ends the chat; absent or 0: the next step, and the last one ends the chat. */
  jumpsAhead?: number | null;
  /** The id of the step that follows, in place of `jumpsAhead`. */
  leadsTo?: number | null;
  /** Above 0; the place in the flow, counted from 1, when absent. */
  id?: number;
  /** Needs `showCaption` to be true or false, or `captionsAreInGloss`. */
  lu?: LuId;
  videoId?: VideoId;
  showCaption?: boolean;
  showCaptions?: boolean;
  captionsAreInGloss?: boolean;
  /** "NATIVE" (the phone app) or a platform's name, in any case. */
  onlyOn?: string;
  avatar?: string;
  illustrationId?: string;

  // Carried along, without effect.
  gloss?: string;
  openPage?: string;
}

/** Has a text or a unit, and exactly one of `jumpsAhead` and `leadsTo`. The texts of one step differ. */
export interface ChatOptionEntry {
  text?: string;
  luId?: LuId;
  /** Counts from the step's id; null ends the chat. */
  jumpsAhead?: number | null;
  leadsTo?: number | null;
  /** The name of a registered page. */
  pageToOpen?: string;
  opensShare?: boolean;
  opensRating?: boolean;
  addShareIcon?: boolean;
  isCorrect?: boolean;
  isWrong?: boolean;
}

export interface ConversationStepEntry {
  /** Who signs the line, or one of the two flags below. */
  who?: Speaker;
  isSaidByUser?: boolean;
  isSaidByOtherPerson?: boolean;
  /** The line. With a `videoId` it is the unit that owns the clip. */
  lu?: LuId;
  luId?: LuId;
  /** Two or more lines to choose from, in place of `lu`. */
  luOptions?: LuId[];
  luIdsOfOptions?: LuId[];
  videoId?: VideoId;
  videoIds?: VideoId[];
  idOfLuThatMustBeShownFirst?: LuId;
  videoIdsToPrioritize?: VideoId[];
  /** Written from the place in the flow. */
  indexInFlow?: number;
}

export interface InstructionItem {
  typeOfThing: 'INSTRUCTION';
  lu: LuId;
}
export type InfoScreenItem = { typeOfThing: 'LESSON_INFO_SCREEN' } & InfoScreenEntry;
/** An item with a `taskType` is a task, whatever its `typeOfThing`. */
export type StaticFlowItem = InstructionItem | StaticTaskParams | InfoScreenItem;

export type TaskTypeName =
  | 'MATCH_SIGNS_WITH_IMAGES'
  | 'SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION'
  | 'SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS'
  | 'SEE_TRANSLATION_ANSWER_YES_OR_NO'
  | 'SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS'
  | 'SEE_IMAGE_PICK_FROM_2_SIGN_OPTIONS'
  | 'SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS'
  | 'SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS'
  | 'SEE_SIGN_PICK_FROM_4_TEXT_TRANSLATIONS'
  | 'SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS'
  | 'FILL_IN_GLOSS_HOLE'
  | 'SPELL_FROM_VIDEO'
  | 'SEE_SIGN_SENTENCE_PICK_FROM_GLOSS_OPTIONS'
  | 'SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE'
  | 'SEE_TEXT_SENTENCE_SPECIFY_SIGN_SEQUENCE'
  | 'SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS';

/** One hand-written task. Any other key is an error, and the task is left out. */
export interface StaticTaskParams {
  taskType: TaskTypeName;
  typeOfThing?: 'TASK';
  mainLu?: LuId;
  signLu?: LuId;
  luOfText?: LuId;
  lu1?: LuId;
  lu2?: LuId;
  /** Units to choose from, or texts; of two that say the same the later key wins. */
  options?: LuId[];
  optionRows?: LuId[][];
  textOptions?: string[];
  textOptionRows?: string[][];
  textOptionRowsEnglish?: unknown;
  customHeader?: string;
  customHeaderEnglish?: string;
  customHeaderItalian?: string;
  /** The right text; a list where several options are to be picked. */
  customQuestionAnswer?: OneOrList<string>;
  customQuestionAnswerEnglish?: unknown;
  glossTextWithHole?: string;
  correctOption?: string;
  /** As long as the unit's translation, with one "*" for each letter of `correctAnswer`. */
  holesString?: string;
  correctAnswer?: string;
  keyStrings?: string;
  showCaptions?: boolean;
  showMainLuCaptions?: boolean;
  showMainLuCaptionsOnSubmit?: boolean;
  showOptionCaptions?: boolean;
  showOptionCaptionsOnSubmit?: boolean;
  mainLuCaptionsInGloss?: boolean;
  optionCaptionsInGloss?: boolean;
  dontAutoplay?: boolean;
  playOnce?: boolean;
  replaceIllustrationWithText?: boolean;
  extraParams?: Record<string, unknown>;
}

export interface InfoScreenEntry {
  /** An id or a headline is required; a title alone is not enough. */
  id?: string;
  headlineText?: string;
  title?: string;
  textParagraphs?: OneOrList<string>;
  textParagraph?: string;
  /** The main sign and a second one. */
  signsToShow?: LuId[];
  signToShow?: LuId;
  showCaptions?: boolean;
  captionsAreInGloss?: boolean;
  dontAutoplay?: boolean;
  caption?: string;
  captions?: OneOrList<string>;
  videoSF?: OneOrList<number>;
  videoMarginTopFactor?: OneOrList<number>;
  videoMarginLeftFactor?: OneOrList<number>;
  videoSpeedMax?: OneOrList<number>;
  signHlSf?: number;

  // Where a screen of `normalsInfoScreens` goes.
  addTo?: LessonId;
  showOnLessonStart?: boolean;
  luIdToShowAfter?: LuId;
}

/** What a teacher wrote for one unit of a generated lesson; the engine turns each value into tasks. */
export interface HandcraftedUnitData extends HandcraftedTaskParams {
  infoScreen?: OneOrList<InfoScreenEntry>;
  infoScreens?: OneOrList<InfoScreenEntry>;
  replacementTask?: { [T in TaskTypeName]?: Partial<StaticTaskParams> };
  /** Wrong texts beside the unit's own when it is introduced. */
  instructOption?: OneOrList<string>;
  instructOptions?: OneOrList<string>;
  /** The unit's gloss with one word as "[right|wrong|…]". */
  glossHole?: OneOrList<string>;
  /** Further words of glosses as wrong buttons. */
  signSequence?: string[];
  /** Letter keys, or the text with a "*" for each hole, " | " and the keys; " | hard" at the end. */
  spell?: OneOrList<string>;
  /** The other unit, or the wrong ones. */
  match?: OneOrList<LuId>;
  pickFrom2Signs?: OneOrList<LuId>;
  pickFrom4Signs?: LuId[];
  /** All options in rows, the unit among them. */
  manyAlternatives?: LuId[][];
  /** Whose text is shown with the sign. */
  yesOrNo?: OneOrList<LuId>;
  /** Wrong texts. */
  textOption?: OneOrList<string>;
  textOptions?: OneOrList<string>;
}
type HandcraftedTaskParams = { [T in TaskTypeName]?: OneOrList<Partial<StaticTaskParams>> };

export type UseTag = "Don't use" | 'Exclude from dictionary+tasks' | "Don't make primary" | 'Make primary';

export interface LanguageUnitEntry {
  /** One of the two at most. With neither, the id is the text. */
  translation?: string;
  translations?: string[];
  /** A sign has exactly one of the two; a non-sign unit may have none. */
  videoId?: VideoId;
  videoIds?: VideoId[];
  alsoDeemedCorrect?: OneOrList<string>;
  /** The file name of the unit's picture; none: no picture. */
  conceptId?: string;
  missingVideos?: VideoId[];
  videoSource?: unknown;
  variants?: VideoId[];
  xAxisCenterFraction?: number;
  imageTaskGroup?: string;
  imageTaskGroups?: string[];
  matchTaskGroup?: string;
  matchTaskGroups?: string[];
  useTag?: UseTag;
  /** Replaces `useTag`, even when empty. */
  useTagByVideoId?: Record<VideoId, UseTag>;
  avoid?: OneOrList<TaskTypeName | 'Captions'>;
  sensitive?: boolean;
  doNotUseForSpecifySignSequenceTask?: boolean;
  /** A sentence's signs in the order they are signed, ids of `LUs`. */
  signSequence?: LuId[];
  signSequenceIds?: LuId[];
  gloss?: string | Record<VideoId, string>;
  /** Word of the gloss to its unit: the keys, joined by blanks, are the gloss. */
  glossLUs?: Record<string, LuId>;
  glossButtonTexts?: string[];
  /** Makes the word buttons from the gloss, which must be a text. */
  addGlossButtons?: boolean;
  isWord?: boolean;
  isSentence?: boolean;
  isNumber?: boolean;
  isLetter?: boolean;
  isFingerspelled?: boolean;
  illustrationReplacementText?: string;
  illustrationColor?: string;
  signLanguage?: string;
  easyAlternative?: unknown;
  translationNorwegianNN?: OneOrList<string>;
  translationUkrainian?: OneOrList<string>;
  translationRussian?: OneOrList<string>;
  glossNorwegianNN?: string | Record<VideoId, string>;
  glossUkrainian?: unknown;
  glossRussian?: unknown;
  canZoomInOnUpperBody?: boolean;
  comments?: Record<string, string>;

  // Carried along, without effect.
  alternativeSequences?: unknown;
  specifySignSequenceAlternatives?: unknown;
  heightToWidthRatioOfVideo?: unknown;
  urlOfImageRepresentingMeaning?: unknown;
  capitalizeFirstLetter?: unknown;
  type?: unknown;

  // Written when the units are built.
  id?: LuId;
  isNonSignLu?: true;
}

/** A named list of signs. Its key is its id and its address. */
export interface CollectionEntry {
  title?: string;
  iconId?: string;
  /** Units, or single videos of them; one of the two lists is required, the second wins. */
  lus?: (LuId | VideoId)[];
  luIdArr?: (LuId | VideoId)[];
  /** Two other collections on a theme near by. No screen shows them. */
  related?: string[];

  // Written when the collections are built.
  id?: string;
  idArr?: string[];
}
