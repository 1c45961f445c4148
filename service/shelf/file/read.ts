import { readFile } from 'node:fs/promises';
import { counted } from '@/i18n/grammar';
import { parseCatalog } from '@/lib/catalog/shelf/parseCatalog';
import type { ShelfCatalog, ShelfOffer, ShelfRow } from '@/lib/catalog/shelf/records';
import { isRecord } from '@/lib/values/json';
import { roundTo } from '@/lib/values/numbers';
import { digest } from '../../secrets';
import { StartError } from '../../settings';
import { CHAIN_NAMES } from '../chains';
import type { LoadedShelf } from '../products';
import { checkFile } from './check';
import { doubtsAbout } from './doubts';

const FAULTS_TOLD = 20;
const DIGEST_LENGTH = 12;

function refusal(fault: string): StartError {
  return new StartError(`SHELF_CATALOG_FILE ${fault}\n  docs/prices.md describes the file.`);
}

/** The decoder also drops the byte-order mark that some editors write. */
async function textOf(path: string): Promise<string> {
  const bytes = await readFile(path).catch((error: Error) => {
    throw refusal(`cannot be read: ${error.message}`);
  });
  try {
    return new TextDecoder('utf-8', { fatal: true }).decode(bytes);
  } catch {
    throw refusal('must be saved as UTF-8.');
  }
}

function jsonOf(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch (error) {
    const lineAt = (_: string, position: string) => `in line ${text.slice(0, Number(position)).split('\n').length}`;
    throw refusal(`is not JSON. ${String(error).replace(/at position (\d+).*/, lineAt)}`);
  }
}

function listOf(faults: readonly string[]): string {
  const count = counted(faults.length, 'fault', 'faults');
  const heading = faults.length > FAULTS_TOLD ? `has ${count}. The first ${FAULTS_TOLD}:` : `has ${count}:`;
  return [heading, ...faults.slice(0, FAULTS_TOLD)].join('\n    ');
}

/** In whole cents, as a shop charges it. A usual price stays only where it is higher, which makes the price an offer. */
function completedOffer([chain, listed, perUnit, onOffer, listedUsual = 0]: ShelfOffer, { q }: ShelfRow): ShelfOffer {
  const price = roundTo(listed, 2);
  const usual = roundTo(listedUsual, 2);
  const unitPrice = perUnit || (q ? roundTo(price / q, 2) : 0);
  return usual > price ? [chain, price, unitPrice, 1, usual] : [chain, price, unitPrice, onOffer];
}

function withCompletedOffers(row: ShelfRow): ShelfRow {
  return { ...row, p: row.p.map((offer) => completedOffer(offer, row)) };
}

/** With what the file may leave out, and under a stamp of its content, so that every correction reaches the devices. */
function completed({ stamp, noPhotos, ...catalog }: ShelfCatalog): ShelfCatalog {
  const selling = new Set(catalog.products.flatMap(({ p }) => p.map(([chain]) => chain)));
  const known = Object.entries(CHAIN_NAMES).filter(([id]) => selling.has(id));
  const retailers = { ...Object.fromEntries(known), ...catalog.retailers };
  const content = { ...catalog, retailers, products: catalog.products.map(withCompletedOffers) };
  return { ...content, stamp: `${catalog.version}-${digest(JSON.stringify(content)).slice(0, DIGEST_LENGTH)}` };
}

/** A file with any fault stops the start: neither a part of it nor the sample may stand in for it unnoticed. */
export async function readCatalogFile(path: string): Promise<LoadedShelf> {
  const text = await textOf(path);
  const file = jsonOf(text);
  const checked = isRecord(file) ? checkFile(file) : null;
  if (checked && 'faults' in checked) throw refusal(listOf(checked.faults));

  const parsed = parseCatalog(text);
  if (!checked || !parsed) throw refusal('must hold a JSON object with a "version" and a list of "products".');
  const catalog = completed(parsed);
  return { catalog, extras: checked.extras, doubts: doubtsAbout(catalog, checked.unknownFields) };
}
