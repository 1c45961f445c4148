import type { Food } from '../food';
import { foldSearchText } from '../search/fold';

/** The food without the aliases that only repeat its names. On a large shelf they would be a third of the catalog. */
export function withOwnAliases(food: Food): Food {
  const names = [food.nameEn, food.nameEl ?? ''].map(foldSearchText);
  const aliases = food.aliases.filter((alias) => !names.includes(foldSearchText(alias)));
  return aliases.length < food.aliases.length ? { ...food, aliases } : food;
}
