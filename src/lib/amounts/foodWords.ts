import { bothNames } from '@/lib/catalog/foodNames';

/** What tells how a food is measured. A diary item has names but no tags. */
export interface FoodWords {
  nameEn: string;
  nameEl?: string | null;
  tags?: readonly string[];
}

export function servingBlob(food: FoodWords): string {
  return `${bothNames(food)} ${food.tags?.join(' ') ?? ''}`.toLowerCase();
}
