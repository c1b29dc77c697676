/*
 * Checks the real course with findFaults, then proves that the checks work by spoiling the course
 * in one place at a time. Each case gives a name, a function that changes a course, and the exact
 * faults expected from it. The expectations quote real ids and clips, so editing those units or
 * lessons can require changes here.
 */
import { expect, test } from 'vitest';
import { contentData } from '../../client/app/curriculum/contentData';
import { findFaults } from './findFaults.mjs';

test('the built-in course has no faults', () => {
  expect(findFaults(contentData)).toEqual([]);
});

test.each([
  [
    'a lesson that stands twice in a module',
    (course) => course.modules.Numbers.lessonIds.push('NORMAL_One_to_five'),
    ['Numbers: twice NORMAL_One_to_five'],
  ],
  [
    'a unit that does not exist',
    (course) => course.lessons.NORMAL_Pets.luIds.push('Dragon'),
    ['NORMAL_Pets: no unit "Dragon"'],
  ],
  [
    'a sentence before its signs',
    (course) => course.lessons.NORMAL_How_are_you.luIds.push('I have a dog.'),
    ['NORMAL_How_are_you: "I have a dog." comes before Dog, Have'],
  ],
  [
    'a clip of two units',
    (course) => Object.assign(course.LUs.Dog, { videoId: course.LUs.Cat.videoId }),
    ['Clip pets_g1_ew[6s] belongs to two units'],
  ],
  [
    'two units with one meaning',
    (course) => Object.assign(course.LUs.Cat, { translation: 'Hund' }),
    ['Two units mean "hund"'],
  ],
  [
    'a chat that jumps over a step and beyond its end',
    (course) => Object.assign(course.lessons.CHAT_Fingerspelling.chatFlow[0], { jumpsAhead: 9 }),
    ['CHAT_Fingerspelling: step 1 leads beyond the end', 'CHAT_Fingerspelling: step 2 is never reached'],
  ],
])('%s is found', (_, spoil, faults) => {
  // The spoiling functions change nested objects in place; a deep copy keeps one case from leaking
  // into the next.
  const course = structuredClone(contentData);
  spoil(course);
  // Comparing the whole list also catches side effects, such as a change that sets off a second
  // check.
  expect(findFaults(course)).toEqual(faults);
});
