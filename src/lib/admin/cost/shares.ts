import type { Spending } from './wire';

/** How full an entry's bar is beside the others'. Without rates nothing has a cost, and the calls decide. */
export function spendingShare(entry: Spending, all: readonly Spending[]): number {
  const measure = all.some(({ cost }) => cost > 0) ? 'cost' : 'calls';
  const largest = Math.max(...all.map((each) => each[measure]));
  return largest > 0 ? entry[measure] / largest : 0;
}
