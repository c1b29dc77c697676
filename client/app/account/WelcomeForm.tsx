import { View } from 'react-native';
import { androidContentHeight } from '@/core/androidContentHeight';
import { cw } from '@/core/cw';
import { keyboardHeightEstimate } from '@/core/keyboardHeightEstimate';
import { screenWidth } from '@/core/screenWidth';
import { ActiveInputFields } from '@/fields/InputField';
import { TopBar } from '@/navigation/TopBar';
import { Button } from '@/view/Button';
import { tryAuthFieldsSubmit } from './tryAuthFieldsSubmit';
import { WelcomeTexts } from './WelcomeTexts';

/** How the onboarding asks for the e-mail address and the name. Nothing moves when the keyboard comes and goes. */
export const WelcomeForm = () => (
  <View
    style={{ width: screenWidth(), height: androidContentHeight() - keyboardHeightEstimate(), alignItems: 'center' }}
  >
    <TopBar />
    <View style={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center' }}>
      <WelcomeTexts subHeaderId="Create a profile to save your progress." />
      <View style={{ height: cw(24) }} />
      <ActiveInputFields />
    </View>
    <Button textId="Continue" setScreenBottomMargin onPress={tryAuthFieldsSubmit} />
  </View>
);
