import type { FieldId } from './fieldKinds';
import { getActiveInputField } from './getActiveInputField';

/** What stands in the page's field of a kind, without the blank that phone keyboards leave after a word. */
export function getInputFieldValue(id: FieldId): string;
export function getInputFieldValue(id: FieldId, isOptional: true): string | undefined;
export function getInputFieldValue(id: FieldId, isOptional?: boolean): string | undefined {
  const field = getActiveInputField(id);
  if (!field && !isOptional) throw new Error(`!field, ${id}`);
  return field?.getValue().trim();
}
