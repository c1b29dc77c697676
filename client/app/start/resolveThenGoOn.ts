import { report } from '@/core/report';
import { trackObj } from '@/core/trackObj';

/**
 * Runs the main work of a start-up step, then its side jobs, in one go: whoever waits for the step continues after the
 * side jobs have run. Only a failure of the main work fails the step; both are reported. When the main work says false,
 * the step ends there.
 */
export function resolveThenGoOn(
  label: string,
  mainWork: () => Promise<unknown>,
  sideJobs: () => void,
  traceId = label,
): Promise<null> {
  return new Promise((done, failed) => {
    mainWork().then(
      (goesOn) => {
        done(null);
        if (goesOn === false) return trackObj.OUT(traceId);
        try {
          sideJobs();
        } catch (error) {
          report(label, error);
        }
      },
      (error) => {
        report(label, error);
        failed(error);
      },
    );
  });
}
