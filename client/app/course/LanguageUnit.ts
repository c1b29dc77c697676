/*
 * Turns a content entry into the object that is asked for texts, gloss, videos and kind. The
 * constructor checks the entry first, then cleans the texts, copies the plain fields and takes the
 * gloss; sign sequence, lessons and similar units are added afterwards through the specify
 * methods. Texts and gloss follow the language in the shared settings at the time of the call.
 * Some getters keep their first answer on the unit, so what is set or asked earlier can decide
 * what later calls return.
 */
import { isDevMode } from '@/core/isDevMode';
import { report } from '@/core/report';
import { settings } from '@/core/settings';
import type {
  LanguageUnitEntry,
  LessonId,
  LuId,
  OneOrList,
  TaskTypeName,
  UseTag,
  VideoId,
} from '@/curriculum/contentTypes';
import { countChar } from '@/texts/countChar';
import { upperCaseFirstChar } from '@/texts/upperCaseFirstChar';
import { cleanGlossText, removeSingleTrailingPeriod, trimSpacesAndTabs } from './cleanTexts';
import { copyPresent } from './copyPresent';
import { getIfLooksLikeFingerspelling } from './getIfLooksLikeFingerspelling';
import { getLanguageField } from './getLanguageField';
import { stripTrailingChars } from './stripTrailingChar';
import { toArray } from './toArray';

type Entry = LanguageUnitEntry;

/**
 * Compared with the characters of the signs' translations, without padding; a sum of exactly 35
 * still fits in one row.
 */
const LONGEST_ROW_OF_WORD_BUTTONS = 35;
const BUTTON_PADDING_IN_CHARACTERS = 4;

/** What units take over from their entry as it stands. */
const copied = [
  'conceptId',
  'isLetter',
  'isNumber',
  'isNonSignLu',
  'sensitive',
  'comments',
  'signSequenceIds',
  'illustrationReplacementText',
  'illustrationColor',
  'xAxisCenterFraction',
  'missingVideos',
  'useTag',
  'useTagByVideoId',
  'variants',
  'videoSource',
  'easyAlternative',
  'alternativeSequences',
  'specifySignSequenceAlternatives',
  'urlOfImageRepresentingMeaning',
  'heightToWidthRatioOfVideo',
  'capitalizeFirstLetter',
  'type',
  'glossNorwegianNN',
  'glossUkrainian',
  'glossRussian',
  'translationNorwegianNN',
  'translationUkrainian',
  'translationRussian',
] as const;

/**
 * One thing to learn: a sign, a word, a sentence, a letter, a number, or a text without a sign. There is one object for
 * each id, so units are compared by identity.
 */
export class LanguageUnit {
  readonly objectType = 'LanguageUnit';
  id: LuId;
  /**
   * Empty for a unit without a video. The first one stands for the unit wherever no video is
   * named.
   */
  videoIds: VideoId[];
  translations?: string[];
  alsoDeemedCorrect?: string[];
  /**
   * Also set for numbers, letters and fingerspelled units, not only by the entry's field of this
   * name.
   */
  doNotUseForSpecifySignSequenceTask?: boolean;
  signSequenceIds?: LuId[];
  /** The signs of a sentence, once all units are there; nothing when one of them is missing. */
  signSequence?: LanguageUnit[];
  /**
   * One text for all videos, or a table from video id to text.
   */
  gloss?: Entry['gloss'];
  glossButtonsManuallyApproved?: boolean;
  glossButtonTexts?: string[];
  /** Word of the gloss to its unit, or to the bare id when there is no such sign. */
  glossLUs?: Record<string, LanguageUnit | LuId> | null;
  /** Glosses of the sentence's signs of which one contains another. */
  glossButtonOverlaps?: string[];
  avoid?: Set<string>;
  imageTaskGroups?: string[];
  matchTaskGroups?: string[];
  signLanguage?: string;
  /** The entry's word, or the answer that `getIfWord` and `getIfSentence` once found. */
  isWord?: boolean;
  isSentence?: boolean;
  canZoomInOnUpperBody?: boolean;

