import { and, eq } from 'drizzle-orm';
import type { LabelTable } from '@/lib/catalog/packs/labelTable';
import { catalogStamp, type ShelfCatalog, type ShelfRow } from '@/lib/catalog/shelf/records';
import type { Db } from '../db/database';
import { IN_FORCE } from '../proposals/approved';
import { tableOfPack } from '../proposals/packs';
import { proposals } from '../proposals/schema';
import { shelfProductOf } from '../proposals/shelfProducts';
import { digest } from '../secrets';
import type { Services } from '../services';
import type { Product } from './products';

const REVISION_LENGTH = 10;
const APPROVED_TABLES = and(IN_FORCE, eq(proposals.kind, 'shelf'));

/** Changes whenever a table is approved or undone, and is the same on every instance. Empty while there is none. */
export async function labelsRevision(db: Db): Promise<string> {
  const approved = await db.select({ id: proposals.id }).from(proposals).where(APPROVED_TABLES).orderBy(proposals.id);
  return approved.length > 0 ? digest(approved.map(({ id }) => id).join()).slice(0, REVISION_LENGTH) : '';
}

/** A row's table holds only numbers, so what the label leaves out is 0 there. */
function withTable(row: ShelfRow, table: LabelTable | undefined): ShelfRow {
  return table ? { ...row, t: table.map((value) => value ?? 0), v: 'label' } : row;
}

/** The latest approved table of each product that has one. */
export async function approvedTables({ db, products }: Services): Promise<Map<Product | undefined, LabelTable>> {
  const tables = new Map<Product | undefined, LabelTable>();
  const { code, pack, decidedAt } = proposals;
  for (const approved of await db.select({ code, pack }).from(proposals).where(APPROVED_TABLES).orderBy(decidedAt)) {
    const product = shelfProductOf(products, approved.code);
    if (product && approved.pack) tables.set(product, tableOfPack(approved.pack));
  }
  return tables;
}

/** The catalog with the approved tables in it. Its new stamp makes every device fetch it. */
export async function labelledCatalog(services: Services, revision: string): Promise<ShelfCatalog> {
  const { shelf, products } = services;
  if (!revision) return shelf;
  const tables = await approvedTables(services);
  return {
    ...shelf,
    stamp: `${catalogStamp(shelf)}+${revision}`,
    products: shelf.products.map((row) => withTable(row, tables.get(products.byId.get(row.id)))),
  };
}
