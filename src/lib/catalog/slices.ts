import { addToGroup } from '@/lib/values/lists';

/** Resumable work: each `yield` is a point where it may pause, and `yield*` runs other work inside it. */
export type Work<Result> = Generator<void, Result, void>;

const SLICE_ROWS = 150;

/** Whether a loop pauses before the row at this index. */
export function sliceEvery(index: number): boolean {
  return index > 0 && index % SLICE_ROWS === 0;
}

export function* forEachSlices<Row>(rows: Iterable<Row>, visit: (row: Row) => void): Work<void> {
  let index = 0;
  for (const row of rows) {
    if (sliceEvery(index++)) yield;
    visit(row);
  }
}

export function* mapSlices<Row, Mapped>(rows: Iterable<Row>, map: (row: Row) => Mapped): Work<Mapped[]> {
  const mapped: Mapped[] = [];
  yield* forEachSlices(rows, (row) => mapped.push(map(row)));
  return mapped;
}

/** Groups in order of first occurrence. */
export function* groupBySlices<Row, Key>(rows: Iterable<Row>, keyOf: (row: Row) => Key): Work<Map<Key, Row[]>> {
  const groups = new Map<Key, Row[]>();
  yield* forEachSlices(rows, (row) => addToGroup(groups, keyOf(row), row));
  return groups;
}

export function runNow<Result>(work: Work<Result>): Result {
  let step = work.next();
  while (!step.done) step = work.next();
  return step.value;
}
