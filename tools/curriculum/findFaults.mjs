/** @import { ContentData, LuId } from '../../client/app/curriculum/contentTypes' */

/** How the ids of lessons begin, by their kind. */
const prefixes = {
  NORMAL_LESSON: 'NORMAL_',
  STATIC_LESSON: 'STATICS_',
  CHAT_LESSON: 'CHAT_',
  CONVERSATION_LESSON: 'CONVO_',
};

/**
 * Whitespace alone doesn't count as text.
 */
const isText = (value) => typeof value === 'string' && value.trim() !== '';
/**
 * Texts without a closing mark give '', so two of them compare as equal.
 */
const lastMark = (text) => text.match(/[.?!]$/)?.[0] ?? '';
/**
 * Keeps every occurrence after the first and then merges those: a, b, a, a gives just a. An empty
 * result means that nothing stands twice.
 */
const repeated = (list) => [...new Set(list.filter((value, place) => list.indexOf(value) !== place))];
/**
 * Makes optional, single and list fields alike: null and undefined give [], one value gives a list
 * of one, and a list stays, flattened by one level.
 */
const listOf = (value) => [value ?? []].flat();
/**
 * A unit without a translation means its own id, so comparisons of meaning work for it too.
 */
const germanOf = (id, entry) => entry.translation ?? entry.translations?.[0] ?? id;

/**
 * Everything that is wrong with the built-in course, in words.
 * @param {ContentData} content
 * @returns {string[]}
 */
export function findFaults(content) {
  // The order of the parts is the order of the report, which the tests compare as an exact list.
  return [
    ...moduleFaults(content),
    ...unitFaults(content),
    ...Object.entries(content.lessons).flatMap(([id, lesson]) =>
      lessonFaults(content, id, lesson).map((fault) => `${id}: ${fault}`),
    ),
    ...orderFaults(content),
    ...collectionFaults(content),
  ];
}

/**
 * Ids and titles are checked module by module, repeated titles across the whole course.
 */
function moduleFaults({ modules, lessons }) {
  const faults = [];
  for (const [id, { title, lessonIds }] of Object.entries(modules)) {
    if (!/^[A-Z]\w*$/.test(id)) faults.push(`${id}: id`);
    if (title.length < 4 || title.length > 14) faults.push(`${id}: title "${title}"`);
    if (!lessonIds.length) faults.push(`${id}: no lessons`);
    if (repeated(lessonIds).length) faults.push(`${id}: twice ${repeated(lessonIds)}`);
  }
  // Repeats show only when all titles are seen together, hence the separate passes after the loop.
  for (const title of repeated(Object.values(modules).map((module) => module.title))) {
    faults.push(`Two modules are called "${title}"`);
  }
  for (const title of repeated(Object.values(lessons).map((lesson) => lesson.title))) {
    faults.push(`Two lessons are called "${title}"`);
  }
  return faults;
}

function unitFaults({ LUs, nonSignLUs }) {
  const faults = [];
  const units = Object.entries(LUs);
  for (const [id, entry] of units) {
    // A unit may name a single clip, a list of them, or both; the checks treat them as one list.
    const clips = [...listOf(entry.videoId), ...listOf(entry.videoIds)];
    const german = germanOf(id, entry);
    if (!clips.length) faults.push(`${id}: no clip`);
    for (const clip of clips) {
      // A clip is a name, a length in brackets and perhaps "!" with one digit. "pets_g1_ew[6s]"
      // and "a[1m5s]!2" pass; "a[100s]" fails, as bare seconds have at most two digits.
      if (!/^[A-Za-z0-9_-]+\[(\d{1,2}s|\d+m\d{1,2}s)\](!\d)?$/.test(clip)) faults.push(`${id}: clip "${clip}"`);
    }
    // The id already serves as the meaning where no translation is given, so an equal translation
    // adds nothing.
    if (entry.translation === id) faults.push(`${id}: the text repeats the id`);
    // An id that is a sentence or question needs a German text with the same closing mark, and a
    // plain word needs one without.
    if (lastMark(id) !== lastMark(german)) faults.push(`${id}: ends unlike "${german}"`);
    // \p{Lu} with the u flag also takes capitals such as Ä; a digit may begin the text as well.
    if (!/^[\p{Lu}\d]/u.test(german)) faults.push(`${id}: "${german}" begins without a capital`);
    if (entry.conceptId && !/^\w+$/.test(entry.conceptId)) faults.push(`${id}: picture "${entry.conceptId}"`);
    // Both the signs of a sentence and the signs behind its gloss words must be units of their
    // own. Object.hasOwn keeps inherited names such as "constructor" from passing.
    for (const sign of [...listOf(entry.signSequence), ...Object.values(entry.glossLUs ?? {})]) {
      if (!Object.hasOwn(LUs, sign)) faults.push(`${id}: no sign for "${sign}"`);
    }
    // Keys of an object are unique, and whole numbers come before all other keys. So a gloss "A 3
    // B" comes back as "3 A B", and "A B A" as "A B"; either differs from the gloss.
    if (entry.glossLUs && Object.keys(entry.glossLUs).join(' ') !== entry.gloss) {
      faults.push(`${id}: a word stands twice, or a number as such, in "${entry.gloss}"`);
    }
    if (entry.addGlossButtons && !fitsInTwoRows(entry.gloss.split(' '))) faults.push(`${id}: too many word buttons`);
  }
  for (const clip of repeated(units.flatMap(([, entry]) => [...listOf(entry.videoId), ...listOf(entry.videoIds)]))) {
    faults.push(`Clip ${clip} belongs to two units`);
  }
  // Units without signs take part here, since their meanings must differ from those of signs too.
  // Lower case makes "Hund" and "hund" clash, and the report shows the lowered text.
  const texts = [...units, ...Object.entries(nonSignLUs)].map(([id, entry]) => germanOf(id, entry).toLowerCase());
  for (const text of repeated(texts)) faults.push(`Two units mean "${text}"`);
  const pictures = units.flatMap(([, entry]) => listOf(entry.conceptId));
  for (const picture of repeated(pictures)) faults.push(`Two units have the picture ${picture}`);
  return faults;
}

