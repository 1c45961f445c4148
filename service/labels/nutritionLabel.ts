/*
 * Holds the question that is put to the model about a label, and turns its answer into figures per
 * 100 g or ml. The shape settles which fields an answer has, and readLabel then converts and
 * checks their values. Whatever fails a check becomes null, and hasTable tells whether enough is
 * left to be of use.
 */
import * as v from 'valibot';
import type { LabelReading, ReadLabel } from '@/lib/barcode/label/readings';
import { KILOJOULES_PER_KCAL, MAX_KCAL_PER_100G } from '@/lib/catalog/atwater';
import { saltGramsOf, sodiumMgOf } from '@/lib/catalog/salt';
import { roundTo } from '@/lib/values/numbers';
import { numberOf, textOf } from '../outside/foreignValues';
import { FRONT_QUESTION, FRONT_RULES } from './packFront';

export const MOST_LABEL_PHOTOS = 3;
const INGREDIENTS_LENGTH = 2000;
const MOST_SERVING = 2000;

// The model only copies. Converting is done here, where it cannot go wrong unseen.
const TABLE_RULES = `The photos show one pack: its nutrition table ("Διατροφική δήλωση") and perhaps its front and \
ingredients. Copy the numbers and calculate nothing.
- Take the column for 100 g or 100 ml of the product as sold; per is then "100". Only if there is no such column, take \
the one for a serving: per is then "serving", and servingSize is that serving in g or ml. Never take percentages of the \
daily intake.
- kcal and kilojoules are the two figures of "Ενέργεια"; do not mix them up. In grams: fat ("Λιπαρά"), satFat ("εκ των \
οποίων κορεσμένα"), carbs ("Υδατάνθρακες"), sugars ("εκ των οποίων σάκχαρα"), fibre ("Εδώδιμες ίνες"), protein \
("Πρωτεΐνες"), salt ("Αλάτι"). sodiumMg only if the table gives sodium ("Νάτριο"), in mg.
- A comma is a decimal point. "Ίχνη", "traces" and a figure after "<" are 0. A row that is missing is null, not 0.
- If no size is visible, unit is that of the table.
- ingredients: the list as printed ("Συστατικά"), in Greek if it is there in Greek.`;

const Printed = v.nullable(v.number());

/**
 * Each key must be present, so a row that the pack lacks has to be given as null and cannot just
 * be left out.
 */
const LabelShape = v.strictObject({
  ...FRONT_QUESTION.shape.entries,
  per: v.picklist(['100', 'serving']),
  servingSize: Printed,
  kilojoules: Printed,
  kcal: Printed,
  fat: Printed,
  satFat: Printed,
  carbs: Printed,
  sugars: Printed,
  fibre: Printed,
  protein: Printed,
  salt: Printed,
  sodiumMg: Printed,
  ingredients: v.nullable(v.string()),
});

export type LabelAnswer = Required<Pick<LabelReading, 'label' | 'per' | 'barcodeSeen'>>;

/** A figure that is impossible in 100 g is left empty, for the user to type from the pack. */
function tablePer100(said: Record<string, unknown>, basis: number | null) {
  // Checked before and after scaling, because a figure can become impossible only then: 40 g of
  // fat in a serving of 30 g would be 133.33 g in 100 g, and gives null.
  function per100(printed: unknown, max = 100): number | null {
    const amount = numberOf(printed, 0, Number.MAX_VALUE);
    return amount === null || basis === null ? null : numberOf(roundTo((amount * 100) / basis, 2), 0, max);
  }
  const kilojoules = per100(said.kilojoules, MAX_KCAL_PER_100G * KILOJOULES_PER_KCAL);
  const sodiumMg = per100(said.sodiumMg, sodiumMgOf(100));
  // A printed 0 kcal stands, since ?? falls back to the kilojoules only on null, and && hands on a
  // null or 0 unconverted. Salt is derived from sodium in the same way: 400 mg give 1 g.
  return {
    kcal: per100(said.kcal, MAX_KCAL_PER_100G) ?? (kilojoules && Math.round(kilojoules / KILOJOULES_PER_KCAL)),
    fat: per100(said.fat),
    satFat: per100(said.satFat),
    carbs: per100(said.carbs),
    sugars: per100(said.sugars),
    fibre: per100(said.fibre),
    protein: per100(said.protein),
    salt: per100(said.salt) ?? (sodiumMg && roundTo(saltGramsOf(sodiumMg), 2)),
  };
}

function readLabel(said: Record<string, unknown>): LabelAnswer {
  const { barcodeSeen, ...front } = FRONT_QUESTION.read(said);
  const per = said.per === 'serving' ? 'serving' : '100';
  // A serving without a size from 0.1 to 2000 has no basis, which empties the whole table instead
  // of passing its figures off as those of 100 g.
  const table = tablePer100(said, per === 'serving' ? numberOf(said.servingSize, 0.1, MOST_SERVING) : 100);
  return { label: { ...front, ...table, ingredients: textOf(said.ingredients, INGREDIENTS_LENGTH) }, per, barcodeSeen };
}

/** Half a table still saves typing. */
export function hasTable({ kcal, fat, carbs, protein }: ReadLabel): boolean {
  // Zeros count as figures, so a drink with 0 kcal and 0 fat has a table.
  return [kcal, fat, carbs, protein].filter((value) => value !== null).length >= 2;
}

/**
 * Takes FRONT_RULES and not the front question's instructions, which ask for null in every field
 * when no front is shown.
 */
export const LABEL_QUESTION = { instructions: `${FRONT_RULES}\n\n${TABLE_RULES}`, shape: LabelShape, read: readLabel };
