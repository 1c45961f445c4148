/** The multiples of an estimate that the amount editor offers. */
export const AMOUNT_STEPS = [0.25, 0.5, 0.75, 1, 1.5, 2] as const;

const MAX_TYPED_AMOUNT = 20_000;
const DECIMAL = /^\d*\.?\d*$/;

type TypedAmount = { ok: true; value: number } | { ok: false; reason: 'empty' | 'invalid' };

/** Takes either decimal mark. */
export function parsePositiveAmount(typed: string): TypedAmount {
  const text = typed.trim().replace(',', '.');
  if (text === '') return { ok: false, reason: 'empty' };

  const value = Number(text);
  const isValid = DECIMAL.test(text) && value > 0 && value <= MAX_TYPED_AMOUNT;
  return isValid ? { ok: true, value } : { ok: false, reason: 'invalid' };
}
