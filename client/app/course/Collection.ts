import type { PictureLoader } from '@/assets/assetTypes';
import { collectionIconTable } from '@/assets/drawn/collectionIconTable';
import { isDevMode } from '@/core/isDevMode';
import type { LuId, VideoId } from '@/curriculum/contentTypes';
import { alert } from '@/platform/alert';
import { transText } from '@/texts/transText';
import { copyPresent } from './copyPresent';
import { getAllVideoIdSet } from './getAllVideoIdSet';
import { getLU } from './getLU';
import { getLUFromVideoId } from './getLUFromVideoId';
import type { LanguageUnit } from './LanguageUnit';

type ColorType = 'blue' | 'green' | 'orange' | 'dark-orange' | 'pink' | 'purple' | 'beige';

const COLORS: Record<ColorType, { color: string; largeCard: string }> = {
  orange: { color: '#FFE2BC', largeCard: 'CollectionCardOrangeLarge' },
  'dark-orange': { color: '#FFD3B3', largeCard: 'CollectionCardDarkOrangeLarge' },
  green: { color: '#D4F2BD', largeCard: 'CollectionCardGreenLarge' },
  blue: { color: '#BDF2F6', largeCard: 'CollectionCardBlueLarge' },
  pink: { color: '#FFD0DB', largeCard: 'CollectionCardPinkLarge' },
  purple: { color: '#E5D0FF', largeCard: 'CollectionCardPurpleLarge' },
  beige: { color: '#FFF1DD', largeCard: 'CollectionCardBeigeLarge' },
};
export const UNTITLED = 'New collection';
const PRE_MADE_COLORS: ColorType[] = ['blue', 'green', 'orange', 'dark-orange', 'pink', 'purple'];

/** A collection as the device and the server keep it, and as the content gives it. */
export interface CollectionRecord {
  id?: string;
  slug?: string;
  title?: string;
  idArr?: (LuId | VideoId)[];
  lastUpdateMs?: number;
  iconId?: string;
  selfMade?: boolean;
  related?: string[];
  isPublic?: boolean;
}

/** A named list of signs. An entry is a unit, or one particular video of it. */
export class Collection {
  /** The fields stand in the order in which they are stored. */
  idArr: (LuId | VideoId)[];
  videoIdSet = new Set<VideoId>();
  luIdSet = new Set<LuId>();
  title?: string;
  lastUpdateMs: number;
  iconId?: string;
  selfMade?: boolean;
  related?: string[];
  isPublic?: boolean;
  id: string;
  slug: string;
  objectType: 'Collection';
  /** Set by hooks only. */
  color?: ColorType;

  constructor(given: CollectionRecord) {
    const record = { ...given, title: getShortText(given.title), iconId: getShortText(given.iconId) };
    // Another learner's collection may hold a sign a hundred thousand times.
    this.idArr = [...new Set((record.idArr ?? []).filter(namesUnit))];
    for (const entry of this.idArr) this.addToSets(resolve(entry));
    copyPresent(this, record, 'title');
    this.lastUpdateMs = record.lastUpdateMs || 0;
    copyPresent(this, record, 'iconId', 'selfMade', 'related');
    if (typeof record.isPublic === 'boolean') this.isPublic = record.isPublic;
    this.id = record.id || record.slug || '';
    this.slug = record.slug || record.id || '';
    this.objectType = 'Collection';
  }

  private addToSets({ unit, videoId }: Sign): void {
    if (videoId) this.videoIdSet.add(videoId);
    this.luIdSet.add(unit.getId());
  }

  getIfPublic() {
    return this.isPublic;
  }

  setIfPublic(isPublic: boolean): void {
    this.isPublic = isPublic;
  }

  /** The form that is stored and sent. */
  getObjForJSON(): CollectionRecord {
    const { luIdSet, videoIdSet, ...record } = this;
    return record;
  }

  getLuIdSet(): Set<LuId> {
    return this.luIdSet;
  }

  getIdsRelated() {
    return this.related;
  }

