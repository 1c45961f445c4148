import { pictureKindFromFood } from '../kinds/kindOf';
import type { PictureKind } from '../kinds/pictureKind';
import type { ScorableFood } from './records';
import { WORDS } from './tables/words';

const PRODUCE: readonly PictureKind[] = ['fruit', 'vegetables', 'salad-leaf'];

/** Whether the values per 100 g are within what a food of this kind can hold by nature. */
function fitsLabel(kind: PictureKind, food: ScorableFood, words: string): boolean {
  const { kcal100g: kcal, protein100g: protein, fat100g: fat } = food;
  const sugar = food.micros.sugarsG ?? 0;
  const satFat = food.micros.satFatG ?? 0;
  switch (kind) {
    case 'fruit':
      if (WORDS.driedFruit.test(words)) return sugar <= 75 && fat <= 20;
      return kcal <= 200 && sugar <= 20 && protein <= 6 && fat <= 20;
    case 'vegetables':
    case 'salad-leaf':
      return kcal <= 200 && sugar <= 15 && protein <= 10 && fat <= 10 && satFat <= 2;
    case 'legumes':
      return sugar <= 10 && fat <= 10;
    case 'nuts':
      return sugar <= 15 && fat >= 25;
    case 'milk':
      return kcal <= 150 && sugar <= (WORDS.evaporatedMilk.test(words) ? 12 : 6);
    case 'water':
      return kcal <= 4;
    default:
      return true;
  }
}

/**
 * The kind under which a food is scored. A kind that was only guessed from the names has to fit the label too, or a
 * strawberry sweet would earn the points of fruit.
 */
export function scoredKind(food: ScorableFood, words: string): PictureKind {
  const kind = pictureKindFromFood(food);
  if (kind === 'juice' && WORDS.tomato.test(words)) return 'sauce';
  if (food.kind) return kind;
  if (PRODUCE.includes(kind) && WORDS.flavoured.test(words)) return 'pack';
  if (kind === 'fruit' && WORDS.juice.test(words)) return 'juice';
  if (fitsLabel(kind, food, words)) return kind;
  return kind === 'water' ? 'soda' : 'pack';
}
