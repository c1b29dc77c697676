import { isDevMode } from '@/core/isDevMode';
import { report } from '@/core/report';
import { request } from '@/core/request';
import { dismissFlashMessage, setFlashMessage } from '@/core/setFlashMessage';
import { settings } from '@/core/settings';
import { transText } from '@/texts/transText';
import { getSignInBody } from './getSignInBody';

/** Has a code sent to the address that was given. */
export async function sendAuthCode(): Promise<void> {
  if (isDevMode && settings.initialDevPage === 'AuthCodePage')
    return console.log('No code is sent for a look at the page');
  // What is said of the last try doesn't hold for this one.
  dismissFlashMessage();
  try {
    const reply = await request('/api/sendAuthCode', { body: getSignInBody() });
    if (reply !== 'Success') throw new Error('The server sent no code');
  } catch (error) {
    // The page says that there is one.
    setFlashMessage(transText('Something went wrong. It seems that no auth-code was sent.'));
    report('sendAuthCode', error);
  }
}