  conceptId?: string;
  isLetter?: boolean;
  isNumber?: boolean;
  isNonSignLu?: boolean;
  sensitive?: boolean;
  comments?: Record<string, string>;
  illustrationReplacementText?: string;
  illustrationColor?: string;
  xAxisCenterFraction?: number;
  missingVideos?: OneOrList<VideoId>;
  useTag?: UseTag;
  useTagByVideoId?: Record<VideoId, UseTag>;
  variants?: VideoId[];
  videoSource?: unknown;
  easyAlternative?: unknown;
  alternativeSequences?: unknown;
  specifySignSequenceAlternatives?: unknown;
  urlOfImageRepresentingMeaning?: unknown;
  heightToWidthRatioOfVideo?: unknown;
  capitalizeFirstLetter?: unknown;
  type?: unknown;
  glossNorwegianNN?: Entry['gloss'];
  glossUkrainian?: unknown;
  glossRussian?: unknown;
  translationNorwegianNN?: OneOrList<string>;
  translationUkrainian?: OneOrList<string>;
  translationRussian?: OneOrList<string>;

  idsOfSimilarLus?: Set<LuId>;
  similarToParenthesis?: string;
  lessonIds?: LessonId[];
  userSlugOfCreator?: string;
  /**
   * This and the next two fields hold the first answer of their getters, for the language set at
   * that moment.
   */
  private alternativeLength?: number;
  private alsoDeemedCorrectShown?: string[];
  private allAnswersDeemedCorrect?: string[];

  constructor(entry: Entry) {
    // Must come first: the lines below take the id as given and rely on single and list fields not
    // being filled together.
    checkEntry(entry);
    this.id = entry.id!;
    this.videoIds = entry.videoId ? [entry.videoId] : (entry.videoIds ?? []);
    this.translations = cleanedTranslations(entry);
    this.signLanguage = entry.signLanguage || settings.signLanguage;

    copyPresent(this, entry, ...copied);
    // A false is taken over as well, since it differs from no value: with isWord false, getIfWord
    // says no at once instead of judging by the translation.
    for (const verdict of ['isWord', 'isSentence', 'canZoomInOnUpperBody'] as const) {
      if (typeof entry[verdict] === 'boolean') this[verdict] = entry[verdict];
    }

    const { alsoDeemedCorrect, avoid } = entry;
    if (alsoDeemedCorrect) this.alsoDeemedCorrect = toArray(alsoDeemedCorrect);
    if (avoid) this.avoid = new Set(toArray(avoid));
    // When the entry has both, the list wins over the single group; the same goes for the match
    // groups below.
    const imageTaskGroups = entry.imageTaskGroups || toArray(entry.imageTaskGroup);
    if (imageTaskGroups) this.imageTaskGroups = imageTaskGroups;
    const matchTaskGroups = entry.matchTaskGroups || toArray(entry.matchTaskGroup);
    if (matchTaskGroups) this.matchTaskGroups = matchTaskGroups;
    // isFingerspelled isn't copied to the unit, so this flag is all that remains of it.
    if (entry.doNotUseForSpecifySignSequenceTask || entry.isNumber || entry.isFingerspelled || entry.isLetter) {
      this.doNotUseForSpecifySignSequenceTask = true;
    }
    this.takeGloss(entry);
  }

  private takeGloss({ gloss, glossLUs, glossButtonTexts, addGlossButtons }: Entry) {
    if (gloss) this.gloss = cleanedGloss(gloss);
    // An empty table becomes null, because getIfSentence only looks at whether there is a table
    // and would otherwise see words with units. A filled one is copied, so that changes to it
    // don't reach the entry.
    if (glossLUs) this.glossLUs = Object.keys(glossLUs).length ? { ...glossLUs } : null;
    if (glossButtonTexts || addGlossButtons) this.glossButtonsManuallyApproved = true;
    if (glossButtonTexts) this.glossButtonTexts = glossButtonTexts;
    // Needs the gloss cleaned above, and replaces button texts that the entry gives as well.
    // Commas go everywhere, the other marks only at the end: "DU WOHNEN, WO?!" gives DU, WOHNEN
    // and WO.
    if (addGlossButtons) {
      this.glossButtonTexts = stripTrailingChars(this.gloss as string, '?', '!', '.')
        .replaceAll(',', '')
        .split(' ');
    }
  }

