import { memoizeByIdentity } from '@/lib/values/memoize';
import type { Food } from '../food';
import { runSliced } from '../runSliced';
import { forEachSlices } from '../slices';
import { numberOf } from './foodTexts';

/** Indexes in slices the foods that no stored catalog has brought, which the first search would else do in one go. */
export const searchReady = memoizeByIdentity((foods: readonly Food[]) => runSliced(forEachSlices(foods, numberOf)));
