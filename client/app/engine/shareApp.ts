import { getIfRundo } from '@/core/getIfRundo';
import { getServerRoot } from '@/core/getServerRoot';
import { setFlashMessage } from '@/core/setFlashMessage';
import { settings } from '@/core/settings';
import { share } from '@/platform/share';
import { transText } from '@/texts/transText';
import { alertMaybe } from './alertMaybe';

const SHORT_MS = 3000;

/** Offers the app's link for passing on. Also ends well when the learner thinks better of it. */
export async function shareApp(): Promise<void> {
  let outcome: unknown;
  try {
    const result = await share({
      url: settings.shareUrl || getServerRoot(),
      subject: transText('Learn sign language with [name of app]'),
      message: transText("I've enjoyed learning sign language with [name of app]. Maybe you would as well?"),
    });
    outcome = result;
    if (result.wasCopied) setFlashMessage(transText('The link was copied'), SHORT_MS, true);
  } catch (error) {
    // Closing the sheet counts as a failure, too.
    outcome = String(error);
  }
  if (getIfRundo()) await alertMaybe(JSON.stringify(outcome, null, 2));
}