  getId(): LuId {
    if (typeof this.id !== 'string') throw new Error('82d7bb8509');
    return this.id;
  }

  getVideoId(): VideoId | undefined {
    return this.videoIds[0];
  }

  getVideoIds(): VideoId[] {
    return this.videoIds;
  }

  getIfVideoIdIsAmongVideoIds(videoId: VideoId): boolean {
    return this.videoIds.includes(videoId);
  }

  getMissingVideos() {
    return this.missingVideos;
  }

  /**
   * Only the first video is looked at, and a unit without a video has none missing. The field may
   * hold one id or a list, hence toArray.
   */
  getIfVideoIsMissing(): boolean {
    const videoId = this.getVideoId();
    return !!videoId && !!toArray(this.missingVideos)?.includes(videoId);
  }

  getVideoSource() {
    return this.videoSource;
  }

  getVariants() {
    return this.variants;
  }

  getEasyAlternative() {
    return this.easyAlternative;
  }

  getXAxisCenterFraction(): number {
    return this.xAxisCenterFraction || 0.5;
  }

  whetherWeCanZoomInOnUpperBody() {
    return this.canZoomInOnUpperBody;
  }

  whetherSignedByWomen(): boolean {
    return !this.whetherSignedByMan();
  }

  /**
   * Goes by the sign language in the settings, whatever the unit's own is.
   */
  whetherSignedByMan(): boolean {
    return settings.signLanguage === 'Australian_Sign_Language';
  }

  getSignLanguage(): string {
    return this.signLanguage || settings.signLanguage;
  }

  // Texts

  getTranslations(): string[] | undefined {
    this.translations ??= [this.id];
    const { language } = settings;
    // These languages have a field of their own and don't fall back to the general translations.
    // The field's name is put together from the language, so a language added here needs a field
    // named to match.
    if (language === 'Russian' || language === 'Ukrainian' || language === 'NorwegianNN') {
      return toArray(this[`translation${language}`]);
    }
    return this.translations;
  }

  getTranslation(): string | undefined {
    const first = this.getTranslations()?.[0];
    return first === undefined ? undefined : upperCaseFirstChar(first);
  }

  getCapitalizedTranslation(): string | undefined {
    return this.getTranslation();
  }

  getAdditionalTranslations(): string[] {
    return this.translations?.slice(1) ?? [];
  }

  endsInQuestionMark(): boolean {
    return !!this.translations?.[0]?.endsWith('?');
  }

  whetherFirstLetterShouldBeCaptitalized() {
    return this.capitalizeFirstLetter;
  }

  /** Further answers that count as correct, without the text that is shown anyway. */
  getAlsoDeemedCorrect(): string[] | undefined {
    // The comparison is exact and uses the capitalised text: for the translation "freund", the
    // answer "Freund" drops out and "freund" stays.
    this.alsoDeemedCorrectShown ??= this.alsoDeemedCorrect?.filter((text) => text !== this.getTranslation());
    return this.alsoDeemedCorrectShown;
  }

  getAllAnswersDeemedCorrect(): string[] {
    // Takes the translations as stored, without the capital, and may hold a text twice. That
    // doesn't matter to isDeemedCorrect, which looks for one match.
    this.allAnswersDeemedCorrect ??= [...(this.getTranslations() ?? []), ...(this.getAlsoDeemedCorrect() ?? [])];
    return this.allAnswersDeemedCorrect;
  }

  isDeemedCorrect(answer: string): boolean {
    // Only upper and lower case are forgiven; blanks and punctuation have to match.
    return this.getAllAnswersDeemedCorrect().some((text) => text.toLowerCase() === answer.toLowerCase());
  }

