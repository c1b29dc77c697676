import { gState } from '@/core/gState';

/** Prepares pages, each once whenever it becomes the active one. */
export class PrePageFunObj {
  lastPage = '';
  private lastQuestion = gState.activeQuestionaireStep;

  constructor(readonly funByPage: ReadonlyMap<string, () => void>) {}

  doFunForPageMaybe(page: string): void {
    // Another questionnaire or a log-out may have replaced the page's question since.
    if (page === this.lastPage && gState.activeQuestionaireStep === this.lastQuestion) return;
    this.funByPage.get(page)?.();
    this.lastPage = page;
    this.lastQuestion = gState.activeQuestionaireStep;
  }
}
