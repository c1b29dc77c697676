/*
 * Lists the entries of gState.loggingLog, with one button for each kind found among them and one
 * for all. The log is read afresh in each render and isn't part of the state, so new entries show
 * up only with a redraw. Choosing a filter causes one, and so do timers that run for the first 47
 * seconds.
 */
import { gState } from '@/core/gState';
import type { LogEntry } from '@/core/LogEntry';
import { secondsSince } from '@/core/timeSince';
import { backIconPageSettings } from '@/navigation/backIconPageSettings';
import { Page } from '@/navigation/Page';
import { TopBar } from '@/navigation/TopBar';
import { alert } from '@/platform/alert';
import { Div } from '@/view/Div';
import { toDevJson } from '../toDevJson';
import { DevFilterButtons } from './DevFilterButtons';

const EVERYTHING = 'All';
/** Entries go on coming in. */
const REDRAW_SECONDS = [0.5, 1, 2, 7, 12, 17, 22, 27, 37, 47];

/** What was told to analytics and other services in this run. */
export default class LogPage extends Page<{ filter: string }> {
  override state = { filter: EVERYTHING };

  constructor(props: object) {
    super(props, 'LogPage', backIconPageSettings);
  }

  override componentDidMount(): void {
    super.componentDidMount();
    // No state changes when the log grows, hence forceUpdate. The timers aren't cancelled on
    // leaving; each looks at unmounted first, so a late one does nothing.
    for (const seconds of REDRAW_SECONDS) setTimeout(() => this.unmounted || this.forceUpdate(), seconds * 1000);
  }

  selectFilter = (filter: string) => this.setState({ filter });

  override render() {
    const { filter } = this.state;
    const { loggingLog } = gState;
    // The Set drops repeats and keeps the order in which the kinds first come up in the log.
    const kinds = new Set(loggingLog.map(({ typeOfThing }) => typeOfThing!));
    // Filtering happens inside the map below, so i stays an entry's place in the whole log and its
    // key is the same under each filter.
    return (
      <Div makeScreenSize makeScrollable putContentTop>
        <TopBar />
        <DevFilterButtons
          optionsByHeader={{ 'Filter:': [EVERYTHING, ...kinds] }}
          selectedOption={filter}
          onSelect={this.selectFilter}
          marginBottom={20}
        />
        {loggingLog.map(
          (entry, i) =>
            (filter === EVERYTHING || entry.typeOfThing === filter) && (
              <LoggingLogBox key={`${i} ${entry.when?.valueOf()}`} entry={entry} />
            ),
        )}
      </Div>
    );
  }
}

/**
 * The age is worked out while drawing, so it moves on only with a redraw.
 */
const LoggingLogBox = ({ entry }: { entry: LogEntry }) => (
  <Div
    makeStandardWidth
    backgroundColor="#f3f5f7"
    borderRadiusCW={8}
    paddingCW={10}
    marginBottomCW={8}
    label="e61c16fd1c"
    onPress={() => alert(toDevJson(entry))}
  >
    <Div text={entry.typeOfThing} makeBoldest fontSizeFS={13} />
    <Div text={entry.id ?? ''} fontSizeFS={13} />
    <Div text={entry.comment ?? ''} fontSizeFS={13} />
    <Div text={`${secondsSince(entry.when)} seconds ago`} fontSizeFS={11} />
    <Div text="(Click for more info)" fontSizeFS={11} />
  </Div>
);