  /** What a wrong option is compared by, so that it doesn't stand out by its length. */
  getAlternativeLength(): number | undefined {
    const translation = this.getTranslation();
    if (!this.alternativeLength && translation) {
      // The longer of text and gloss counts: "Straße" has 6 characters, but its gloss STRASSE
      // makes it 7. Without a translation nothing is kept, and the next call tries again.
      this.alternativeLength = Math.max(translation.length, this.getGloss()?.length ?? 0);
    }
    return this.alternativeLength;
  }

  getComments() {
    return this.comments;
  }

  getCommentWithKey(key: string): string | undefined {
    return this.comments?.[key];
  }

  /**
   * Joins the comments under all other keys, one per line. Gives undefined rather than an empty
   * text when no key is left over.
   */
  getCommentWithKeyNotInList(keys: string[]): string | undefined {
    const others = this.getCommentKeyArr().filter((key) => !keys.includes(key));
    return others.length ? others.map((key) => this.getCommentWithKey(key)).join('\n') : undefined;
  }

  getCommentKeyArr(): string[] {
    return Object.keys(this.comments ?? {});
  }

  // Gloss

  /** The gloss to show: the unit's own, else its translation in capitals. */
  getGloss(videoId?: VideoId): string | null | undefined {
    const { language, signLanguage } = settings;
    // Returns before the fallback below, so in these languages even a unit with its own gloss
    // shows none.
    if (language === 'Russian' || language === 'Ukrainian') return null;
    const gloss = getLanguageField<'gloss', Entry['gloss']>(this, 'gloss');
    // A table is read at the video asked for, else at the unit's first one. A video that isn't in
    // the table gives undefined, not the translation.
    if (gloss) return typeof gloss === 'string' ? gloss : gloss[videoId ?? this.getVideoId() ?? ''];
    const translation = this.getTranslation();
    return signLanguage === 'Italian_Sign_Language' ? translation : translation?.toUpperCase();
  }

  /** The gloss that the content gives, if it does. */
  getCustomGloss(videoId?: VideoId): string | null | undefined {
    // Asks the gloss field first, because getGloss alone would pass off the translation in
    // capitals as a gloss from the content.
    return this.gloss ? this.getGloss(videoId) : null;
  }

  hasCustomGloss(videoId?: VideoId): boolean {
    return !!this.getCustomGloss(videoId);
  }

  getGlossLUs() {
    return this.glossLUs;
  }

  getGlossButtonTexts(): string[] | undefined {
    // Split once and kept, so the texts come from the first video's gloss. Without a gloss the
    // field stays undefined and is tried again.
    this.glossButtonTexts ??= this.getCustomGloss()?.split(' ');
    return this.glossButtonTexts;
  }

  /** An estimate of how wide the word buttons are together. */
  getGlossButtonTextsLength(): number {
    // Call it only for a unit that has button texts, since it throws without them. "DU WOHNEN"
    // counts (2 + 4) + (6 + 4) = 16.
    return this.getGlossButtonTexts()!.reduce((sum, text) => sum + text.length + BUTTON_PADDING_IN_CHARACTERS, 0);
  }

  getIfGlossButtonsManuallyApproved() {
    return this.glossButtonsManuallyApproved;
  }

  splitWordButtonsInTwoRows(): boolean {
    const lengths = this.signSequence?.map((sign) => sign.getTranslation()?.length ?? 0) ?? [];
    return lengths.reduce((sum, length) => sum + length, 0) > LONGEST_ROW_OF_WORD_BUTTONS;
  }

  // Kind

  /** The answer found here and in `getIfWord` is kept and then counts like the entry's own word. */
  getIfSentence(): boolean {
    // A known verdict wins over everything below, even over a sign sequence that was set later.
    if (this.isSentence !== undefined) return this.isSentence;
    if (this.isWord) return false;
    // This answer isn't kept, unlike the one from the gloss.
    if (this.signSequence && !this.doNotUseForSpecifySignSequenceTask) return true;
    const gloss = this.getCustomGloss();
    if (!gloss) return false;
    const blanks = countChar(gloss, ' ');
    const hasWordsWithUnits = !!this.glossLUs && blanks >= 1;
    // With units for its words a gloss needs one blank. Otherwise it takes two blanks, 10
    // characters and at most three hyphens: "DU HEUTE GUT" has 2 blanks and 12 characters and
    // passes, "A B C" has only 5 and fails.
    this.isSentence = hasWordsWithUnits || (blanks >= 2 && gloss.length >= 10 && countChar(gloss, '-') <= 3);
    return this.isSentence;
  }

