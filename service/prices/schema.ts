import { doublePrecision, pgTable, primaryKey, text } from 'drizzle-orm/pg-core';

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
