/*
 * Finds an aisle's icon, with the basket for null.
 */
import { SECTIONS, type SectionId, type ShopSection } from './tables/sections';

export function aisleIcon(aisle: SectionId | null): ShopSection['icon'] {
  return SECTIONS.find(({ id }) => id === aisle)?.icon ?? 'basket-outline';
}
