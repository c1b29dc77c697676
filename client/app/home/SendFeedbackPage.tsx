/*
 * Lets the learner type a message and sends it as a log entry of type Feedback. The text and the
 * sending flag live in the page's state: the flag drives the button's loading icon and keeps a
 * second send from starting. Success thanks the learner and leaves the page, while a refusal keeps
 * the text in place for another try.
 */
import { TextInput, View } from 'react-native';
import { logToServer } from '@/analytics/logToServer';
import { androidContentHeight } from '@/core/androidContentHeight';
import { cw } from '@/core/cw';
import { fs } from '@/core/fs';
import { gState } from '@/core/gState';
import { screenWidth } from '@/core/screenWidth';
import { setFlashMessage } from '@/core/setFlashMessage';
import { goPreviousPage } from '@/navigation/goPreviousPage';
import { Page } from '@/navigation/Page';
import { PageSettings } from '@/navigation/PageSettings';
import { TopBar } from '@/navigation/TopBar';
import { fontStack } from '@/platform/fontStack';
import { transText } from '@/texts/transText';
import { Button } from '@/view/Button';
import { Div } from '@/view/Div';
import { getStandardButtonWidth } from '@/view/getButtonHeight';

const pageSettings = new PageSettings({ topBar: { showExitIcon: true } });
const FLASH_MS = 4000;

/** For editions without a feedback form of their own: the text goes to the server's log. */
export default class SendFeedbackPage extends Page<{ text: string; isSending: boolean }> {
  override state = { text: '', isSending: false };

  constructor(props: object) {
    super(props, 'SendFeedbackPage', pageSettings);
  }

  /**
   * An arrow function, so that this still means the page when the button calls it.
   */
  send = async () => {
    // Only the sent copy is trimmed; the field keeps what was typed. A message of blanks becomes
    // empty and goes nowhere, just as the button is inactive for it.
    const message = this.state.text.trim();
    if (!message || this.state.isSending) return;
    this.setState({ isSending: true });
    const hasArrived = await logToServer({ type: 'Feedback', message });
    this.setState({ isSending: false });
    if (!hasArrived) {
      setFlashMessage(transText('Your feedback could not be sent. Try again in a moment.'), FLASH_MS);
      return;
    }
    setFlashMessage(transText('Thank you for your feedback!'), FLASH_MS, true);
    // The learner may have left during the wait, and going back then would close some other page.
    if (gState.activePage === this.pageName) goPreviousPage();
  };

  override render() {
    const { text, isSending } = this.state;
    return (
      <View style={{ width: screenWidth(), height: androidContentHeight(), alignItems: 'center' }}>
        <TopBar />
        <Div
          textId="Give feedback"
          accessibilityRole="header"
          makeBoldest
          fontSizeFS={22}
          color="#011E2B"
          marginVerticalCW={16}
        />
        <TextInput
          multiline
          autoFocus
          allowFontScaling={false}
          testID="Feedback"
          accessibilityLabel={transText('Give feedback')}
          placeholder={transText('What do you like, and what could be better?')}
          placeholderTextColor="#80868B"
          value={text}
          onChangeText={(typed) => this.setState({ text: typed })}
          style={getInputStyle()}
        />
        <Button
          textId="Send"
          onPress={this.send}
          inactive={!text.trim()}
          showLoadingIcon={isSending}
          marginTop={cw(24)}
        />
      </View>
    );
  }
}

/**
 * A function, so the sizes are worked out at each render. The font size has a floor: if fs(14)
 * gives 15, the field uses 16; if it gives 18, it stays 18.
 */
const getInputStyle = () => ({
  width: getStandardButtonWidth(),
  height: cw(160),
  padding: cw(16),
  borderWidth: 1,
  borderRadius: cw(20),
  borderColor: '#FFAE73',
  color: '#011E2B',
  fontFamily: fontStack('normal'),
  // Browsers on phones zoom into fields with smaller letters.
  fontSize: Math.max(fs(14), 16),
  textAlignVertical: 'top' as const,
  ...({ outlineStyle: 'none' } as object),
});
