import { cw } from '@/core/cw';
import { screenWidth } from '@/core/screenWidth';
import { isAndroid } from '@/platform/os';
import { ImageContainer } from './ImageContainer';
import { SlidingImage } from './SlidingImage';

const HEAD_CW = 80;
const OVERLAP_CW = 15;
/** Each moment is drawn by the app's own thread, which slow phones have little of. */
const HEADS_PER_SECOND = isAndroid ? 0.04 : 0.2;

/** Learners' heads that slide by. */
export function PeopleHeads() {
  const width = screenWidth();
  const step = cw(HEAD_CW - OVERLAP_CW);
  return (
    // In another window the heads have another size, and the way they have gone doesn't fit it.
    <SlidingImage key={`${width} ${step}`} widthNum={width} pixelsPerSecond={HEADS_PER_SECOND * step}>
      <ImageContainer
        visibleCount={width / step}
        headsPerSecond={HEADS_PER_SECOND}
        headSize={cw(HEAD_CW)}
        step={step}
      />
    </SlidingImage>
  );
}
