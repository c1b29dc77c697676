/*
 * Turns one entry of chat content into a checked step with getters. The constructor validates
 * first, then sets the speaker, caption and options, and copies the remaining fields that are
 * present. Steps and options point to a following step by id, in `leadsTo`, so a chat can branch
 * and need not run as a plain list.
 */
import type { ChatOptionEntry, ChatStepEntry, LuId, VideoId } from '@/curriculum/contentTypes';
import { isWebBuild, os } from '@/platform/os';
import { ChatStepOption } from './ChatStepOption';
import { copyPresent } from './copyPresent';
import { getLU } from './getLU';
import { getLUFromVideoId } from './getLUFromVideoId';
import type { LanguageUnit } from './LanguageUnit';
import { toNorwegianNNMaybe } from './toNorwegianNNMaybe';

/** One message of a chat lesson, or the answers to choose from. */
export class ChatStep {
  id: number;
  isSaidByUser?: boolean;
  isSaidByOtherPerson?: boolean;
  text?: string;
  luId?: LuId;
  videoId?: VideoId;
  showCaption?: boolean;
  captionsAreInGloss?: boolean;
  gloss?: string;
  options?: ChatStepOption[];
  /** The id of the step that follows when there is nothing to choose. */
  leadsTo?: number | null;
  openPage?: string;
  onlyOn?: string;
  avatar?: string;
  illustrationId?: string;
  objectType = 'ChatStep' as const;

  constructor(entry: ChatStepEntry) {
    // Has to come first: `entry.id!` below relies on the check for a missing id.
    checkEntry(entry);
    this.id = entry.id!;
    if (entry.who === 'USER') this.isSaidByUser = true;
    else this.isSaidByOtherPerson = true;
    if (entry.lu) this.luId = entry.lu;
    // Stays undefined when none is set, so an entry with `false` reads the same as one without.
    if (entry.showCaption || entry.captionsAreInGloss || entry.showCaptions) this.showCaption = true;
    if (entry.options) this.options = entry.options.map((option) => toOption(option, this.id));
    copyPresent(
      this,
      entry,
      'text',
      'videoId',
      'captionsAreInGloss',
      'gloss',
      'leadsTo',
      'openPage',
      'onlyOn',
      'avatar',
      'illustrationId',
    );
  }

  getAvatar() {
    return this.avatar;
  }

  getIllustrationId() {
    return this.illustrationId;
  }

  /**
   * No `onlyOn` means everywhere, `NATIVE` anything but the web build; other names match `os` in
   * lower case, as `ANDROID` does `android`.
   */
  getIfAvailableOnPlatform(): boolean {
    if (!this.onlyOn) return true;
    return (this.onlyOn === 'NATIVE' && !isWebBuild) || this.onlyOn.toLowerCase() === os;
  }

  getId(): number {
    return this.id;
  }

  getIfSaidByUser() {
    return this.isSaidByUser;
  }

  getIfSaidByOtherPerson() {
    return this.isSaidByOtherPerson;
  }

  getText(): string | undefined {
    return toNorwegianNNMaybe(this.text);
  }

  getOptions() {
    return this.options;
  }

  getIfThereIs1Option(): boolean {
    return this.options?.length === 1;
  }

  /**
   * Compares exactly with what the option's `getText` gives; the first match wins, and a step
   * without options throws too.
   */
  getOption(text: string): ChatStepOption {
    const option = this.options?.find((candidate) => candidate.getText() === text);
    if (!option) throw new Error('8182c3ce00');
    return option;
  }

  getLanguageUnitId() {
    return this.luId;
  }

  getLuId() {
    return this.luId;
  }

  /**
   * `luId` goes before `videoId`; undefined when the step has neither.
   */
  getLU(): LanguageUnit | undefined {
    if (this.luId) return getLU(this.luId);
    return this.videoId ? getLUFromVideoId(this.videoId) : undefined;
  }

  getIdOfChatStepThisLeadsTo() {
    return this.leadsTo;
  }

  getIfToShowCaption() {
    return this.showCaption;
  }

  getIfToShowCaptionInGloss() {
    return this.captionsAreInGloss;
  }

  getGloss() {
    return this.gloss;
  }

  getVideoId() {
    return this.videoId;
  }

  getPageToOpen() {
    return this.openPage;
  }
}

function checkEntry(entry: ChatStepEntry): void {
  const { id, who, lu, showCaption, captionsAreInGloss, options } = entry;
  if (!who) throw new Error('4ec402a1cd');
  if (who !== 'USER' && who !== 'OTHER_PERSON') throw new Error('0c78e1dac1');
  if (id === undefined || id === null) throw new Error('a0ce2b1fc5');
  // Refuses 0 and NaN too, as neither is greater than 0.
  if (!(typeof id === 'number' && id > 0)) throw new Error('e931fecf6a');
  // A unit must say whether its caption shows, unless the captions are in gloss.
  if (lu && typeof showCaption !== 'boolean' && !captionsAreInGloss) {
    throw new Error(`showCaption !== 'boolean', ${lu}, ChatStep`);
  }
  if (options && !options.length) {
    console.log(entry);
    throw new Error('97ae894821');
  }
}

/**
 * Turns a relative jump into an id: in step 4, `jumpsAhead` 2 leads to 6, and null gives null.
 * Without a jump, `leadsTo` stays as given. It writes to the entry itself, but a second run with
 * the same step id gives the same result.
 */
function toOption(option: ChatOptionEntry | ChatStepOption, stepId: number): ChatStepOption {
  if (option instanceof ChatStepOption) return option;
  const { jumpsAhead } = option;
  if (jumpsAhead === null) option.leadsTo = null;
  else if (jumpsAhead !== undefined) {
    if (typeof jumpsAhead !== 'number') throw new Error('4d87c10d2f');
    if (!(jumpsAhead > 0)) throw new Error('386971a3d9');
    option.leadsTo = stepId + jumpsAhead;
  }
  return new ChatStepOption(option);
}
