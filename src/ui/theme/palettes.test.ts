/*
 * Checks in both palettes that the heat colours move steadily away from the card's.
 */
import { expect, test } from 'vitest';
import { DARK, LIGHT } from './palettes';

/**
 * Adds up the channels of a six-digit hex colour: `#F3EDE3` gives 243 + 237 + 227 = 707.
 */
const brightness = (color: string) => Buffer.from(color.slice(1), 'hex').reduce((sum, channel) => sum + channel);

test.each([LIGHT, DARK])('more kcal stand out more from the card, as the month’s legend says: %#', (palette) => {
  const { heat1, heat2, heat3, heat4, heat5, paperElevated } = palette;
  const gaps = [heat1, heat2, heat3, heat4, heat5].map((heat) =>
    Math.abs(brightness(heat) - brightness(paperElevated)),
  );
  // Equal neighbours pass too.
  expect(gaps).toEqual([...gaps].sort((a, b) => a - b));
});