  getIfInCollection(luId: LuId): boolean {
    return this.luIdSet.has(luId);
  }

  getLuArr(): LanguageUnit[] {
    return this.idArr.flatMap((entry) => getLU(entry) ?? []);
  }

  getIdArr(): (LuId | VideoId)[] {
    return this.idArr;
  }

  getId(): string {
    return this.id || this.slug;
  }

  getIfSelfMade() {
    return this.selfMade;
  }

  getColor(): string | undefined {
    return COLORS[this.getColorType()]?.color;
  }

  getSourceIdBackgroundImageLargeCard(): string {
    const color = COLORS[this.getColorType()];
    if (!color) throw new Error('6bde185007');
    return color.largeCard;
  }

  /** A pre-made collection keeps its colour from run to run: its name picks it. */
  getColorType(): ColorType {
    if (this.color) return this.color;
    if (this.selfMade) return 'beige';
    const name = this.id || this.title;
    const pick = name ? sumOfCodes(name) : Math.floor(Math.random() * PRE_MADE_COLORS.length);
    return PRE_MADE_COLORS[pick % PRE_MADE_COLORS.length]!;
  }

  getIconSource(): ReturnType<PictureLoader> {
    const key = [this.iconId, this.id].find((candidate) => candidate && Object.hasOwn(collectionIconTable, candidate));
    return collectionIconTable[key ?? 'fallback']!();
  }

  getTitle(): string {
    // What nobody named is stored in English.
    if (this.title === UNTITLED) return transText(UNTITLED);
    return this.title || this.getId().replaceAll('_', ' ');
  }

  getIfLuIdIsAdded(unit: LanguageUnit): boolean {
    return this.luIdSet.has(unit.getId());
  }

  getIfVideoIdIsAdded(videoId: VideoId): boolean {
    return this.videoIdSet.has(videoId);
  }

  /** Adds a sign, or puts another variant of it in the place of the one that is there. */
  addThing(thing: LuId | VideoId): void {
    const { unit, videoId } = resolve(thing);
    if (!this.getIfLuIdIsAdded(unit)) {
      this.addToSets({ unit, videoId });
      this.idArr.push(videoId && videoId !== unit.getVideoId() ? videoId : unit.getId());
    } else if (!videoId || this.getIfVideoIdIsAdded(videoId)) {
      alert(transText('This sign has already been added'));
    } else {
      const index = this.idArr.findIndex((entry) => getLU(entry) === unit);
      this.videoIdSet.delete(resolve(this.idArr[index]!).videoId ?? '');
      this.videoIdSet.add(videoId);
      this.idArr[index] = videoId;
    }
  }

  removeThing(entry: LuId | VideoId): void {
    this.idArr = this.idArr.filter((candidate) => candidate !== entry);
    // Another variant of the sign may stay: two devices can add one each.
    this.videoIdSet.clear();
    this.luIdSet.clear();
    for (const rest of this.idArr) this.addToSets(resolve(rest));
  }
}

/** Another learner's collection may hold anything in place of a text, or a text without end. */
const getShortText = (text: unknown) => (typeof text === 'string' ? /^.{0,200}/su.exec(text)![0] : undefined);

function namesUnit(entry: LuId | VideoId): boolean {
  const isFound = !!entry && !!getLU(entry);
  if (!isFound && isDevMode) console.log('!lu', entry);
  return isFound;
}

interface Sign {
  unit: LanguageUnit;
  videoId?: VideoId;
}

/** An id that is a video's means that video, even if a unit has the same id. */
function resolve(entry: LuId | VideoId): Sign {
  const isVideo = getAllVideoIdSet().has(entry);
  const unit = (isVideo && getLUFromVideoId(entry)) || getLU(entry)!;
  return { unit, videoId: isVideo ? entry : unit.getVideoId() };
}

function sumOfCodes(text: string): number {
  let sum = 0;
  for (let i = 0; i < text.length; i++) sum += text.charCodeAt(i);
  return sum;
}
