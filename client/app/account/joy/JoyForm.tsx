import { View } from 'react-native';
import { keyboardHeightEstimate } from '@/core/keyboardHeightEstimate';
import { screenWidth } from '@/core/screenWidth';
import { ActiveInputFields } from '@/fields/InputField';
import { Button } from '@/view/Button';
import { tryAuthFieldsSubmit } from '../tryAuthFieldsSubmit';
import { getJoyPageHeight } from './getSpeechBubbleSectionHeight';

/** Asks for the name or the e-mail address, between the mascot and the keyboard. */
export const JoyForm = ({ isFilledIn }: { isFilledIn: () => boolean }) => (
  <View style={{ width: screenWidth(), height: getJoyPageHeight() - keyboardHeightEstimate(), alignItems: 'center' }}>
    <View style={{ flex: 1, justifyContent: 'center' }}>
      <ActiveInputFields />
    </View>
    <Button
      textId="Continue"
      inactive={() => !isFilledIn()}
      subTo="Form-field-value was updated"
      setScreenBottomMargin
      onPress={tryAuthFieldsSubmit}
    />
  </View>
);
