/*
 * Shows a picture of the phone's dialog for notifications and lays invisible buttons over it. A
 * yes is recorded through answerNotifications before the onboarding goes on; "Don't allow" just
 * goes on. The places of the invisible buttons are calculated from the heights of screen, page and
 * picture, so a change to the layout has to be made in the calculation, too.
 */
import { View, type ViewStyle } from 'react-native';
import { androidContentHeight } from '@/core/androidContentHeight';
import { screenWidth } from '@/core/screenWidth';
import { settings } from '@/core/settings';
import { goFurther } from '@/navigation/goFurther';
import { transText } from '@/texts/transText';
import { Button } from '@/view/Button';
import { Clickable } from '@/view/Clickable';
import { Div } from '@/view/Div';
import { userSaidYesToNotifications } from '../answerNotifications';
import { getAssetHeightForWidth } from './getAssetHeightForWidth';
import { getJoyPageHeight, getSpeechBubbleSectionHeight } from './getSpeechBubbleSectionHeight';
import { JoyPage } from './JoyPage';

// Pixels: phones draw their dialogs in one size.
const DIALOG_WIDTH = 270;
/**
 * Where "Don't allow" is: top counts from the dialog's upper edge, leftOfCentre from the middle of
 * the screen to the button's right edge. On a screen 390 wide, right is 195 + 2.5 = 197.5, so the
 * button reaches from 62.5 to 192.5.
 */
const no = { width: 130, height: 50, top: 130, leftOfCentre: 2.5 };

/** The phone's own question, in the edition's language. */
function getDialogId(): string {
  if (settings.isUS) return 'NotificationPopup_US';
  if (settings.isUK) return 'NotificationPopup_UK';
  return settings.isAustralia ? 'NotificationPopup_Australia' : 'NotificationPopup';
}

/**
 * Also what "Don't allow" does: no answer is recorded on that way.
 */
const goOn = () => goFurther('Onboarding-flow continue');

/**
 * Errors in recording are caught in answerNotifications, so the learner gets on even then.
 */
function sayYes(): void {
  userSaidYesToNotifications();
  goOn();
}

/** Shows what the phone will ask. The pictured buttons can be pressed, and all below them is a yes. */
export default class JoyNotificationsPage extends JoyPage {
  constructor(props: object) {
    super(props, 'JoyNotificationsPage');
  }

  /**
   * Order matters: "Don't allow" comes after the large yes area and so lies on top of it where
   * they overlap. The section at the bottom lies above both, but box-none lets presses beside its
   * button through to the yes area.
   */
  override render() {
    const width = Math.min(DIALOG_WIDTH, screenWidth());
    // The dialog's upper edge, counted from the top of the page and not of the screen. With a
    // content height of 800, a page height of 600 and a picture 200 high it is 600 - 500 = 100:
    // the picture starts at 300 on the screen, and the page at 200. The height is looked up for
    // one picture whatever the edition, so the others need the same proportions.
    const top = getJoyPageHeight() - (androidContentHeight() + getAssetHeightForWidth('NotificationPopup', width)!) / 2;
    return (
      <View style={{ width: screenWidth(), height: getJoyPageHeight(), alignItems: 'center' }}>
        <View style={{ flex: 1, justifyContent: 'center' }}>
          <Div sourceId={getDialogId()} widthNum={width} />
        </View>
        <PictureButton onPress={sayYes} style={{ top, bottom: 0, width: '100%' }} />
        <PictureButton
          onPress={goOn}
          name={transText("Don't allow")}
          style={{ top: top + no.top, height: no.height, width: no.width, right: screenWidth() / 2 + no.leftOfCentre }}
        />
        <View pointerEvents="box-none" style={{ height: getSpeechBubbleSectionHeight(), justifyContent: 'flex-end' }}>
          <Button textId="Remind me to practice" setScreenBottomMargin onPress={sayYes} />
        </View>
      </View>
    );
  }
}

interface PictureButtonProps {
  onPress: () => void;
  /** What it is called where the picture can't be seen. Without a name only a finger finds it. */
  name?: string;
  /**
   * Offsets count from the page's outer View, since the button is positioned absolutely.
   */
  style: ViewStyle;
}

const PictureButton = ({ onPress, name, style }: PictureButtonProps) => (
  <Clickable
    onPress={onPress}
    aria-label={name}
    aria-hidden={!name}
    tabIndex={name ? 0 : -1}
    style={{ position: 'absolute', ...style }}
  />
);
