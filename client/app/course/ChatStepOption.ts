/*
 * Checks one answer entry and keeps its fields for reading. The constructor refuses an entry that
 * has neither text nor sign, or that names no target, and then copies the optional fields. The
 * getters hand these back as they are, except that the text passes through `toNorwegianNNMaybe`
 * and the sign is looked up anew at each call.
 */
import type { ChatOptionEntry, LuId } from '@/curriculum/contentTypes';
import { copyPresent } from './copyPresent';
import { getLU } from './getLU';
import type { LanguageUnit } from './LanguageUnit';
import { toNorwegianNNMaybe } from './toNorwegianNNMaybe';

/** One answer button of a chat. */
export class ChatStepOption {
  /** Null ends the chat. */
  idOfChatStepThisLeadsTo: number | null;
  text?: string;
  luId?: LuId;
  pageToOpen?: string;
  addShareIcon?: boolean;
  opensShare?: boolean;
  opensRating?: boolean;
  isCorrect?: boolean;
  isWrong?: boolean;
  objectType = 'ChatStepOption' as const;

  constructor(entry: ChatOptionEntry) {
    const { text, luId, leadsTo } = entry;
    if (!text && !luId) throw new Error('!text && !luId, ChatStepOption');
    // Null passes, since it ends the chat, and so does the id 0; a plain falsy test would refuse
    // both.
    if (leadsTo === undefined) throw new Error(`!leadsTo, ${text}, ChatStepOption`);
    this.idOfChatStepThisLeadsTo = leadsTo;
    copyPresent(
      this,
      entry,
      'text',
      'luId',
      'pageToOpen',
      'addShareIcon',
      'opensShare',
      'opensRating',
      'isCorrect',
      'isWrong',
    );
  }

  getIfCorrect() {
    return this.isCorrect;
  }

  getIfWrong() {
    return this.isWrong;
  }

  /**
   * Undefined means a text-only option. An id without a unit throws here, at the first lookup,
   * because the constructor doesn't check it.
   */
  getLU(): LanguageUnit | undefined {
    if (!this.luId) return undefined;
    const unit = getLU(this.luId);
    if (!unit) throw new Error(`310d8d29e0, ${this.luId}`);
    return unit;
  }

  getLuId() {
    return this.luId;
  }

  getIfOpensShare() {
    return this.opensShare;
  }

  getIfOpensRating() {
    return this.opensRating;
  }

  getIfToAddShareIcon() {
    return this.addShareIcon;
  }

  getPageToOpen() {
    return this.pageToOpen;
  }

  getText(): string | undefined {
    return toNorwegianNNMaybe(this.text);
  }

  getIdOfChatStepThisLeadsTo(): number | null {
    return this.idOfChatStepThisLeadsTo;
  }
}