/** The word buttons of a sentence fill two rows of 35; each takes the length of its text and 4 more. */
function fitsInTwoRows(words) {
  // Each word goes into the first row with room, in the order of the sentence. Words of 5 letters
  // take 9: three fill 27, a fourth would make 36, so it opens the second row. A word of more than
  // 31 letters fits nowhere.
  const rows = [0, 0];
  return words.every((word) => {
    const row = rows.findIndex((length) => length + word.length + 4 <= 35);
    if (row >= 0) rows[row] += word.length + 4;
    // False ends the walk at the first word that finds no row.
    return row >= 0;
  });
}

/** The units that a lesson names. */
function unitsOf(lesson) {
  // An entry of luIds may itself be a list of units, so the count and the search for repeats work
  // on the flat list.
  if (lesson.lessonType === 'NORMAL_LESSON') return lesson.luIds.flat();
  if (lesson.lessonType === 'CONVERSATION_LESSON') return lesson.convoFlow.flatMap((step) => listOf(step.lu));
  if (lesson.lessonType === 'CHAT_LESSON') {
    // A step can show a sign itself or offer signs among its options; both count as named.
    return lesson.chatFlow.flatMap((step) => [
      ...listOf(step.lu),
      ...listOf(step.options).flatMap((o) => listOf(o.luId)),
    ]);
  }
  // Every remaining kind of lesson is read as static and needs a staticFlow. Fields that an item
  // lacks vanish through listOf.
  return lesson.staticFlow.flatMap((item) =>
    [item.lu, item.lu1, item.lu2, item.mainLu, item.luOfText, item.options, item.signsToShow, item.signToShow].flatMap(
      listOf,
    ),
  );
}

/**
 * The faults come without the lesson's id, which findFaults puts before each of them.
 */
function lessonFaults({ LUs, nonSignLUs, modules }, id, lesson) {
  const faults = [];
  const { lessonType } = lesson;
  const units = unitsOf(lesson);
  // At least one character must follow the prefix, and the limit of 37 includes the prefix.
  if (!new RegExp(`^${prefixes[lessonType]}[A-Za-z0-9_]+$`).test(id) || id.length > 37) faults.push('id');
  if (!isText(lesson.title) || lesson.title.length < 4 || lesson.title.length > 39)
    faults.push(`title "${lesson.title}"`);
  if (!Object.values(modules).some((module) => module.lessonIds.includes(id))) faults.push('stands in no module');
  for (const unit of units) {
    // A lesson may name units with or without signs, so a name is unknown only if both lists lack
    // it.
    if (!Object.hasOwn(LUs, unit) && !Object.hasOwn(nonSignLUs, unit)) faults.push(`no unit "${unit}"`);
  }
  if (lessonType === 'NORMAL_LESSON') {
    if (units.length < 4 || units.length > 10) faults.push(`${units.length} units`);
    for (const unit of repeated(units)) faults.push(`"${unit}" twice`);
  }
  if (lessonType === 'CONVERSATION_LESSON') faults.push(...conversationFaults(lesson.convoFlow));
  if (lessonType === 'CHAT_LESSON') faults.push(...chatFaults(lesson.chatFlow));
  if (lessonType === 'STATIC_LESSON') faults.push(...staticFaults(lesson.staticFlow, LUs));
  return faults;
}

/**
 * Needs at least one step, as the first is read without a check. Every line must have both its
 * clip and its unit.
 */
function conversationFaults(steps) {
  const faults = [];
  if (steps.length < 4 || steps.length > 10) faults.push(`${steps.length} lines`);
  if (steps[0].who !== 'OTHER_PERSON') faults.push('the learner begins');
  for (const { videoId, lu } of steps) if (!videoId || !lu) faults.push(`a line without clip: ${lu}`);
  return faults;
}

/**
 * Walks the steps once from the front, noting which places the steps so far lead to. A step is
 * judged when the walk comes to it, so only marks set before then count.
 */
