/*
 * Builds a spelling exercise from a unit's translation with holes in it and judges the letters put
 * there. The constructor cuts the text into fixed parts and holes and lays out the keys in rows.
 * Taps arrive through clickOption(), which fills or empties a hole and rewrites currentAnswer.
 * Whether the answer is complete and right is read from the holes, not from that string.
 */
import type { LanguageUnit } from '@/course/LanguageUnit';
import { toNorwegianNNMaybe } from '@/course/toNorwegianNNMaybe';
import { BaseTask, type BaseTaskParams } from './BaseTask';
import { randomPrintableChars } from './randomPrintableChars';
import { SpellTaskSegment } from './SpellTaskSegment';
import { TaskKey } from './TaskKey';

interface Params extends BaseTaskParams {
  mainLu: LanguageUnit;
  /** The unit's translation with a "*" for each letter to spell: "A*n*" */
  holesString: string;
  /** The letters of the holes: "na" */
  correctAnswer: string;
  /** Further letters to choose from. */
  keyStrings: string;
}

const MOST_KEYS_IN_ONE_ROW = 8;
const MOST_KEYS_IN_TWO_ROWS = 30;
const MOST_KEYS_PER_LETTER = 2;

/** Spell what the hand spells. */
export class Task_Spell extends BaseTask {
  taskType = 'SPELL_FROM_VIDEO' as const;
  id: string;
  mainLu: LanguageUnit;
  holesString: string;
  correctAnswer: string;
  keysObjects: TaskKey[];
  keyRows: TaskKey[][];
  segmentArr: SpellTaskSegment[];
  /** Empty until the first key is tapped. */
  currentAnswer = '';

  constructor(params: Params) {
    super(params);
    const { mainLu, holesString, correctAnswer, keyStrings } = params;
    if (!mainLu) throw new Error('72e0cd1b95');
    if (holesString?.length !== mainLu.getTranslation()?.length) throw new Error(`a9f36b8e20, ${holesString}`);
    if (typeof correctAnswer !== 'string') throw new Error('4bd7e0519c');
    if (!keyStrings || typeof keyStrings !== 'string') throw new Error('ec61a02f8d');
    this.mainLu = mainLu;
    this.holesString = holesString;
    this.correctAnswer = correctAnswer;
    // The keys receive the task while it is still being built: keyRows and segmentArr are set
    // further down, so the constructor of TaskKey can't count on them.
    this.keysObjects = getLetters(correctAnswer, keyStrings).map((letter, i) => new TaskKey(letter, i + 1, this));
    this.keyRows = splitIntoRows(this.keysObjects);
    this.segmentArr = getSegments(holesString);
    // Has to follow the segments, which getHoleSegments() reads. answerIsCorrect() relies on the
    // equal counts when it pairs hole i with letter i.
    if (this.getHoleSegments().length !== correctAnswer.length) {
      console.log(params);
      throw new Error(`Holes and answer differ, ${correctAnswer}`);
    }
    this.id = `${this.taskType}_${mainLu.getId()}_${randomPrintableChars()}`;
  }

  override getMainLu(): LanguageUnit {
    return this.mainLu;
  }

  override getCustomHeader() {
    return toNorwegianNNMaybe(this.customHeader);
  }

  getSegmentArr(): SpellTaskSegment[] {
    return this.segmentArr;
  }

  getHoleSegments(): SpellTaskSegment[] {
    return this.segmentArr.filter((segment) => segment.isHole);
  }

  getFirstEmptyHole(): SpellTaskSegment | undefined {
    return this.getHoleSegments().find((hole) => !hole.holeContent);
  }

  getLastHoleOptionWithKey(): SpellTaskSegment | undefined {
    return this.getHoleSegments().findLast((hole) => hole.holeContent);
  }

  getKeyRows(): TaskKey[][] {
    return this.keyRows;
  }

  getHolesString(): string {
    return this.holesString;
  }

  getCurrentAnswer(): string {
    return this.currentAnswer;
  }

  /** "undefined" is part of every stored hash of this type. */
  protected override getHashInput(): string {
    const letters = this.keysObjects.map((key) => key.str).join('');
    return `${this.taskType}${this.mainLu.getId()}undefined${letters}`;
  }

  override reset(): void {
    super.reset();
    this.currentAnswer = '';
    for (const hole of this.getHoleSegments()) hole.setTaskKey();
  }

  /** Holes fill from the front, and any placed key takes back the last letter. */
  clickOption(key: TaskKey): void {
    // It doesn't matter which placed key was tapped: the last filled hole is emptied, so no gap
    // opens before a filled one. A new key changes nothing when no hole is free.
    if (key.segmentPlacement) this.getLastHoleOptionWithKey()?.setTaskKey();
    else this.getFirstEmptyHole()?.setTaskKey(key);
    this.currentAnswer = this.segmentArr.map(({ str, holeContent }) => str ?? holeContent?.str ?? '*').join('');
    this.publishAnswerState();
  }

  override answerCanBeSubmitted(): boolean {
    return !this.getFirstEmptyHole();
  }

  override answerIsCorrect(): boolean {
    return this.getHoleSegments().every((hole, i) => hole.holeContent?.str === this.correctAnswer[i]);
  }

  /**
   * The answer may be empty if the text has no holes. Such a task would count as complete and
   * correct at once, as no hole could fail either test.
   */
  override canBeAnswered(): boolean {
    return !!this.correctAnswer;
  }

  override getLusOfSignsToPreload(): LanguageUnit[] {
    return [this.mainLu];
  }

  override getIfToShowMainLuCaptionsOnSubmit(): undefined {
    return undefined;
  }
}

/** Those of the answer, and each further one while it has fewer than two keys. */
function getLetters(answer: string, more: string): string[] {
  const letters = answer.split('');
  for (const letter of more.split('')) {
    // "na" and "nnx" give a, n, n, x: the second further "n" would be a third key. An answer with
    // three equal letters keeps all three.
    if (letters.filter((other) => other === letter).length < MOST_KEYS_PER_LETTER) letters.push(letter);
  }
  // Sorting hides the order of the answer and makes the hash input independent of the order in
  // keyStrings.
  return letters.sort();
}

/** One to three rows, the first ones longer by a key at most. */
function splitIntoRows(keys: TaskKey[]): TaskKey[][] {
  const count = keys.length <= MOST_KEYS_IN_ONE_ROW ? 1 : keys.length <= MOST_KEYS_IN_TWO_ROWS ? 2 : 3;
  let start = 0;
  return Array.from({ length: count }, (_, row) => {
    // Divides the keys left by the rows left: 31 keys give 11, then 20 / 2 = 10, then 10.
    const end = start + Math.ceil((keys.length - start) / (count - row));
    const keysOfRow = keys.slice(start, end);
    start = end;
    return keysOfRow;
  });
}

/**
 * Cuts "A*n*" into "A", hole 0, "n", hole 1. Each "*" matches alone, so two in a row are two
 * holes.
 */
function getSegments(holesString: string): SpellTaskSegment[] {
  let holeIndex = 0;
  return (holesString.match(/\*|[^*]+/g) ?? []).map((part) =>
    part === '*' ? new SpellTaskSegment({ holeIndex: holeIndex++ }) : new SpellTaskSegment({ str: part }),
  );
}
