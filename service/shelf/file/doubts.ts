/*
 * Gathers what looks mistaken in a catalog that has already passed as valid, as lines for the
 * operator. Each test in `DOUBTS` looks at one row, and `noteOn` turns the ids it picks into a
 * line, or into nothing. A row may appear under several headings, in the order of the table.
 */
import * as v from 'valibot';
import { NON_FOOD_SECTION_NAMES } from '@/lib/catalog/shelf/pkFood';
import { isNonFoodRow, type ShelfCatalog, type ShelfRow, unitOfRow } from '@/lib/catalog/shelf/records';
import { unique } from '@/lib/values/lists';
import { Id } from '../../http/fields';
import { noteOn } from './noteOn';

const UNITS = ['kg', 'l', 'pcs'];
const MAIN_NUTRIENTS = 4;
/** Chains differ by less than this factor, and a slipped decimal point by more. */
const WIDEST_SPREAD = 5;
/** Leaves room for rounding, also of a few cents a piece. */
const UNIT_PRICE_SLACK = { share: 0.05, euros: 0.01 };

function hasOddSize(row: ShelfRow): boolean {
  // Giving neither size nor unit is fine. Giving either calls for both a size above 0 and a listed
  // unit.
  return (row.q !== undefined || row.u !== undefined) && !(row.q && UNITS.includes(unitOfRow(row)));
}

function hasFarPrices({ p }: ShelfRow): boolean {
  const prices = p.map(([, price]) => price);
  // Prices of 5.2 and 520 are told, since 520 exceeds 5 × 5.2 = 26.
  return p.length > 1 && Math.max(...prices) > WIDEST_SPREAD * Math.min(...prices);
}

function hasOddUnitPrice({ p, q }: ShelfRow): boolean {
  const { share, euros } = UNIT_PRICE_SLACK;
  // At 5.2 for 0.2 kg a unit costs 26; a listed 13 is off by 13, where 0.05 × 13 + 0.01 = 0.66 is
  // allowed. Without a size there is nothing to compare.
  return p.some(([, price, perUnit]) => q && Math.abs(price / q - perUnit) > share * perUnit + euros);
}

function lacksValues(row: ShelfRow): boolean {
  return !isNonFoodRow(row) && row.t.length < MAIN_NUTRIENTS;
}

function lacksAisle(row: ShelfRow): boolean {
  return isNonFoodRow(row) && !NON_FOOD_SECTION_NAMES.includes(row.r ?? '');
}

const DOUBTS: [heading: string, applies: (row: ShelfRow) => boolean][] = [
  ['Products that no chain sells', ({ p }) => p.length === 0],
  [`Products with one price over ${WIDEST_SPREAD} times another`, hasFarPrices],
  ['Products whose price per unit does not follow from "q"', hasOddUnitPrice],
  ['Products whose size is not a "q" above 0 in "kg", "l" or "pcs"', hasOddSize],
  ['Foods whose "t" lacks some of its first four figures, which count as 0', lacksValues],
  ['Products without a known aisle in "r", which go under cleaning', lacksAisle],
  ['Ids with more than Latin letters, digits, _ and -, which can have no photo', ({ id }) => !v.is(Id, id)],
];

/** What a catalog may hold, but more often holds by mistake. */
export function doubtsAbout({ products, retailers = {} }: ShelfCatalog, unknownFields: readonly string[]): string[] {
  const chains = unique(products.flatMap(({ p }) => p.map(([chain]) => chain)));
  // Known chains count as named only if `retailers` already holds them, so their names must be
  // filled in before this runs.
  const nameless = chains.filter((chain) => !Object.hasOwn(retailers, chain)).map((chain) => `"${chain}"`);
  const idsOf = (rows: ShelfRow[]) => rows.map(({ id }) => id);
  return [
    ...noteOn('Unknown fields, which are ignored', unknownFields),
    ...noteOn('Chains that are neither known nor named in "retailers", and show under their id', nameless),
    ...DOUBTS.flatMap(([heading, applies]) => noteOn(heading, idsOf(products.filter(applies)))),
  ];
}
