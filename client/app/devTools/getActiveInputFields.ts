import { gState } from '@/core/gState';
import type { InputFieldObj } from '@/fields/InputFieldObj';

/** The text fields of the page on screen; those of the page before may still be there. */
export const getActiveInputFields = (): InputFieldObj[] | undefined =>
  gState.activeInputFields?.filter((field) => field.page === gState.activePage);
