/*
 * Draws a back arrow and, beside it, a line filled by the progress percentage, or left at 0 when
 * abParams turns percentages off. The arrow, the gap and the line share one centred row, and the
 * bar listens for the 'OnbTopBar' event.
 */
import { View } from 'react-native';
import { abParams } from '@/core/abParams';
import { cw } from '@/core/cw';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { topBarHeight } from '@/core/topBarHeight';
import { transText } from '@/texts/transText';
import { Div } from '@/view/Div';
import { getProgressPercentage } from './getProgressPercentage';
import { goPreviousPage } from './goPreviousPage';
import { ProgressLine } from './ProgressLine';

/**
 * Both count in cw units. The line gets the full width less 24 + 2 * 8 = 40, but only one gap lies
 * between arrow and line. Centring the row splits the other gap into 4 on each side.
 */
const CARET = 24;
const GAP = 8;

/** The top bar of the onboarding's questions: back, and how many are left. */
export class OnbTopBar extends SubComponent {
  override subTo: Events = 'OnbTopBar';

  override render() {
    return (
      <View style={{ flexDirection: 'row', alignItems: 'center', alignSelf: 'center', height: topBarHeight() }}>
        <Div
          sourceId="AONB_CharetLeft_Black"
          heightAndWidthCW={CARET}
          marginRightCW={GAP}
          // Its reach lies over the line.
          zIndex={1}
          aria-label={transText('Back')}
          label="OnbTopBar back"
          onPress={() => goPreviousPage()}
        />
        <ProgressLine
          percent={abParams.onboarding.usePercentagesProgressBar ? getProgressPercentage() : 0}
          width={cw() - cw(CARET) - 2 * cw(GAP)}
          thickness={cw(8)}
          doneColor="#FFCC87"
        />
      </View>
    );
  }
}
