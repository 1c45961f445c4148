import { DAY_MS } from '@/lib/time/instant';
import { clamp } from '@/lib/values/numbers';
import type { PriceStep, TimeSpan } from '../history/priceSeries';

export const PLOT_HEIGHT = 132;
/** Left of the plot, for the prices. */
export const GUTTER = 44;

const WIDEST_CORNER = 6;
const TIGHTEST_CORNER = 2;

export interface PlotScale {
  x(time: number): number;
  y(price: number): number;
  /** The start of the window's day that lies nearest to a position. */
  dayUnder(x: number): number;
}

/** `width` includes the gutter; `ticks` are at least two, in rising order. */
export function plotScale({ start, end }: TimeSpan, ticks: readonly number[], width: number): PlotScale {
  const pointsPerMs = Math.max(1, width - GUTTER) / (end - start);
  const bottom = Math.min(...ticks);
  const range = Math.max(...ticks) - bottom;

  return {
    x: (time) => GUTTER + (time - start) * pointsPerMs,
    y: (price) => PLOT_HEIGHT * (1 - (price - bottom) / range),
    dayUnder(x) {
      const days = Math.floor((x - GUTTER) / pointsPerMs / DAY_MS);
      return clamp(start + days * DAY_MS, start, end - DAY_MS);
    },
  };
}

/** From the level of one step, round both corners, to the level of the next. */
function riser(before: PriceStep, after: PriceStep, { x, y }: PlotScale): string {
  const at = x(before.to);
  const [from, to] = [y(before.price), y(after.price)];
  const room = Math.floor(Math.min(Math.abs(to - from), at - x(before.from), x(after.to) - at) / 2);
  if (room < TIGHTEST_CORNER) return `H${at} V${to}`;

  const corner = Math.min(room, WIDEST_CORNER);
  const bend = Math.sign(to - from) * corner;
  return `H${at - corner} Q${at} ${from} ${at} ${from + bend} V${to - bend} Q${at} ${to} ${at + corner} ${to}`;
}

/** A chain's line, as SVG path data. */
export function stepPath(steps: readonly PriceStep[], scale: PlotScale): string {
  const segments = steps.map((step, index) => {
    const next = steps[index + 1];
    const segment = next ? riser(step, next, scale) : `H${scale.x(step.to)}`;
    return index === 0 ? `M${scale.x(step.from)} ${scale.y(step.price)} ${segment}` : segment;
  });
  return segments.join(' ');
}