  getIfWord(): boolean {
    if (this.isWord) return true;
    if (this.isSentence || this.isWord === false) return false;
    const translation = this.getTranslation();
    if (!translation) return false;
    // At most one blank: "Guten Tag" is a word, "Wie geht es" is not. Once true is kept,
    // getIfSentence says no and useForSpecifySignSequenceTask leaves the unit out.
    this.isWord = !getIfLooksLikeFingerspelling(translation) && countChar(translation, ' ') <= 1;
    return this.isWord;
  }

  /**
   * Reads the kept verdict without asking getIfWord. "Guten Tag" has a blank, so it counts only
   * once isWord is true.
   */
  isIndividualSign(): boolean {
    return this.isWord || (!this.signSequence && !this.getTranslation()?.includes(' '));
  }

  getIfNumber() {
    return this.isNumber;
  }

  getIfLetter() {
    return this.isLetter;
  }

  getIfNonSignLu() {
    return this.isNonSignLu;
  }

  getType() {
    return this.type;
  }

  getUserIdOfCreator() {
    return this.userSlugOfCreator;
  }

  // Sign sequence

  getSignSequence() {
    return this.signSequence;
  }

  getAlternativeSequences() {
    return this.alternativeSequences;
  }

  containsSequenceOfSigns(): boolean {
    return !!this.signSequence;
  }

  specifySignSequence(signs: LanguageUnit[]): void {
    // Refuses an empty list too, so a sequence that is set has at least one sign and its mere
    // presence can be tested. The caller's array itself is kept, not a copy.
    if (signs[0]?.objectType !== 'LanguageUnit') throw new Error('ed178f1ab1');
    this.signSequence = signs;
  }

  specifySignSequenceIds(ids: LuId[]): void {
    if (typeof ids[0] !== 'string') throw new Error('26e4d58715');
    this.signSequenceIds = ids;
  }

  specifiedNotToUseForSpecifySignSequenceTask() {
    return this.doNotUseForSpecifySignSequenceTask;
  }

  /**
   * An isWord found by getIfWord shuts the unit out here just like one from the entry.
   */
  useForSpecifySignSequenceTask(): boolean {
    return !!this.signSequence && !this.doNotUseForSpecifySignSequenceTask && !this.isWord;
  }

  // Pictures

  getConceptId() {
    return this.conceptId;
  }

  getIllustrationColor() {
    return this.illustrationColor;
  }

  getIllustrationReplacementText(): string | undefined {
    return this.illustrationReplacementText || this.getTranslation();
  }

  getUrlOfImageRepresentingMeaning() {
    return this.urlOfImageRepresentingMeaning;
  }

  // Where it may be used

  getUseTag(videoId?: VideoId): UseTag | undefined {
    // The table replaces the general tag altogether: a video that isn't in it has no tag, even if
    // useTag is "Don't use".
    if (this.useTagByVideoId) return this.useTagByVideoId[videoId ?? this.getVideoId() ?? ''];
    return this.useTag;
  }

  getIfToAvoidInDictionary(): boolean {
    const translation = this.getTranslation();
    return (
      !translation ||
      translation.startsWith('CL: ') ||
      this.getIfToAvoidInDictionaryAndTaskAlternatives() ||
      this.getIfVideoIsMissing()
    );
  }

  getIfToAvoidAsTaskAlternative(): boolean {
    return this.getIfToAvoidInDictionaryAndTaskAlternatives();
  }

  getIfToAvoidInDictionaryAndTaskAlternatives(): boolean {
    const tag = this.getUseTag();
    switch (tag) {
      case "Don't use":
      case 'Exclude from dictionary+tasks':
        return true;
      // Having no tag is an ordinary case, so it must not reach the default branch and be
      // reported.
      case undefined:
      case "Don't make primary":
      case 'Make primary':
        return false;
      // An unknown tag is reported but leaves the unit in use.
      default:
        report('8f2ee2ba65', tag);
        return false;
    }
  }

