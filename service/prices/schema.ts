import { doublePrecision, jsonb, pgTable, primaryKey, text } from 'drizzle-orm/pg-core';
import type { LabelTable } from '@/lib/barcode/label/labelTable';

/** A price holds from the day it was first seen until the next row of that product and chain. */
export const priceChanges = pgTable(
  'price_changes',
  {
    productId: text('product_id').notNull(),
    retailer: text('retailer').notNull(),
    /** The version of the catalog that first had this price. */
    observed: text('observed').notNull(),
    price: doublePrecision('price').notNull(),
  },
  (table) => [primaryKey({ columns: [table.productId, table.retailer, table.observed] })],
);

/** The real nutrition labels of shelf products. */
export const shelfLabels = pgTable('shelf_labels', {
  productId: text('product_id').primaryKey(),
  table: jsonb('table').$type<LabelTable>().notNull(),
  source: text('source').notNull(),
  sourceUrl: text('source_url'),
});
