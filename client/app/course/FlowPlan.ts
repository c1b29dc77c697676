import { gState } from '@/core/gState';
import { registry } from '@/core/registry';

/** Whether the plan opens the page after the action, or the action does so itself. */
export type ActionMode = 'SEND_TO_PAGE' | 'FUN_SENDS_TO_PAGE';

/** The pages after a finished lesson. It follows every page change and retires at its end or when the learner leaves it. */
export class FlowPlan {
  pageArr: string[] = [];
  /** Pages in between that don't end the plan. */
  maybeAlso = new Set<string>();
  funByPage: Record<string, () => void> = {};
  dontSendToPageByPage: Record<string, true> = {};

  constructor() {
    if (!registry.gState) throw new Error('!gState');
    if (!registry.goPage) throw new Error('!goPage');
  }

  addMaybeAlso(page: string): void {
    const source = registry.getPageSource?.(page, true);
    if (!source) throw new Error(`00b707d, ${page}`);
    source.catch(() => {});
    this.maybeAlso.add(page);
  }

  addToPlan(page: string, action?: () => void, mode?: ActionMode): void {
    if (typeof page !== 'string') throw new Error('337255a');
    this.pageArr.push(page);
    if (action) {
      if (mode !== 'SEND_TO_PAGE' && mode !== 'FUN_SENDS_TO_PAGE') throw new Error('ed9ac26');
      this.funByPage[page] = action;
      if (mode === 'FUN_SENDS_TO_PAGE') this.dontSendToPageByPage[page] = true;
    }
    // Loads its code, so that it opens at once, and fails for a page that doesn't exist. Offline it has time until then.
    registry.getPageSource?.(page)?.catch(() => {});
  }

  /** Nothing at the end of the plan, or on a page outside it. */
  getNextPage(): string | undefined {
    const index = this.pageArr.indexOf(gState.activePage);
    return index < 0 ? undefined : this.pageArr[index + 1];
  }

  goFirstPage(): void {
    const [page] = this.pageArr;
    if (!page) throw new Error('5e9d8b2');
    this.go(page);
  }

  goNextPage(): void {
    const page = this.getNextPage();
    if (!page) throw new Error('025468d');
    this.go(page);
  }

  private go(page: string): void {
    this.funByPage[page]?.();
    if (!this.dontSendToPageByPage[page]) registry.goPage!(page);
  }

  updateOnPageChange(page: string): void {
    const isOnTheWay = this.pageArr.includes(page) || this.maybeAlso.has(page);
    if (isOnTheWay && page !== this.pageArr.at(-1)) return;
    gState.activeFlowPlan = null;
    gState.nonActiveFlowPlans ??= [];
    gState.nonActiveFlowPlans.push(this);
  }
}
