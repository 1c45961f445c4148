/*
 * Describes a valid catalog file, with messages that read on after the name of a field. The small
 * builders at the top make the rules for single values; these are put together into offers, rows
 * and finally the whole file. `fileSchema` is built anew for each file, because references are
 * checked against the ids in that file.
 */
import * as v from 'valibot';
import { FOOD_PICTURE_KINDS } from '@/lib/catalog/kinds/pictureKind';
import { isBarcode } from '@/lib/catalog/packs/isBarcode';
import { QUALITY_GROUPS } from '@/lib/catalog/quality/records';
import { isLocalDate } from '@/lib/time/localDate';
import { isFilledText, isRecord } from '@/lib/values/json';
import { isBetween, isFiniteNumber } from '@/lib/values/numbers';
import { today } from '../../clock';

/** What the file's parts may refer to. */
export interface Known {
  /**
   * Holds ids as found, before any check, so not every member need be a text.
   */
  products: ReadonlySet<unknown>;
  mergedAway: ReadonlySet<unknown>;
}

/** More kilos or litres than this are grams or millilitres. */
const LARGEST_PACK = 100;
/** A basket keeps no longer id, and the price history is asked for by ids between commas. */
const PRODUCT_ID = /^[^\s,]{1,64}$/;

/**
 * `Value` is merely asserted: the predicate must really ensure that type.
 */
function rule<Value>(holds: (value: unknown) => boolean, must: string) {
  return v.custom<Value>(holds, `must be ${must}`);
}

/**
 * An absent or null value passes; both bounds are included.
 */
function upTo(most: number) {
  return v.nullish(
    rule<number>((value) => isFiniteNumber(value) && isBetween(value, 0, most), `a number from 0 to ${most}`),
  );
}

function oneOf(options: readonly (string | number)[]) {
  return v.nullish(v.picklist(options, `must be one of: ${options.join(', ')}`));
}

function mapOf<Value extends v.GenericSchema>(key: v.GenericSchema<string>, value: Value) {
  // The first step gives a worded message for a value that is no object, where `v.record` would
  // use its default.
  return v.pipe(rule<Record<string, unknown>>(isRecord, 'an object'), v.record(key, value));
}

const Text = v.nullish(v.string('must be a text'));
const Name = rule<string>((value) => isFilledText(value) && value.trim() !== '', 'a text that is not empty');
const Code = rule<string>(
  (id) => isFilledText(id) && PRODUCT_ID.test(id),
  'a text of up to 64 characters, without blanks or commas',
);
/**
 * Prices are later rounded to cents, so a smaller one could end up as 0.
 */
const Price = rule<number>((value) => isFiniteNumber(value) && value >= 0.01, 'a price in euros above 0, as a number');
const Flag = oneOf([0, 1]);
const Mark = v.nullish(v.boolean('must be true or false'));
const Grams = upTo(100);

/**
 * Days in this form sort as text in the order of the calendar, so a plain comparison does.
 */
const Version = v.pipe(
  rule<string>(isLocalDate, 'the day of the prices, as yyyy-MM-dd'),
  v.check((day) => day <= today(), 'must not lie in the future'),
);

/**
 * Trailing figures may be left out, but a ninth is refused.
 */
const Table = v.strictTuple(
  [upTo(950), Grams, Grams, Grams, Grams, Grams, Grams, upTo(40_000)],
  'must be a list of up to 8 figures per 100 g',
);

/**
 * A usual price equal to the price is allowed here, and dropped when the offer is completed.
 */
const Offer = v.pipe(
  v.strictTuple(
    [Name, Price, upTo(100_000), Flag, v.nullish(Price)],
    'must be a list: chain, price, price per unit, on offer, usual price',
  ),
  v.check(([, price, , , usual]) => !usual || usual >= price, 'must not have a usual price below its price'),
);

const Offers = v.pipe(
  v.array(Offer, 'must be a list of offers'),
  v.checkItems(
    ([chain], index, offers) => offers.findIndex(([other]) => other === chain) === index,
    'must not repeat the chain of an earlier offer',
  ),
);

/**
 * Also decides which fields of a row are reported as unknown, so a new field has to be added here.
 */
export const ROW_FIELDS = {
  id: Code,
  n: Name,
  t: Table,
  p: Offers,
  e: Text,
  b: Text,
  c: Text,
  ce: Text,
  s: Text,
  r: Text,
  u: Text,
  q: upTo(100_000),
  ms: oneOf(['g', 'ml']),
  v: oneOf(['label', 'typical']),
  k: oneOf(FOOD_PICTURE_KINDS),
  g: oneOf(QUALITY_GROUPS),
  nv: oneOf([1, 2, 3, 4]),
  vs: upTo(1),
  nf: Flag,
  dr: Flag,
  pl: Flag,
};

/**
 * Refuses 400 with `kg`, but lets 400 with `g` pass, as that unit isn't matched. The fault is put
 * on `q` rather than on the row.
 */
const Row = v.pipe(
  v.object(ROW_FIELDS, 'must be an object'),
  v.forward(
    v.partialCheck(
      [['q'], ['u']],
      ({ q, u }) => !/^(kg|l)$/i.test(u ?? '') || (q ?? 0) <= LARGEST_PACK,
      'must be in kilos or litres: 0.4 for 400 g',
    ),
    ['q'],
  ),
);

/** The app's parser forgives, so as to lose no more than it must. This one objects to each value that the app would drop. */
export function fileSchema({ products, mergedAway }: Known) {
  // An old id must lead straight to a product, not to another merged id. Barcodes and pages may
  // use either kind.
  const Listed = rule<string>((id) => products.has(id), 'the id of a product in the file');
  const AnyId = rule<string>((id) => products.has(id) || mergedAway.has(id), 'the id of a product in the file');

  // Barcodes and pages come out as empty objects when absent or null, so callers need no test.
  return v.object({
    version: Version,
    products: v.pipe(v.array(Row, 'must be a list'), v.nonEmpty('must not be empty')),
    source: v.nullish(Name),
    retailers: v.nullish(mapOf(Name, Name)),
    merged: v.nullish(mapOf(v.string(), Listed)),
    barcodes: v.nullish(mapOf(rule<string>(isBarcode, 'a barcode of 8 to 14 digits'), AnyId), {}),
    pages: v.nullish(mapOf(AnyId, mapOf(Name, Name)), {}),
    // A catalog that was saved from a service carries these.
    sample: Mark,
    noPhotos: Mark,
    stamp: Text,
  });
}
