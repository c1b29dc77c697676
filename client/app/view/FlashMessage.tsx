/*
 * Draws the flash message held in gState, or nothing while there is none, as a box that is
 * dismissed by a press. The outer view has no height and so takes no room in the page; the
 * negative top margin lifts the box from there by the content height, less the edge margin. Text
 * and colour flags are read from gState at each drawing.
 */
import { View } from 'react-native';
import { androidContentHeight } from '@/core/androidContentHeight';
import { cw, getStandardWidth } from '@/core/cw';
import { fs } from '@/core/fs';
import { gState } from '@/core/gState';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { dismissFlashMessage } from '@/core/setFlashMessage';
import { topBarHeight } from '@/core/topBarHeight';
import { Div } from './Div';
import { getStandardEdgeMargin } from './getStandardEdgeMargin';
import { atLeastReach } from './reach';

/** Dark enough for white text. */
const GREEN = '0, 132, 55';

/** The short message over the page. It stands at the page's end and reaches up to its top. */
export class FlashMessage extends SubComponent {
  override subTo: Events = 'Flash-message updated';

  override render() {
    // Green is asked first and wins if both flags are set; with neither, the box is pale yellow.
    const { flashMessage, flashMessageIsGreen, flashMessageIsBlue } = gState;
    if (!flashMessage) return null;
    return (
      <View role="alert" style={{ height: 0, alignItems: 'center' }}>
        <Div
          label="FlashMessage"
          onPress={dismissFlashMessage}
          flexDirection
          alignItems="center"
          marginTopNum={getStandardEdgeMargin() - androidContentHeight()}
          minHeightNum={atLeastReach(cw(40))}
          widthNum={getStandardWidth() - cw(50)}
          paddingHorizontalCW={15}
          paddingVerticalCW={5}
          borderRadiusCW={10}
          backgroundColor={
            flashMessageIsGreen ? `rgb(${GREEN})` : flashMessageIsBlue ? 'rgba(0, 184, 255, 1)' : '#fff8d4'
          }
        >
          <Div
            text={flashMessage}
            fontSizeFS={15}
            color={flashMessageIsGreen ? 'white' : undefined}
            extraStyleParams={{ flex: 1 }}
          />
          {this.closeIcon()}
        </Div>
      </View>
    );
  }

  closeIcon() {
    const isGreen = gState.flashMessageIsGreen;
    // The width grows with the font scale but stops at the top bar's height.
    const size = { widthNum: Math.min(fs(24), topBarHeight()), heightCW: 24 };
    // On green, a layer of the box's own colour at a fifth of its strength lies over the white
    // icon and tints it.
    return (
      <View>
        <Div sourceId={isGreen ? 'TopBar_ExitIcon_White' : 'TopBar_ExitIcon'} {...size} />
        {isGreen && <Div {...size} position="absolute" backgroundColor={`rgba(${GREEN}, 0.2)`} />}
      </View>
    );
  }
}
