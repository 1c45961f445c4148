import { bothNames } from '@/lib/catalog/foodNames';

/** What tells how a food is measured. */
export interface FoodWords {
  nameEn: string;
  nameEl?: string | null;
  tags?: readonly string[];
}

export function servingBlob(food: FoodWords): string {
  return `${bothNames(food)} ${food.tags?.join(' ') ?? ''}`.toLowerCase();
}
