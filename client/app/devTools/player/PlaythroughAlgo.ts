import { gState } from '@/core/gState';
import { logToDevConsole } from '@/core/logToDevConsole';
import { subscribe } from '@/core/notify';
import { pageHasNavbar } from '@/core/pageHasNavbar';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { settings } from '@/core/settings';
import { goPage } from '@/navigation/goPage';
import { sleep } from '@/signs/sleep';
import { fillEmptyFields } from './fillEmptyFields';
import { mayPlay } from './mayPlay';
import { isLessonOnScreen, playLessonOnScreen } from './playLessonOnScreen';

declare module '@/core/registry' {
  interface Registry {
    playthroughAlgo: PlaythroughAlgo;
  }
}

type Handler = () => void;

const MS_BETWEEN_STEPS = 200;
const PAUSE_MS = 300;
const PAUSE_AFTER_LESSON_STEP_MS = 1000;
const MS_UNTIL_PAGE_IS_COMPLETE = 700;
const LEAVE_LESSON_PROBABILITY = 0.005;

const isOfNavbar = (label?: string) => !!label?.includes('Mobile navbar');

/** Lets the app play itself at random, as a tester who taps through it. */
export class PlaythroughAlgo {
  funToRate = new Map<Handler, number>();
  funToLabel = new Map<Handler, string | undefined>();
  funToPage = new Map<Handler, string>();
  /** How often the player has pressed what. */
  labelToCount = new Map<string | undefined, number>();
  msLastAdd?: number;
  active = false;

  /** What the player may press while the page of now is open. */
  addFun(handler?: Handler, rate?: number, label?: string): void {
    if (!handler) return;
    if (!this.msLastAdd) subscribe('Page was changed', () => this.onNewPage());
    this.msLastAdd = Date.now();
    this.funToRate.set(handler, rate || 1);
    this.funToLabel.set(handler, label);
    this.funToPage.set(handler, gState.activePage);
  }

  /** A handler that was made anew since takes the old ones of its label along. */
  removeFun(handler?: Handler, label = '', onlyThisOne = false): void {
    if (!handler) return;
    if (!this.funToLabel.get(handler) && !onlyThisOne) {
      for (const [other, otherLabel = ''] of this.funToLabel) if (otherLabel === label) this.removeFun(other, '', true);
    }
    this.funToRate.delete(handler);
    this.funToLabel.delete(handler);
    this.funToPage.delete(handler);
  }

  onNewPage(): void {
    for (const [handler, page] of this.funToPage) {
      const staysWithNavbar = pageHasNavbar() && isOfNavbar(this.funToLabel.get(handler));
      if (page !== gState.activePage && !staysWithNavbar) this.removeFun(handler, '', true);
    }
  }

  algo = async (): Promise<void> => {
    if (await mayPlay()) this.algoStep();
  };

  welcomeAlgo = async (): Promise<void> => {
    if (!(await mayPlay())) return;
    goPage('WelcomePage');
    await sleep(1000);
    this.algoStep();
  };

  algoStep = (): void => {
    if (settings.playthroughTurnedOff) return;
    // Nobody is there to confirm alerts.
    gState.playthroughMode = true;
    this.pickClickable();
    setTimeout(this.algoStep, MS_BETWEEN_STEPS);
  };

  /** One step. One that fails is the last: the page stays as it was then. */
  pickClickable = async (): Promise<void> => {
    if (this.active) return;
    this.active = true;
    await this.takeStep();
    this.active = false;
  };

  private async takeStep(): Promise<void> {
    const isPageComplete = !this.msLastAdd || Date.now() - this.msLastAdd >= MS_UNTIL_PAGE_IS_COMPLETE;
    await sleep(PAUSE_MS);
    if (!isPageComplete) return;
    answerPopup();
    if (await fillEmptyFields()) return;
    if (isLessonOnScreen() && Math.random() >= LEAVE_LESSON_PROBABILITY) {
      await playLessonOnScreen();
      await sleep(PAUSE_AFTER_LESSON_STEP_MS);
    } else this.pressSomething();
  }

  private pressSomething(): void {
    const weights = [...this.funToRate.keys()].map((handler) => [handler, this.getWeight(handler)] as const);
    logToDevConsole('Labels:');
    for (const [handler, weight] of weights) logToDevConsole(`- ${this.funToLabel.get(handler)} [${weight}]`);
    const sum = weights.reduce((total, [, weight]) => total + weight, 0);
    let rest = Math.random() * sum;
    const drawn = weights.find(([, weight]) => (rest -= weight) < 0);
    if (!drawn) {
      report('8d94c1c4d4');
      return;
    }
    const [handler] = drawn;
    const label = this.funToLabel.get(handler);
    logToDevConsole(`Clicking: ${label}`);
    this.labelToCount.set(label, this.getCount(label) + 1);
    handler();
  }

  private getCount = (label?: string): number => this.labelToCount.get(label) ?? 0;

  /** What was seldom pressed comes first. */
  private getWeight(handler: Handler): number {
    const rate = this.funToRate.get(handler)!;
    const label = this.funToLabel.get(handler);
    if (!label) return rate;
    const { flashcardAnswerIsBeingShown, selectedFlashcardRating } = gState;
    if (isOfNavbar(label) && !pageHasNavbar()) return 0;
    if (label.includes('RepetitionWithCardsOption')) {
      if (!flashcardAnswerIsBeingShown) return 0;
      if (selectedFlashcardRating) return 0.2;
    }
    if (label.includes('Answer [repeition with cards]') && !flashcardAnswerIsBeingShown) return 0;
    return rate / (this.getCount(label) || 0.5);
  }
}

/** Either button may be the one that goes on. */
function answerPopup(): void {
  const box = gState.popupBoxObj;
  const press = (Date.now() % 2 && box?.getButton2OnPress()) || box?.getButton1OnPress();
  press?.();
}

const playthroughAlgo = new PlaythroughAlgo();
registry.playthroughAlgo = playthroughAlgo;
registry.pickClickable = playthroughAlgo.pickClickable;
registry.algo = playthroughAlgo.algo;
registry.welcomeAlgo = playthroughAlgo.welcomeAlgo;
registry.welcomePageAlgo = playthroughAlgo.welcomeAlgo;
registry.onboardingAlgo = playthroughAlgo.welcomeAlgo;
