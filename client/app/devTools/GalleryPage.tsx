/*
 * Draws samples of texts, boxes, pictures, buttons and banners in one scrollable column, so that a
 * change to the shared view parts can be compared by eye. Gallery stacks five sections, and each
 * puts its samples into a titled Section, some of them into a wrapping Row as well. The samples
 * keep no state. A press does nothing, raises a flash message or, for the button with a url, is
 * left to Button itself. What devPage makes of Gallery is the default export.
 */
import type { ReactNode } from 'react';
import { setFlashMessage } from '@/core/setFlashMessage';
import { linkText } from '@/texts/linkText';
import { splitIntoLineArr } from '@/texts/splitIntoLineArr';
import { styledTextSpan } from '@/texts/styledTextSpan';
import type { FontFamily } from '@/texts/TextValue';
import { Button } from '@/view/Button';
import { Div } from '@/view/Div';
import type { Placement } from '@/view/DivProps';
import { devPage } from './devPage';

/**
 * Four seconds, given to each flash message on this page.
 */
const SHORT_MS = 4000;
/**
 * Stands in where a sample needs a press handler but has nowhere to lead, so that it is drawn as a
 * pressable one.
 */
const nothing = () => {};

/**
 * The type rejects a name that is no font, but it does not ask for completeness: a font added to
 * FontFamily must be added here by hand to be seen. The names also serve as React keys, so each
 * may occur only once.
 */
const fonts: FontFamily[] = ['light', 'normal', 'italic', 'bold', 'bolder', 'boldest'];
/**
 * Each entry is used as the name of a Div prop in Boxes, so the spelling matters beyond the label.
 * As with the fonts, a new placement does not turn up here by itself.
 */
const placements: Placement[] = [
  'putContentTopLeft',
  'putContentTop',
  'putContentTopRight',
  'putContentLeft',
  'putContentCenter',
  'putContentRight',
  'putContentBottomLeft',
  'putContentBottom',
  'putContentBottomRight',
  'putContentTopAndBottom',
  'putContentLeftAndRight',
];

/** Everything that screens are made of, side by side, for whoever changes it. */
function Gallery() {
  // The sections take no props and share nothing, so one can be moved, added or left out without
  // touching the others.
  return (
    <Div makeScreenSize makeScrollable backgroundColor="#F4F6F8" putContentTop paddingVerticalCW={24}>
      <Texts />
      <Boxes />
      <Pictures />
      <Buttons />
      <Banners />
    </Div>
  );
}

const Section = ({ name, children }: { name: string; children: ReactNode }) => (
  <Div makeStandardWidth marginBottomCW={32}>
    <Div text={name} fontSizeFS={22} makeBoldest color="#011E2B" marginBottomCW={12} />
    {children}
  </Div>
);

/**
 * Samples that don't fit beside each other wrap onto the next line. The gap is a plain style
 * number, unlike the margins, which go through the CW props.
 */
const Row = ({ children }: { children: ReactNode }) => (
  <Div flexDirection flexWrap marginBottomCW={12} extraStyleParams={{ gap: 8 }}>
    {children}
  </Div>
);

/**
 * The font samples hold umlauts, ß, a curly apostrophe and digits, so a font that lacks one of
 * them gives itself away. The later samples pass text as an array, in which plain strings and
 * styled spans may be mixed. The struck span leaves font and colour undefined just to reach the
 * fourth argument.
 */
const Texts = () => (
  <Section name="Texts">
    {fonts.map((font) => (
      <Div key={font} text={`${font}: Schöne Grüße, Übung macht’s 123`} fontFamily={font} fontSizeFS={16} />
    ))}
    <Div textId="Did you know? All of our instructors are native Deaf signers." textAlignCenter marginTopCW={12} />
    <Div
      text={[
        'Plain, ',
        styledTextSpan('coloured', 'boldest', '#d0021b'),
        ', ',
        styledTextSpan('struck', undefined, undefined, true),
        ' and a ',
        linkText('link', 'https://example.org', 'underline', '#011E2B'),
      ]}
      marginTopCW={12}
    />
    <Div
      text={splitIntoLineArr({
        str1: 'So gebärdet man ',
        str2: 'Guten Morgen, wie geht es dir?',
        fontFamily2: 'boldest',
      })}
      fontSizeFS={18}
      textAlignCenter
      marginTopCW={12}
    />
  </Section>
);

/**
 * A JSX attribute can't take its name from a variable, so the placement is spread as an object
 * with a computed key: 'putContentTop' becomes putContentTop={true}. Two dots of different colour
 * are needed in each box, since a single one could not show direction or spacing. The box "2 : 1"
 * gives a width of 80 and a ratio of 2, which makes it 40 high. Six boxes of 120 stand in the
 * sideways scroller, so that it has something to scroll.
 */
