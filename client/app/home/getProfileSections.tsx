/*
 * Builds the profile page as one flat list of headers, rows and dividers. Sign-in state, settings
 * and platform are first turned into show flags, then the list is made from the flags, and a hook
 * gets its say after each of the two steps. Row ids are keys of profileRows, where their content
 * is kept.
 */
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { cw, getStandardWidth } from '@/core/cw';
import { doEval } from '@/core/doEval';
import { getIfRundo } from '@/core/getIfRundo';
import { gState } from '@/core/gState';
import { settings } from '@/core/settings';
import { isPhoneApp } from '@/platform/os';
import { ProfilePageItem } from './ProfilePageItem';
import { ProfileSectionHeader } from './ProfileSectionHeader';

/**
 * Made anew for each list, so it follows the current sign-in. Phone and e-mail exclude each other;
 * with useFeideLogin and no SMS login neither shows.
 */
const getRules = () => ({
  showUserInfo: !!gState.authToken,
  showName: !!(gState.nameOfUser || gState.nameGivenInAuthFlow),
  showPhoneNumber: !!settings.smsIsDefaultLogin,
  showEmail: !settings.smsIsDefaultLogin && !settings.useFeideLogin,
  showCodeDate: !settings.useFeideLogin,
  showUserSince: !!gState.registeredAt,
  showReminders: isPhoneApp,
  showTermsAndConditions: true,
  showPrivacyPolicy: true,
  showDeleteAccount: !!gState.authToken,
  showTestPage: getIfRundo(),
  showGiveFeedback: true,
  showLogOut: !settings.disableLogin,
});

/**
 * The prefix keeps keys apart: "other" is the id of both a header and a divider in the same list.
 */
const header = (id: string) => <ProfileSectionHeader key={`header ${id}`} id={id} />;
const row = (id: string) => <ProfilePageItem key={id} id={id} />;
const divider = (id: string) => (
  <View
    key={`divider ${id}`}
    style={{ width: getStandardWidth(), height: 1, marginVertical: cw(20), backgroundColor: '#EDEFF2' }}
  />
);

/** The headers, rows and dividers of the profile page. Hooks may change the rules, or the list. */
export function getProfileSections(): ReactElement[] {
  const rules = getRules();
  // The result is ignored, so a hook must change this object in place, before the flags are read
  // below.
  doEval('ProfilePage p-input', rules);
  const list = [
    rules.showUserInfo && header('user_info'),
    rules.showName && row('Name'),
    rules.showPhoneNumber && row('Phone'),
    rules.showEmail && row('E-mail'),
    rules.showCodeDate && row('App version'),
    rules.showUserSince && row('User since'),
    ...(settings.signLanguage === 'Norwegian_Sign_Language' ? getLanguageSection() : []),
    rules.showReminders && divider('reminders'),
    rules.showReminders && header('notifications'),
    rules.showReminders && row('Practice reminders'),
    divider('legal'),
    header('privacy_and_legal'),
    rules.showTermsAndConditions && row('Terms and Conditions'),
    rules.showPrivacyPolicy && row('Privacy Policy'),
    rules.showDeleteAccount && row('Delete account'),
    rules.showTestPage && row('Show test page'),
    divider('other'),
    header('other'),
    rules.showGiveFeedback && row('Give feedback'),
    rules.showLogOut && row('Log out'),
  ].filter((element) => !!element);
  // A hook that returns nothing keeps this list, with what it changed in place. A returned list
  // replaces it, even an empty one.
  return doEval<ReactElement[]>('ProfilePage: process arr', list) || list;
}

function getLanguageSection(): ReactElement[] {
  const norwegian = settings.mainLanguageKey === 'Ukrainian' ? [] : [row('Norwegian'), row('NorwegianNN')];
  return [header('language'), ...norwegian, row('Ukrainian'), row('Russian')];
}
