/*
 * Splits the lessons of a course into those it shows and those it leaves out, tallies version tags
 * for both groups and returns the counts as lines of text. Membership in the course's own lesson
 * list decides the group. Without a course the text is empty.
 */
import { gState } from '@/core/gState';
import type { Course } from './Course';

/** Which lessons the course shows and which it leaves out, by version tag, for the developer console. */
export function getCourseSummary(course: Course | null = gState.course): string {
  if (!course) return '';
  course.calculateStuffMaybe();
  const included = new Set(course.getLessons());
  const tallies = { included: new Map<string, number>(), excluded: new Map<string, number>() };
  for (const lesson of course.lessonSet_all) {
    const tally = included.has(lesson) ? tallies.included : tallies.excluded;
    // Tags of the lesson and of its module both count, so a tag that stands on both adds 2 for
    // that one lesson.
    for (const tag of [...(lesson.versionTags ?? []), ...(lesson.module.getVersionTags() ?? [])]) {
      tally.set(tag, (tally.get(tag) ?? 0) + 1);
    }
  }
  const lines = [`${included.size} lessons included`, `${course.lessonSet_all.size - included.size} lessons excluded`];
  for (const tag of new Set([...tallies.included.keys(), ...tallies.excluded.keys()])) {
    const [inCount, exCount] = [tallies.included.get(tag), tallies.excluded.get(tag)];
    if (inCount) lines.push(`✅ ${inCount} included with version-tag ${tag}`);
    if (exCount) lines.push(`🗑️ ${exCount} excluded with version-tag ${tag}`);
  }
  return lines.join('\n');
}
