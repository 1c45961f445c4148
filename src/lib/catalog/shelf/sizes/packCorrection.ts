import { roundTo } from '@/lib/values/numbers';
import { groupBySlices, type Work } from '../../slices';
import { type ShelfOffer, type ShelfRow, unitOfRow } from '../records';
import { type SizeMention, sizeMentions, wholeSizeOf } from './sizeMentions';

const MIN_PRICES_FOR_USUAL = 5;
const CLOSE_SHARE = 0.02;
const GIFT_MARK = /δ[ώω]ρο|\+/iu;
const MEASURE_OF_UNIT = new Map<string, SizeMention['measure']>([
  ['kg', 'mass'],
  ['l', 'volume'],
]);

type PriceLookup = (row: ShelfRow) => number | null;

function perUnitOf(row: ShelfRow): number {
  return row.p[0]?.[2] ?? 0;
}

function* medianLookup(rows: readonly ShelfRow[], keyOf: (row: ShelfRow) => string | undefined): Work<PriceLookup> {
  const medians = new Map<string | undefined, number | undefined>();
  for (const [key, group] of yield* groupBySlices(rows, keyOf)) {
    if (!key || group.length < MIN_PRICES_FOR_USUAL) continue;
    const prices = Float64Array.from(group, perUnitOf).sort();
    medians.set(key, prices[Math.floor(prices.length / 2)]);
    yield;
  }
  return (row) => medians.get(keyOf(row)) ?? null;
}

/** A lookup of the median price per unit on a row's shelf, else among its kind of product. */
export function* usualPricePerUnit(rows: readonly ShelfRow[]): Work<PriceLookup> {
  const priced = rows.filter((row) => perUnitOf(row) > 0);
  const ofShelf = yield* medianLookup(priced, (row) => row.c);
  const ofKind = yield* medianLookup(priced, (row) => row.k && `${row.k}|${unitOfRow(row)}`);
  return (row) => ofShelf(row) ?? ofKind(row);
}

function areClose(a: number, b: number): boolean {
  return Math.abs(a - b) <= CLOSE_SHARE * Math.max(a, b);
}

/** The whole pack in kg or l, when the listed quantity is that of one piece or of the gift that comes with it. */
function wholeQuantityFromName(row: ShelfRow, listedQuantity: number): number | null {
  const measure = MEASURE_OF_UNIT.get(unitOfRow(row));
  const mentions = sizeMentions(row.n).filter((mention) => mention.measure === measure);
  const [first] = mentions;
  const listedSize = listedQuantity * 1000;
  if (!first || areClose(listedSize, wholeSizeOf(first))) return null;

  const giftAt = row.n.search(GIFT_MARK);
  const listsOnePiece = (first.count ?? 1) > 1 && areClose(listedSize, first.size);
  const listsTheGift =
    first.position < giftAt && mentions.some(({ position, size }) => position > giftAt && areClose(listedSize, size));
  return listsOnePiece || listsTheGift ? wholeSizeOf(first) / 1000 : null;
}

/** Takes the pack quantity from the name, but only when that brings the unit price nearer to the usual one. */
export function withPackFromName(row: ShelfRow, usualPerUnit: number | null): ShelfRow {
  const price = row.p[0]?.[1];
  if (!row.q || !price || !usualPerUnit) return row;

  const whole = wholeQuantityFromName(row, row.q);
  const oddnessAt = (quantity: number) => Math.abs(Math.log(price / quantity / usualPerUnit));
  if (!whole || oddnessAt(whole) >= oddnessAt(row.q)) return row;

  const repriced = ([retailer, euros, , ...rest]: ShelfOffer): ShelfOffer => [
    retailer,
    euros,
    roundTo(euros / whole, 2),
    ...rest,
  ];
  return { ...row, q: roundTo(whole, 3), p: row.p.map(repriced) };
}
