/*
 * Checks the way from a shelf row to a food: its fields, picture kind, pack weight and id. The
 * last two tests cover foods already made, namely how a typical table is recognised and how
 * linking a pack merges two foods into one. Sliced work is run to its end with runNow, so results
 * can be compared directly.
 */
import { expect, test } from 'vitest';
import { idFromSlug } from '@/lib/ids/idFromSlug';
import { compactMicros } from '../micros';
import { runNow } from '../slices';
import { aFood, aShelfRow } from '../testing/foods';
import { linkPackToFood } from './packTable';
import { pkFood, pkFoodsSlices } from './pkFood';
import type { ShelfRow } from './records';
import { packGramsOfRow } from './sizes/packSize';
import { isTypicalTable } from './typicalTable';

test('a row becomes a branded food', () => {
  const row = aShelfRow({ n: 'Γάλα 1lt', b: ' Όρος ', c: 'Γάλα', ce: 'Milk', k: 'milk', v: 'typical', u: 'L', q: 1 });

  // The names come in the order Greek, English, brand, English shelf, Greek shelf, trimmed and in
  // lower case. The zeros for fibre and vegetable share must leave no value behind, and toEqual
  // accepts an undefined property as a missing one.
  expect(pkFood({ ...row, t: [62, 3.4, 4.8, 3.5, 0, 4.8], dr: 1, nv: 1, vs: 0 })).toEqual({
    id: idFromSlug('pk-a1'),
    source: 'greek_catalog',
    externalId: 'pk:a1',
    nameEn: 'Γάλα 1lt',
    nameEl: 'Γάλα 1lt',
    aliases: ['γάλα 1lt', 'όρος', 'milk', 'γάλα'],
    cuisineTags: ['greek', 'supermarket', 'typical', 'liquid'],
    kcal100g: 62,
    protein100g: 3.4,
    carb100g: 4.8,
    fat100g: 3.5,
    typicalPlatedGrams: 1000,
    dataType: 'branded',
    micros: compactMicros({ sugarsG: 4.8 }),
    kind: 'milk',
    drink: true,
    nova: 1,
    packGrams: 1000,
    chains: 1,
  });
});

// The second section is not in the table of sections, so it shows the fallback to cleaning.
test.each([
  ['Βρεφικά', 'baby'],
  ['Κάτι άλλο', 'cleaning'],
])('a non-food row of %s is a pack in the section %s', (r, section) => {
  // The row also has a food kind and an empty table: the non-food mark must win over the kind, and
  // the missing energy must read as 0.
  const food = pkFood(aShelfRow({ nf: 1, r, k: 'milk', t: [] }));
  expect(food).toMatchObject({ kind: 'pack', kcal100g: 0, nonFood: { section, shelf: '' } });
});

// Energy of 30 kcal rules out soda water only when it comes from a label; a typical table says
// nothing about this product.
test.each<[Partial<ShelfRow>, string | undefined]>([
  [{ k: 'soda', n: 'Σόδα 330ml', v: 'label', t: [0] }, 'water'],
  [{ k: 'soda', n: 'Σόδα', v: 'typical', t: [30] }, 'water'],
  [{ k: 'soda', n: 'Σόδα', v: 'label', t: [30] }, 'soda'],
  [{ k: 'soda', n: 'Σόδα λεμόνι', t: [0] }, 'soda'],
  [{ k: 'saganaki', n: 'Κεφαλογραβιέρα', c: 'Τυριά' }, 'cheese'],
  [{ k: 'saganaki', n: 'Σαγανάκι προψημένο', c: 'Τυριά' }, 'saganaki'],
  [{ k: 'souvlaki', n: 'Σουβλάκι', c: 'Κατεψυγμένα' }, 'souvlaki'],
  [{ k: 'no such kind' }, undefined],
])('the kind of %j is %s', (fields, kind) => {
  expect(pkFood(aShelfRow(fields)).kind).toBe(kind);
});

