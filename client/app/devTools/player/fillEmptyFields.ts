import type { InputFieldObj } from '@/account/InputFieldObj';
import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { settings } from '@/core/settings';
import { getAllLUsArr } from '@/course/getAllLUsArr';
import { sleep } from '@/signs/sleep';
import { pickRandom } from '@/tasks/pickRandom';
import { fillTextField } from '../fillTextField';
import { getActiveInputFields } from '../getActiveInputFields';

const PAUSE_MS = 1000;
const LOG_IN_PAUSE_MS = 2000;
const MOST_LOG_IN_PAUSES = 30;

/** Types into the fields of the page, now and then a wrong code. Resolves with whether one was empty. */
export async function fillEmptyFields(codeIsRight = Math.random() < 0.95): Promise<boolean> {
  const fields = getActiveInputFields();
  if (!fields) return false;
  const emptyFields = fields.filter((field) => !field.value);
  for (const field of emptyFields) await fill(field, codeIsRight);
  if (gState.activePage === 'AuthCodePage') await waitForLogIn();
  else await sleep(PAUSE_MS);
  return !!emptyFields.length;
}

async function fill(field: InputFieldObj, codeIsRight: boolean): Promise<void> {
  if (field.id === 'name') await fillTextField(field, 'rundo');
  else if (field.id === 'email') await fillTextField(field, settings.testEmail);
  else if (field.id === 'auth-code') {
    await fillTextField(field, codeIsRight ? settings.testAuthCode : settings.wrongTestAuthCode);
  } else if (field.id === 'search' && gState.activePage === 'BrowsePage') {
    if (Math.random() < 0.15) await search(field);
  } else {
    await fillTextField(field, 'yo');
    report('052bce76c7');
  }
}

async function search(field: InputFieldObj): Promise<void> {
  if (Math.random() >= 0.75) return fillTextField(field, 'yo');
  const translation = pickRandom(getAllLUsArr()).getTranslation();
  if (!translation) throw new Error('1149e8242e');
  // What is found meanwhile may be pressed.
  fillTextField(field, translation);
}

async function waitForLogIn(): Promise<void> {
  for (let i = 0; i < MOST_LOG_IN_PAUSES && gState.activePage === 'AuthCodePage'; i++) await sleep(LOG_IN_PAUSE_MS);
}
