import { trackObj } from '@/core/trackObj';

/** A step of the engine that shows in the execution trace. A failure leaves its entry open, for the report that follows. */
export const traced =
  <Args extends unknown[], Result>(name: string, run: (...args: Args) => Result) =>
  (...args: Args): Result => {
    trackObj.IN(name);
    const result = run(...args);
    trackObj.OUT(name);
    return result;
  };
