/*
 * Walks the entries in lesson order and attaches a unit's handwritten info screens to the first
 * entry that introduces or asks for it. The same screens are also gathered, in that order, in the
 * list shared through `varObj`.
 */
import { createInfoScreen } from '@/course/createInfoScreen';
import { leaveOutUnreadable } from '@/course/leaveOutUnreadable';
import { toArray } from '@/course/toArray';
import type { InfoScreenEntry } from '@/curriculum/contentTypes';
import { getHandcraftedValues } from './getHandcraftedValues';
import type { LessonVarObj } from './LessonVarObj';

/** The info screens of a unit follow the first time that it is shown. */
export function addInfoScreensToEntryArr(varObj: LessonVarObj): void {
  const { lesson, infoScreens } = varObj;
  const done = new Set();
  for (const entry of varObj.entryArr) {
    const unit = entry.isInstruction ? entry.learnLu : entry.taskLu;
    // A unit counts as done even when it has no screens, so its values are looked up once.
    if (!unit || done.has(unit)) continue;
    done.add(unit);
    const values = getHandcraftedValues(lesson, unit);
    const items = [
      ...(toArray<InfoScreenEntry>(values.infoScreens) ?? []),
      ...(toArray<InfoScreenEntry>(values.infoScreen) ?? []),
    ];
    if (!items.length) continue;
    // An item that yields nothing becomes an empty array and vanishes, while the others keep their
    // order.
    entry.infoScreens = items.flatMap(
      (item) => leaveOutUnreadable(lesson, `infoScreen, ${unit.id}`, () => createInfoScreen(item)) ?? [],
    );
    infoScreens.push(...entry.infoScreens);
  }
}
