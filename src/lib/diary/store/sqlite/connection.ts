import type { SqlDatabase } from '@/platform/database/database.port';

export type Task<Result> = (db: SqlDatabase) => Promise<Result>;

type Run = <Result>(task: Task<Result>) => Promise<Result>;

/** The only way to the database. Reads run side by side, and a write alone, so no statement can join its transaction. */
export interface Connection {
  read: Run;
  write: Run;
}

/** A write waits for every task before it, and a read for the last write before it. */
export function connectionTo(db: SqlDatabase): Connection {
  let lastWrite = Promise.resolve();
  let allSoFar = lastWrite;

  function runAfter<Result>(earlier: Promise<void>, task: Task<Result>): Promise<Result> {
    const result = earlier.then(() => task(db));
    // Without their answers, or each would hold on to all before it.
    allSoFar = Promise.allSettled([allSoFar, result]).then(() => {});
    return result;
  }
  return {
    read: (task) => runAfter(lastWrite, task),
    write(task) {
      const result = runAfter(allSoFar, task);
      lastWrite = allSoFar;
      return result;
    },
  };
}
