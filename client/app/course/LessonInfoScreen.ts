/*
 * Brings an info screen's entry into one form and hands out texts and layout values by position, 0
 * for the main sign and 1 for the secondary one. The signs are kept as ids and looked up at the
 * first request, then remembered. A screen can therefore be made before its units are there, but a
 * missing unit shows only when the signs are asked for.
 */
import type { InfoScreenEntry, LessonId, LuId, OneOrList } from '@/curriculum/contentTypes';
import { copyPresent } from './copyPresent';
import { getLU } from './getLU';
import type { LanguageUnit } from './LanguageUnit';
import { toArray } from './toArray';

/** A page of text inside a lesson, with up to two signs. */
export class LessonInfoScreen {
  id: string;
  headlineText: string;
  showCaptions: boolean;
  captionsAreInGloss?: boolean;
  addTo?: LessonId;
  luIdToShowAfter?: LuId;
  showOnLessonStart?: boolean;
  /** One text stands at both signs. */
  captions?: OneOrList<string>;
  dontAutoplay?: boolean;
  /** These four are one value for both signs or a list by place. */
  videoSF?: OneOrList<number>;
  videoMarginTopFactor?: OneOrList<number>;
  videoMarginLeftFactor?: OneOrList<number>;
  videoSpeedMax?: OneOrList<number>;
  signHlSf?: number;
  textParagraphs?: string[];
  signsToShow?: LuId[];
  /**
   * Once filled, later changes to signsToShow have no effect until processSignArr runs again.
   */
  lusOfSignsToShow?: LanguageUnit[];
  objectType = 'LessonInfoScreen' as const;

  constructor(entry: InfoScreenEntry) {
    const { id, headlineText, title } = entry;
    // A title alone is not enough, since it can't stand in for the id.
    if (!id && !headlineText) throw new Error('47d9556');
    this.id = id || headlineText!;
    // An entry with only the headline "Hello" also gets "Hello" as its id; one with id x and title
    // T gets the headline T.
    this.headlineText = headlineText || title || id!;
    // Only an explicit false hides them.
    this.showCaptions = entry.showCaptions !== false;
    // Where it is left open, the unit decides.
    if (entry.captionsAreInGloss !== undefined) this.captionsAreInGloss = entry.captionsAreInGloss;
    // Skips falsy values, which is why captionsAreInGloss is handled apart: its false must
    // survive. A factor of 0 counts as not given.
    copyPresent(
      this,
      entry,
      'addTo',
      'luIdToShowAfter',
      'showOnLessonStart',
      'dontAutoplay',
      'videoSF',
      'videoMarginTopFactor',
      'videoMarginLeftFactor',
      'videoSpeedMax',
      'signHlSf',
    );
    // Entries may use the singular or the plural name; the plural wins where both have a value.
    copyPresent(
      this,
      {
        captions: entry.captions || toArray(entry.caption),
        textParagraphs: toArray(entry.textParagraphs || entry.textParagraph),
        signsToShow: toArray<LuId>(entry.signsToShow || entry.signToShow),
      },
      'captions',
      'textParagraphs',
      'signsToShow',
    );
  }

  getId(): string {
    return this.id;
  }

  getHeadlineText(): string {
    return this.headlineText;
  }

  getTextParagraphs() {
    return this.textParagraphs;
  }

  getAddTo() {
    return this.addTo;
  }

  getLuIdToShowAfter() {
    return this.luIdToShowAfter;
  }

  getShowOnLessonStart() {
    return this.showOnLessonStart;
  }

  getCaption(position: number): string | undefined {
    // A list gives undefined for a place beyond its end.
    return Array.isArray(this.captions) ? this.captions[position] : this.captions;
  }

  getIfToShowCaptions(): boolean {
    return this.showCaptions;
  }

  getIfCaptionsAreInGloss() {
    return this.captionsAreInGloss;
  }

  getIfToAutoplay(): boolean {
    return !this.dontAutoplay;
  }

  getVideoSpeedMax() {
    // Handed out as stored, one number or a list, so the caller has to pick by place.
    return this.videoSpeedMax;
  }

  getSignHlSf() {
    return this.signHlSf;
  }

  getVideoSF(position: number) {
    return factorAt(this.videoSF, position);
  }

  getVideoMarginTopFactor(position: number) {
    return factorAt(this.videoMarginTopFactor, position);
  }

  getVideoMarginLeftFactor(position: number) {
    return factorAt(this.videoMarginLeftFactor, position);
  }

  getMainLu(): LanguageUnit | undefined {
    return this.getSignsToShow()[0];
  }

  getSecondaryLu(): LanguageUnit | undefined {
    return this.getSignsToShow()[1];
  }

  getSignsToShow(): LanguageUnit[] {
    if (!this.lusOfSignsToShow) this.processSignArr();
    // Without signs the field stays undefined, and callers get an empty list.
    return this.lusOfSignsToShow ?? [];
  }

  processSignArr(): void {
    // Assigned only when all ids have been found, so a throw leaves nothing half done and the next
    // request looks again.
    this.lusOfSignsToShow = this.signsToShow?.map((id) => {
      if (!id) throw new Error('d9bc1ae632');
      const unit = getLU(id);
      if (!unit) {
        console.log(this);
        throw new Error(`8b2292dc44, ${this.id}, ${id}`);
      }
      return unit;
    });
  }
}

/** Null leaves the layout as it is. */
function factorAt(factor: OneOrList<number> | undefined, position: number): number | null | undefined {
  if (!factor || factor === 1) return null;
  // Entries of a list are not checked: [1, 0.8] gives 1 at place 0, not null.
  return Array.isArray(factor) ? factor[position] : factor;
}
