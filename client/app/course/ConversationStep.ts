/*
 * Turns a content entry, with any stored progress mixed in, into a step that knows who speaks,
 * what can be said and what to show now. A step has either one line or a list of options; picking
 * an option makes `getLU` and `getVideoId` answer for the chosen unit. The `whetherTimeToShow`
 * methods derive the present phase from that choice, the time the sign was seen and `gState`, so
 * nothing stores the phase itself.
 */
import { gState } from '@/core/gState';
import { isDevMode } from '@/core/isDevMode';
import { settings } from '@/core/settings';
import type { ConversationStepEntry, LuId, VideoId } from '@/curriculum/contentTypes';
import type { TaskResponse } from '@/tasks/TaskResponse';
import { copyPresent } from './copyPresent';
import { ensureDateClass } from './ensureDateClass';
import { ensureObjectClass } from './ensureObjectClass';
import { getLU } from './getLU';
import { getLUFromVideoId } from './getLUFromVideoId';
import type { LanguageUnit } from './LanguageUnit';

/** What a step keeps beside its content when a lesson history stores it. */
interface StoredProgress {
  /**
   * A string once the history has been through JSON; `ensureDateClass` deals with both forms.
   */
  whenUserSawSign?: Date | string;
  taskResponse?: object;
  luIdOfChosenOption?: LuId;
}

/** One line of a filmed conversation, together with how far the learner is with it. */
export class ConversationStep {
  isSaidByUser?: boolean;
  isSaidByOtherPerson?: boolean;
  /** The line, or else the lines to choose from. */
  luId?: LuId;
  luOptions?: LuId[];
  idOfLuThatMustBeShownFirst?: LuId;
  videoId?: VideoId;
  videoIds?: VideoId[];
  indexInFlow: number;
  whenUserSawSign?: Date;
  taskResponse?: TaskResponse;
  luIdOfChosenOption?: LuId;
  userHasPressedContinueButton?: boolean;
  objectType = 'ConversationStep' as const;

  constructor(entry: ConversationStepEntry & StoredProgress) {
    // Runs before any field is set, so a list in the place of a single value, or the reverse,
    // stops the build at once.
    checkLists(entry);
    this.takeSpeaker(entry);

    const luId = getLuIdOf(entry);
    const luOptions = entry.luIdsOfOptions || entry.luOptions;
    // A line wins over options: if an entry has both, the options are not kept.
    if (luId) this.luId = luId;
    else if (luOptions) this.luOptions = luOptions;
    else throw new Error('566533d715');

    copyPresent(this, entry, 'idOfLuThatMustBeShownFirst', 'luIdOfChosenOption');
    // Only one of the two is taken. With a `videoId` present, `videoIds` is ignored.
    copyPresent(this, entry, entry.videoId ? 'videoId' : 'videoIds');
    // Tested by type because 0 is a valid index.
    if (typeof entry.indexInFlow !== 'number') throw new Error('d077ba0e05');
    this.indexInFlow = entry.indexInFlow;
    if (isDevMode && settings.signLanguage === 'Norwegian_Sign_Language' && !this.videoId && !this.videoIds) {
      console.log('Video-id not specified for conversation-step', this);
    }

    if (entry.whenUserSawSign) this.whenUserSawSign = ensureDateClass(entry.whenUserSawSign);
    const taskResponse = ensureObjectClass<TaskResponse>(entry.taskResponse);
    if (taskResponse) this.taskResponse = taskResponse;
  }

  private takeSpeaker({ who, isSaidByUser, isSaidByOtherPerson }: ConversationStepEntry): void {
    // The two flags count only when `who` is missing. Any other value of `who` throws, even with a
    // flag set.
    if (who === 'USER' || (!who && isSaidByUser)) this.isSaidByUser = true;
    else if (who === 'OTHER_PERSON' || (!who && isSaidByOtherPerson)) this.isSaidByOtherPerson = true;
    else throw new Error('4b205a5635');
  }

  getVideoIds(): VideoId[] {
    if (this.videoId) return [this.videoId];
    // Without videos of its own the step falls back on those of its units; a unit that has none
    // adds nothing to the list.
    return this.videoIds ?? this.getLUs().flatMap((unit) => unit.getVideoId() ?? []);
  }

  getLUs(): LanguageUnit[] {
    const ids = this.luId ? [this.luId] : this.luOptions;
    if (!ids) {
      console.log(this);
      throw new Error('15c7df6452');
    }
    return ids.map((id) => {
      if (!id) throw new Error('e4ab2af710');
      return findLU(id, `Didn't find lu with ID ${id}`);
    });
  }

  userPressedContinueButton(): void {
    this.userHasPressedContinueButton = true;
  }

  whetherUserHasPressedContinueButton() {
    return this.userHasPressedContinueButton;
  }

