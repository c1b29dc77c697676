/*
 * Maps the id of a profile row to what it shows and does: a value, an action or a switch. The map
 * is built once as the module loads, but values and switch states are functions, so they read the
 * shared state when called. Switches change that state through their act function, be it a
 * setting, the language or the reminders.
 */
import { getPrivacyPolicyUrl, getTermsOfServiceUrl } from '@/core/getServerRoot';
import { gState } from '@/core/gState';
import type { InterfaceLanguage } from '@/core/interfaceLanguages';
import { notify } from '@/core/notify';
import { registry } from '@/core/registry';
import { settings } from '@/core/settings';
import { setStateVar } from '@/core/stateVars';
import { goPage } from '@/navigation/goPage';
import { openOutside, openPage } from '@/platform/openUrl';
import { loadLanguage } from '@/texts/loadLanguage';
import type { TextId } from '@/texts/TextId';
import { changeSetting } from './changeSetting';
import { formatDateUtcShort } from './formatDateUtcShort';

/** What a row of the profile page shows and does. */
export type ProfileRow = {
  /** Of the label; else the row's id is. */
  textId?: TextId;
  /** A label that isn't translated. */
  text?: string;
} & (
  | { kind: 'VALUE'; getValue: () => string }
  | { kind: 'ACTION'; act: () => void; cantBeUndone?: boolean }
  | { kind: 'TOGGLE'; isOn: () => boolean; act: (turnOn: boolean) => void }
);

const value = (getValue: () => string): ProfileRow => ({ kind: 'VALUE', getValue });
/**
 * Leaving out cantBeUndone makes it undefined; logging out is the one row here that sets it.
 */
const action = (act: () => void, cantBeUndone?: boolean): ProfileRow => ({ kind: 'ACTION', act, cantBeUndone });

const setting = (key: 'sendNotifications' | 'sendEmails'): ProfileRow => ({
  kind: 'TOGGLE',
  // A setting that isn't known yet shows as off.
  isOn: () => gState[key] === true,
  act: (turnOn) => changeSetting(key, turnOn),
});

/**
 * These switches work as one choice: each compares its name with the same setting, so turning one
 * on turns the others off. The argument of act is ignored, so tapping the active language just
 * picks it again.
 */
const language = (name: InterfaceLanguage, textId: TextId): ProfileRow => ({
  kind: 'TOGGLE',
  textId,
  isOn: () => settings.language === name,
  act() {
    // Set before the notices go out, so that a listener reading it finds the new language.
    settings.language = name;
    notify('Update profile-page');
    notify('Update navbar');
    setStateVar('languageChosen', name);
    loadLanguage();
  },
});

/** Whose label isn't the id itself. */
type OwnLabel = 'Norwegian' | 'NorwegianNN' | 'Show test page';

/**
 * Keys are checked here against the text ids and the three own labels. Readers may look up any
 * string, and get undefined for an unknown one.
 */
export const profileRows: ReadonlyMap<string, ProfileRow> = new Map<TextId | OwnLabel, ProfileRow>([
  ['Name', value(() => gState.nameOfUser || gState.nameGivenInAuthFlow || '(no name)')],
  ['E-mail', value(() => gState.userEmail || gState.emailGivenInAuthFlow || '(no email)')],
  ['Phone', value(() => gState.userPhoneNumber || '(phone number)')],
  ['User since', value(() => formatDateUtcShort(gState.registeredAt))],
  ['App version', value(() => settings.codeDate)],
  ['Norwegian', language('Norwegian', 'Norwegian (bokmål)')],
  ['NorwegianNN', language('NorwegianNN', 'Norwegian (nynorsk)')],
  ['Ukrainian', language('Ukrainian', 'Ukrainian')],
  ['Russian', language('Russian', 'Russian')],
  [
    'Practice reminders',
    {
      kind: 'TOGGLE',
      // Without a device record the switch is off.
      isOn: () => !!gState.appInstance?.getIfRemindersMayCome(),
      // Loaded at the first use, so importing this map doesn't load that module.
      act: async (turnOn) => (await import('./switchReminders')).switchReminders(turnOn),
    },
  ],
  ['Send notifications', setting('sendNotifications')],
  ['Send emails', setting('sendEmails')],
  ['Terms and Conditions', action(() => openPage(getTermsOfServiceUrl()))],
  ['Privacy Policy', action(() => openPage(getPrivacyPolicyUrl()))],
  ['Give feedback', action(giveFeedback)],
  ['Delete account', action(() => goPage('DeleteUserPage'))],
  ['Log out', action(() => registry.tryLogOut!(), true)],
  ['Show test page', { ...action(() => goPage('LogPage')), text: 'Show test page' }],
]);

function giveFeedback(): void {
  // An unset or empty address leads to the app's own feedback page.
  if (settings.feedbackUrl) openOutside(settings.feedbackUrl);
  else goPage('SendFeedbackPage');
}
