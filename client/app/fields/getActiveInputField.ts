/*
 * Reaches the fields of the current page by their kind, through the list in `gState`, and reads,
 * empties or marks them.
 */
import { gState } from '@/core/gState';
import { report } from '@/core/report';
import type { FieldId } from './fieldKinds';
import type { InputFieldObj } from './InputFieldObj';

/** The field of a kind among those of the page. */
export const getActiveInputField = (id: FieldId): InputFieldObj | null =>
  gState.activeInputFields?.find((field) => field.id === id) ?? null;

/**
 * Does nothing if the page has no such field.
 */
export function resetInputFieldValue(id: FieldId): void {
  getActiveInputField(id)?.resetValue();
}

/**
 * Takes the finished text, not a text id; null removes the message.
 */
export function setInputFieldErrorMessage(id: FieldId, message: string | null): void {
  const field = getActiveInputField(id);
  if (field) field.setErrorMessage(message);
  else report('setInputFieldErrorMessage #1');
}

export function allActiveInputFieldsAreValid(): boolean {
  // A missing list is an error, whereas an empty one counts as valid.
  if (!gState.activeInputFields) throw new Error('The page has no input fields');
  return gState.activeInputFields.every((field) => field.isValid());
}
