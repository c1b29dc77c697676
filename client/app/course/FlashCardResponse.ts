/*
 * Checks a stored or new flashcard answer and keeps it with a real date and one rating, whichever
 * of two field names the record uses. The constructor throws on a missing time or a rating outside
 * 1 to 3, so the `whetherUserClaimed` methods can compare with plain numbers.
 */
import { copyPresent } from './copyPresent';
import { ensureDateClass } from './ensureDateClass';

export interface FlashCardResponseRecord {
  when: Date | string | number;
  /** 1 badly, 2 partially, 3 well. */
  selfRating?: number;
  /** What older records call it. */
  userRatingOfOwnComprehension?: number;
  signWasShownFirst?: boolean;
  textWasShownFirst?: boolean;
}

/** A learner record: how well the learner remembered a flashcard, in their own words. */
export class FlashCardResponse {
  when: Date;
  selfRating: number;
  signWasShownFirst?: boolean;
  textWasShownFirst?: boolean;
  objectType = 'FlashCardResponse' as const;

  constructor(record: FlashCardResponseRecord) {
    // The older name is read when `selfRating` is missing or 0. If that gives nothing either, the
    // type check below throws before the range is tested.
    const rating = record.selfRating || record.userRatingOfOwnComprehension;
    if (!record.when) throw new Error('5e0a94c3d7');
    if (typeof rating !== 'number') throw new Error('1e3a181235');
    if (rating < 1) throw new Error('472fd527f8');
    if (rating > 3) throw new Error('303546a992');
    // Records read from JSON bring the time as a string or number.
    this.when = ensureDateClass(record.when);
    this.selfRating = rating;
    copyPresent(this, record, 'signWasShownFirst', 'textWasShownFirst');
  }

  isTaskResponse(): boolean {
    return false;
  }

  getUsersRatingOfOwnComprehension(): number {
    return this.selfRating;
  }

  whetherUserClaimedToRememberWell(): boolean {
    return this.selfRating === 3;
  }

  whetherUserClaimedToRememberPartially(): boolean {
    return this.selfRating === 2;
  }

  whetherUserClaimedToRememberBadly(): boolean {
    return this.selfRating === 1;
  }

  getSelfRating(): number {
    return this.selfRating;
  }

  getWhen(): Date {
    return this.when;
  }
}
