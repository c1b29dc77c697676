import { doEval } from './doEval';
import { getLogStr } from './getLogStr';
import { getMountedSignStates } from './getMountedSignStates';
import { getSummaryStr } from './getSummaryStr';
import { getTimeAgoStr } from './getTimeAgoStr';
import { gState } from './gState';
import { registry } from './registry';
import { trackObj } from './trackObj';

declare module './registry' {
  interface Registry {
    getLogStrParams: typeof getLogStrParams;
  }
}

export type LogStrParams = Record<string, string | string[]>;

/** What was going on, for whoever looks into a failure later: the lesson, the session, the page and the ways there. */
export function getLogStrParams(): LogStrParams {
  const params: LogStrParams = {};
  const replacement = doEval<LogStrParams>('getLogStrParams #1', params);
  if (replacement) return replacement;
  try {
    fill(params);
    doEval('getLogStrParams #2', params);
    const lastEvent = gState.learnEventsParamsArr.at(-1);
    if (lastEvent) params.d_lastLearnEvent = JSON.stringify(lastEvent);
  } catch (error) {
    console.warn('getLogStrParams', error);
  }
  return params;
}
registry.getLogStrParams = getLogStrParams;

function fill(params: LogStrParams): void {
  if (typeof gState.progressPercentage === 'number') {
    gState.progressPercentage = Math.round(gState.progressPercentage * 100) / 100;
  }
  const add = (name: string, value: unknown) => {
    try {
      if (value) params[name] = getLogStr(value);
    } catch (error) {
      console.warn(name, error);
    }
  };
  add('d_signStates', getMountedSignStates());
  add('d_instruction', gState.activeInstruction);
  add('d_lessonHistory', gState.activeLessonHistory);
  add('d_activeTask', gState.activeTask);
  add('d_infoScreen', gState.activeLessonInfoScreen);
  add('d_conversationSteps', gState.activeConversationSteps);
  add('d_conversationStep', gState.activeConversationStep);
  add('d_chatSteps', gState.activeChatSteps);
  add('d_chatStep', gState.activeChatStep);
  params.d_activeStrings = trackObj.getActiveStrings();
  params.d_pastStrings = trackObj.getPastStrings();
  params.d_pageHistory = gState.pageHistoryReal
    .map((page, i) => `${page}<${getTimeAgoStr(gState.pageHistoryMs[i] ?? Number.NaN)}>`)
    .reverse()
    .join(' ');
  params.d_summaryStr = getSummaryStr();
  params.d_clickables = Object.keys(gState.clickables);
  add('d_btnPress_bgEnd', gState.buttonPressHistory);
  params.d_btnPress_reverse = gState.buttonPressHistory.slice(-11).reverse().join(' ');
  const { notify1, notify2, notify3, notify4, notify5 } = registry;
  params.d_notify = [notify1, notify2, notify3, notify4, notify5].filter((name) => name !== undefined).join(' ');
}
