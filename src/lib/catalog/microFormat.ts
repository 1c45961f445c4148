/*
 * Writes a micronutrient amount with its unit. Sizes below 10 get up to one decimal and larger
 * ones none, while micrograms are written whole.
 */
import { formatDecimal } from '@/i18n/numbers';
import type { MicroField } from './micros';

const DECIMAL_BELOW = 10;

export function formatMicroValue(value: number, unit: MicroField['unit']): string {
  const digits = unit !== 'µg' && Math.abs(value) < DECIMAL_BELOW ? 1 : 0;
  return `${formatDecimal(value, digits)} ${unit}`;
}

export function formatMicroChip(field: MicroField, value: number, label: string = field.label): string {
  return `${label} ${formatMicroValue(value, field.unit)}`;
}
