import { randomUUID } from 'node:crypto';
import { prepareCatalogFood } from '@/lib/catalog/prepare/prepareFood';
import { RAW_FOODS } from '@/lib/catalog/prepare/rawFoods';
import { withClass } from '@/lib/catalog/quality/withClass';
import { tableOfFood } from '@/lib/diary/items/nutritionTable';
import { mealTitleFromItems } from '@/lib/diary/items/title';
import { MEAL_SLOTS, type Meal, type MealItem, type MealSlot } from '@/lib/meal/records';
import { aMeal, anItem } from '@/lib/meal/testing/meals';
import { type LocalDate, localDateDaysAgo, localDateOf } from '@/lib/time/localDate';

/** Grams by the external id of a food in the built-in catalog. */
type Plate = Record<string, number>;

const MEALTIMES: Record<MealSlot, string> = { breakfast: '08:10', lunch: '14:05', snack: '17:40', dinner: '20:50' };

/** The lists differ in length, so that the days differ for months. */
const MENUS: Record<MealSlot, Plate[]> = {
  breakfast: [
    { 'strained-yogurt': 200, honey: 20, 'staple:strawberries-raw': 120 },
    { 'cafe-koulouri': 90, 'cafe-freddo-espresso': 250 },
    { 'cafe-toast-turkey': 130, 'staple:orange-juice-fresh': 250 },
    { strapatsada: 220, 'village-bread': 50 },
    { spanakopita: 150, 'ellinikos-kafe': 70 },
  ],
  lunch: [
    { fakes: 400, feta: 50, 'village-bread': 60 },
    { 'mpouti-kotopoulo': 200, 'lemon-potatoes': 220 },
    { gemista: 420, feta: 50 },
    { 'grilled-seabream': 260, horta: 200, 'village-bread': 50 },
    { 'makaronia-kima': 400 },
    { fasolada: 400, olives: 30, 'village-bread': 60 },
    { moussaka: 330, horiatiki: 200 },
  ],
  snack: [{ 'staple:apple-raw': 180 }, { 'yogurt-walnut-honey': 180 }, { 'staple:mandarin-raw': 160 }, { baklava: 70 }],
  dinner: [
    { dakos: 260 },
    { 'souvlaki-pork': 180, tzatziki: 60, 'pita-bread': 80 },
    { horiatiki: 320, 'village-bread': 50 },
    { 'staple:salmon-cooked': 160, 'staple:broccoli-cooked': 180, 'staple:brown-rice-cooked': 150 },
    { 'gyros-pita': 300 },
    { kotosoupa: 400, graviera: 30 },
  ],
};

function itemOf(externalId: string, grams: number): MealItem {
  const raw = RAW_FOODS.find((food) => food.externalId === externalId);
  if (!raw) throw new Error(`The catalog has no food "${externalId}"`);
  const food = withClass(prepareCatalogFood(raw));
  return anItem({
    id: randomUUID(),
    label: food.nameEl ?? food.nameEn,
    labelEl: food.nameEl,
    labelEn: food.nameEn,
    foodId: food.id,
    estimatedGramsFull: grams,
    ...tableOfFood(food),
    fiberGPer100g: food.micros.fiberG,
    micros: food.micros,
    source: food.source,
    kind: food.kind ?? null,
  });
}

/** A meal as if it had been logged from these foods: `mealFrom({ feta: 50 }, 'dinner')`. */
export function mealFrom(plate: Plate, mealSlot: MealSlot = 'lunch', localDate: LocalDate = localDateOf()): Meal {
  const id = randomUUID();
  const items = Object.entries(plate).map(([food, grams], sortOrder) => ({
    ...itemOf(food, grams),
    mealId: id,
    sortOrder,
  }));
  const { en: dishNameEn, el: dishNameEl } = mealTitleFromItems(items);
  const eatenAt = new Date(`${localDate}T${MEALTIMES[mealSlot]}`);
  // Tonight's dinner may still lie ahead, and a change dated in the future would win over a test's own.
  const writtenAt = new Date(Math.min(eatenAt.getTime(), Date.now())).toISOString();
  const times = { localDate, loggedAt: eatenAt.toISOString(), createdAt: writtenAt, updatedAt: writtenAt };
  return aMeal({ id, mealSlot, dishNameEn, dishNameEl, items, ...times });
}

/** Four Greek meals a day, up to today. The menu depends only on how many days ago it was. */
export function believableDiary(days: number): Meal[] {
  return Array.from({ length: days }).flatMap((_, daysAgo) =>
    MEAL_SLOTS.map((slot) => {
      const plate = MENUS[slot][daysAgo % MENUS[slot].length] ?? {};
      return mealFrom(plate, slot, localDateDaysAgo(daysAgo));
    }),
  );
}
