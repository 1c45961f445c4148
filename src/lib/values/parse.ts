import * as v from 'valibot';
import { itemsOf } from './json';

export type FieldSchemas<Fields> = { [Name in keyof Fields]: v.GenericSchema<unknown, Fields[Name]> };

export const Finite = v.pipe(v.number(), v.finite());

/** A value that is missing or doesn't meet the schema reads as null, and the rest of its record stands. */
export function orNull<Value>(schema: v.GenericSchema<unknown, Value>) {
  return v.fallback(v.nullable(schema), null);
}

/** Like `orNull`, for an optional field. */
export function orAbsent<Value>(schema: v.GenericSchema<unknown, Value>) {
  return v.fallback(v.optional(schema), undefined);
}

/** The fields that meet their schema, so that one damaged field does not cost the others. */
export function validFields<Fields>(schemas: FieldSchemas<Fields>, record: Record<string, unknown>): Partial<Fields> {
  const fields: Partial<Fields> = {};
  for (const name in schemas) {
    const result = v.safeParse(schemas[name], record[name]);
    if (result.success) fields[name] = result.output;
  }
  return fields;
}

/** The items that meet the schema; none when the value is not a list. */
export function validItems<Item>(schema: v.GenericSchema<unknown, Item>, list: unknown): Item[] {
  return itemsOf(list).flatMap((item) => {
    const result = v.safeParse(schema, item);
    return result.success ? [result.output] : [];
  });
}
