import { type ReactNode, useEffect, useState } from 'react';
import { doEval } from '@/core/doEval';
import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { sendPlaceFinishedLesson } from '@/course/sendPlaceFinishedLesson';

/** Stands in where a lesson has nothing to show. In its second half the learner gets it as finished. */
export function LostStep({ hook, hookArg, message }: { hook: string; hookArg?: object; message: string }): ReactNode {
  const [replacement, setReplacement] = useState<ReactNode>(null);
  useEffect(() => {
    if ((gState.progressPercentage ?? 0) > 50) {
      report(`${hook} #1`, message);
      sendPlaceFinishedLesson();
      return;
    }
    const byHook = doEval<ReactNode>(hook, hookArg);
    if (byHook === undefined) throw new Error(`${message} #2`);
    setReplacement(byHook);
  }, []);
  return replacement;
}
