/*
 * Compares typed text with the developer commands and runs what fits. Five routes are tried one
 * after another, and one match does not rule out the others: a page name, a normalised command, an
 * exact one, a lesson prefix and a dump suffix. Commands wrapped in "later" act half a second
 * afterwards, the others at once.
 */
import { notify } from '@/core/notify';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { setFlashMessage } from '@/core/setFlashMessage';
import { settings } from '@/core/settings';
import { getLesson } from '@/course/getLesson';
import { enterLesson } from '@/engine/enterLesson';
import { goPage } from '@/navigation/goPage';
import { getPageNameCaseInsensitive } from '@/navigation/pageRegistry';
import { alert } from '@/platform/alert';
import { normalizeDevCommand } from './normalizeDevCommand';

declare module '@/core/registry' {
  interface Registry {
    hasAlertedCodeDate: boolean;
    /** For hooks to add. */
    changeLanguage: (language: string) => void;
  }
}

const DELAY_MS = 500;
const LESSON = 'lesson ';
const DUMP = '!!';

/**
 * The wrapped functions look into the registry when the timer fires, not when the tables are
 * built, so they find whatever stands there by then.
 */
const later = (command: () => void) => () => void setTimeout(command, DELAY_MS);
const reset = later(() => registry.hardReset!());
const openTestPage = () => openPage('TestOnboadingPage');
const leafThrough = async (kind?: 'SPECIAL') => (await import('./runPageCarousel')).runPageCarousel(kind);

/** By their normalised texts. */
const commands = new Map<string, () => void>([
  ['darkeasteregg', reset],
  ['dofullreset', reset],
  ['dohardreset', reset],
  ['welcomealgo', later(() => registry.welcomeAlgo!())],
  ['algofromhere', later(() => registry.algo!())],
  ['nextpage', later(() => registry.goToNextPageTesting!())],
  ['throwerror', throwTestError],
  ['testonboarding', openTestPage],
  ['onboardingtest', openTestPage],
  ['teststuff', openTestPage],
  ['imdev', becomeDevUser],
]);

/** Those that count as they were typed, but for capitals. */
const exactCommands = new Map<string, () => void>([
  ['throwwarning', () => report('Test-warning from dictionary :)')],
  ['speak english', () => registry.changeLanguage?.('English')],
  ['speak norwegian', () => registry.changeLanguage?.('Norwegian')],
  ['codedate', showCodeDate],
  ['page carusel', leafThrough],
  ['page carousel', leafThrough],
  ['special carusel', () => leafThrough('SPECIAL')],
  ['special carousel', () => leafThrough('SPECIAL')],
]);

/** What is typed into a search field may be meant for the developer tools. */
export function runSearchWordCommands(text: string): void {
  const lower = text.toLowerCase();
  later(() => openPage(text))();
  // "Do Full-Reset!" becomes "dofullreset" here. "throw error" leaves the function at this point,
  // so the routes below are not tried for it.
  commands.get(normalizeDevCommand(text))?.();
  exactCommands.get(lower)?.();
  // "LESSON normal_things" passes on "normal_things". "lessons" does not fit, as the prefix ends
  // in a space.
  if (lower.startsWith(LESSON)) enterLessonSoon(lower.slice(LESSON.length));
  // "gstate!!" asks for the field "gstate".
  if (text.endsWith(DUMP)) import('./showFields').then(({ showFields }) => showFields(text.slice(0, -DUMP.length)));
}

function openPage(text: string): void {
  const page = getPageNameCaseInsensitive(text);
  if (page) goPage(page);
}

function throwTestError(): never {
  throw new Error('Test-error from dictionary :)');
}

function becomeDevUser(): void {
  // The override comes before the notice, so that listeners already meet a developer user.
  registry.devUserOverride = true;
  setFlashMessage('Hello 👨‍💻', 2500, true);
  notify('ALL_FIELDS');
}

function showCodeDate(): void {
  if (registry.hasAlertedCodeDate) return;
  // Raised before the alert opens, so that the same text coming in again meanwhile shows no second
  // one.
  registry.hasAlertedCodeDate = true;
  alert(settings.codeDate);
}

function enterLessonSoon(id: string): void {
  // An empty id or one without a lesson ends here, and no timer is set.
  const lesson = id && getLesson(id);
  if (lesson) later(() => enterLesson(lesson))();
}
