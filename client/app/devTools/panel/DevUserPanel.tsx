/*
 * Draws the developers' panel: rows of small buttons, boxes for inspecting the course, the reason
 * why the panel is available, and the experiments with their variants. The button tables at the
 * top hold actions that close the panel, while `buttons()` adds those that keep it open. Switches
 * and boxes change plain fields on the panel or the registry, and `toggle` then redraws the panel.
 * The printout of log parameters is also put on the registry, so code elsewhere can call it
 * without importing the panel.
 */
import type { ReactNode } from 'react';
import { abParams } from '@/core/abParams';
import { androidContentHeight } from '@/core/androidContentHeight';
import { getLogStrParams } from '@/core/getLogStrParams';
import { gState } from '@/core/gState';
import { isDevUser } from '@/core/isDevUser';
import { isOnDevServer } from '@/core/mayUseDevTools';
import { registry } from '@/core/registry';
import { SubComponent } from '@/core/SubComponent';
import { settings } from '@/core/settings';
import { getCourse } from '@/course/getCourse';
import type { Module } from '@/course/Module';
import { openStoreRating } from '@/engine/openStoreRating';
import { goPage } from '@/navigation/goPage';
import { alert } from '@/platform/alert';
import { Div } from '@/view/Div';
import { autoplay, isAutoplaying } from '../harness/autoplay';
import { ConsoleView } from '../inspector/ConsoleView';
import { hideToken, toDevJson } from '../toDevJson';
import { DevMiniButton } from './DevMiniButton';
import { playAllRegisteredPages, playOnboardingFlowPages } from './playThroughPageSet';
import { resetAbOnboarding } from './resetAbOnboarding';

declare module '@/core/registry' {
  interface Registry {
    getLogStrParamsPrintout: typeof getLogStrParamsPrintout;
  }
}

/**
 * Milliseconds per page for the carousels: the slow one shows each page four times as long as the
 * fast one.
 */
const SLOW_MS = 4000;
const FAST_MS = 1000;
/**
 * `resetAbOnboarding` holds the same lesson id in a constant of its own, so a change of id has to
 * be made in both places.
 */
const ICONIC_SIGNS = 'STATICS_This_looks_like_2';

/** What was going on, as reports have it. */
export const getLogStrParamsPrintout = (): string =>
  hideToken(
    Object.entries(getLogStrParams())
      .map(([name, text]) => `=== ${name} ===\n\n${text}\n\n\n`)
      .join(''),
  );
registry.getLogStrParamsPrintout = getLogStrParamsPrintout;

/**
 * The text is also the React key of the button, so no two buttons in the panel may share one.
 */
type ButtonRow = [text: string, onPress: () => unknown];

/** These leave the panel: what they do shows on the page. */
const leavingButtons: ButtonRow[] = [
  ['DataPage', () => goPage('DataPage')],
  ['LogPage', () => goPage('LogPage')],
  ['WelcomePage', () => goPage('WelcomePage')],
];

/**
 * These close the panel too, before they start. Without `plow` or `startFrom`, the option is
 * simply absent from what `autoplay` receives.
 */
const playingButtons: ButtonRow[] = [
  ['Onboarding-list', () => alert(abParams.onboarding.flow.join('\n'))],
  ['Pages (slow)', () => playAllRegisteredPages(SLOW_MS)],
  ['Pages (fast)', () => playAllRegisteredPages(FAST_MS)],
  ['Do lessons! 🤘 (plow ➡️)', () => autoplay({ withSignImages: true, plow: true })],
  ['Do lessons! 🤘 (spontaneous 🤪)', () => autoplay({ withSignImages: true })],
  ['Start onboarding! 🤘 (plow ➡️)', () => autoplay({ withSignImages: true, plow: true, startFrom: 'WelcomePage' })],
  ['Start onboarding! 🤘 (spontaneous 🤪)', () => autoplay({ withSignImages: true, startFrom: 'WelcomePage' })],
  ['Onboarding-pages (slow)', () => playOnboardingFlowPages(SLOW_MS)],
  ['Onboarding-pages (fast)', () => playOnboardingFlowPages(FAST_MS)],
];

/** What developers want at hand on every page. */
export class DevUserPanel extends SubComponent {
  /**
   * Plain fields and not React state: setting one changes nothing on screen until something
   * redraws the panel, which is why changes go through `toggle`.
   */
  hide = false;
  showCurriculumBox = false;
  show1stModuleBox = false;

  /** Changes something and shows it. */
  toggle = (change: () => void) => () => {
    // The change has to come first, as the redraw reads the fields as they are by then.
    change();
    this.forceUpdate();
  };

