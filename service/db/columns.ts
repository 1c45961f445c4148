import { customType, timestamp } from 'drizzle-orm/pg-core';

export const bytes = customType<{ data: Uint8Array<ArrayBuffer>; driverData: Uint8Array }>({
  dataType: () => 'bytea',
  fromDriver: (stored) => new Uint8Array(stored),
});

export function instant(name: string) {
  return timestamp(name, { withTimezone: true });
}

/** Stamped by the service and not by the database, so that one clock decides everything. */
export function createdAt() {
  return instant('created_at')
    .notNull()
    .$defaultFn(() => new Date());
}
