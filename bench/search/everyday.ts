/*
 * Runs a fixed table of queries through the local food search and reports the share of them that
 * bring up an intended food, within five results and then within one.
 */
import { buildCatalog } from '@/lib/catalog/load/buildCatalog';
import { searchLocalFoods } from '@/lib/catalog/search/searchLocalFoods';
import { sampleCatalog } from '../../service/shelf/sample/sampleCatalog';
import { report, reportAtLeast } from '../support/report';
import { EVERYDAY_QUERIES } from './tables/everydayQueries';

/** On a default install: the built-in foods with the sample shelf. */
export async function measureEverydayQueries(): Promise<void> {
  const { foods } = await buildCatalog(sampleCatalog('2025-03-14'));

  function percentWithin(limit: number): number {
    // The limit stands in for rank: with 1, only the top result can count. A query counts once,
    // however many of its results are intended.
    const found = EVERYDAY_QUERIES.filter(({ text, intended }) =>
      searchLocalFoods(foods, text, { limit }).some(({ nameEn }) => intended.includes(nameEn)),
    );
    return (100 * found.length) / EVERYDAY_QUERIES.length;
  }

  report('Everyday queries', EVERYDAY_QUERIES.length);
  reportAtLeast('Intended food in the first five', percentWithin(5), 98, '%');
  reportAtLeast('Intended food first', percentWithin(1), 92, '%');
}
