import { isRecord, parseJson } from '@/lib/values/json';
import { isFiniteNumber } from '@/lib/values/numbers';

export const MICRO_FIELDS = [
  { key: 'fiberG', label: 'Fiber', unit: 'g', group: 'carb' },
  { key: 'sugarsG', label: 'Sugars', unit: 'g', group: 'carb' },
  { key: 'satFatG', label: 'Sat. fat', unit: 'g', group: 'fat' },
  { key: 'sodiumMg', label: 'Sodium', unit: 'mg', group: 'mineral' },
  { key: 'potassiumMg', label: 'Potassium', unit: 'mg', group: 'mineral' },
  { key: 'calciumMg', label: 'Calcium', unit: 'mg', group: 'mineral' },
  { key: 'magnesiumMg', label: 'Magnesium', unit: 'mg', group: 'mineral' },
  { key: 'ironMg', label: 'Iron', unit: 'mg', group: 'mineral' },
  { key: 'vitaminAMcg', label: 'Vitamin A', unit: 'µg', group: 'vitamin' },
  { key: 'vitaminCMg', label: 'Vitamin C', unit: 'mg', group: 'vitamin' },
  { key: 'vitaminDMcg', label: 'Vitamin D', unit: 'µg', group: 'vitamin' },
] as const;

export type MicroField = (typeof MICRO_FIELDS)[number];
export type MicroKey = MicroField['key'];
export type MicroEntry = MicroField & { value: number };

/** Per 100 g, in each field's unit. Null is unknown, and a 0 is held as unknown too. */
export type Micros = Record<MicroKey, number | null>;

/** Labels round each figure by itself, so a part may pass its whole by this many grams. */
const ROUNDING_SLACK_G = 0.5;

export function emptyMicros(): Micros {
  return {
    fiberG: null,
    sugarsG: null,
    satFatG: null,
    sodiumMg: null,
    potassiumMg: null,
    calciumMg: null,
    magnesiumMg: null,
    ironMg: null,
    vitaminAMcg: null,
    vitaminCMg: null,
    vitaminDMcg: null,
  };
}

export function knownMicro(value: unknown): value is number {
  return isFiniteNumber(value) && value > 0;
}

function microsFrom(amountOf: (key: MicroKey) => unknown): Micros {
  const micros = emptyMicros();
  for (const { key } of MICRO_FIELDS) {
    const amount = amountOf(key);
    if (knownMicro(amount)) micros[key] = amount;
  }
  return micros;
}

/** The full record of a source that may lack fields, have others, or write numbers as text. */
export function compactMicros(source?: Partial<Record<MicroKey, unknown>> | null): Micros {
  return microsFrom((key) => {
    const value = source?.[key];
    return typeof value === 'string' ? Number(value) : value;
  });
}

/** Reads the stored JSON text, or a record. Whatever can't be read is unknown. */
export function parseMicros(stored: unknown): Micros {
  const source = typeof stored === 'string' ? parseJson(stored) : stored;
  return isRecord(source) ? compactMicros(source) : emptyMicros();
}

export function mergeMicros(preferred: Micros, fallback: Micros): Micros {
  return microsFrom((key) => (knownMicro(preferred[key]) ? preferred[key] : fallback[key]));
}

/** Drops sugars, fibre and saturated fat that exceed the macronutrient they are part of. */
export function fitMicrosToMacros(micros: Micros, { carbG, fatG }: { carbG: number; fatG: number }): Micros {
  const within = (part: number | null, whole: number) =>
    knownMicro(part) && part > whole + ROUNDING_SLACK_G ? null : part;
  return {
    ...micros,
    fiberG: within(micros.fiberG, carbG),
    sugarsG: within(micros.sugarsG, carbG),
    satFatG: within(micros.satFatG, fatG),
  };
}

/** The amounts in the given grams of the food. */
export function scaleMicros(micros: Micros, grams: number): Micros {
  return microsFrom((key) => {
    const per100g = micros[key];
    return knownMicro(per100g) ? (per100g * grams) / 100 : null;
  });
}

export function knownMicroEntries(micros: Micros): MicroEntry[] {
  return MICRO_FIELDS.flatMap((field) => {
    const value = micros[field.key];
    return knownMicro(value) ? [{ ...field, value }] : [];
  });
}

export function hasAnyMicros(micros: Micros): boolean {
  return MICRO_FIELDS.some(({ key }) => knownMicro(micros[key]));
}

export function missingMicroLabels(micros: Micros): string[] {
  return MICRO_FIELDS.filter(({ key }) => !knownMicro(micros[key])).map(({ label }) => label);
}

/** The micronutrients of a food or a meal item. An item may hold its fibre only in a field of its own. */
export function microsOf(record: { micros?: Partial<Micros> | null; fiberGPer100g?: number | null }): Micros {
  const micros = compactMicros(record.micros);
  if (micros.fiberG === null && knownMicro(record.fiberGPer100g)) micros.fiberG = record.fiberGPer100g;
  return micros;
}
