/*
 * Builds boxes and caption layers by hand, without rendering them, and calls their lifecycle
 * methods and getters directly. Expected texts and sizes come from the sample content held anew
 * before each test; the zoom cases then put their own sizings into it.
 */
import { beforeEach, expect, test } from 'vitest';
import { gState } from '@/core/gState';
import { getLU } from '@/course/getLU';
import { holdContent } from '@/course/testing/sampleContent';
import { Box } from './Box';
import type { LayerProps } from './BoxProps';
import { CaptionLayer } from './CaptionLayer';
import { getSignState } from './getSignState';
import { getZoom } from './getWrappedComponent';

/**
 * Has to be the video id of the unit 'Hello': the first test passes only the unit to Box and finds
 * the state again under this id.
 */
const VIDEO = 'greet_g1_ab[3s]';
let content: ReturnType<typeof holdContent>;

beforeEach(() => {
  content = holdContent();
});

// The order is React's when a new key replaces a box: construct the new one, unmount the old,
// mount the new. The old box must mark its own state, not the one now registered for the video.
test('a box that takes the place of another of its video stays alive when the old one goes', () => {
  const props = { languageUnit: getLU('Hello'), width: 130 };
  const before = new Box(props);
  before.componentDidMount();
  const after = new Box(props);
  before.componentWillUnmount();
  after.componentDidMount();
  expect(getSignState(VIDEO).getIfUnmounted()).toBe(false);
  after.componentWillUnmount();
  expect(getSignState(VIDEO).getIfUnmounted()).toBe(true);
});

test('a box needs a unit with a video', () => {
  expect(() => new Box({ videoId: 'unknown[1s]' })).toThrow('Box !lu unknown[1s]');
  expect(() => new Box({ languageUnit: getLU('Sign language') })).toThrow('b3aa2db043,  Sign language');
});

const caption = (unitId: string, props: Partial<LayerProps>) =>
  new CaptionLayer({ languageUnit: getLU(unitId)!, width: 200, height: 150, borderRadius: 0, ...props });

// A `caption` beats the unit's texts, and beside an illustration the translation wins even over
// `captionsAreInGloss: true`.
test.each([
  ['Hello', {}, 'Hallo'],
  ['Hello', { captionsAreInGloss: true }, 'HALLO'],
  ['I am happy.', {}, 'ICH GLÜCKLICH'],
  ['I am happy.', { captionsAreInGloss: false }, 'Ich bin glücklich'],
  ['I am happy.', { showLuIllustration: true, captionsAreInGloss: true }, 'Ich bin glücklich'],
  ['I am happy.', { caption: 'Froh!' }, 'Froh!'],
])('%s %j is captioned "%s"', (unitId, props, text) => expect(caption(unitId, props).getTextValue()).toBe(text));

test('a caption for the answer shows once the task is answered, an empty one never', () => {
  expect(caption('Hello', { showCaption: true, caption: '' }).showCaptionNow()).toBe(false);
  const layer = caption('Hello', { showCaptionOnSubmit: true });
  expect(layer.showCaptionNow()).toBe(false);
  gState.activeTask = { answerHasBeenSubmitted: () => true } as never;
  expect(layer.showCaptionNow()).toBe(true);
});

// In the second case 1.4286 is 100 / (100 - 10 - 20), and -14.29 is -10 times that. Only the
// listed values are compared.
test.each([
  ['nothing known', {}, {}, { zoom: 1 }],
  [
    'cut at the top and bottom',
    { a: 10, b: 20, c: 80, d: 5 },
    {},
    { zoom: 1.4286, marginTop: -14.29, marginLeft: 9.29 },
  ],
  ['never made smaller', { c: 300 }, {}, { zoom: 1, marginLeft: 0 }],
  ['a width of 0 counts as none', { c: 0 }, {}, { zoom: 1, marginLeft: 0 }],
  ['the screen decides', { a: 50 }, { sf: 1.2, marginTopFactor: -0.1 }, { zoom: 1.2, marginTop: -10, marginLeft: 0 }],
  ['an offset to the left alone counts for nothing', {}, { marginLeftFactor: 1 }, { zoom: 1, marginLeft: 0 }],
])('zoom: %s', (_, sizing, props, expected) => {
  content.videoIdSizings = { [VIDEO]: sizing, '(default)': { c: 100 } };
  const zoom = getZoom({ videoId: VIDEO, width: 200, height: 100, ...props });
  for (const [name, value] of Object.entries(expected)) expect(zoom[name as keyof typeof zoom]).toBeCloseTo(value, 2);
});
