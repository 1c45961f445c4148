import type { Food } from './food';

export interface FoodNames {
  nameEn: string;
  nameEl: string | null;
}

/** One text for a pattern to test, whichever language its words are in. */
export function bothNames({ nameEn, nameEl }: { nameEn: string; nameEl?: string | null }): string {
  return `${nameEn} ${nameEl ?? ''}`;
}

export function namesAndTags(food: Food): string {
  return [bothNames(food), ...food.cuisineTags].join(' ');
}
