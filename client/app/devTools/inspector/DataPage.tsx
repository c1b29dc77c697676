/*
 * Shows one piece of the app's global state at a time, with a button that steps through the
 * available views. Each view is a function called during render, so it reads the values as they
 * are at that moment. A view gives either a tree that opens on a press or a row of coloured JSON
 * texts. Changing the view only changes a name in the page's state.
 */
import type { ReactNode } from 'react';
import { addParamsForEvent } from '@/analytics/addParamsForEvent';
import { abParams } from '@/core/abParams';
import { getNextCyclic } from '@/core/getNextCyclic';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { secondaryStorage } from '@/core/secondaryStorage';
import { settings } from '@/core/settings';
import { backIconPageSettings } from '@/navigation/backIconPageSettings';
import { Page } from '@/navigation/Page';
import { TopBar } from '@/navigation/TopBar';
import { Button } from '@/view/Button';
import { Div } from '@/view/Div';
import { toDevJson } from '../toDevJson';
import { ConsoleView } from './ConsoleView';

/**
 * Only the root starts open, which keeps large records such as gState from being drawn in full.
 */
const inspect = (value: unknown) => <ConsoleView value={value} clickToOpen />;
const json = (...values: unknown[]) => texts(...values.map(toDevJson));
const texts = (...parts: string[]) =>
  parts.map((part, i) => <Div key={i} text={part} makeRandomColor makeStandardWidth fontSizeFS={10} />);

/**
 * The names double as button texts, and their order here is the order in which the button goes
 * through them.
 */
const views: Record<string, () => ReactNode> = {
  'Stats-obj': () => {
    // Without a stats object these are all undefined. The four fields come first, each as its own
    // text, before the whole object that also contains them.
    const { trackingVersionUponFirstUse, checkpointObj, devMessageObj, ab } = gState.statsObject ?? {};
    const own = [trackingVersionUponFirstUse, checkpointObj, devMessageObj, ab, gState.statsObject];
    return texts(gState.userEmail ?? '', ...own.map(toDevJson));
  },
  gState: () => inspect(gState),
  'gState.assetDownloadStateObjects': () => json(gState.assetDownloadStateObjects),
  'gState.lessonsWhereAssetLoadingIsFinished': () => inspect(gState.lessonsWhereAssetLoadingIsFinished),
  'gState.preloadedLuAssets': () => inspect(gState.preloadedLuAssets),
  'gState.imageObjectsOfPreloadedLuAssets': () => json(gState.imageObjectsOfPreloadedLuAssets),
  'Event params': () => json(addParamsForEvent({})),
  abParams: () => json(abParams),
  'Strings/numbers/etc from global state': () => json(...getPlainFields(gState)),
  'settings.ab': () => json(settings.ab),
  'global.logConsole': () => json(registry.logConsole),
  reportLog: () => {
    const { reportLog, localLog, stackLog } = gState;
    const logs = Object.entries({ reportLog, localLog, stackLog });
    // The three logs are joined into a single text, each led by its name.
    return texts(logs.map(([name, log]) => `gState.${name}:${toDevJson(log)}`).join(''));
  },
  'global.flashMessageLog': () => json(registry.flashMessageLog),
  'secondaryStorage.getAll()': () => json(secondaryStorage.getAll()),
};
/**
 * Object.keys keeps the order of writing for names like these, so the first view above is also the
 * one shown at the start.
 */
const viewNames = Object.keys(views);

/** The texts of a record, its numbers, its booleans, then all that is short. */
export function getPlainFields(record: object): object[] {
  // Keeps the names and filters by value, looking at the record's own enumerable fields only.
  const pick = (test: (value: unknown) => boolean) =>
    Object.fromEntries(Object.entries(record).filter(([, value]) => test(value)));
  const isTextOrNumber = (value: unknown) => typeof value === 'string' || typeof value === 'number';
  // For { a: 'x', n: 1, ok: true, list: ['p'], deep: {} } the result is { a }, { n }, { ok } and {
  // a, n, list }. A list is judged by its first item, so an empty one is left out, and texts and
  // numbers appear twice.
  return [
    pick((value) => typeof value === 'string'),
    pick((value) => typeof value === 'number'),
    pick((value) => typeof value === 'boolean'),
    pick((value) => isTextOrNumber(Array.isArray(value) ? value[0] : value)),
  ];
}

/** What the app keeps in memory, one record at a time. */
export default class DataPage extends Page<{ view: string }> {
  override state = { view: viewNames[0]! };

  constructor(props: object) {
    super(props, 'DataPage', backIconPageSettings);
  }

  override render() {
    // Always one of the view names, as it starts with the first and changes only through
    // getNextCyclic over the same list.
    const { view } = this.state;
    return (
      <Div makeScreenSize makeScrollable putContentTop>
        <TopBar />
        <Button
          text={`${view} (click to change)`}
          buttonId="DataPage view"
          onPress={() => this.setState({ view: getNextCyclic(viewNames, view)! })}
          marginBottom={12}
        />
        {views[view]!()}
      </Div>
    );
  }
}
