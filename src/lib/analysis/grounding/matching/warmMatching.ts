import type { Food } from '@/lib/catalog/food';
import { runSliced } from '@/lib/catalog/runSliced';
import { memoizeByIdentity } from '@/lib/values/memoize';
import { matchIndexSlices } from './matchIndex';

/** Builds in slices what the first match against this list would otherwise build in one go. */
export const warmMatching = memoizeByIdentity(async (foods: readonly Food[]) => {
  await runSliced(matchIndexSlices(foods));
});
