import { monthKeyOf } from '@/lib/diary/monthKeys';
import type { MonthsPut } from '@/lib/diary/sync/wire';
import type { Meal } from '@/lib/meal/records';
import { aMeal, anItem } from '@/lib/meal/testing/meals';
import { groupBy } from '@/lib/values/lists';

/** Begins and ends as a JPEG does, which is all that the service looks at. */
export function aJpeg(size = 64): Buffer {
  return Buffer.concat([Buffer.from([0xff, 0xd8, 0xff]), Buffer.alloc(size - 5, 7), Buffer.from([0xff, 0xd9])]);
}

export function dataUrlOf(jpeg: Buffer): string {
  return `data:image/jpeg;base64,${jpeg.toString('base64')}`;
}

/** A meal of March 2025 with one item for each food. */
export function mealOf(id: string, foods: string[], fields: Partial<Meal> = {}): Meal {
  const items = foods.map((label, sortOrder) => anItem({ id: `${id}-${label}`, mealId: id, label, sortOrder }));
  return aMeal({ id, items, ...fields });
}

/** The body with which a device pushes these meals. */
export function pushOf(...meals: Meal[]): MonthsPut {
  const months = [...groupBy(meals, monthKeyOf)].map(([key, ofMonth]) => [
    key,
    { meals: ofMonth.map(({ items: _items, ...fields }) => fields), items: ofMonth.flatMap((meal) => meal.items) },
  ]);
  return { months: Object.fromEntries(months) };
}
