/*
 * Draws an icon and a title for the three pages of the log-in flow, chosen by gState.activePage.
 * The title is settled at the first render and kept in state, while the icon is looked up at each
 * render.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import type { TextId } from '@/texts/TextId';
import { Div } from '@/view/Div';
import { getStandardButtonWidth } from '@/view/getButtonHeight';

/** Only who says so has been here before. */
const isNew = () => gState.isInOnboarding || gState.lastButtonPressId === 'Register';

const headers = new Map<string, { iconId: string; getTextId: () => TextId }>([
  [
    'LogInPage',
    {
      iconId: 'LogInPage_HeaderIcon',
      // Asked through a function because both fields behind isNew change while the app runs. After
      // a press on 'Register', for example, the shorter greeting is chosen, even outside
      // onboarding.
      getTextId: () => (isNew() ? 'Good to see you!' : 'Good to see you again!'),
    },
  ],
  ['GiveNamePage', { iconId: 'LogInPage_HeaderIcon', getTextId: () => 'What is your first name?' }],
  ['AuthCodePage', { iconId: 'AuthCodePage_HeaderIcon', getTextId: () => 'Access Code' }],
]);

/** The heading of the log-in pages. */
export function HeaderWithIcon() {
  // A page that uses this header needs an entry in the map; without one the error below names it.
  // getTextId is passed to useState uncalled, so React runs it for the first render and ignores it
  // afterwards.
  const header = headers.get(gState.activePage);
  if (!header) throw new Error(`${gState.activePage} has no header with an icon`);
  // The next press mustn't change it.
  const [textId] = useState(header.getTextId);
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', width: getStandardButtonWidth(), marginTop: cw(16) }}>
      <Div sourceId={header.iconId} heightAndWidthCW={36} />
      <Div
        textId={textId}
        accessibilityRole="header"
        fontFamily="boldest"
        fontSizeFS={16}
        color="#011E2B"
        marginLeftCW={12}
        extraStyleParams={{ flexShrink: 1 }}
      />
    </View>
  );
}
