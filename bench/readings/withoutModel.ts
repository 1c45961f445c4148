/*
 * Measures how well descriptions are read when the service has no model configured. Each outcome
 * records whether the catalog has the foods, whether the reading was right, and whether the app
 * admitted doubt; the totals are drawn from these three answers.
 */
import { analyzeMealDescription } from '@/lib/analysis/client/analyzeMeal';
import type { GroundedItem } from '@/lib/analysis/mealAnalysis';
import { SURE_FROM } from '@/lib/analysis/status';
import { loadCatalogFoods } from '@/lib/catalog/load/catalog';
import { isBetween } from '@/lib/values/numbers';
import { report, reportAtLeast, reportAtMost } from '../support/report';
import { readAll } from './readAll';
import { DESCRIPTIONS, type Description, type Expected } from './tables/descriptions';

function isAsExpected([name, grams]: Expected, item: GroundedItem | undefined): boolean {
  // A single number becomes a range of no width: 330 turns into 330 to 330.
  const [least, most] = typeof grams === 'number' ? [grams, grams] : grams;
  return item !== undefined && name.test(item.nameEn) && isBetween(item.estimatedGrams, least, most);
}

async function outcomeOf([text, ...expected]: Description) {
  const foods = await loadCatalogFoods();
  const isKnown = expected.every(([name]) => foods.some(({ nameEn }) => name.test(nameEn)));
  // A failed analysis becomes `null`, which counts as no foods logged and as an admitted doubt.
  const analysis = await analyzeMealDescription('meal', text).catch(() => null);
  const items = analysis?.items ?? [];
  const isRight = items.length === expected.length && expected.every((food, place) => isAsExpected(food, items[place]));
  // A missing confidence counts as 1, so a wrong reading without one is held to be silently wrong.
  const saysSo = !analysis || (analysis.overallConfidence ?? 1) < SURE_FROM;

  // A wrong reading goes unprinted only when the catalog lacks a food and the app admitted its
  // doubt.
  if (!isRight && (isKnown || !saysSo)) {
    const logged = items.map(({ nameEn, estimatedGrams }) => `${nameEn} ${estimatedGrams} g`).join(' + ');
    console.log(`    ${text}: ${logged || 'nothing'}${saysSo ? ', and says so' : ''}`);
  }
  return { isKnown, isRight, saysSo };
}

export async function measureWithoutModel(): Promise<void> {
  const outcomes = await readAll({}, Object.values(DESCRIPTIONS).flat(), outcomeOf);
  const known = outcomes.filter(({ isKnown }) => isKnown);
  const right = known.filter(({ isRight }) => isRight);
  const silentlyWrong = outcomes.filter(({ isRight, saysSo }) => !isRight && !saysSo);

  report('Descriptions read with no model', outcomes.length);
  // Taken over all descriptions, while the share of right ones below counts only those with known
  // foods.
  reportAtMost('  wrong without saying so', (100 * silentlyWrong.length) / outcomes.length, 2, '%');
  report('Those whose foods the catalog has', known.length);
  reportAtLeast('  right', (100 * right.length) / known.length, 90, '%');
  report('  right, but asking to be checked', right.filter(({ saysSo }) => saysSo).length);
}
