import { gState } from '@/core/gState';
import { settings } from '@/core/settings';

/** What the server is told of who signs in. */
export function getSignInBody() {
  const { emailGivenInAuthFlow: email, nameGivenInAuthFlow: firstName } = gState;
  if (!email) throw new Error('No e-mail address was given');
  const { language, signLanguage } = settings;
  return { firstName: firstName || null, language, signLanguage, timezoneOffset: getHoursFromUTC(), email };
}

const getHoursFromUTC = () => -new Date().getTimezoneOffset() / 60;

/** Of the server's tokens the last one counts. */
export function getToken(reply: unknown): string {
  const { tokens } = reply as { tokens?: { token?: string }[] };
  const token = tokens?.at(-1)?.token;
  if (!token) throw new Error('The server sent no log-in token');
  return token;
}
