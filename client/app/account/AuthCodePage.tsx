/*
 * Takes the log-in code. The constructor registers the one input field in gState, mounting sends
 * the code, and the field and the Continue button both end in tryAuthCodeSubmit. The layout is
 * measured to the space above the keyboard, so its height is worked out anew in render.
 */
import { View } from 'react-native';
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import { screenWidth } from '@/core/screenWidth';
import { allActiveInputFieldsAreValid } from '@/fields/getActiveInputField';
import { InputField } from '@/fields/InputField';
import { InputFieldObj } from '@/fields/InputFieldObj';
import { Page } from '@/navigation/Page';
import { PageSettings } from '@/navigation/PageSettings';
import { TopBar } from '@/navigation/TopBar';
import { trans } from '@/texts/trans';
import { Button } from '@/view/Button';
import { Div } from '@/view/Div';
import { onLeaveForNewPage } from './authFields';
import { HeaderWithIcon } from './HeaderWithIcon';
import { heightAboveKeyboard } from './heightAboveKeyboard';
import { sendAuthCode } from './sendAuthCode';
import { tryAuthCodeSubmit } from './tryAuthCodeSubmit';

const pageSettings = new PageSettings({ topBar: { showBackIcon: true }, path: '/login-code', onLeaveForNewPage });

/** Sends a code to the address given and takes it. */
export default class AuthCodePage extends Page {
  constructor(props: object) {
    super(props, 'AuthCodePage', pageSettings, 'Keyboard toggle');
    // Replaces the whole list, so fields of an earlier page no longer count as active. It is done
    // in the constructor to be in place before the first render, and the id must match that of the
    // InputField drawn below.
    gState.activeInputFields = [
      new InputFieldObj({ id: 'auth-code', initiallySelected: true, onSubmit: tryAuthCodeSubmit }),
    ];
  }

  /**
   * Sending belongs here and not in render, which runs again on redraws. Each new mounting of the
   * page asks for a code again.
   */
  override componentDidMount(): void {
    super.componentDidMount();
    sendAuthCode();
  }

  override render() {
    // The placeholder covers null and undefined; an empty string would be shown as it is.
    const email = gState.emailGivenInAuthFlow ?? '[email missing]';
    return (
      <View style={{ width: screenWidth(), height: heightAboveKeyboard(), alignItems: 'center' }}>
        <TopBar />
        <HeaderWithIcon />
        <Div
          text={trans("We've sent a code to [email]. If it doesn't arrive, check your spam folder.", email)}
          fontSizeFS={14}
          lineHeightFS={20}
          color="#011E2B"
          makeButtonWidth
          marginTopCW={24}
        />
        <InputField id="auth-code" />
        <View style={{ flexGrow: 1 }} />
        <AuthCodeButtonSection />
      </View>
    );
  }
}

/**
 * inactive is a function, so validity is asked for afresh when the button is drawn. The two events
 * in subTo name the changes it has to follow: a typed character can make the code valid, and the
 * loading icon can turn on or off.
 */
const AuthCodeButtonSection = () => (
  <Button
    textId="Continue"
    marginBottom={cw(24)}
    inactive={() => !allActiveInputFieldsAreValid()}
    subTo={['Form-field-value was updated', 'Loading icon was turned on or off']}
    onPress={tryAuthCodeSubmit}
  />
);
