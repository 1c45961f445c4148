import { isDeepStrictEqual } from 'node:util';
import { groundVision } from '@/lib/analysis/grounding/groundVision';
import { matchFood } from '@/lib/analysis/grounding/matching/matchFood';
import { warmMatching } from '@/lib/analysis/grounding/matching/matchIndex';
import { collapsePackagedItems } from '@/lib/analysis/grounding/packaged';
import type { GroundingRequest } from '@/lib/analysis/grounding/request';
import type { VisionAnswer } from '@/lib/analysis/reply';
import { aRequest } from '@/lib/analysis/testing/answers';
import { plainMatcher } from '@/lib/analysis/testing/plainMatcher';
import type { Food } from '@/lib/catalog/food';
import { buildCatalog } from '@/lib/catalog/load/buildCatalog';
import { generateProducts } from '../search/products';
import { heapMegabytes, medians, timed } from '../support/measure';
import { seededRandom } from '../support/random';
import { report, reportAtMost } from '../support/report';
import { ANSWERS } from './tables/answers';

const PRODUCTS = 25_000;
const ROUNDS = 31;
const SAMPLED_FOODS = 40;

const random = seededRandom(1);

async function measureAnswer(label: string, answer: VisionAnswer, foods: Food[]): Promise<void> {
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
  reportAtMost('  against a substring scan for each item', timeOf('grounding') / timeOf('scans'), 10, 'times');
}

function requestsOf(answer: VisionAnswer): GroundingRequest[] {
  const { cuisine, servingContext } = answer;
  return collapsePackagedItems(answer).map((item) => ({ ...item, cuisine, servingContext }));
}

/** A catalog food asked for in full, and without its first word, which is often its brand. */
function requestsFor({ nameEn, nameEl }: Food): GroundingRequest[] {
  const shortName = nameEn.replace(/^\S+ /, '');
  return [
    aRequest(nameEn, { nameEl, servingContext: 'packaged' }),
    aRequest(shortName, { servingContext: 'packaged' }),
    aRequest(shortName),
  ];
}

function compareWithFullScan(foods: Food[]): void {
  const sampled = Array.from({ length: SAMPLED_FOODS }, () => random.pick(foods));
  const requests = [...Object.values(ANSWERS).flatMap(requestsOf), ...sampled.flatMap(requestsFor)];
  const matchPlainly = plainMatcher(foods);
  const differing = requests.filter((request) => !isDeepStrictEqual(matchFood(request, foods), matchPlainly(request)));
  report('Requests also matched by scoring every food', requests.length);
  report('  that found a food', requests.filter((request) => matchFood(request, foods).food).length);
  reportAtMost('  that matched differently', differing.length, 0);
}

export async function measureGrounding(): Promise<void> {
  const { foods } = await buildCatalog({ version: '2025-03-14', products: generateProducts(PRODUCTS, random) });
  const heapBefore = heapMegabytes();
  report('Foods to ground on', foods.length);
  report('Indexing them, in slices', await timed(() => warmMatching(foods)), 'ms');
  report('Heap that the index holds', heapMegabytes() - heapBefore, 'MB');

  for (const [label, answer] of Object.entries(ANSWERS)) await measureAnswer(label, answer, foods);
  compareWithFullScan(foods);
}
