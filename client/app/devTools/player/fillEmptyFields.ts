import { gState } from '@/core/gState';
import { settings } from '@/core/settings';
import { sleep } from '@/core/sleep';
import { getAllLUsArr } from '@/course/getAllLUsArr';
import type { InputFieldObj } from '@/fields/InputFieldObj';
import { goPage } from '@/navigation/goPage';
import { goBackToPage } from '@/navigation/goPreviousPage';
import { pickRandom } from '@/tasks/pickRandom';
import { fillTextField } from '../fillTextField';
import { getActiveInputFields } from '../getActiveInputFields';

const PAUSE_MS = 1000;
const MOST_PAUSES_FOR_LOG_IN = 60;

/** Types into the fields of the page, now and then a wrong code. Resolves with whether there was anything to type. */
export async function fillEmptyFields(codeIsRight = Math.random() < 0.95): Promise<boolean> {
  let hasTyped = false;
  for (const field of getActiveInputFields() ?? []) {
    const text = !field.value && getText(field, codeIsRight);
    if (!text) continue;
    await fillTextField(field, text);
    hasTyped = true;
  }
  if (hasTyped) await sleep(PAUSE_MS);
  if (hasTyped && gState.activePage === 'AuthCodePage') await waitForLogIn();
  return hasTyped;
}

function getText({ id }: InputFieldObj, codeIsRight: boolean): string | undefined {
  if (id === 'name') return 'rundo';
  // Addresses that have an account want the code from a mail.
  if (id === 'email') return settings.testEmail.replace('@', `+${Date.now().toString(36)}@`);
  if (id === 'auth-code') return codeIsRight ? settings.testAuthCode : settings.wrongTestAuthCode;
  if (id === 'search' && Math.random() >= 0.15) return undefined;
  const translation = id !== 'collection-title' && Math.random() < 0.75 && pickRandom(getAllLUsArr()).getTranslation();
  return translation || 'yo';
}

/** The code submits itself. Where the server knows no test accounts, the player goes on as a guest. */
async function waitForLogIn(): Promise<void> {
  for (let i = 0; i < MOST_PAUSES_FOR_LOG_IN && gState.isWaitingForAuthCodeResponse; i++) await sleep(PAUSE_MS);
  if (gState.activePage === 'AuthCodePage' && !goBackToPage('WelcomePage')) goPage('HomePage');
}
