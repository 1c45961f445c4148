import type { Food } from '@/lib/catalog/food';
import { buildCatalog } from '@/lib/catalog/load/buildCatalog';
import { searchLocalFoods } from '@/lib/catalog/search/searchLocalFoods';
import { warmSearch } from '@/lib/catalog/search/warmSearch';
import { isPkFood } from '@/lib/catalog/shelf/pkId';
import { SLICE_MS } from '@/lib/catalog/slices';
import { measureEverydayQueries } from './search/everyday';
import { againstMiniSearch } from './search/miniSearch';
import { generateProducts } from './search/products';
import { generateQueries, type Query, TYPISTS, type Typist } from './search/queries';
import { longestStretch } from './search/stretches';
import { heapMegabytes } from './support/measure';
import { seededRandom } from './support/random';
import { report, reportAtLeast, reportAtMost } from './support/report';

const PRODUCTS = 25_000;
const QUERIES_OF_A_KIND = 75;

const random = seededRandom(1);

async function measurePreparation(): Promise<Food[]> {
  const shelf = { version: '2025-03-14', products: generateProducts(PRODUCTS, random) };
  const heapBefore = heapMegabytes();
  let foods: Food[] = [];
  const longest = await longestStretch(async () => {
    ({ foods } = await buildCatalog(shelf));
    await warmSearch(foods);
  });
  report('Foods in the catalog', foods.length);
  reportAtMost('Longest stretch while it is prepared and warmed', longest, 4 * SLICE_MS, 'ms');
  report('Heap that it holds', heapMegabytes() - heapBefore, 'MB');
  return foods;
}

async function measureSpeed(foods: Food[], queries: Query[]): Promise<void> {
  const { own, reference } = await againstMiniSearch(foods, queries, (text) => searchLocalFoods(foods, text));
  report('Search, warm p95', own, 'ms');
  report('MiniSearch, warm p95', reference, 'ms');
  reportAtMost('Search against MiniSearch', own / reference, 5, 'times');
}

/** A food of the same name counts too: of two copies, the search shows only one. */
function percentFound(foods: Food[], queries: Query[]): number {
  const found = queries.filter(({ text, intended }) =>
    searchLocalFoods(foods, text, { limit: 10 }).some((food) => food.nameEn === intended.nameEn),
  );
  return (100 * found.length) / queries.length;
}

const foods = await measurePreparation();
const builtInAndShelf = [foods.filter((food) => !isPkFood(food)), foods.filter(isPkFood)];
const typedBy = (typist: Typist) => generateQueries(typist, QUERIES_OF_A_KIND, builtInAndShelf, random);
const typos = typedBy(TYPISTS.typo);
const greeklish = typedBy(TYPISTS.greeklish);

await measureSpeed(foods, [...typedBy(TYPISTS.prefix), ...typedBy(TYPISTS.twoWords), ...typos, ...greeklish]);
reportAtLeast('Intended food in the first ten, with a typo', percentFound(foods, typos), 92, '%');
reportAtLeast('Intended food in the first ten, Greek in Latin letters', percentFound(foods, greeklish), 90, '%');
await measureEverydayQueries();