  override render() {
    // Besides a press that hides it, a running autoplay keeps the panel off the screen.
    if (this.hide || isAutoplaying()) return null;
    // Made anew on each render, for a press on the panel's inner box. The panel stays mounted and
    // draws nothing from then on.
    const hide = this.toggle(() => {
      this.hide = true;
    });
    return (
      <Div heightNum={androidContentHeight() * 0.7} makeScrollable makeScreenWidth borderRadiusTopCW={16}>
        <Div onPress={hide} label="DevUserPanel" putContentCenter paddingCW={12}>
          {this.showCurriculumBox && <ConsoleView value={getCourse()} clickToOpen />}
          {this.show1stModuleBox && <FirstModule module={getCourse().getModules()[0]!} />}
          <Div text={getReason()} fontSizeFS={10.5} marginVerticalCW={8} />
          <Div flexDirection flexWrap putContentCenter>
            {this.buttons()}
          </Div>
          <Experiments />
          <Div text={settings.codeDate} makeBoldest fontSizeFS={10} marginTopCW={8} />
        </Div>
      </Div>
    );
  }

  buttons(): ReactNode {
    // `onPress` is handed on as it is, so an action whose result shows in the panel must be
    // wrapped in `toggle` by its caller.
    const stays = (text: string, onPress: () => unknown) => (
      <DevMiniButton key={text} text={text} onPress={onPress} keepPanelOpen />
    );
    // Takes a whole row, so the button tables can be mapped straight through it.
    const leaves = ([text, onPress]: ButtonRow) => <DevMiniButton key={text} text={text} onPress={onPress} />;
    // The label is worked out on each render from the registry, so it also shows a value set
    // elsewhere before that render.
    const switches = (name: string, field: 'loadUpdates' | 'devBoxLayer') =>
      stays(
        `${name} ${registry[field] ? '🟢' : '🔘'}`,
        this.toggle(() => {
          // A field that was never set counts as off, and the first press makes it true.
          registry[field] = !registry[field];
        }),
      );
    const box = (text: string, field: 'showCurriculumBox' | 'show1stModuleBox') =>
      stays(
        text,
        this.toggle(() => {
          // Either box can be open without the other, since each has its own field.
          this[field] = !this[field];
        }),
      );
    // The buttons appear in the order of this list.
    return [
      stays('AB-reset', resetAbOnboarding),
      stays('Dev-str', () => alert(getLogStrParamsPrintout())),
      ...leavingButtons.map(leaves),
      box('Toggle curriculum-box', 'showCurriculumBox'),
      box('Toggle 1st-module-box', 'show1stModuleBox'),
      ...playingButtons.map(leaves),
      stays('Rate-URL', () => openStoreRating('BY-URL')),
      stays('Rate-lib', () => openStoreRating('BY-THIRD-LIB')),
      stays('Notifications', () => alert(toDevJson(gState.statsObject?.getFutureNotifications()))),
      switches('Load-updates', 'loadUpdates'),
      switches('Dev-div-layer', 'devBoxLayer'),
    ];
  }
}

function getReason(): string {
  // Used only when there is no email or the user isn't a developer. A developer with an email sees
  // that email as the reason, even on the dev-server.
  const place = isOnDevServer() ? "you're on the dev-server" : 'this is on localhost';
  return `Dev-panel available, since ${gState.userEmail && isDevUser() ? `you're dev-user ${gState.userEmail}` : place}`;
}

function FirstModule({ module }: { module: Module }) {
  const lessons = module.getLessons();
  // `findIndex` gives -1 for a lesson that isn't there, which becomes 0 and reads as "not there".
  // Index 4 becomes 5 and reads as "nr 5".
  const place = lessons.findIndex((lesson) => lesson.getId() === ICONIC_SIGNS) + 1;
  const facts = {
    'Curr-Dec24': settings.ab['Curr-Dec24'],
    'Inconic lesson is..': place ? `nr ${place}` : 'not there',
    'Chat-lesson count': lessons.filter((lesson) => lesson.isChatLesson()).length,
  };
  return (
    <>
      <ConsoleView value={module} clickToOpen />
      <ConsoleView value={lessons} clickToOpen />
      <ConsoleView value={facts} />
    </>
  );
}

function Experiments() {
  // The list may be missing from the registry; as an empty one, it draws no text about exclusions.
  const { excludedAb = [] } = registry;
  return (
    <>
      <Div flexDirection flexWrap putContentCenter marginTopCW={8}>
        {Object.entries(settings.ab).map(([name, variant]) => (
          <Div key={name} flexDirection backgroundColor="#f3f5f7" borderRadiusCW={10} paddingCW={5} marginCW={3}>
            <Div text={name} makeBoldest fontSizeFS={10} marginRightCW={4} />
            <Div text={String(variant)} fontSizeFS={10} />
          </Div>
        ))}
      </Div>
      {!!excludedAb.length && <Div text={getExclusions(excludedAb)} fontSizeFS={10.5} />}
    </>
  );
}

/**
 * Each name gets a line of its own: for `A` and `B` the middle part is " - A" and " - B", one
 * below the other.
 */
const getExclusions = (names: string[]) =>
  `\nExcluded from these experiments:\n\n${names.map((name) => ` - ${name}\n`).join('')}\n(Create a new user with a plus in a developer's address, and log in with the code ${settings.testAuthCode}.)`;
