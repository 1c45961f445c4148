/*
 * Checks a parsed catalog file against the schema and words each issue so that its product and
 * field can be found. The ids are gathered from the raw rows first, because the schema needs them
 * to check references and the messages need them to name products. Repeated ids are sought
 * separately. Only a file without faults yields its extras and the names of fields that the schema
 * doesn't know.
 */
import * as v from 'valibot';
import { isRecord, itemsOf } from '@/lib/values/json';
import { unique } from '@/lib/values/lists';
import type { CatalogExtras } from '../products';
import { fileSchema, ROW_FIELDS } from './schema';

/**
 * Callers tell the two apart by the presence of `faults`, which is then never empty.
 */
type Checked = { faults: string[] } | { extras: CatalogExtras; unknownFields: string[] };

const LONGEST_QUOTE = 60;

function keysOf(value: unknown): string[] {
  return isRecord(value) ? Object.keys(value) : [];
}

function productAt(index: number, id: unknown): string {
  return `product ${index + 1}${typeof id === 'string' ? ` (${id})` : ''}`;
}

/** "p[0][1]" or "retailers.lidl" */
function fieldAt(keys: readonly unknown[]): string {
  return keys.map((key, depth) => (typeof key === 'number' ? `[${key}]` : `${depth ? '.' : ''}${key}`)).join('');
}

function faultOf({ path, input, message }: v.BaseIssue<unknown>, ids: unknown[]): string {
  const keys = path?.map(({ key }) => key) ?? [];
  const [top, index, ...inRow] = keys;
  const isInRow = top === 'products' && typeof index === 'number';
  // `products[0].p[0][1]` becomes `product 1 (feta): p[0][1]`. The trim serves a row that is
  // itself at fault and has no field to name.
  const place = isInRow ? `${productAt(index, ids[index])}: ${fieldAt(inRow)}`.trim() : fieldAt(keys);
  if (input === undefined) return `${place} is missing`;
  return `${place} ${message}. Found: ${JSON.stringify(input).slice(0, LONGEST_QUOTE)}`;
}

function repeatedIds(ids: readonly unknown[]): string[] {
  const firstAt = new Map<unknown, number>();
  return ids.flatMap((id, index) => {
    // With ids a, b, a, a, both later copies point to product 1. Absent ids are skipped, as the
    // schema reports them already.
    const first = firstAt.get(id) ?? index;
    firstAt.set(id, first);
    return id === undefined || first === index
      ? []
      : `${productAt(index, id)}: id is already that of product ${first + 1}`;
  });
}

/** Everything that is wrong with a catalog file, each by its product and field; else what it holds for the service. */
export function checkFile(file: Record<string, unknown>): Checked {
  // Rows that are no objects keep their place as undefined, so that positions match those in the
  // issue paths.
  const ids = itemsOf(file.products).map((row) => (isRecord(row) ? row.id : undefined));
  const schema = fileSchema({ products: new Set(ids), mergedAway: new Set(keysOf(file.merged)) });

  const read = v.safeParse(schema, file);
  const faults = [...(read.issues ?? []).map((issue) => faultOf(issue, ids)), ...repeatedIds(ids)];
  if (!read.success || faults.length > 0) return { faults };

  const unknownFields = unique([
    ...keysOf(file).filter((key) => !(key in schema.entries)),
    ...itemsOf(file.products).flatMap((row) => keysOf(row).filter((key) => !(key in ROW_FIELDS))),
  ]);
  return { extras: { barcodes: read.output.barcodes, pages: read.output.pages }, unknownFields };
}
