/*
 * Times and counts the shop's work in the script alone, with no browser page. It first stores a
 * large sample catalog, reads a shelf back from storage, and shares that one shelf with the
 * measurements that follow. Reading the shelf and opening an aisle are judged by how many slow
 * calls they make, a count that does not hang on the machine's speed. Searches, basket comparisons
 * and the simulation are timed, and their limits are ratios to a reference that runs on the same
 * machine.
 */
import './support/slowCalls';
import { loadStoredCatalog } from '@/lib/catalog/load/catalog';
import { searchReady } from '@/lib/catalog/search/searchReady';
import { runNow } from '@/lib/catalog/slices';
import { householdNeeds } from '@/lib/household/needs';
import { simulateBasket } from '@/lib/household/simulateBasket';
import { buildAisleIndex } from '@/lib/prices/browse/aisleIndex';
import { NO_FILTERS } from '@/lib/prices/browse/filters';
import { aisleFoodsOf, findProducts, type ShopResults } from '@/lib/prices/browse/results';
import { basketChains } from '@/lib/prices/compare/basketChains';
import { type ShelfSearchOptions, searchShelf } from '@/lib/prices/search/searchShelf';
import { type Shelf, shelfSlices } from '@/lib/prices/shelf/shelf';
import { FAMILY_OF_FOUR } from '@/state/stored/household';
import { largeSampleCatalog } from '../service/shelf/sample/sampleCatalog';
import { againstMiniSearch } from './search/miniSearch';
import { generateQueries, TYPISTS } from './search/queries';
import { medians } from './support/measure';
import { seededRandom } from './support/random';
import { report, reportAtMost } from './support/report';
import { withSlowCalls } from './support/slowCalls';
import { storeCatalog } from './support/storedCatalog';

const QUERIES_OF_A_KIND = 75;
const PAGE_SIZE = 40;
const SLOW_CALLS_LIMIT = 2000;
const BASKET_LINES = 150;
const BASKET_ROUNDS = 15;
const NO_SEARCH = {
  shelves: [],
  query: '',
  chains: null,
  filters: NO_FILTERS,
  aisleSort: 'score',
  searchSort: 'relevance',
} as const;
const SIX_FOR_A_MONTH = { ...FAMILY_OF_FOUR, children: 3, babies: 1, formula: true, days: 30 } as const;

const random = seededRandom(1);
const aisle = 'dairy';

// storeCatalog starts this same script in a second process, and there this call ends the process,
// so nothing below runs in it. The catalog is passed as a function because only that process calls
// it; this one goes on with the stored values.
await storeCatalog(() => largeSampleCatalog('2025-03-14'));

async function readStoredShelf(): Promise<Shelf> {
  const stored = await loadStoredCatalog();
  const built = await stored?.readShelf();
  if (!stored || !built) throw new Error('No shelf was stored');
  return runNow(shelfSlices(built.catalog, [...stored.foods, ...built.goods]));
}

/**
 * Needs shelf to be set, so it can run only after the stored shelf has been read. The count covers
 * both building the index and asking for one page.
 */
async function openAisle(): Promise<ShopResults> {
  const index = await buildAisleIndex(shelf, null, NO_FILTERS);
  const request = { ...NO_SEARCH, aisle } as const;
  return findProducts(shelf, aisleFoodsOf(index, aisle, [], request.aisleSort), request)(PAGE_SIZE);
}

const { value: shelf, calls: shelfCalls } = await withSlowCalls(readStoredShelf);
const { calls: aisleCalls } = await withSlowCalls(openAisle);

async function measureSearch(): Promise<void> {
  // Awaited first, so that its work stays out of the search times.
  await searchReady(shelf.foods);
  const queries = Object.values(TYPISTS).flatMap((typist) =>
    generateQueries(typist, QUERIES_OF_A_KIND, [[...shelf.foods]], random),
  );
  // The shelf remembers its last query. Every other search ends in a blank, so that none is answered from memory.
  let searches = 0;
  const measure = (options: ShelfSearchOptions) =>
    againstMiniSearch(shelf.foods, queries, (text) => searchShelf(shelf, text + ' '.repeat(searches++ % 2), options));

  const { own, reference } = await measure({});
  report('Shelf search, warm p95', own, 'ms');
  report('MiniSearch, warm p95', reference, 'ms');
  reportAtMost('Shelf search against MiniSearch', own / reference, 5, 'times');

  const narrowed = await measure({ chains: new Set(['sklavenitis', 'masoutis']), order: 'price' });
  report('By unit price at two chains, warm p95', narrowed.own, 'ms');
}

async function measureBaskets(): Promise<void> {
  // Spreads the basket over the catalog: 1,000 products give a spacing of 6, which picks 167, and
  // the first 150 are kept. Fewer than 150 products give a spacing of 0, and then no lines at all.
  const spacing = Math.floor(shelf.catalog.products.length / BASKET_LINES);
  const lines = shelf.catalog.products
    .filter((_, index) => index % spacing === 0)
    .slice(0, BASKET_LINES)
    .map(({ id }) => ({ id, qty: 2 }));
  const catalogJson = JSON.stringify(shelf.catalog);
  const timeOf = await medians(
    {
      // The yardstick for the other two: 30 ms to compare against 20 ms to parse gives 1.5, within
      // the limit of 2.
      parse: () => JSON.parse(catalogJson),
      compare: () => basketChains(lines, shelf, null),
      simulate: () => simulateBasket(householdNeeds(SIX_FOR_A_MONTH), shelf.aisles),
    },
    BASKET_ROUNDS,
  );

  // Run once more outside the timing, only to report how much the comparison had to do.
  const compared = basketChains(lines, shelf, null).ranked;
  report('Chains compared', compared.length);
  report('Substitutes found', compared.flatMap(({ substitutes }) => substitutes).length);
  report('Comparing 150 lines, warm', timeOf('compare'), 'ms');
  reportAtMost('Comparing 150 lines against parsing the catalog', timeOf('compare') / timeOf('parse'), 2, 'times');
  report("A month's simulation for six people, warm", timeOf('simulate'), 'ms');
  reportAtMost('The simulation against parsing the catalog', timeOf('simulate') / timeOf('parse'), 2, 'times');
}

report('Products on the shelf', shelf.foods.length);
reportAtMost('Calls that are slow on the phone, to read the stored shelf', shelfCalls, SLOW_CALLS_LIMIT);
reportAtMost('The same to open an aisle', aisleCalls, SLOW_CALLS_LIMIT);
await measureSearch();
await measureBaskets();
