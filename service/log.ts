import { DrizzleQueryError } from 'drizzle-orm';
import { nowIso } from '@/lib/time/instant';

export function log(line: string): void {
  console.log(nowIso(), line);
}

export function logProblem(line: string): void {
  console.error(nowIso(), line);
}

/** A fault in the code is logged with its stack. One of the database takes a line, as an outage brings thousands. */
export function logFailure(what: string, error: unknown): void {
  const inDatabase = error instanceof DrizzleQueryError;
  // Only the cause: a query's own error lists its parameters, which are somebody's diary.
  logProblem(`${what} failed: ${inDatabase ? `database: ${reasonOf(error.cause)}` : stackOf(error)}`);
}

/** A connection that was tried at several addresses fails without a message. */
export function reasonOf(error?: NodeJS.ErrnoException): string | undefined {
  return error?.message || error?.code;
}

function stackOf(error: unknown): string | undefined {
  return error instanceof Error ? error.stack : String(error);
}
