import type { Food } from '../food';
import { GREEK_CATALOG } from '../tables/greek/greekCatalog';
import { searchLocalFoods } from './searchLocalFoods';

/** Searches the Greek dishes alone, without waiting for the whole catalog to load. */
export function searchCatalog(query: string): Food[] {
  return searchLocalFoods(GREEK_CATALOG, query);
}
