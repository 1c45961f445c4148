/*
 * Plays drags against a row's movement without rendering it, and checks where the offset comes to
 * rest. Time is faked, so each spring runs to its end before the next step.
 */
import { dragThrough } from '../testing/drag';
import { passTime } from '../testing/phone';
import { rowSwipe } from './rowSwipe';

jest.mock('@/platform/device/animation', () => ({ NATIVE_DRIVER: false }));
jest.useFakeTimers();

// A row opens past half of 96. In the second case the drag is taken at -20 and moves 40 more; only
// the full 60 exceeds 48. The slanting one fails because 60 is less than 1.2 × 60.
test.each<[string, { open?: boolean; followsRight?: boolean }, [number, number][], number]>([
  [
    'a short drag springs back',
    {},
    [
      [-20, 0],
      [-40, 0],
    ],
    0,
  ],
  [
    'a drag past the middle opens it, counted from the first touch',
    {},
    [
      [-20, 0],
      [-60, 0],
    ],
    -96,
  ],
  ['a slanting drag stays with the list', {}, [[-60, 60]], 0],
  ['open, it ignores a drag to the right', { open: true }, [[70, 0]], -96],
  [
    'open, it follows a drag that turns back to the right',
    { open: true },
    [
      [-20, 0],
      [50, 0],
    ],
    0,
  ],
  ['open, it can follow a drag to the right', { open: true, followsRight: true }, [[70, 0]], 0],
])('%s', async (_case, { open, followsRight }, path, expected) => {
  const row = rowSwipe({ followsRight });
  let offset = 0;
  row.offset.addListener(({ value }) => {
    offset = value;
  });
  if (open) row.open();
  // The row must rest at -96 first, because a drag starts from wherever it stops the spring.
  await passTime(2000);

  dragThrough(row.handlers, ...path);
  await passTime(2000);
  expect(offset).toBe(expected);
});