// Multipacks give the weight of one piece: 0.6 kg in 4 pieces is 150 g. Ice cream sold by volume
// weighs less than its millilitres: 400 ml at 0.6 g per ml is 240 g, or 60 g for each of 4. A name
// with both sizes gives its own density, so 200 ml and 100 g weigh 100 g, while 198 g in 200 ml is
// too dense to count as airy and stays at 200.
test.each<[string, Partial<ShelfRow>, number | null]>([
  ['Γιαούρτι 4x150g', { u: 'kg', q: 0.6 }, 150],
  ['Νερό 6 Χ 1,5LT', { u: 'l', q: 9 }, 1500],
  ['Φέτα', { u: 'KG', q: 0.4 }, 400],
  ['Ρύζι', { u: 'kg', q: 1, ms: 'g' }, 1000],
  ['Αυγά', { u: 'pcs', q: 6 }, null],
  ['Παγωτό 4x100ml', { u: 'l', q: 0.4 }, 60],
  ['Παγωτό 4x100ml', { u: 'kg', q: 0.24 }, 100],
  ['Παγωτό 6 τεμ 600ml 420γρ', { u: 'l', q: 0.6 }, 70],
  ['Παγωτό 1,5lt', { u: 'l', q: 1.5, ms: 'ml' }, 900],
  ['Παγωτό κυπελλάκι', { u: 'l', q: 0.15 }, 150],
  ['Μους 200ml 100g', { u: 'l', q: 0.2 }, 100],
  ['Κρέμα 200ml 198g', { u: 'l', q: 0.2 }, 200],
])('%s listed as %j weighs %s g', (n, fields, packGrams) => {
  expect(packGramsOfRow(aShelfRow({ n, ...fields }))).toBe(packGrams);
});

test('of two rows that hash to one food id, the smaller row id keeps it in any order', () => {
  const [small, large] = [aShelfRow({ id: '1333a' }), aShelfRow({ id: 'c36b' })];
  const idsOf = (rows: ShelfRow[]) => runNow(pkFoodsSlices(rows)).map(({ id }) => id);
  const ids = [pkFood(small).id, idFromSlug(`pk-${large.id}-2`)];

  // The two row ids were picked because they collide. If the hash changes, this fails first and
  // another pair is needed.
  expect(pkFood(large).id).toBe(pkFood(small).id);
  expect(idsOf([small, large])).toEqual(ids);
  // Foods come back in row order, so the swapped input is reversed before comparing.
  expect(idsOf([large, small]).reverse()).toEqual(ids);
});

test('a typical table is told by its tag on the shelf, and by its values among the built-in products', () => {
  const cola = aFood({ kcal100g: 42.04, protein100g: 0, carb100g: 10.6, fat100g: 0, cuisineTags: ['supermarket'] });

  expect(isTypicalTable(cola)).toBe(true);
  expect(isTypicalTable({ ...cola, carb100g: 10.7 })).toBe(false);
  expect(isTypicalTable({ ...cola, cuisineTags: ['greek'] })).toBe(false);
  expect(isTypicalTable({ ...cola, source: 'user' })).toBe(false);
  // Nearly the cola's values, but a food from a row goes by its tag, and a label row gets no
  // typical tag.
  expect(isTypicalTable(pkFood(aShelfRow({ t: [42, 0, 10.6, 0], v: 'label' })))).toBe(false);
  expect(isTypicalTable(pkFood(aShelfRow({ v: 'typical' })))).toBe(true);
});

test("linking a pack leaves one food, the user's, with the pack's table and barcode", async () => {
  const food = aFood({ externalId: 'sm:feta', aliases: ['feta'] });
  const pack = aFood({ externalId: 'off:5201234567890', aliases: ['brand', '5201234567890'], kcal100g: 276 });
  // Keyed by external id, as removeFood expects, so a pack that is left behind would show as a
  // second entry.
  const stored = new Map([food, pack].map((entry) => [entry.externalId, entry]));
  const store = {
    replaceFood: async (entry: typeof food) => void stored.set(entry.externalId, entry),
    removeFood: async (externalId: string) => void stored.delete(externalId),
  };

  const linked = await linkPackToFood(store, food, pack);
  expect(linked).toMatchObject({ id: food.id, source: 'user', kcal100g: 276, aliases: ['feta', '5201234567890'] });

  // Linking a food to itself must skip the removal, which would otherwise delete the entry just
  // stored.
  await linkPackToFood(store, linked, linked);
  expect([...stored.values()]).toEqual([linked]);
});
