import * as v from 'valibot';
import { orNull } from '@/lib/values/parse';

/** A pack's nutrition table per 100 g or 100 ml. A value that the pack does not give is `null`. */
export type LabelTable = [
  kcal: number | null,
  proteinG: number | null,
  carbG: number | null,
  fatG: number | null,
  fiberG: number | null,
  sugarsG: number | null,
  satFatG: number | null,
  sodiumMg: number | null,
];

/** Energy and the three macronutrients. */
const SHORTEST_TABLE = 4;

const amount = orNull(v.number());

export const LabelTableSchema: v.GenericSchema<unknown, LabelTable> = v.pipe(
  v.array(v.unknown()),
  v.minLength(SHORTEST_TABLE),
  v.tuple([amount, amount, amount, amount, amount, amount, amount, amount]),
);
