/*
 * Adds the current page's input fields to the shared state's type, null meaning none.
 */
import type { InputFieldObj } from './InputFieldObj';

declare module '@/core/gState' {
  interface GState {
    activeInputFields: InputFieldObj[] | null;
  }
}
