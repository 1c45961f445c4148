import { expect, test } from 'vitest';
import { HEADER_AT_TOP, headerAfterScroll } from './headerScroll';

test.each([
  ['stays for a short scroll', [56], false, false],
  ['goes on a longer one', [57], false, true],
  ['stays when little is left below', [800], false, false],
  ['stays away on the way up', [100, 600, 8], false, true],
  ['returns near the top', [100, 600, 7], false, false],
  ['stays away in an aisle for a small move upwards', [100, 600, 552], true, true],
  ['returns in an aisle for a larger one', [100, 600, 551], true, false],
  ['counts again from where the scroll turned', [100, 600, 400, 300, 357], true, true],
])('the header %s', (_, offsets, inAisle, hidden) => {
  const header = offsets.reduce((last, y) => headerAfterScroll(last, y, 1000, inAisle), HEADER_AT_TOP);
  expect(header.hidden).toBe(hidden);
});
