/*
 * Holds the food search to limits for speed, correctness and tolerance of typing. A generated
 * catalog is stored first; measuring the first answer then yields the foods that the query
 * measurements below search. Preparing a second catalog is timed in between, and the generated
 * queries are then used for speed, for agreement with a plain scan and for how often the intended
 * food is found.
 */
import './support/slowCalls';
import type { Food } from '@/lib/catalog/food';
import { buildCatalog } from '@/lib/catalog/load/buildCatalog';
import { SLICE_MS } from '@/lib/catalog/runSliced';
import { compareRanked } from '@/lib/catalog/search/ranking/order';
import { searchLocalFoods } from '@/lib/catalog/search/searchLocalFoods';
import { readFoods, scanFoods } from '@/lib/catalog/search/testing/plainScan';
import { isPkFood } from '@/lib/catalog/shelf/pkId';
import { measureEverydayQueries } from './search/everyday';
import { measureFirstAnswer } from './search/firstAnswer';
import { againstMiniSearch } from './search/miniSearch';
import { generateProducts } from './search/products';
import { generateQueries, type Query, TYPISTS, type Typist } from './search/queries';
import { longestStretch } from './search/stretches';
import { seededRandom } from './support/random';
import { report, reportAtLeast, reportAtMost } from './support/report';
import { storeCatalog } from './support/storedCatalog';

const PRODUCTS = 25_000;
const QUERIES_OF_A_KIND = 75;

/**
 * Shared by the query generators below, so the order of their calls decides which queries each
 * gets. Reordering them changes the measured set.
 */
const random = seededRandom(1);

/**
 * Each call starts a new generator with the same seed, so every shelf has the same products and
 * `random` is not advanced.
 */
const shelf = () => ({ version: '2025-03-14', products: generateProducts(PRODUCTS, seededRandom(1)) });

/** The search must agree with a scan of every food by the ranking rules. Alike foods stay, since a scan drops none. */
function measureAgreement(foods: Food[], queries: Query[]): void {
  const read = readFoods(foods);
  const differing = queries.filter(({ text }) => {
    const scanned = scanFoods(read, text).sort(compareRanked);
    const found = searchLocalFoods(foods, text, { keepAlike: true });
    // Foods are compared by identity, place by place, so a different order counts as a difference.
    // A shorter list is accepted from 50 foods on: if the scan finds 80, the search must return at
    // least 50; if it finds 12, all 12.
    return found.some((food, index) => food !== scanned[index]?.food) || found.length < Math.min(50, scanned.length);
  });
  reportAtMost(`Of ${queries.length} queries, those answered unlike a plain scan`, differing.length, 0);
}

async function measureSpeed(foods: Food[], queries: Query[]): Promise<void> {
  const { own, reference } = await againstMiniSearch(foods, queries, (text) => searchLocalFoods(foods, text));
  report('Search, warm p95', own, 'ms');
  report('MiniSearch, warm p95', reference, 'ms');
  // Both sides answer the same queries on the same foods, so the ratio depends less on the machine
  // than the times do.
  reportAtMost('Search against MiniSearch', own / reference, 3, 'times');
}

/** A food of the same name counts too: of two copies, the search shows only one. */
function percentFound(foods: Food[], queries: Query[]): number {
  const found = queries.filter(({ text, intended }) =>
    searchLocalFoods(foods, text, { limit: 10 }).some((food) => food.nameEn === intended.nameEn),
  );
  // With 138 of 150 found, this gives 92.
  return (100 * found.length) / queries.length;
}

await storeCatalog(shelf);
const foods = await measureFirstAnswer('chocolate milk');
/**
 * Made outside the measured call, so that generating products does not count as preparing the
 * catalog.
 */
const newShelf = shelf();
// Else the first slices would also pay for moving the shelf that was only just made.
globalThis.gc?.();
reportAtMost(
  'Longest stretch while a new catalog is prepared',
  await longestStretch(() => buildCatalog(newShelf)),
  4 * SLICE_MS,
  'ms',
);

/**
 * Kept as two groups, so that the built-in foods stay distinct from the 25,000 shelf products when
 * queries are generated.
 */
const builtInAndShelf = [foods.filter((food) => !isPkFood(food)), foods.filter(isPkFood)];
const typedBy = (typist: Typist) => generateQueries(typist, QUERIES_OF_A_KIND, builtInAndShelf, random);
const typos = typedBy(TYPISTS.typo);
const greeklish = typedBy(TYPISTS.greeklish);

/**
 * The typos and Greek in Latin letters have names of their own because they are scored again
 * separately below.
 */
const queries = [...typedBy(TYPISTS.prefix), ...typedBy(TYPISTS.twoWords), ...typos, ...greeklish];
await measureSpeed(foods, queries);
measureAgreement(foods, queries);
reportAtLeast('Intended food in the first ten, with a typo', percentFound(foods, typos), 92, '%');
reportAtLeast('Intended food in the first ten, Greek in Latin letters', percentFound(foods, greeklish), 90, '%');
await measureEverydayQueries();
