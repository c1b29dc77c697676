/*
 * Runs through the whole course without showing it and then prints a report. After mounting, the
 * page looks every 350 ms whether the start-up data is there, then asks for permission, stops the
 * keeping of records and only then starts the run. The report arrives through state, and until
 * then the loading screen stays.
 */
import { registry } from '@/core/registry';
import { LoadingScreen } from '@/lessonScreens/LoadingScreen';
import { emptyPageSettings } from '@/navigation/emptyPageSettings';
import { goPage } from '@/navigation/goPage';
import { Page } from '@/navigation/Page';
import { isWaitingForUserObjects } from '@/records/isWaitingForUserObjects';
import { stopKeepingRecords } from '@/records/stopKeepingRecords';
import { Div } from '@/view/Div';
import { curriculumGoThrough } from './curriculumGoThrough';
import { mayPlay } from './player/mayPlay';

const LOOK_AGAIN_MS = 350;

/** Plays the whole course and shows how it went. */
export default class SwoopPage extends Page<{ report?: string }> {
  override state: { report?: string } = {};

  constructor(props: object) {
    super(props, 'SwoopPage', emptyPageSettings);
  }

  override componentDidMount(): void {
    super.componentDidMount();
    this.walkWhenReady();
  }

  walkWhenReady(): void {
    // Ends the polling once the page is gone, since the pending timeout is not cancelled.
    if (this.unmounted) return;
    if (registry.abStuffInited && !isWaitingForUserObjects()) this.walk().catch((error) => this.fail(error));
    else setTimeout(() => this.walkWhenReady(), LOOK_AGAIN_MS);
  }

  async walk(): Promise<void> {
    if (!(await mayPlay())) {
      goPage('HomePage');
      return;
    }
    // Must be finished before the run starts, or the played lessons could enter the records.
    await stopKeepingRecords();
    // The run is synchronous, so an error in it rejects walk() and ends up in fail().
    this.setState({ report: curriculumGoThrough() });
  }

  /** Only what is thrown while drawing reaches the error screen. */
  fail(error: unknown): void {
    // React calls this updater as part of its own update, so the error is thrown where an error
    // boundary can catch it. Thrown from the promise, it would be a mere unhandled rejection.
    this.setState(() => {
      throw error;
    });
  }

  override render() {
    const { report } = this.state;
    if (!report) return <LoadingScreen />;
    return (
      <Div makeScreenSize makeScrollable>
        <Div text={report} makeStandardWidth marginVerticalCW={24} />
      </Div>
    );
  }
}
