/*
 * Checks the arithmetic that places the scanning frame, cuts it out of the picture and shrinks the
 * result.
 */
import { expect, test } from 'vitest';
import { fitWithin } from '../../photos/fitWithin';
import { coverCrop, reticleFor } from './geometry';

const size = (width: number, height: number) => ({ width, height });
const square = (x: number, y: number, side: number) => ({ x, y, ...size(side, side) });

// Each row meets another limit: 0.8 of the width (312), half the height (250), then the largest
// frame (320).
test.each([
  [size(390, 844), square(39, 266, 312)],
  [size(1000, 500), square(375, 125, 250)],
  [size(1000, 2000), square(340, 840, 320)],
])('the frame of a view of %o is centred in it', (view, frame) => {
  expect(reticleFor(view)).toEqual(frame);
});

test('the crop is the part of the picture that the frame shows, and never leaves the picture', () => {
  const picture = size(1280, 720);
  // The scale is 844 / 720, about 1.172, so the picture overhangs each side by about 555: (39 +
  // 555) / 1.172 gives 507, and 312 / 1.172 gives 266.
  expect(coverCrop(picture, size(390, 844), square(39, 266, 312))).toEqual(square(507, 227, 266));
  // At scale 0.5 the region starts at 1080 and would be 400 wide, but only 200 remain. The top, at
  // -40, moves to 0.
  expect(coverCrop(picture, size(640, 360), square(540, -20, 200))).toEqual({ x: 1080, y: 0, ...size(200, 400) });
  expect(coverCrop(picture, size(0, 0), square(0, 0, 0))).toEqual({ x: 0, y: 0, ...picture });
});

test.each([
  [size(1000, 500), size(720, 360)],
  [size(500, 300), size(500, 300)],
  [size(5000, 1), size(720, 1)],
])('%o fits within 720 pixels as %o', (given, fitted) => {
  expect(fitWithin(given, 720)).toEqual(fitted);
});
