// Only ever loaded through `import()`, so that opening the diary does not wait for the catalog's code.
import type { Food } from '@/lib/catalog/food';
import { loadCatalogFoods, retiredCatalogFoods } from '@/lib/catalog/load/catalog';
import type { LoggedFoods } from '@/lib/catalog/search/ranking/loggedRanks';
import { searchLocalFoods } from '@/lib/catalog/search/searchLocalFoods';

/** The catalog's foods, and those that it has retired but the diary still names. */
export async function catalogSeeds(diaryLogged: Promise<LoggedFoods>): Promise<Food[]> {
  const [catalog, logged] = await Promise.all([loadCatalogFoods(), diaryLogged]);
  return [...catalog, ...retiredCatalogFoods().filter((food) => logged.has(food.id))];
}

export function searchHeldFoods(foods: Food[], query: string, logged: LoggedFoods): Food[] {
  return searchLocalFoods(foods, query, { logged });
}
