/*
 * Takes one meal through changing phases on a mocked clock and checks which times are kept.
 */
import { expect, test, vi } from 'vitest';
import { analysisProgress, clearAnalyzing, markAnalyzing } from './analyzing';

test('a run keeps its start, and its reading counts from the first time it was marked as one', () => {
  const now = vi.spyOn(Date, 'now');
  const seen = (['preparing', 'reading', 'reading', 'preparing'] as const).map((phase, step) => {
    now.mockReturnValue(100 + step);
    markAnalyzing('lunch', phase);
    return analysisProgress('lunch');
  });

  expect(seen.map((progress) => progress?.startedAt)).toEqual([100, 100, 100, 100]);
  // The second "reading" keeps 101, but going back to "preparing" clears it, so a later reading
  // would count anew.
  expect(seen.map((progress) => progress?.readingSince)).toEqual([null, 101, 101, null]);
  clearAnalyzing('lunch');
  expect(analysisProgress('lunch')).toBeNull();
});
