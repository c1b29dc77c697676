/*
 * Shows the active sign in a box sized to fit the page, or reports and renders nothing when no
 * sign is active.
 */
import { androidContentHeight } from '@/core/androidContentHeight';
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { screenWidth } from '@/core/screenWidth';
import { settings } from '@/core/settings';
import { Box } from '@/signs/Box';

/** The rest of the page, in height. */
const REST = 350;
const EDGES = 24;

export function CollectionSignSection() {
  const sign = gState.activeCollectionSign;
  if (!sign) {
    report('CollectionSignSection !lu');
    return null;
  }
  // Height times videoRatio gives a width, so both limits can be compared and the smaller wins:
  // 300 from the screen against 280 from the height gives 280.
  const width = Math.min(screenWidth() - cw(EDGES), (androidContentHeight() - cw(REST)) * settings.videoRatio);
  return <Box key={sign.getId()} languageUnit={sign} width={width} showCaption />;
}
