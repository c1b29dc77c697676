import type { LanguageUnit } from '@/course/LanguageUnit';
import type { Lesson } from '@/course/Lesson';
import type { HandcraftedUnitData } from '@/curriculum/contentTypes';

/** What teachers wrote for a unit of a lesson. */
export function getHandcraftedValues(lesson: Lesson, unit: LanguageUnit): HandcraftedUnitData {
  const stuff = lesson.getHandcraftedStuff() ?? {};
  return (Object.hasOwn(stuff, unit.id) && stuff[unit.id]) || {};
}
