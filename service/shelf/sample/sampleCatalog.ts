import type { ShelfCatalog, ShelfRow } from '@/lib/catalog/shelf/records';
import { CHAIN_NAMES } from '../chains';
import { sampleId } from './chance';
import { sampleRows } from './rows';

/** The observatory lists some products twice and retires ids. The sample does too, so that the app's mending shows. */
const LISTED_TWICE = 'ΠΕΤΡΟΣΤΑΝΗ Φέτα ΠΟΠ σε Άλμη 400g';
const RELISTED = ['ΣΙΤΑΡΕΛΑ Σπαγγέτι Νο6 500g', 'ΑΣΗΜΟΚΛΑΔΙ Εξαιρετικό Παρθένο Ελαιόλαδο 1L'];

/** With the plain range, enough for about 16,000 rows. */
const PRODUCT_LINES =
  'Classic Premium Select Gold Silver Family Daily Extra Prime Royal Nova Terra Vita Pura Fina Bona Alta Viva Rustica';

/** About 800 made-up products. Only the version depends on the day: the products and their prices never change. */
export function sampleCatalog(day: string): ShelfCatalog {
  return catalogOf(day, plainRange());
}

/** The sample, grown to the size of a real catalog for benchmarks. */
export function largeSampleCatalog(day: string, size = 15_000): ShelfCatalog {
  const rows = plainRange();
  for (const line of PRODUCT_LINES.split(' ')) {
    if (rows.length < size) rows.push(...sampleRows(line));
  }
  if (rows.length < size) throw new Error(`The sample has at most ${rows.length} rows`);
  return catalogOf(day, rows.slice(0, size));
}

function plainRange(): ShelfRow[] {
  return sampleRows().flatMap((row) => (row.n === LISTED_TWICE ? splitListing(row) : [row]));
}

/** The cheapest chain gets a listing of its own, which writes the weight another way. */
function splitListing(row: ShelfRow): ShelfRow[] {
  const name = row.n.replace(/g$/, 'γρ');
  return [
    { ...row, p: row.p.slice(1) },
    { ...row, id: sampleId(name), n: name, p: row.p.slice(0, 1) },
  ];
}

function catalogOf(day: string, products: ShelfRow[]): ShelfCatalog {
  const contents = {
    sample: true,
    retailers: CHAIN_NAMES,
    merged: Object.fromEntries(RELISTED.map((name) => [sampleId(`${name} (old)`), sampleId(name)])),
    products,
  };
  // With the contents in the stamp, devices fetch the sample anew when its tables change.
  return { version: day, stamp: `sample-${day}-${sampleId(JSON.stringify(contents)).slice(0, 8)}`, ...contents };
}
