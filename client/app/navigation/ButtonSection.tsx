/*
 * Draws the buttons of the active page, up to three, and under them the line with the terms if the
 * page wants it. Everything is read from gState.activePageSettings at each drawing, so a page has
 * to make its settings active before this is drawn.
 */
import { View } from 'react-native';
import { gState } from '@/core/gState';
import { Button } from '@/view/Button';
import { getButtonEdgeMargin } from '@/view/getButtonEdgeMargin';
import { getStandardEdgeMargin } from '@/view/getStandardEdgeMargin';
import { BySigningUpInfo } from './BySigningUpInfo';

/** The page's buttons, and the line with the terms where the page asks for it. */
export function ButtonSection({ distanceBetween = getButtonEdgeMargin() }: { distanceBetween?: number }) {
  const page = gState.activePageSettings!;
  // Hidden and absent buttons are dropped before the index is used for spacing. If the first is
  // hidden, the second moves to index 0 and gets no margin above it.
  const buttons = [page.getButton1(), page.getButton2(), page.getButton3()].filter((button) => !!button);
  // The terms line has its own padding below, so the section's bottom margin is left out when it
  // shows.
  const showsTerms = page.getIfToShowBySigningUpInfo();
  return (
    <View style={{ marginBottom: showsTerms ? 0 : getStandardEdgeMargin() }}>
      {buttons.map((button, i) => (
        <Button
          key={i}
          text={button.getText()}
          textId={button.getTextId()}
          showTextOnly={button.getIfTextOnly()}
          onPress={button.getOnPress()}
          goTo={button.getGoTo()}
          subTo={button.getSubToParam()}
          inactive={button.getIfInactive()}
          makeOrange={button.getIfToMakeOrange()}
          makeBlue={button.getIfToMakeBlue()}
          makeYellow={button.getIfToMakeYellow()}
          cantBeUndone={button.cantBeUndone}
          marginTop={i > 0 ? distanceBetween : 0}
        />
      ))}
      {showsTerms && <BySigningUpInfo />}
    </View>
  );
}
