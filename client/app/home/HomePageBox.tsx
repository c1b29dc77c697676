/*
 * Draws a card with a picture, a text and a button, all taken from the entry that `boxes` has for
 * the given type. Card and button share one handler, which passes the type to `pressBox`; that
 * records the press and then runs the entry's action. The type 'NONE' has no entry and draws
 * nothing.
 */
import { View } from 'react-native';
import { abParams } from '@/core/abParams';
import { cw, getStandardWidth } from '@/core/cw';
import { gState } from '@/core/gState';
import { shareApp } from '@/engine/shareApp';
import { SmallButton } from '@/lessonScreens/SmallButton';
import { goPage } from '@/navigation/goPage';
import { splitIntoLines } from '@/texts/splitIntoLines';
import type { TextId } from '@/texts/TextId';
import { Clickable } from '@/view/Clickable';
import { Div } from '@/view/Div';
import { forFingers } from '@/view/forFingers';
import { logPressedButton } from '@/view/logPressedButton';
import type { HomePageBoxType } from './chooseHomePageBoxType';
import { getCardLook } from './getCardLook';

/**
 * These three are in `cw` units and serve both the layout and the width left for the text, so a
 * change to the layout has to go through them.
 */
const PADDING = 16;
const GAP = 8;
const PICTURE_WIDTH = 71;

interface Box {
  imageId: string;
  textId: TextId;
  buttonTextId: TextId;
  buttonId: string;
  act: () => void;
}

/**
 * Leaving out 'NONE' makes the compiler ask for an entry for every other type, so a new type can't
 * be forgotten here.
 */
const boxes: Record<Exclude<HomePageBoxType, 'NONE'>, Box> = {
  SHARE: {
    imageId: 'Illustration_Dog_Neutral',
    textId: 'Someone you know may want to learn sign language too!',
    buttonTextId: 'Sharing is caring',
    buttonId: 'HomePage-box share',
    // `void` drops the result, since nothing waits for the sharing to end.
    act: () => void shareApp(),
  },
  PRACTICE: {
    imageId: 'Illustration_DogModularFront_Glasses',
    textId: "Test your knowledge and refresh what you've learnt!",
    buttonTextId: 'Go to practice mode',
    buttonId: 'HomePage-box practice',
    act: () => goPage('ChooseRepetitionTypePage'),
  },
};

/** Points to practice, or asks to pass the app on. */
export function HomePageBox({ type }: { type: HomePageBoxType }) {
  // Must stay before the lookup: it also narrows the type to the keys of `boxes`.
  if (type === 'NONE') return null;
  const { imageId, textId, buttonTextId } = boxes[type];
  const look = getCardLook(abParams.HomePage.homePageBox_makeBlue, abParams.HomePage.homePageBox_makeYellow);
  const press = () => pressBox(type);
  // The lines are split for the space beside the picture: 2 * 16 for the padding, 71 for the
  // picture and 8 for the gap take 111 units off the card's width.
  const text = splitIntoLines({
    textId,
    fontSizeFS: 13,
    maxWidth: getStandardWidth() - cw(2 * PADDING + PICTURE_WIDTH + GAP),
  });
  return (
    <Clickable
      label={`HomePageBox ${type}`}
      onPress={press}
      {...forFingers}
      style={{
        flexDirection: 'row',
        width: getStandardWidth(),
        marginTop: cw(16),
        padding: cw(PADDING),
        borderRadius: cw(20),
        backgroundColor: look.backgroundColor,
      }}
    >
      <Div sourceId={imageId} widthCW={PICTURE_WIDTH} marginRightCW={GAP} />
      <View style={{ flex: 1, justifyContent: 'space-between', alignItems: 'flex-end' }}>
        <Div text={text} fontSizeFS={13} color="#011E2B" extraStyleParams={{ alignSelf: 'stretch' }} />
        <SmallButton textId={buttonTextId} onPress={press} backgroundColor={look.buttonColor} marginTop={cw(8)} />
      </View>
    </Clickable>
  );
}

/**
 * The history entry reads the active page, so it is written before the action, which may lead to
 * another page.
 */
function pressBox(type: keyof typeof boxes): void {
  gState.buttonPressHistory.push(`HomePageBox ${type} <${gState.activePage}>`);
  gState.thingJustClicked = boxes[type].buttonId;
  logPressedButton(boxes[type].buttonId, 'Home-page-box');
  boxes[type].act();
}