  userPickedOption(unit: LanguageUnit): void {
    if (unit?.objectType !== 'LanguageUnit') throw new Error('902db31ce8');
    // From here on `whetherTimeToShowOptions` is false and `getLU` returns this unit.
    this.luIdOfChosenOption = unit.getId();
  }

  userSawSign(): void {
    // Also ends the task phase, since `whetherTimeToShowTask` requires that the sign has not been
    // seen.
    this.whenUserSawSign = new Date(Date.now());
  }

  userRespondedToTask(response: TaskResponse): void {
    if (response?.objectType !== 'TaskResponse') throw new Error('04ee773030');
    this.taskResponse = response;
  }

  getTaskResponse() {
    return this.taskResponse;
  }

  getIndexInFlow(): number {
    return this.indexInFlow;
  }

  getLanguageUnitId(): LuId | undefined {
    return this.luId || this.luIdOfChosenOption;
  }

  /** What the step says now: its line, or the one that was chosen. */
  getLU(): LanguageUnit {
    // A single option needs no choice: with one entry in `luOptions` that entry is the line, while
    // with two and nothing chosen `getLU` throws.
    const onlyOption = this.luOptions?.length === 1 ? this.luOptions[0] : undefined;
    const id = this.getLanguageUnitId() || onlyOption;
    if (!id) throw new Error('33eae63244');
    return findLU(id, `5bdbbe665c, ${id}`);
  }

  getVideoId(): VideoId | undefined {
    // Looked up first, so a step that still waits for a choice throws even if it has a `videoId`.
    const unit = this.getLU();
    if (this.videoId) return this.videoId;
    if (!this.videoIds) return unit.getVideoId();
    // The videos belong to different options, so the first one that the current unit knows as its
    // own is taken.
    const videoId = this.videoIds.find((candidate) => unit.getIfVideoIdIsAmongVideoIds(candidate));
    if (!videoId) throw new Error(`e79f187938, ${unit.getId()}`);
    return videoId;
  }

  whetherSignHasBeenSeenByUser(): boolean {
    return !!this.whenUserSawSign;
  }

  getIfSaidByUser() {
    return this.isSaidByUser;
  }

  getIfSaidByOtherPerson() {
    return this.isSaidByOtherPerson;
  }

  getIdOfLuThatMustBeShownFirst() {
    return this.idOfLuThatMustBeShownFirst;
  }

  getOptions(): LanguageUnit[] | null {
    if (!this.luOptions) return null;
    return this.luOptions.map((id) => findLU(id, `Didn't find lu with id ${id} in ConversationStep`));
  }

  whetherTimeToShowOptions(): boolean {
    // One option is shown as a plain line, so a choice takes at least two.
    return !!this.luOptions && !this.luIdOfChosenOption && this.luOptions.length > 1;
  }

  /** A chosen sentence is first signed by the learner, sign by sign. */
  whetherTimeToShowTask(): boolean {
    // The order matters: `getLU` comes last, when an option is known to be chosen, and so can't
    // throw for want of a choice. A unit without a sign sequence has no task.
    return (
      !this.whetherSignHasBeenSeenByUser() &&
      !!this.isSaidByUser &&
      !!this.luIdOfChosenOption &&
      !gState.leftRecentlyAnsweredTaskInConversation &&
      !!this.getLU().getSignSequence()
    );
  }

  whetherTimeToShowThingBeingSaid(): boolean {
    return !this.whetherTimeToShowOptions() && !this.whetherTimeToShowTask();
  }

  isLastStepBeingShown(): boolean {
    if (!gState.activeConversationSteps) throw new Error('c9d51e156f');
    // Compares by identity, so an equal copy of the last step doesn't count.
    return gState.activeConversationSteps.at(-1) === this;
  }
}

function checkLists({ luOptions, lu, videoIds, videoId }: ConversationStepEntry): void {
  if (luOptions && !Array.isArray(luOptions)) throw new Error('8af8b43bc7');
  if (Array.isArray(lu)) throw new Error('5a38c992e5');
  if (videoIds && !Array.isArray(videoIds)) throw new Error('0bc31a7cd4');
  if (Array.isArray(videoId)) throw new Error('c1c20ba66a');
}

/** The unit that owns the clip says more surely what is signed than the written one. */
function getLuIdOf({ luId, lu, videoId }: ConversationStepEntry): LuId | undefined {
  // The clip's owner replaces a written id but never supplies a missing one: without `luId` or
  // `lu` the result is undefined, and the constructor turns to the options. If no unit owns the
  // clip, the written id stands.
  const written = luId || lu;
  const owner = written && videoId ? getLUFromVideoId(videoId) : undefined;
  return owner?.getId() ?? written;
}

function findLU(id: LuId, message: string): LanguageUnit {
  const unit = getLU(id);
  if (!unit) throw new Error(message);
  return unit;
}
