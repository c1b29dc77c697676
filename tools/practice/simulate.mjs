/*
 * Prints how well simulated learners keep their signs under each way of picking, and throws if the
 * app's practice doesn't clearly beat random picks. The learner module is bundled in memory first;
 * then simulate runs ten learners for each choice, prints a row and returns the figures that the
 * closing text and the final check use.
 */
import { fileURLToPath } from 'node:url';
import { build } from 'vite';
import config from '../../vitest.config.mjs';

/** Shows what practice does for a learner who forgets, beside two simpler ways to pick the signs. */
const LEARNERS = 10;
const SHOWN_DAYS = [1, 10, 20, 30, 40, 50, 60];

const { choices, mean, practiseFor60Days } = await loadLearner();
const percent = (share) => `${Math.round(100 * share)} %`.padStart(6);

console.log(`Signs still known on day      ${SHOWN_DAYS.map((day) => String(day).padStart(6)).join('')}`);
/**
 * Each call prints its row as it finishes, so the heading has to come before this line.
 */
const results = Object.fromEntries(Object.keys(choices).map((choice) => [choice, simulate(choice)]));
const { practice, random } = results;
console.log(`
Of the signs that are rather forgotten than known, an evening's practice asks for${percent(practice.pickedOfForgotten)},
of those as good as certain for${percent(practice.pickedOfFresh)}.
No sign waits longer than ${practice.longestWait} days (at random: ${random.longestWait}).
Sessions that repeat an earlier one: ${practice.repeatedSessions}.`);

/**
 * Practice must leave over ten percentage points more signs known, ask for forgotten signs more
 * than twice as often as for fresh ones, have a shorter longest wait, and never repeat a session.
 */
const isGood =
  practice.knownAtEnd > random.knownAtEnd + 0.1 &&
  practice.pickedOfForgotten > 2 * practice.pickedOfFresh &&
  practice.longestWait < random.longestWait &&
  !practice.repeatedSessions;
if (!isGood) throw new Error('Practice is no better than chance');

function simulate(choice) {
  // Every choice gets the same seeds, 1, 1001 and so on to 9001, so the choices are compared on
  // equal terms.
  const learners = Array.from({ length: LEARNERS }, (_, i) => practiseFor60Days(choice, 1 + 1000 * i));
  const days = learners.flat();
  const signs = days.flatMap((day) => day.signs);
  // Each sign counts once for each learner and day, so this is the chance that such a sign is
  // asked for that evening.
  const getPickedShare = (isMeant) => mean(signs.filter(isMeant).map((sign) => Number(sign.isPicked)));
  const knownOn = (day) => mean(learners.map((learner) => learner[day - 1].known));
  console.log(choice.padEnd(30) + SHOWN_DAYS.map((day) => percent(knownOn(day))).join(''));
  return {
    knownAtEnd: knownOn(60),
    pickedOfForgotten: getPickedShare((sign) => sign.recall < 0.5),
    pickedOfFresh: getPickedShare((sign) => sign.recall > 0.95),
    longestWait: Math.round(Math.max(...days.map((day) => day.longestWait))),
    repeatedSessions: learners.reduce((sum, own) => sum + own.length - new Set(own.map((day) => day.session)).size, 0),
  };
}

/** Node alone can't read the app's TypeScript. */
async function loadLearner() {
  // A data: module can't resolve relative paths or package names, so all dependencies have to be
  // bundled into the one text that is imported below.
  const { output } = await build({
    configFile: false,
    logLevel: 'error',
    resolve: config.resolve,
    ssr: { noExternal: true },
    build: { ssr: fileURLToPath(new URL('forgettingLearner.mjs', import.meta.url)), write: false },
  });
  return import(`data:text/javascript;base64,${Buffer.from(output[0].code).toString('base64')}`);
}
