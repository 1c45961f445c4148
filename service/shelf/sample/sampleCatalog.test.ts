/*
 * Checks the sample catalog as a whole: ids that stay, sizes, offers, the balance between chains,
 * food tables and full shelves. Nearly all tests read one catalog that is built once, and many
 * gather the names of rows that break a rule, so a failure lists the products. The last two look
 * at merged listings and at the large sample.
 */
import { expect, test } from 'vitest';
import { atwaterKcal } from '@/lib/catalog/atwater';
import { mergeListings } from '@/lib/catalog/shelf/listings/mergeListings';
import { pkFood } from '@/lib/catalog/shelf/pkFood';
import { isNonFoodRow, type ShelfRow } from '@/lib/catalog/shelf/records';
import { groupBy, unique } from '@/lib/values/lists';
import { largeSampleCatalog, sampleCatalog } from './sampleCatalog';

const DAY = '2026-03-14';
const catalog = sampleCatalog(DAY);
const rows = catalog.products;

function namesWhere(isWrong: (row: ShelfRow) => boolean): string[] {
  return rows.filter(isWrong).map((row) => row.n);
}

function rowNamed(name: string): ShelfRow | undefined {
  return rows.find((row) => row.n === name);
}

test('another day brings a new stamp, but the same products under the ids that baskets have stored', () => {
  const later = sampleCatalog('2026-03-15');
  expect(later.stamp).not.toBe(catalog.stamp);
  expect(later.products).toEqual(rows);
  // The id is written out because comparing two fresh catalogs wouldn't notice if all ids changed
  // together.
  expect(rowNamed('ΑΣΠΡΟΡΑΧΗ Γάλα Φρέσκο Πλήρες 3,5% 1L')?.id).toBe('81b1b1843563b83b782d23aeb5590841');
});

test.each([
  ['1,2kg', 1.2, 'kg'],
  ['3x200g', 0.6, 'kg'],
  ['6x1,5L', 9, 'l'],
  ['10 ρολά', 10, 'pcs'],
])('a pack of %s is listed as %d %s', (pack, q, u) => {
  // The space in front makes the whole pack match, so "3x200g" isn't found inside a longer one
  // such as "13x200g".
  expect(rows.find((row) => row.n.endsWith(` ${pack}`))).toMatchObject({ q, u });
});

test('every product is on sale, cheapest first, with a true unit price and a saving on each offer', () => {
  const isWrong = ({ p: offers, q = 0 }: ShelfRow) =>
    offers.length === 0 ||
    offers.some(([, price, perUnit, onOffer, usual = price], index) => {
      const cheaperThanLast = price < (offers[index - 1]?.[1] ?? 0);
      // Rounding to cents shifts a unit price by up to 0.005, and the limit leaves a little room
      // above that. Without a usual price, usual equals price, so the row must not be flagged as
      // an offer.
      return cheaperThanLast || Math.abs(perUnit - price / q) > 0.006 || Boolean(onOffer) !== usual > price;
    });
  expect(namesWhere(isWrong)).toEqual([]);
  expect(rows.filter((row) => row.p.some((offer) => offer[3] === 1)).length).toBeGreaterThan(100);
});

test('each of the ten chains is the cheapest for some products, and none for most', () => {
  // A product at a single chain has no rival, so own labels and the like would hand out wins that
  // mean nothing.
  const compared = rows.filter((row) => row.p.length > 1);
  // Offers are sorted by price, so the first one names the winner; in a tie only the chain listed
  // first counts.
  const wins = groupBy(compared, (row) => row.p[0]?.[0]);
  expect([...wins.keys()].sort()).toEqual(Object.keys(catalog.retailers ?? {}).sort());
  expect(Math.max(...[...wins.values()].map((won) => won.length))).toBeLessThan(compared.length / 4);
});

test('an own label is sold by one chain only', () => {
  const labels = groupBy(
    rows.filter((row) => row.pl),
    (row) => row.b,
  );
  // The chains are gathered over all rows of a brand, so two products of one label at different
  // chains would count as two.
  const chainCounts = [...labels.values()].map((own) => unique(own.flatMap(({ p }) => p.map(([id]) => id))).length);
  expect(unique(chainCounts)).toEqual([1]);
});

test('every food has a table that adds up', () => {
  const isWrong = (row: ShelfRow) => {
    const [kcal = 0, proteinG = 0, carbG = 0, fatG = 0, fibre = 0, sugars = 0, satFat = 0] = row.t;
    // Fibre is counted at 2 kcal a gram. With 10 g protein, 50 g carbohydrate, 5 g fat and 5 g
    // fibre, 40 + 200 + 45 + 10 explain 295 kcal; a stated 300 leaves 5, within the 15 allowed.
    const unexplained = kcal - atwaterKcal({ proteinG, carbG, fatG }) - 2 * fibre;
    // Wine is let off because its alcohol gives energy that the table has no figure for.
    const energyFits = row.k === 'wine' || Math.abs(unexplained) <= Math.max(10, 0.05 * kcal);
    return row.t.length !== 8 || !energyFits || sugars > carbG || satFat > fatG;
  };
  expect(namesWhere((row) => !isNonFoodRow(row) && isWrong(row))).toEqual([]);
});

test('no kind of food and no non-food section looks empty in the shop', () => {
  const shelves = groupBy(rows.map(pkFood), (food) => food.nonFood?.section ?? food.kind);
  expect([...shelves.keys()]).toEqual(expect.arrayContaining(['care', 'cleaning', 'baby', 'pets']));
  // Packed dishes share the shelf of ready meals.
  const thin = [...shelves].filter(([, foods]) => foods.length < 5).map(([kind]) => kind);
  // The order counts too: the shelves come in the order in which their first rows appear in the
  // catalog.
  expect(thin).toEqual(['moussaka', 'pastitsio', 'gemista']);
});

test('the app folds just the one duplicate listing, and every merged id leads to a product', () => {
  const { products, merged = {} } = mergeListings(catalog);
  const ids = new Set(products.map((row) => row.id));
  // One product is split into two listings when the sample is built, so merging must leave exactly
  // one row fewer.
  expect(ids.size).toBe(rows.length - 1);
  // Two of the three are the retired ids that the sample lists itself; the third comes from the
  // folded listing.
  expect(Object.values(merged).map((id) => ids.has(id))).toEqual([true, true, true]);
});

test('the large sample holds 15,000 different products', { timeout: 30_000 }, () => {
  const { products } = largeSampleCatalog(DAY);
  // Counting distinct ids also shows that no two product lines give the same Greek name.
  expect(new Set(products.map((row) => row.id)).size).toBe(15_000);
});
