import { gState } from '@/core/gState';
import { logToDevConsole } from '@/core/logToDevConsole';
import { registry } from '@/core/registry';
import { setSettingFromLink } from '@/core/setSettingFromLink';
import { settings } from '@/core/settings';
import { pushPath } from '@/platform/links';
import { getOpenedUrlPath } from './openedUrl';
import { CLASSROOM, getPathToPageTables, type PathTable } from './pathToPageTables';

declare module '@/core/registry' {
  interface Registry {
    /** Lets the app play itself from a page, else from the one that is open. */
    algo: (page?: string) => void;
    /** The same after deleting everything. */
    hardResetAlgo: () => void;
  }
}

const PLAYTHROUGH_DELAY_MS = 5000;

let playthroughWasOffered = false;

/** The page that the opened link names, if any. Its query goes to the page parameters and the settings. */
export function getFirstPageFromUrl(): string | null | undefined {
  const opened = getOpenedUrlPath();
  if (opened === '/') return undefined;
  const path = takeQuery(opened);
  logToDevConsole(`Opened path: ${path}`);
  if (path.startsWith('/page/')) return path.slice('/page/'.length);
  if (path.startsWith('/algo/')) {
    const page = path.slice('/algo/'.length);
    offerPlaythrough(() => registry.algo?.(page), PLAYTHROUGH_DELAY_MS);
    return page;
  }
  if (path.startsWith('/hard-reset-algo')) {
    offerPlaythrough(() => registry.hardResetAlgo?.());
    return undefined;
  }
  for (const table of getPathToPageTables(settings.language)) {
    const page = lookForPageMatchInLanguage(path, table);
    if (page) return page;
  }
  return undefined;
}

/** The link is read again after a log-in. */
function offerPlaythrough(start: () => void, delayMs?: number): void {
  if (playthroughWasOffered) return;
  playthroughWasOffered = true;
  setTimeout(start, delayMs);
}

function pageParams(): Record<string, unknown> {
  gState.activePageParams ??= Object.create(null) as Record<string, unknown>;
  return gState.activePageParams;
}

/** Keeps the pairs of a query and returns the path before it. */
function takeQuery(path: string): string {
  const [plainPath = '', query = ''] = path.split('?');
  for (const pair of query.split('&')) {
    const [name, value, more] = pair.split('=');
    if (!name || value === undefined || more !== undefined) continue;
    pageParams()[name] = value;
    if (name.includes('settings.')) setSettingFromLink(name.split('.')[1]!, value);
  }
  return plainPath;
}

export function lookForPageMatchInLanguage(path: string, table: PathTable): string | null {
  const match = table.find(([, patterns]) => patterns.some((pattern) => matchPathPattern(pattern, path)));
  if (!match) return null;
  return match[0] === CLASSROOM ? getClassroomPage() : match[0];
}

export const getClassroomPage = () => (gState.hasOneOrMoreClassrooms ? 'ClassroomOverviewPage' : 'ClassroomIntroPage');

/** Whether a path has the pattern's form; then its bracketed parts are the page's parameters. */
export function matchPathPattern(pattern: string, path: string): boolean {
  if (!path) throw new Error('5ec71e41aa');
  if (!pattern) throw new Error('6151a0fa94');
  const parts = path.split('/').filter(Boolean);
  const patternParts = pattern.split('/');
  const isMatch =
    parts.length === patternParts.length && patternParts.every((part, i) => part.startsWith('[') || part === parts[i]);
  if (!isMatch) return false;

  const values = patternParts.flatMap((part, i) => {
    if (!part.startsWith('[')) return [];
    const value = parts[i]!.replaceAll('%20', ' ');
    pageParams()[part.slice(1, -1)] = value;
    return [value];
  });
  gState.firstPageParam = values[0];
  gState.secondPageParam ||= values[1];
  gState.mainPath = patternParts[0]!;
  return true;
}

/** Shows again the address that was parked until log-in. */
export function restoreSavedSlug(): void {
  if (!gState.savedSlug) return;
  pushPath(gState.savedSlug);
  gState.savedSlug = '';
}
