/*
 * Slides a picture through the full screen width below a running stopwatch, at a speed that takes
 * SECONDS_PER_IMAGE for one picture width.
 */
import { SlidingImage } from '@/account/SlidingImage';
import { cw } from '@/core/cw';
import { screenWidth } from '@/core/screenWidth';
import { Div } from '@/view/Div';
import { Stopwatch } from './Stopwatch';

const HEIGHT = 70;
/**
 * Keeps the proportions of 3269 to 168: a height of 70 gives about 1362.
 */
const WIDTH = (HEIGHT * 3269) / 168;
const SECONDS_PER_IMAGE = 120;

/** A long picture that slides by, to be compared with the clock. */
export const AnimationTesting = () => (
  <Div makeScreenWidth>
    <Stopwatch />
    <SlidingImage widthNum={screenWidth()} pixelsPerSecond={cw(WIDTH) / SECONDS_PER_IMAGE}>
      <Div sourceId="AONB_PeopleHeadLine3" heightCW={HEIGHT} widthCW={WIDTH} />
      <Div sourceId="AONB_PeopleHeadLine3" heightCW={HEIGHT} widthCW={WIDTH} marginLeftCW={-2} />
    </SlidingImage>
  </Div>
);
