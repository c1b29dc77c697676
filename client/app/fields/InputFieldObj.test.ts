/*
 * Plays the calls an input makes on a form field (typing, focus, blur, return key) and checks the
 * value, the message and whether it submits; the address check is also tested directly. The kinds
 * name their messages by English ids, so the German texts expected here have passed through the
 * translation. Fields find each other through `gState.activeInputFields`, which each test has to
 * fill.
 */
import { expect, test, vi } from 'vitest';
import { gState } from '@/core/gState';
import type { FieldId } from './fieldKinds';
import { InputFieldObj } from './InputFieldObj';
import { isEmailAddress } from './isEmailAddress';

/**
 * Replaces the page's whole list with the new field, so a test with two fields must set the list
 * again after creating both.
 */
function createField(id: FieldId, value = '') {
  const field = new InputFieldObj({ id, value, onSubmit: vi.fn() });
  gState.activeInputFields = [field];
  return field;
}

// `typed` is the full new text of the input, not the added key. With '123a' the code keeps '123',
// yet the message is about the refused text. '12345' has digits only and is therefore stored, but
// its length of 5 doesn't submit.
test.each<[FieldId, before: string, typed: string, after: string, message: string | null, submits: boolean]>([
  ['name', '', 'anna', 'Anna', null, false],
  ['name', '', 'ANNA', 'ANNA', null, false],
  ['name', '', 'a@b.de', 'A@b.de', 'Hier gehört dein Vorname hin, nicht deine E-Mail-Adresse', false],
  ['email', '', 'Anna@Example.org ', 'anna@example.org', null, false],
  ['auth-code', '123', '123a', '123', 'Der Code besteht nur aus Ziffern', false],
  ['auth-code', '123', '1234', '1234', null, true],
  ['auth-code', '', ' 1234\n', '1234', null, true],
  ['auth-code', '1234', '12345', '12345', 'Der Code hat nur 4 Ziffern', false],
  ['collection-title', '', 'essen', 'Essen', null, false],
])('%s: from %j, typing %j gives %j', (id, before, typed, after, message, submits) => {
  const field = createField(id, before);
  field.onChangeText(typed);
  expect([field.getValue(), field.getErrorMessage()]).toEqual([after, message]);
  expect(field.onSubmit).toHaveBeenCalledTimes(submits ? 1 : 0);
});

test('an address is judged when it was left, and from then on at each key', () => {
  const field = createField('email');
  field.onFocus();
  field.onChangeText('anna@');
  expect(field.getErrorMessage()).toBeNull();
  field.onBlur();
  expect(field.getErrorMessage()).toBe('Diese E-Mail-Adresse ist nicht gültig');
  field.onFocus();
  // Judged at once, because the message from the last blur is still remembered.
  field.onChangeText('');
  expect(field.getErrorMessage()).toBe('Gib deine E-Mail-Adresse ein');
  field.onChangeText('anna@example.org');
  expect(field.getErrorMessage()).toBeNull();
});

test('the return key goes on to a field that is still wrong, else it submits', () => {
  const email = createField('email', 'anna@example.org');
  const name = createField('name');
  gState.activeInputFields = [email, name];
  // The address is right, so the search passes over it and stops at the empty name.
  email.onSubmitEditing();
  expect(name.whetherSelected()).toBe(true);
  expect(email.onSubmit).not.toHaveBeenCalled();
  name.setValue('Anna');
  name.onSubmitEditing();
  expect(name.onSubmit).toHaveBeenCalledOnce();
});

// The last two rows surround the limit of 254: 5 + 2 * 123 + 3 is exactly 254, while 125 repeats
// make 258. A domain label ends at 63 characters, so 64 fail.
test.each([
  ['anna.schmidt+dgs@mail.example.org', true],
  ['anna@müller.de', true],
  ['', false],
  ['anna', false],
  ['anna@example', false],
  ['anna@example..org', false],
  ['anna@@example.org', false],
  ['anna schmidt@example.org', false],
  ['anna@example.123', false],
  [`${'a'.repeat(64)}@example.org`, true],
  [`${'a'.repeat(65)}@example.org`, false],
  [`anna@${'b'.repeat(64)}.org`, false],
  [`anna@${'b.'.repeat(123)}org`, true],
  [`anna@${'b.'.repeat(125)}org`, false],
])('%s: is an address: %s', (text, isAddress) => expect(isEmailAddress(text)).toBe(isAddress));
