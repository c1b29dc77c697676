/*
 * Draws a unit's name and, on hover or tap, a box with its sign. Opening first measures where the
 * label is in the window, then stores the box's offset from the label; the box exists as long as
 * that offset is set, and closing clears it.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { screenWidth } from '@/core/screenWidth';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { Box } from '@/signs/Box';
import { Div } from '@/view/Div';

const BOX_WIDTH = 140;
const EDGE = 8;

interface Props {
  lu: LanguageUnit;
  text?: string;
  /** What it was called before. */
  oldText?: string;
  fontSize: number;
  makeBoldest?: boolean;
  color?: string;
  /** Where the sign appears, seen from the label. */
  boxLeft: number;
  boxTop: number;
  showVideoIds?: boolean;
}

/** A sign's name that shows the sign while the mouse is over it, or after a tap until the next one. */
export function LuLabelWithPopup({ lu, text = lu.getId(), oldText, boxLeft, boxTop, showVideoIds, ...look }: Props) {
  const label = useRef<View>(null);
  const [place, setPlace] = useState<{ left: number; top: number }>();
  const open = () =>
    label.current?.measureInWindow((x, y) => {
      // The limits hold for the window, but the box is placed from the label, so x is added and
      // then taken off again. With x = 100, boxLeft = -200 and a screen 400 wide, -100 is raised
      // to 8 and left becomes 8 - 100 = -92.
      const left = Math.min(Math.max(x + boxLeft, EDGE), screenWidth() - BOX_WIDTH - EDGE) - x;
      setPlace({ left, top: Math.max(y + boxTop, EDGE) - y });
    });
  const close = () => setPlace(undefined);
  // Div takes the size under another name, so it is split off; makeBoldest and color are passed on
  // as they are.
  const { fontSize, ...style } = look;
  // The raised zIndex, set only while the box is open, lets it lie over labels that are drawn
  // later.
  return (
    <View ref={label} style={{ zIndex: place && 1 }}>
      <Div onMouseEnter={open} onMouseLeave={close} onPress={place ? close : open} label={`LuLabel ${lu.getId()}`}>
        {oldText && <OldText text={oldText} fontSize={fontSize} />}
        <Div text={text} fontSizeNum={fontSize} {...style} />
      </Div>
      {place && (
        <Div position="absolute" backgroundColor="white" widthNum={BOX_WIDTH} extraStyleParams={place}>
          <Box languageUnit={lu} width={BOX_WIDTH} showCaption />
          {showVideoIds && <Div text={(lu.getVideoIds() ?? []).join('\n')} fontSizeNum={9} />}
        </Div>
      )}
    </View>
  );
}

export const OldText = ({ text, fontSize }: { text: string; fontSize: number }) => (
  <Div text={text} fontSizeNum={fontSize} extraStyleParams={{ textDecorationLine: 'line-through' }} />
);
