/*
 * Times how fast the foods in a vision answer are matched to a large catalog, and what the
 * matching index costs in time and memory. The index is warmed before any answer is timed, so the
 * timings leave out its building.
 */
import { groundVision } from '@/lib/analysis/grounding/groundVision';
import { warmMatching } from '@/lib/analysis/grounding/matching/warmMatching';
import type { VisionAnswer } from '@/lib/analysis/reply';
import type { Food } from '@/lib/catalog/food';
import { buildCatalog } from '@/lib/catalog/load/buildCatalog';
import { generateProducts } from '../search/products';
import { heapMegabytes, medians, timed } from '../support/measure';
import { seededRandom } from '../support/random';
import { report, reportAtMost } from '../support/report';
import { ANSWERS } from './tables/answers';

const PRODUCTS = 25_000;
const ROUNDS = 31;

/**
 * The fixed seed gives the same products on every run, so results can be compared.
 */
const random = seededRandom(1);

async function measureAnswer(label: string, answer: VisionAnswer, foods: Food[]): Promise<void> {
  // Names are joined and lowercased before the timing, so the scans pay only for the substring
  // search.
  const names = foods.map(({ nameEn, nameEl }) => `${nameEn} ${nameEl ?? ''}`.toLowerCase());
  const scanFor = (text: string) => names.filter((name) => name.includes(text));
  const timeOf = await medians(
    {
      grounding: () => groundVision(answer, foods),
      scans: () => answer.items.map(({ nameEn }) => scanFor(nameEn.toLowerCase())),
    },
    ROUNDS,
  );
  report(`Grounding ${label}, warm`, timeOf('grounding'), 'ms');
  // The limit is a ratio, since both sides slow down together on a slower machine. If the scans
  // for an answer take 2 ms, grounding it may take 20 ms.
  reportAtMost('  against a substring scan for each item', timeOf('grounding') / timeOf('scans'), 10, 'times');
}

export async function measureGrounding(): Promise<void> {
  const { foods } = await buildCatalog({ version: '2025-03-14', products: generateProducts(PRODUCTS, random) });
  const heapBefore = heapMegabytes();
  report('Foods to ground on', foods.length);
  report('Indexing them, in slices', await timed(() => warmMatching(foods)), 'ms');
  // The first reading was taken after the catalog was built, so its foods do not count here.
  report('Heap that the index holds', heapMegabytes() - heapBefore, 'MB');

  for (const [label, answer] of Object.entries(ANSWERS)) await measureAnswer(label, answer, foods);
}