function chatFaults(steps) {
  const faults = [];
  if (steps[0].who !== 'OTHER_PERSON') faults.push('the learner begins');
  // Places count from 1, and the chat starts at the first.
  const reached = new Set([1]);
  steps.forEach((step, index) => {
    const place = index + 1;
    if (!reached.has(place)) faults.push(`step ${place} is never reached`);
    // Exactly one of the three must be filled: none leaves the step empty, two make it ambiguous.
    if ([step.text, step.options, step.lu].filter(Boolean).length !== 1)
      faults.push(`step ${place}: text, options or sign`);
    const texts = listOf(step.options).map((option) => option.text);
    if (repeated(texts).length) faults.push(`step ${place}: two options are the same`);
    // With options each one decides where the chat goes on; otherwise the step itself does.
    for (const { jumpsAhead } of step.options ?? [step]) {
      // null leads nowhere, while a missing value or 0 means the next step. From step 1, a jump of
      // 9 leads to step 10.
      const next = jumpsAhead === null ? null : place + (jumpsAhead || 1);
      if (next && next <= steps.length) reached.add(next);
      else if (next && (step.options || jumpsAhead)) faults.push(`step ${place} leads beyond the end`);
    }
  });
  return faults;
}

function staticFaults(items, LUs) {
  const faults = [];
  if (items.length < 4) faults.push(`${items.length} items`);
  // A picture can come from the unit's own concept or from its membership in a picture task group.
  const hasPicture = (id) => LUs[id]?.conceptId || LUs[id]?.imageTaskGroup || LUs[id]?.matchTaskGroup;
  for (const item of items) {
    const answers = listOf(item.customQuestionAnswer);
    const texts = listOf(item.textOptionRows).flat();
    if (answers.some((text) => !texts.includes(text))) faults.push(`"${answers}" is not among the options`);
    if (repeated(texts).length) faults.push(`two options "${repeated(texts)}"`);
    // Items without a main unit get an empty one, so reading its fields below doesn't throw.
    const unit = LUs[item.mainLu] ?? {};
    if (item.holesString) {
      // The stars in holesString mark, place by place, the letters to fill in: "Hund" with "H**d"
      // asks for "un". Both strings must therefore line up from the first character.
      const answer = [...germanOf(item.mainLu, unit)].filter((_, place) => item.holesString[place] === '*').join('');
      if (answer !== item.correctAnswer) faults.push(`"${item.correctAnswer}" does not fill ${item.holesString}`);
    }
    if (item.taskType === 'SEE_TEXT_SENTENCE_SPECIFY_SIGN_SEQUENCE') {
      // The learner rebuilds the gloss from the buttons, so each of its words needs one; further
      // buttons are allowed.
      const missing = unit.gloss.split(' ').filter((word) => !texts.includes(word));
      if (missing.length) faults.push(`no button for ${missing}`);
    }
    for (const id of [item.lu1, item.lu2, item.options].flatMap(listOf)) {
      if (!hasPicture(id)) faults.push(`"${id}" has no picture`);
    }
    if (item.typeOfThing === 'LESSON_INFO_SCREEN' && !isText(item.headlineText))
      faults.push('an info screen has no headline');
  }
  return faults;
}

/** A sentence comes only after its signs. */
function orderFaults({ LUs, lessons, modules }) {
  const faults = [];
  // Grows along the course, in the order of the modules and of the lessons within each, so it
  // holds what a learner has met so far.
  const taught = new Set();
  for (const lessonId of Object.values(modules).flatMap((module) => module.lessonIds)) {
    const lesson = lessons[lessonId];
    if (!lesson) faults.push(`No lesson ${lessonId}`);
    else {
      for (const id of unitsOf(lesson)) {
        // Units without a sign sequence miss nothing. Signs taught earlier in the same lesson
        // count, because each unit is added after its own check.
        const missing = listOf(LUs[id]?.signSequence).filter((sign) => !taught.has(sign));
        if (missing.length) faults.push(`${lessonId}: "${id}" comes before ${missing.join(', ')}`);
        // Learners can't take such a lesson, so its units don't count as taught. Its own sentences
        // are still checked.
        if (!lesson.notAvailable) taught.add(id);
      }
    }
  }
  return faults;
}

/**
 * Collections hold signs only: a unit from nonSignLUs is reported as unknown here.
 */
function collectionFaults({ collections, LUs }) {
  const faults = [];
  const ids = Object.keys(collections);
  for (const [id, { title, lus, related }] of Object.entries(collections)) {
    const unknown = lus.filter((lu) => !Object.hasOwn(LUs, lu));
    if (unknown.length) faults.push(`${id}: no unit ${unknown.join('; ')}`);
    if (repeated(lus).length) faults.push(`${id}: twice ${repeated(lus).join('; ')}`);
    if (lus.length < 7 || lus.length > 65) faults.push(`${id}: ${lus.length} units`);
    if (title.length < 5 || title.length > 21) faults.push(`${id}: title "${title}"`);
    if (!/^[A-Z]\w*$/.test(id)) faults.push(`${id}: id`);
    // Each collection points to exactly two others, which must exist and can't be itself.
    if (related.length !== 2 || related.includes(id) || related.some((other) => !ids.includes(other))) {
      faults.push(`${id}: related ${related.join()}`);
    }
  }
  return faults;
}
