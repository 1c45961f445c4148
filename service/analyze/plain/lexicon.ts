import { isBranded } from '@/lib/analysis/grounding/matching/matchIndex';
import type { Food } from '@/lib/catalog/food';
import { isCrepeTopping } from '@/lib/catalog/foodMarks';
import { pictureKindFromFood } from '@/lib/catalog/kinds/kindOf';
import { catalogFoodsSlices } from '@/lib/catalog/prepare/rawFoods';
import { runNow } from '@/lib/catalog/slices';
import { EVERYDAY_FOODS, HARMLESS } from './tables/words';
import { type Token, tokensOf } from './tokens';
import { lookupIn, type Word } from './words';

/** "Fava (split pea purée)", "Almonds, raw", "Ντομάτα ωμή" */
const AFTERWORD = / \(.*\)|, (raw|cooked|dry|drained)$| ωμή$/;

/** "Galatopita (milk pie)" */
const IN_BRACKETS = /\((.*)\)/;

/** Of the names that fit, the one with the least cost is meant. */
const COSTS = { everyday: -1, name: 0, alias: 2, shortened: 3, product: 20 };

/** One of the ways in which a food is called. */
export interface Name {
  food: Food;
  text: string;
  words: Word[];
  cost: number;
}

export const isHarmless = lookupIn(HARMLESS);

export function isEverydayDish({ food, cost }: Name): boolean {
  return cost === COSTS.everyday && food.dataType === 'dish';
}

let lexicon: Name[] | undefined;

function namesFrom(food: Food, text: string, cost: number): Name[] {
  const tokens = tokensOf(text).filter(({ role }) => role?.is !== 'filler');
  const without = (isLeftOut: (token: Token) => unknown, extra: number): Name[] => {
    const words = tokens.filter((token) => !isLeftOut(token)).map(({ word }) => word);
    return extra === 0 || words.length < tokens.length ? [{ food, text, words, cost: cost + extra }] : [];
  };
  return [
    ...without(() => false, 0),
    // "Κρέπα σοκολάτα" is a "Κρέπα με σοκολάτα".
    ...without(({ role }) => role?.is === 'with' || role?.is === 'and', COSTS.shortened),
    ...without(({ word }) => isHarmless(word), COSTS.shortened),
  ];
}

function namesOf(food: Food): Name[] {
  const ownNames = [food.nameEn, food.nameEl ?? ''];
  // A product's aliases are also those of its whole range, and of the plain food.
  if (isBranded(food)) return ownNames.flatMap((name) => namesFrom(food, name, COSTS.product));

  const isCheese = ['cheese', 'feta'].includes(pictureKindFromFood(food));
  const asCheese = isCheese ? [`${food.nameEn} cheese`, `τυρί ${food.nameEl}`] : [];
  const inBrackets = ownNames.flatMap((name) => IN_BRACKETS.exec(name)?.[1] ?? []);
  const everyday = EVERYDAY_FOODS.flatMap(([externalId, words]) =>
    externalId === food.externalId ? words.split(' ') : [],
  );
  return [
    ...everyday.flatMap((word) => namesFrom(food, word, COSTS.everyday)),
    ...ownNames.flatMap((name) => namesFrom(food, name.replace(AFTERWORD, ''), COSTS.name)),
    ...[...food.aliases, ...asCheese, ...inBrackets].flatMap((alias) => namesFrom(food, alias, COSTS.alias)),
  ];
}

/** Every name of every built-in food, but for a crêpe's fillings, whose servings are those of a filling. */
export function allNames(): Name[] {
  lexicon ??= runNow(catalogFoodsSlices())
    .filter((food) => !isCrepeTopping(food))
    .flatMap(namesOf);
  return lexicon;
}

/** The words of the names that the catalog shows for it. */
export function shownWords({ nameEn, nameEl }: Food): Word[] {
  return tokensOf(`${nameEn} ${nameEl ?? ''}`).map(({ word }) => word);
}

export function builtInFood(externalId: string): Food {
  const name = allNames().find(({ food }) => food.externalId === externalId);
  if (!name) throw new Error(`The catalog has no food "${externalId}"`);
  return name.food;
}
