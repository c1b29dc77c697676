import { doEval } from '@/core/doEval';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';

/** Records a press of anything that can be pressed, and sends it to the statistics. */
export function logPressedButton(buttonId: string, buttonType: string, extraParams?: Record<string, unknown>): void {
  gState.lastButtonPressId = buttonId;
  gState.lastButtonPressType = buttonType;
  gState.lastButtonPressPage = gState.activePage;
  gState.lastButtonPressPageCount = gState.pageHistory.length;
  doEval('Pressed button', { buttonId, buttonType, extraParams });
  registry.logEventSegment?.('Pressed button', { buttonId, buttonType, ...extraParams });
}
