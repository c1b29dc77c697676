/*
 * Checks how `assets` works out drawing sizes, refuses unknown ids and tells animations from
 * pictures, using the real registries.
 */
import { expect, test } from 'vitest';
import { assets } from './assets';

// The progress bar's ratio is 398 / 16 = 24.875, so a height of 100 gives 2487.5. A 100 × 50 box
// bound to a width of 80 shrinks to a height of 50 × 80 / 100 = 40. A width of 0 is ignored,
// leaving 30 times the ratio of 1.
test.each([
  [{ type: 'WelcomePage_MainIllustration', width: 327 }, 327, 110],
  [{ type: 'NextLessonSection_ProgressBar', height: 16 }, 398, 16],
  [{ type: 'NextLessonSection_ProgressBar', maxHeight: 100 }, 2487.5, 100],
  [{ type: 'Flow_Cel1', maxWidth: 200, maxHeight: 150 }, 150, 150],
  [{ type: 'Flow_Cel1', width: 100, height: 50 }, 100, 50],
  [{ type: 'Flow_Cel1', width: 100, height: 50, maxWidth: 80 }, 80, 40],
  [{ type: 'Flow_Cel1', width: 0, height: 30 }, 30, 30],
  [{ type: 'SpeechBouble2', width: 300 }, 300, (300 * 324) / 1032],
])('%j is drawn at %d × %d', (request, width, height) => {
  const size = assets.getHeightAndWidth(request);
  expect(size.width).toBeCloseTo(width, 9);
  expect(size.height).toBeCloseTo(height, 9);
});

test('an unknown id fails, also with a size, and one of the language’s own names is no id', () => {
  // "constructor" exists on every plain object, so a lookup without an own-property check would
  // find it.
  for (const id of ['NoSuchPicture', 'constructor']) {
    expect(() => assets.get(id)).toThrow(`Didn't find asset ${id}`);
    expect(() => assets.getHeightAndWidth({ type: id, width: 10, height: 10 })).toThrow(`!assetObj ${id}`);
    expect(assets.getIfLottieId(id)).toBe(false);
  }
});

test('an animation id gives its document, a picture id the picture', async () => {
  expect(assets.getIfLottieId('Lottie_slowMode')).toBe(true);
  expect((await assets.get('Lottie_dogReading')).layers.length).toBeGreaterThan(0);
  expect(assets.getIfLottieId('ArrowLeft')).toBe(false);
  expect(assets.get('ArrowLeft')).toBeTruthy();
});
