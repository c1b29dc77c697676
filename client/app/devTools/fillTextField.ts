/*
 * Feeds a text into an input field one character at a time, with a random pause after each.
 */
import { sleep } from '@/core/sleep';
import type { InputFieldObj } from '@/fields/InputFieldObj';

const LONGEST_PAUSE_MS = 500;

/** Types as people do, letter by letter. */
export async function fillTextField(field: InputFieldObj, text: string): Promise<void> {
  for (const letter of text) {
    field.onChangeText(field.value + letter);
    // The product of two draws favours short pauses: 125 ms on average, always below 500.
    await sleep(Math.random() * Math.random() * LONGEST_PAUSE_MS);
  }
}
