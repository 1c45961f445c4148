/*
 * Opens the database directly through expo-sqlite, without lock or retries.
 */
import type { OpenDatabase } from './database.port';
import { openExpoSqlite } from './expoSqlite';

export const openDatabase: OpenDatabase = openExpoSqlite;
