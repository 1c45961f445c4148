/*
 * Serves the database port from better-sqlite3. Its calls are synchronous, and the async wrappers
 * turn an SQL error into a rejected promise.
 */
import Sqlite from 'better-sqlite3';
import type { OpenDatabase, SqlDatabase, SqlValue } from './database.port';

/** Real SQLite, on a file or in memory. */
export function connect(path = ':memory:'): SqlDatabase {
  const database = new Sqlite(path);
  return {
    exec: async (sql) => void database.exec(sql),
    run: async (sql, values = []) => database.prepare(sql).run(values).changes,
    all: async <Row>(sql: string, values: SqlValue[] = []) => database.prepare<[SqlValue[]], Row>(sql).all(values),
  };
}

/**
 * Ignores the file name: each call gives a new, empty database in memory.
 */
export const openDatabase: OpenDatabase = async () => connect();
