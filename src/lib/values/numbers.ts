export function clamp(value: number, min: number, max: number): number {
  return Math.min(max, Math.max(min, value));
}

/** Rounds to a number of decimals; a half goes up. */
export function roundTo(value: number, decimals: number): number {
  const scale = 10 ** decimals;
  return Math.round(value * scale) / scale;
}

/** Rounds to the nearest multiple of a step; a half goes up. */
export function roundToStep(value: number, step: number): number {
  return Math.round(value / step) * step;
}

export function isFiniteNumber(value: unknown): value is number {
  return Number.isFinite(value);
}
