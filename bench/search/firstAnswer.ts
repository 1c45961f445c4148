/*
 * Times the way from a stored catalog to the first search result, and counts the slow calls and
 * the heap that it costs. Loading and searching run once each, because a repeat would no longer be
 * cold. Building MiniSearch's index over the same foods, in the same process, gives the yardstick,
 * so the bound is a ratio and doesn't hang on the speed of one machine.
 */
import type { Food } from '@/lib/catalog/food';
import { loadCatalogFoods } from '@/lib/catalog/load/catalog';
import { searchLocalFoods } from '@/lib/catalog/search/searchLocalFoods';
import { heapMegabytes, timed } from '../support/measure';
import { report, reportAtMost } from '../support/report';
import { withSlowCalls } from '../support/slowCalls';
import { buildMiniSearch } from './miniSearch';

const SLOW_CALLS_LIMIT = 2000;
const HEAP_LIMIT_MB = 80;

/** A launch on which somebody searches at once: everything is still cold. */
export async function measureFirstAnswer(query: string): Promise<Food[]> {
  // Read before anything loads, as the last figure is the growth since here.
  const heapBefore = heapMegabytes();
  const start = performance.now();
  const launch = await withSlowCalls(loadCatalogFoods);
  const foods = launch.value;
  const first = await withSlowCalls(() => searchLocalFoods(foods, query));
  // Spans both the load and the search, with whatever counting the calls adds to them.
  const own = performance.now() - start;
  const reference = await timed(() => buildMiniSearch(foods));

  report('Foods in the catalog', foods.length);
  report('Found at the first search', first.value.length);
  report('From the stored catalog to the first answer', own, 'ms');
  reportAtMost("The same against building MiniSearch's index", own / reference, 1.5, 'times');
  reportAtMost('Calls that are slow on the phone, in a launch', launch.calls, SLOW_CALLS_LIMIT);
  reportAtMost('The same in the first query', first.calls, SLOW_CALLS_LIMIT);
  reportAtMost('Heap that the catalog and its index hold', heapMegabytes() - heapBefore, HEAP_LIMIT_MB, 'MB');
  return foods;
}
