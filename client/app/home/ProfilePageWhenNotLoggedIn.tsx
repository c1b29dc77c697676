/*
 * Offers an account to a learner without one, with a few settings that can be changed before
 * logging in. The language rows appear only with Feide login, the reminder row only in the phone
 * app; both are the same rows that ProfilePageItem draws elsewhere from an id.
 */
import { cw } from '@/core/cw';
import { registry } from '@/core/registry';
import { settings } from '@/core/settings';
import { isPhoneApp } from '@/platform/os';
import { Button } from '@/view/Button';
import { Div } from '@/view/Div';
import { ProfilePageItem } from './ProfilePageItem';
import { ProfileSectionHeader } from './ProfileSectionHeader';

/**
 * Serves both buttons. The function is looked up in the registry at the press, so it must be
 * registered by then.
 */
const logIn = () => registry.startAuthProcess!('LogInPage');

/** The ways to an account. */
export const ProfilePageWhenNotLoggedIn = () => (
  <Div makeNonNavbarSize putContentCenter>
    <Div sourceId="Illustration_Dog_Curious" heightCW={150} />
    <Div
      textId="Create a profile to save your progress!"
      accessibilityRole="header"
      makeBoldest
      fontSizeFS={18}
      color="#011E2B"
      textAlignCenter
      marginTopCW={24}
      marginBottomCW={40}
    />
    {settings.useFeideLogin && (
      <Div marginBottomCW={100}>
        <ProfileSectionHeader id="language" />
        {['Norwegian', 'NorwegianNN', 'Ukrainian', 'Russian'].map((id) => (
          <ProfilePageItem key={id} id={id} />
        ))}
      </Div>
    )}
    <Button textId="Log in" onPress={logIn} />
    <Button textId="Register" onPress={logIn} marginTop={cw(40)} />
    {isPhoneApp && (
      <Div marginTopCW={24}>
        <ProfilePageItem id="Practice reminders" />
      </Div>
    )}
  </Div>
);
