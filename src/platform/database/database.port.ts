export type SqlValue = string | number | null;

/** One connection, shared by all callers: a statement sent while a transaction is open becomes part of it. */
export interface SqlDatabase {
  /** Runs one or more statements that take no values. */
  exec(sql: string): Promise<void>;
  /** Runs one statement, and answers how many rows it changed. */
  run(sql: string, values?: SqlValue[]): Promise<number>;
  all<Row>(sql: string, values?: SqlValue[]): Promise<Row[]>;
}

/**
 * In a browser only one tab can have the file open. Any other tab hears `onOpenElsewhere`, and its promise stays
 * pending: the page reloads when the file has become free.
 */
export type OpenDatabase = (fileName: string, onOpenElsewhere: () => void) => Promise<SqlDatabase>;
