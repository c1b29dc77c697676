/*
 * Shows one input field between an icon header and the button section, in a column as high as the
 * room above the keyboard. The constructor chooses the field by the `page` prop and puts it in
 * `gState.activeInputFields`; `ActiveInputFields` gets no props, so that shared list has to be
 * filled before the first render.
 */
import { View } from 'react-native';
import { gState } from '@/core/gState';
import { report } from '@/core/report';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { screenWidth } from '@/core/screenWidth';
import { ActiveInputFields } from '@/fields/InputField';
import { ButtonSection } from '@/navigation/ButtonSection';
import { TopBar } from '@/navigation/TopBar';
import { createEmailField, createNameField } from './authFields';
import { HeaderWithIcon } from './HeaderWithIcon';
import { heightAboveKeyboard } from './heightAboveKeyboard';

/** The body of the log-in page and of the one that asks for the name: the button stays right above the keyboard. */
export class PageWithInputFields extends SubComponent<{ page: string }> {
  override subTo: Events = 'Keyboard toggle';

  constructor(props: { page: string }) {
    super(props);
    // The list is replaced and not added to, so no field of an earlier page stays in it. A page
    // name other than these two is reported and leaves the list as it was.
    if (props.page === 'LogInPage') gState.activeInputFields = [createEmailField()];
    else if (props.page === 'GiveNamePage') gState.activeInputFields = [createNameField()];
    else report('InputFieldsPage');
  }

  override render() {
    return (
      <View style={{ width: screenWidth(), height: heightAboveKeyboard(), alignItems: 'center' }}>
        <TopBar />
        <HeaderWithIcon />
        <ActiveInputFields />
        <View style={{ flexGrow: 1 }} />
        <ButtonSection />
      </View>
    );
  }
}
