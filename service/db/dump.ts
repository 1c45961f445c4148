import type { PGlite } from '@electric-sql/pglite';
import { readMigrationFiles } from 'drizzle-orm/migrator';
import { MIGRATIONS } from './database';

/** Few, since a row can hold a photo. */
const ROWS_PER_FETCH = 10;
const ESCAPES: Record<string, string> = { '\\': '\\\\', '\n': '\\n', '\r': '\\r', '\t': '\\t' };

/** Where Drizzle notes the migrations that it has run. */
const JOURNAL = `create schema drizzle;
create table drizzle.__drizzle_migrations (id serial primary key, hash text not null, created_at bigint);`;

const TABLES = `select format('%I.%I', table_schema, table_name) as name,
    array_agg(quote_ident(column_name) order by ordinal_position) as columns
  from information_schema.columns where table_schema in ('public', 'drizzle') group by 1`;
const FOREIGN_KEYS = `select format('alter table %s drop constraint %I;', conrelid::regclass, conname) as drop,
    format('alter table %s add constraint %I %s;', conrelid::regclass, conname, pg_get_constraintdef(oid)) as add
  from pg_constraint where contype = 'f'`;
const SEQUENCES = `select format('select setval(%L, %s);', format('%I.%I', schemaname, sequencename), last_value) as set
  from pg_sequences where last_value is not null`;

/**
 * A migrated database as the lines of a script for `psql`, which loads all of it or nothing. PGlite's port of pg_dump
 * builds its whole result in memory, and the photos soon outgrow that.
 */
export async function* dumpLines(client: PGlite): AsyncGenerator<string> {
  const query = async <Row>(text: string) => (await client.query<Row>(text)).rows;

  yield* ['\\set ON_ERROR_STOP on', "set client_encoding = 'UTF8';", 'begin;', JOURNAL];
  for (const migration of readMigrationFiles(MIGRATIONS)) yield* migration.sql;

  // Without them, the tables can be filled in any order.
  const foreignKeys = await query<{ drop: string; add: string }>(FOREIGN_KEYS);
  yield* foreignKeys.map(({ drop }) => drop);
  for (const { name, columns } of await query<{ name: string; columns: string[] }>(TABLES)) {
    yield `copy ${name} (${columns}) from stdin;`;
    yield* rowsOf(client, name, columns);
    yield '\\.';
  }
  yield* foreignKeys.map(({ add }) => add);
  yield* (await query<{ set: string }>(SEQUENCES)).map(({ set }) => set);
  yield 'commit;';
}

async function* rowsOf(client: PGlite, table: string, columns: string[]): AsyncGenerator<string> {
  await client.exec(
    `begin; declare dumped no scroll cursor for select ${columns.map((name) => `${name}::text`)} from ${table}`,
  );
  for (;;) {
    const { rows } = await client.query<Record<string, string | null>>(`fetch ${ROWS_PER_FETCH} from dumped`);
    if (rows.length === 0) break;
    yield* rows.map((row) => Object.values(row).map(copyText).join('\t'));
  }
  await client.exec('commit');
}

function copyText(value: string | null): string {
  return value?.replace(/[\\\n\r\t]/g, (special) => ESCAPES[special] ?? special) ?? '\\N';
}