  /** Whether the unit is not to be used for a type of task, or is to go without captions. */
  getIfToAvoid(name: TaskTypeName | 'Captions'): boolean {
    return !!this.avoid?.has(name);
  }

  getIfSensitive() {
    return this.sensitive;
  }

  getImageTaskGroups() {
    return this.imageTaskGroups;
  }

  getMatchTaskGroups() {
    return this.matchTaskGroups;
  }

  /**
   * An empty list of groups is no membership.
   */
  hasImageTaskGroupMembership(): boolean {
    return !!this.imageTaskGroups?.length;
  }

  hasMatchTaskGroupMembership(): boolean {
    return !!this.matchTaskGroups?.length;
  }

  hasTaskGroupMembership(): boolean {
    return this.hasImageTaskGroupMembership() || this.hasMatchTaskGroupMembership();
  }

  specifyLesson(lessonId: LessonId): void {
    if (typeof lessonId !== 'string') throw new Error('20e682317a');
    // Builds a new array, so a list that getLessonIds gave out before doesn't grow. A lesson
    // specified twice is listed twice.
    this.lessonIds = [...(this.lessonIds ?? []), lessonId];
  }

  getLessonIds() {
    return this.lessonIds;
  }

  isInAtLeastOneLesson(): boolean {
    return !!this.lessonIds;
  }

  /**
   * Works one way: only this unit learns of the other, so a mutual relation takes a call on each.
   * A later parenthesis replaces the earlier one, whichever unit it came with.
   */
  specifyLanguageUnitAsSimilar(unit: LanguageUnit, similarToParenthesis?: string): void {
    if (unit?.objectType !== 'LanguageUnit') throw new Error('3a4afb5317');
    this.idsOfSimilarLus ??= new Set();
    this.idsOfSimilarLus.add(unit.getId());
    if (similarToParenthesis) this.similarToParenthesis = similarToParenthesis;
  }

  isSpecifiedAsSimilar(unit: LanguageUnit): boolean {
    return !!this.idsOfSimilarLus?.has(unit.getId());
  }
}

/**
 * Throws at the first rule that fails, before the constructor has set anything from the entry.
 */
function checkEntry({ id, translation, translations, videoId, videoIds, avoid }: Entry): void {
  const check = (holds: boolean, message: string) => {
    if (!holds) throw new Error(message);
  };
  check(!!id && typeof id === 'string', '1abe43173e');
  // Only development mode checks the types of the translations; the other rules hold in every
  // mode.
  if (isDevMode) {
    check(!translations || Array.isArray(translations), `translations is no list, ${translations}`);
    check(!translation || typeof translation === 'string', `translation is no text, ${translation}`);
  }
  // With both given, cleanedTranslations would silently drop the single text.
  check(!translation || !translations, 'cc410f9d0d');
  check(!videoId || !videoIds, `3b6a281fb9, ${videoId}`);
  check(!videoId || typeof videoId === 'string', `d5c681b234, ${videoId}`);
  check(!videoIds || Array.isArray(videoIds), `9eba88afdb, ${videoIds}`);
  check(!avoid || typeof avoid === 'string' || Array.isArray(avoid), `f566022ce2, ${avoid}, ${id}`);
}

function cleanedTranslations({ id, translation, translations }: Entry): string[] {
  // An empty translation falls back to the id, but an empty list stays empty, and then
  // getTranslation gives undefined.
  const texts = translations ?? [translation || id!];
  // Trimming comes first, since in " ich bin da.\t" the period is the last character only once the
  // tab is gone.
  return texts.map((text) => removeSingleTrailingPeriod(trimSpacesAndTabs(text)));
}

function cleanedGloss(gloss: NonNullable<Entry['gloss']>): Entry['gloss'] {
  if (typeof gloss === 'string') return cleanGlossText(gloss);
  // Builds a new table, so the entry keeps its texts as they were.
  return Object.fromEntries(Object.entries(gloss).map(([videoId, text]) => [videoId, cleanGlossText(text)]));
}
