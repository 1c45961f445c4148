import type { Food } from '@/lib/catalog/food';
import { loadCatalogFoods } from '@/lib/catalog/load/catalog';
import { searchLocalFoods } from '@/lib/catalog/search/searchLocalFoods';
import { heapMegabytes, timed } from '../support/measure';
import { report, reportAtMost } from '../support/report';
import { countSlowCalls } from '../support/slowCalls';
import { buildMiniSearch } from './miniSearch';

const SLOW_CALLS_LIMIT = 2000;
const HEAP_LIMIT_MB = 80;

/** A launch on which somebody searches at once: everything is still cold. */
export async function measureFirstAnswer(query: string): Promise<Food[]> {
  const heapBefore = heapMegabytes();
  let foods: Food[] = [];
  let answer: Food[] = [];
  const calls = { launch: 0, query: 0 };
  const own = await timed(async () => {
    calls.launch = await countSlowCalls(async () => {
      foods = await loadCatalogFoods();
    });
    calls.query = await countSlowCalls(() => {
      answer = searchLocalFoods(foods, query);
    });
  });
  const reference = await timed(() => buildMiniSearch(foods));

  report('Foods in the catalog', foods.length);
  report('Found at the first search', answer.length);
  report('From the stored catalog to the first answer', own, 'ms');
  reportAtMost("The same against building MiniSearch's index", own / reference, 1.5, 'times');
  reportAtMost('Calls that are slow on the phone, in a launch', calls.launch, SLOW_CALLS_LIMIT);
  reportAtMost('The same in the first query', calls.query, SLOW_CALLS_LIMIT);
  reportAtMost('Heap that the catalog and its index hold', heapMegabytes() - heapBefore, HEAP_LIMIT_MB, 'MB');
  return foods;
}