const Boxes = () => (
  <Section name="Boxes">
    <Row>
      {placements.map((placement) => (
        <Div key={placement} sizeCW={75} makeBlue borderRadiusCW={8} paddingCW={6} {...{ [placement]: true }}>
          <Div sizeCW={14} backgroundColor="#011E2B" makeRound />
          <Div sizeCW={14} backgroundColor="#FFCC87" makeRound />
        </Div>
      ))}
    </Row>
    <Row>
      <Div text="yellow" makeYellow paddingCW={10} borderRadiusCW={8} />
      <Div text="green" makeGreen paddingCW={10} borderRadiusCW={8} />
      <Div text="thin border" borderWidthCW={0.5} borderColor="#B9C0C6" paddingCW={10} borderRadiusCW={8} />
      <Div text="top border only" includeTopBorder borderColor="#011E2B" paddingCW={10} />
      <Div text="2 : 1" widthCW={80} widthToHeight={2} makeYellow borderRadiusTopCW={16} putContentCenter />
      <Div text="pressable" onPress={nothing} makeBlue paddingCW={10} borderRadiusCW={8} putContentCenter />
    </Row>
    <Div makeScrollable horizontallyScrollable flexDirection heightCW={64} extraStyleParams={{ gap: 8 }}>
      {fonts.map((font) => (
        <Div
          key={font}
          text={`scrolls ${font}`}
          fontFamily={font}
          widthCW={120}
          heightCW={48}
          makeGreen
          putContentCenter
        />
      ))}
    </Div>
    <Div shadowType="DROP-UP" marginTopCW={32} heightCW={56} makeWhite putContentCenter>
      <Div text="shadow above" />
    </Div>
  </Section>
);

/**
 * Some pictures give one size for both sides, the dog only a height and the animation only a
 * width, so the side that is left open can be checked too. The 40 % picture is a background
 * because a text has to lie on top of it.
 */
const Pictures = () => (
  <Section name="Pictures">
    <Div sourceId="WelcomePage_MainIllustration" makeMainIllustrationSize />
    <Row>
      <Div sourceId="Navbar_HomeIconActive" sizeCW={48} />
      <Div sourceId="Illustration_Dog_Happy1" heightCW={96} />
      <Div sourceId="Lottie_dogCelebrate" widthCW={110} />
      <Div sourceId="ModuleBox_40_percent" putImageAsBackground sizeCW={96} putContentCenter>
        <Div text="40 %" makeBoldest />
      </Div>
    </Row>
  </Section>
);

/**
 * Most samples differ from a plain button in one respect, so a fault can be traced to one prop.
 * The inactive button keeps a handler on purpose: its press is meant to explain what is missing.
 * "Small" and "A label too long" share the width of 120, but only the first is scaled, by 0.8.
 */
const Buttons = () => (
  <Section name="Buttons">
    <Button textId="Continue" buttonId="Gallery orange" onPress={nothing} setButtonBelowMargin />
    <Button text="Yellow" makeYellow onPress={nothing} marginBottom={16} />
    <Button text="Blue" makeBlue onPress={nothing} marginBottom={16} />
    <Button text="White" makeWhite onPress={nothing} marginBottom={16} />
    <Button
      text="Inactive"
      inactive
      onPress={() => setFlashMessage('Still says what is missing', SHORT_MS)}
      marginBottom={16}
    />
    <Button text="Loading" showLoadingIcon onPress={nothing} marginBottom={16} />
    <Button text="Left to right" leftRightGradient={['#FFCC87', '#BDF2F6']} onPress={nothing} marginBottom={16} />
    <Button text="Top down" topDownGradient={['#ffe9c9', '#FFCC87']} onPress={nothing} marginBottom={16} />
    <Button text="With a present" emoji="🎁" onPress={nothing} marginBottom={16} />
    <Button text="With an emoji" emoji="👋" onPress={nothing} marginBottom={16} />
    <Button text="Opens a page" url="https://example.org" marginBottom={16} />
    <Button text="Small" sf={0.8} widthNum={120} onPress={nothing} marginBottom={16} />
    <Button text="A label too long" widthNum={120} onPress={nothing} marginBottom={16} />
    <Button text="Text only" showTextOnly onPress={nothing} />
  </Section>
);

/**
 * The kind of banner hangs on two optional flags: none for a notice, the third argument for
 * success, the fourth for progress. Progress therefore has to pass false for the third.
 */
const Banners = () => (
  <Section name="Banners">
    <Button
      text="Notice"
      makeWhite
      onPress={() => setFlashMessage('Da ist etwas schiefgelaufen', SHORT_MS)}
      marginBottom={16}
    />
    <Button
      text="Success"
      makeWhite
      onPress={() => setFlashMessage('Danke für deine Meldung!', SHORT_MS, true)}
      marginBottom={16}
    />
    <Button text="Progress" makeWhite onPress={() => setFlashMessage('Video wird geladen', SHORT_MS, false, true)} />
  </Section>
);

export default devPage('GalleryPage', Gallery);
