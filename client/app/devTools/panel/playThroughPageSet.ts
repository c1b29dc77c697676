import { abParams } from '@/core/abParams';
import { gState } from '@/core/gState';
import { logToDevConsole } from '@/core/logToDevConsole';
import { registry } from '@/core/registry';
import { getPageCategory, pageSources } from '@/navigation/pageRegistry';
import { showPages } from '../showPages';

declare module '@/core/registry' {
  interface Registry {
    /** The labels of what could be pressed, by page, as far as carousels have seen them. */
    clickablesByPage: Record<string, Record<string, ''>>;
  }
}

const USUAL_MS = 2000;
const categoriesLeftOut = new Set([
  'Dev-pages (multi-platform)',
  'Dev-pages (web only)',
  'Onboarding-variation',
  'Classroom-related',
]);

/** Shows pages and notes what can be pressed on each. It ends where it began. */
export async function playThroughPageSet(pages: ReadonlySet<string>, ms = USUAL_MS): Promise<void> {
  if (!pages) throw new Error('b417507');
  registry.clickablesByPage ??= {};
  await showPages([...pages, gState.activePage], ms, noteClickables);
  logToDevConsole(JSON.stringify(registry.clickablesByPage, null, 4));
}

function noteClickables(page: string): void {
  const labels = (registry.clickablesByPage![page] ??= {});
  for (const label of Object.keys(gState.clickables)) labels[label] = '';
}

/** Every page for learners, in the order of their list. */
export const getLearnerPages = (): string[] =>
  Object.keys(pageSources).filter((page) => !categoriesLeftOut.has(getPageCategory(page) ?? ''));

export const playAllRegisteredPages = (ms: number) =>
  playThroughPageSet(new Set([...getLearnerPages(), ...abParams.onboarding.flow_initial]), ms);

export const playOnboardingFlowPages = (ms: number) => playThroughPageSet(new Set(abParams.onboarding.flow), ms);
