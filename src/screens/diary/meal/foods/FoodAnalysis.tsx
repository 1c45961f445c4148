import type { Plate } from '@/lib/diary/edit/plate';
import { proteinQualityForItem } from '@/lib/diary/items/proteinQuality';
import { itemMacrosUser } from '@/lib/meal/macros';
import type { MealItem } from '@/lib/meal/records';
import { MacroStrip } from './MacroStrip';
import { MicroChips } from './MicroChips';
import { UsableProteinNote } from './UsableProteinNote';

interface FoodAnalysisProps {
  item: MealItem;
  portion: number;
  /** Off for a meal's only food, whose macros are the meal's own. */
  macros: boolean;
  settled: Plate;
}

/** What the eaten amount of one food gives. */
export function FoodAnalysis({ item, portion, macros, settled }: FoodAnalysisProps) {
  return (
    <>
      {macros ? <MacroStrip macros={itemMacrosUser(item, portion)} /> : null}
      {macros ? <UsableProteinNote note={proteinQualityForItem(item, portion)} /> : null}
      {/* The chips wait for the end of a drag: wrapping anew, they would move the slider under the finger. */}
      <MicroChips item={settled.items.find(({ id }) => id === item.id) ?? item} portion={settled.userPortion} />
    </>
  );
}
