/*
 * Sums up the session held in gState as one analytics event when the app closes. The gathered
 * learn events become counts and fractions by running a table of predicates over them. Errors
 * thrown on the way go to report and do not reach the caller. The counters are only read here;
 * onAppOpened is what resets them.
 */
import { logEventSegment } from '@/analytics/logEventSegment';
import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { setStateVar } from '@/core/stateVars';
import { minutesSince } from '@/core/timeSince';

type LearnEvent = Record<string, unknown>;

/** The star stands for "Count" and "Fraction". */
const whatCounts: [name: string, applies: (event: LearnEvent) => unknown][] = [
  ['taskAnswer*', (event) => event.whatUserDid === 'Responded to task'],
  ['flashCardAnswer*', (event) => event.whatUserDid === 'Answered flashcard'],
  ['repetitionEvent*', (event) => event.isDoingRepetition],
  ['lessonEvent*', (event) => event.lessonId],
  ['lessonEvent*InNewLessons', (event) => event.lessonId && event.numberPreviousLessonCompletions === 0],
];

/** "App was closed", with what the learner did since the opening. */
export function onAppClosed(): void {
  try {
    const { statsObject, lastOpenMs } = gState;
    if (!statsObject) throw new Error('42d8b1e6f0');
    logEventSegment(
      'App was closed',
      {
        numberOfLessonsCompleted: gState.lessonCompletionsCountSinceOpen,
        numberOfLessonsRedone: gState.redoneLessonsCountSinceOpen,
        numberOfLessonsCompletedForTheFirstTime: gState.didLessonFirstTimeCountSinceOpen,
        ...countLearnEvents(gState.learnEventsParamsArr),
        ...(lastOpenMs && { minutesSinceOpen: minutesSince(lastOpenMs) }),
        numberOfDatesUserVisitedApp: statsObject.getNumberOfDatesUserVisitedApp(),
        daysSinceFirstVisit: statsObject.getDaysSinceFirstAppVisit().toFixed(1),
      },
      true,
    );
    // The promise is not awaited, so the surrounding catch would miss a rejection; the empty
    // handler keeps it from going unhandled.
    if (gState.isInOnboarding) setStateVar('onboardingStatus', 'Exited').catch(() => {});
  } catch (error) {
    report('e95a30c7b4', error);
  }
}

function countLearnEvents(events: LearnEvent[]): Record<string, number> {
  const params: Record<string, number> = { learnEventCount: events.length };
  // With no events each fraction would be 0 / 0, which is NaN, so only learnEventCount is
  // returned.
  if (!events.length) return params;
  for (const [name, applies] of whatCounts) {
    // An event may match several rows, so the fractions need not add up to 1. Two matches among
    // four events for 'taskAnswer*' give taskAnswerCount 2 and taskAnswerFraction 0.5.
    const count = events.filter(applies).length;
    params[name.replace('*', 'Count')] = count;
    params[name.replace('*', 'Fraction')] = count / events.length;
  }
  return params;
}
