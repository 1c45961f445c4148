/*
 * Schemas that check the service's readings of photos before the app uses them, for a single label
 * and for a choice of packs.
 */
import * as v from 'valibot';
import { orAbsent, orNull } from '@/lib/values/parse';
import { LABEL_UNITS } from './form';
import type { LabelReading, PackReading } from './readings';

const text = orNull(v.string());
const amount = orNull(v.number());
const textIfGiven = orAbsent(v.string());

/**
 * Shared by both readings. The token goes back with a proposal made from the reading.
 */
const ofPhotos = { readable: v.boolean(), problem: textIfGiven, token: textIfGiven };

const ReadLabelSchema = v.object({
  name: text,
  nameEn: text,
  brand: text,
  quantity: amount,
  unit: orNull(v.picklist(LABEL_UNITS)),
  kcal: amount,
  fat: amount,
  satFat: amount,
  carbs: amount,
  sugars: amount,
  fibre: amount,
  protein: amount,
  salt: amount,
  ingredients: text,
});

/**
 * The declared type makes the compiler hold the schema to `LabelReading`. An unknown `per` counts
 * as "100".
 */
export const LabelReadingSchema: v.GenericSchema<unknown, LabelReading> = v.object({
  ...ofPhotos,
  label: v.optional(ReadLabelSchema),
  per: v.fallback(v.picklist(['100', 'serving']), '100'),
  barcodeSeen: text,
});

export const PackReadingSchema: v.GenericSchema<unknown, PackReading> = v.object({
  ...ofPhotos,
  suggestions: v.array(v.object({ id: v.string(), sameSize: v.boolean() })),
});
