import { isFilledText, itemsOf } from '@/lib/values/json';
import { unique } from '@/lib/values/lists';

/** The ids of the chains that the user shops at, in the order of choosing. None means every chain. */
export function parseChains(value: unknown): string[] {
  return unique(itemsOf(value).filter(isFilledText));
}
