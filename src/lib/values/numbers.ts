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

/** Both ends included. */
export function isBetween(value: number, min: number, max: number): boolean {
  return value >= min && value <= max;
}

/** The value when it is a finite number above 0, else 0. */
export function positiveOrZero(value: number | null | undefined): number {
  return isFiniteNumber(value) && value > 0 ? value : 0;
}

/** Of an even count, the mean of the two in the middle; 0 of none. */
export function median(values: readonly number[]): number {
  const sorted = [...values].sort((a, b) => a - b);
  const middle = (sorted.length - 1) / 2;
  return ((sorted[Math.floor(middle)] ?? 0) + (sorted[Math.ceil(middle)] ?? 0)) / 2;
}

/** A figure written with a decimal point or a decimal comma. NaN when the text is none. */
export function parseDecimal(figure: string): number {
  return Number(figure.replace(',', '.'));
}

/** "1.500" as "1500", and "0,250" as "0250", where nobody measures to the thousandth. */
export function withoutThousandsMark(figure: string): string {
  return figure.replace(/^(\d\d?)[.,](\d{3})$/, '$1$2');
}

/** A list of whole numbers from 0, in as little memory as they allow. */
export function packNumbers(numbers: readonly number[]): Uint16Array | Uint32Array {
  return numbers.every((number) => number < 2 ** 16) ? Uint16Array.from(numbers) : Uint32Array.from(numbers);
}
