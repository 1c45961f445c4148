import { chunk } from '@/lib/values/lists';
import type { SqlDatabase, SqlValue } from '@/platform/database/database.port';

/** Each statement is a round trip to another thread, so many rows travel in one. */
const ROWS_PER_INSERT = 100;
const IDS_PER_STATEMENT = 400;

function placeholders(count: number): string {
  return `(${Array(count).fill('?').join(', ')})`;
}

/** Conditions that between them match the ids in a column, each with its values. */
export function matching(column: string, ids: readonly string[]): [condition: string, values: string[]][] {
  return chunk(ids, IDS_PER_STATEMENT).map((slice) => [`${column} IN ${placeholders(slice.length)}`, slice]);
}

/** Writes a table's statements from its columns. Conditions are SQL from the code; every value is bound. */
export class Table<Row extends Record<Field, SqlValue>, Field extends string = Extract<keyof Row, string>> {
  readonly createSql: string;
  private readonly columns: { field: Field; name: string }[] = [];
  private readonly selectSql: string;

  /** Each field of a row has its column's definition, which starts with the column's name. */
  constructor(
    private readonly name: string,
    definitions: Record<Field, string>,
  ) {
    for (const field in definitions) this.columns.push({ field, name: definitions[field].replace(/ .*/, '') });
    this.createSql = `CREATE TABLE IF NOT EXISTS ${name} (\n${Object.values(definitions).join(',\n')}\n);`;
    this.selectSql = `SELECT ${this.columns.map((column) => `${column.name} AS ${column.field}`).join(', ')} FROM ${name}`;
  }

  select(db: SqlDatabase, condition = 'TRUE', values: SqlValue[] = []): Promise<Row[]> {
    return db.all<Row>(`${this.selectSql} WHERE ${condition}`, values);
  }

  async insert(db: SqlDatabase, rows: readonly Row[]): Promise<void> {
    for (const slice of chunk(rows, ROWS_PER_INSERT)) await db.run(this.insertSql(slice.length), this.valuesOf(slice));
  }

  async upsert(db: SqlDatabase, row: Row, uniqueColumn: string): Promise<void> {
    const assignments = this.columns.map(({ name }) => `${name} = excluded.${name}`).join(', ');
    await db.run(
      `${this.insertSql(1)} ON CONFLICT (${uniqueColumn}) DO UPDATE SET ${assignments}`,
      this.valuesOf([row]),
    );
  }

  /** Sets the fields that are defined, and answers how many rows matched. */
  async update(
    db: SqlDatabase,
    patch: Partial<Record<Field, SqlValue>>,
    condition: string,
    values: SqlValue[],
  ): Promise<number> {
    const changed = this.columns.filter(({ field }) => patch[field] !== undefined);
    if (changed.length === 0) return 0;
    const assignments = changed.map(({ name }) => `${name} = ?`).join(', ');
    const newValues = changed.map(({ field }) => patch[field] ?? null);
    return db.run(`UPDATE ${this.name} SET ${assignments} WHERE ${condition}`, [...newValues, ...values]);
  }

  async delete(db: SqlDatabase, condition = 'TRUE', values: SqlValue[] = []): Promise<void> {
    await db.run(`DELETE FROM ${this.name} WHERE ${condition}`, values);
  }

  private insertSql(rowCount: number): string {
    const names = this.columns.map(({ name }) => name).join(', ');
    return `INSERT INTO ${this.name} (${names}) VALUES ${Array(rowCount).fill(placeholders(this.columns.length)).join(', ')}`;
  }

  private valuesOf(rows: readonly Row[]): SqlValue[] {
    return rows.flatMap((row) => this.columns.map(({ field }): SqlValue => row[field] ?? null));
  }
}
