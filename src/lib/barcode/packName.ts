import type { Food } from '@/lib/catalog/food';

/** What the pack in the user's hand says, whatever the app's language. */
export function packName({ nameEl, nameEn }: Pick<Food, 'nameEl' | 'nameEn'>): string {
  return nameEl || nameEn;
}
