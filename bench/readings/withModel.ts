/*
 * Measures what the app makes of a meal when the model's answer is known. For each written meal a
 * scripted model is given the answer, the app's client analyses the text or photo through a real
 * service, and the result is compared with what was written. Faults are printed as they occur, and
 * the totals follow.
 */
import { analyzeMealDescription, analyzeMealPhoto } from '@/lib/analysis/client/analyzeMeal';
import type { MealAnalysis } from '@/lib/analysis/mealAnalysis';
import { anAnswer } from '@/lib/analysis/testing/answers';
import { sumBy } from '@/lib/values/lists';
import { startScriptedModel } from '../../service/testing/scripted/scriptedModel';
import { report, reportAtLeast } from '../support/report';
import { readAll } from './readAll';
import { MEALS, type WrittenMeal } from './tables/meals';
import { SAME_FOODS } from './tables/sameFoods';

const ENERGY_WITHIN = 0.25;
/** The scripted model does not look at it. */
const PHOTO = 'data:image/jpeg;base64,/9j/4AAQSkZJRgABAQ==';

function answerTo({ items, servingContext, share }: WrittenMeal) {
  const dishNameEn = items.map(({ nameEn }) => nameEn).join(' with ');
  const dishNameEl = items.map(({ nameEl }) => nameEl).join(' με ');
  return anAnswer(items, { dishNameEn, dishNameEl, servingContext, suggestedUserPortion: share });
}

function faultOf(meal: WrittenMeal, { items, suggestedUserPortion }: MealAnalysis): string | null {
  const names = items.map(({ nameEn }) => nameEn).join(' + ');
  const expected = meal.items.map(({ nameEn }) => nameEn);
  // Past the end of `items` the name falls back to an empty string, so a missing food does not
  // raise an error.
  const isSame = (name: string, place: number) => [name, SAME_FOODS[name]].includes(items[place]?.nameEn ?? '');
  // `SAME_FOODS` can also map a whole meal: the key joins the answered names with a bare comma,
  // the value joins the logged ones with ` + `. A match skips the comparison by place, so the
  // number of foods may differ.
  const areParts = SAME_FOODS[expected.join()] === names;
  if (!areParts && (items.length !== expected.length || !expected.every(isSame))) {
    return `${expected.join(' + ')} became ${names}`;
  }

  const eaten = items.map(({ estimatedGrams }) => estimatedGrams * suggestedUserPortion);
  // A weight stated in the text gets no tolerance: 150 g must come out as 150 after the portion is
  // applied.
  if (meal.items.some(({ isStated, estimatedGrams }, place) => isStated && eaten[place] !== estimatedGrams)) {
    return `${eaten.join(' + ')} g`;
  }

  const kcal = sumBy(items, (item) => (item.estimatedGrams * suggestedUserPortion * item.kcalPer100g) / 100);
  const answered = sumBy(meal.items, (item) => (item.estimatedGrams * meal.share * (item.modelKcal100g ?? 0)) / 100);
  // For an answered 400 kcal, 300 to 500 passes. A food without `modelKcal100g` adds nothing to
  // the answered sum.
  return Math.abs(kcal - answered) > ENERGY_WITHIN * answered
    ? `${kcal.toFixed()} of ${answered.toFixed()} kcal`
    : null;
}

export async function measureWithModel(): Promise<void> {
  const model = await startScriptedModel();
  const outcomes = await readAll(model.settings, MEALS, async (meal) => {
    // Set just before the request, which works because `readAll` reads one row at a time.
    model.answer(answerTo(meal));
    const analysis = await (meal.isPhoto ? analyzeMealPhoto('meal', PHOTO) : analyzeMealDescription('meal', meal.text));
    const fault = faultOf(meal, analysis);
    if (fault) console.log(`    ${meal.text}: ${fault}`);
    return { isRight: !fault, items: analysis.items };
  }).finally(model.close);

  const items = outcomes.flatMap((outcome) => outcome.items);
  report('Meals with a written answer', MEALS.length);
  reportAtLeast(
    '  logged as answered',
    (100 * outcomes.filter(({ isRight }) => isRight).length) / MEALS.length,
    98,
    '%',
  );
  // Counted over foods, not meals, and including those of meals that came out wrong.
  report(
    '  their foods that the catalog gave values to',
    (100 * items.filter(({ foodId }) => foodId).length) / items.length,
    '%',
  );
}
