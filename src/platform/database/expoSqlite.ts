/*
 * Fits an expo-sqlite connection to the database port: `run` passes on only the number of changed
 * rows, and left-out values become an empty list.
 */
import { openDatabaseAsync } from 'expo-sqlite';
import type { SqlDatabase } from './database.port';

export async function openExpoSqlite(fileName: string): Promise<SqlDatabase> {
  const database = await openDatabaseAsync(fileName);
  return {
    exec: (sql) => database.execAsync(sql),
    run: async (sql, values = []) => (await database.runAsync(sql, values)).changes,
    all: (sql, values = []) => database.getAllAsync(sql, values),
  };
}
