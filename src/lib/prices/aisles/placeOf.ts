import type { Food } from '@/lib/catalog/food';
import { pictureKindFromFood } from '@/lib/catalog/kinds/kindOf';
import { isOneOf } from '@/lib/values/lists';
import { memoizeByIdentity } from '@/lib/values/memoize';
import { SECTIONS, type SectionId } from './tables/sections';

export interface FoodPlace {
  section: SectionId;
  /** The shelf: a picture kind, or for a non-food product "cat:" and its Greek category. */
  kind: string;
}

/** A pie, a cake or a coffee is looked for in its own aisle, also when it is freshly made. */
const SECTIONS_WITH_DISHES: readonly SectionId[] = ['dishes', 'snacks', 'bakery', 'drinks'];

export const placeOf = memoizeByIdentity((food: Food): FoodPlace => {
  if (food.nonFood) return { section: food.nonFood.section, kind: `cat:${food.nonFood.shelf}` };

  const kind = pictureKindFromFood(food);
  const section = SECTIONS.find(({ kinds }) => isOneOf(kinds, kind))?.id ?? 'pantry';
  if (food.dataType === 'branded' && section === 'dishes') return { section: 'pantry', kind: 'frozen' };
  if (food.dataType === 'dish' && !SECTIONS_WITH_DISHES.includes(section)) return { section: 'dishes', kind: 'plate' };
  return { section, kind };
});
