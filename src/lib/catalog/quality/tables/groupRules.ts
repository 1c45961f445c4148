/*
 * Sorts a food into a quality group from its kind, folded names and label values. `qualityGroupOf`
 * turns to these rules when the food carries no usable group, takes the first row that holds, and
 * falls back to 'other'. Narrow rows therefore stand before broad ones: potato before vegetables,
 * dried fruit before fruit, processed meat before red meat.
 */
import { isOneOf } from '@/lib/values/lists';
import type { PictureKind } from '../../kinds/pictureKind';
import type { QualityGroup, ScorableFood } from '../records';
import { DISH_SHARES } from './byKind';
import { WORDS } from './words';

interface Clues {
  food: ScorableFood;
  kind: PictureKind;
  words: string;
}

/** Per 100 g: a drink with less energy has had no sugar or milk to speak of. */
const PLAIN_DRINK_KCAL = 20;

/**
 * Drink words count as alcohol only for these kinds, so a stew with "wine" in its name stays a
 * dish.
 */
const VAGUE_KINDS: PictureKind[] = ['pack', 'plate', 'pantry', 'soda', 'juice', 'water'];
const GRAIN_KINDS: PictureKind[] = ['bread', 'rusk', 'pasta', 'rice', 'cereal', 'toast'];

function isOil({ food, kind, words }: Clues): boolean {
  const satFat = food.micros.satFatG;
  // With 100 g of fat, 14 g saturated gives 0.14 and passes as oil, while 87 g gives 0.87 and
  // doesn't. An unknown saturated fat never passes. The check for 90 g comes first, so the
  // division can't be by zero.
  const oilByLabel = kind !== 'butter' && food.fat100g >= 90 && satFat !== null && satFat / food.fat100g < 0.4;
  // The names can overrule both the kind and the label, which keeps mayonnaise or tuna in oil out
  // of the oils.
  return (kind === 'olive-oil' || oilByLabel) && !WORDS.notAnOil.test(words);
}

/**
 * Three rows share this test, and their order matters: 45 kcal gives 'other', "ice tea" at 5 kcal
 * gives 'sweetened-drink', and a plain espresso at 2 kcal gets as far as 'coffee-tea'.
 */
function isBrew({ kind }: Clues): boolean {
  return kind === 'coffee' || kind === 'tea';
}

/** In order: the first row that holds gives the group. */
export const GROUP_RULES: readonly (readonly [group: QualityGroup, holds: (clues: Clues) => boolean])[] = [
  ['alcohol', ({ kind }) => kind === 'wine'],
  ['alcohol', ({ kind, words }) => VAGUE_KINDS.includes(kind) && WORDS.alcoholicDrink.test(words) && !WORDS.alcoholFree.test(words)],
  ['olive-oil', (clues) => isOil(clues) && WORDS.oliveOil.test(clues.words)],
  ['seed-oil', isOil],
  ['water', ({ kind }) => kind === 'water'],
  ['other', (clues) => isBrew(clues) && clues.food.kcal100g >= PLAIN_DRINK_KCAL],
  ['sweetened-drink', (clues) => isBrew(clues) && (WORDS.sugarFree.test(clues.words) || WORDS.icedTea.test(clues.words))],
  ['coffee-tea', isBrew],
  ['sweetened-drink', ({ food, kind, words }) => kind === 'soda' && (food.kcal100g < PLAIN_DRINK_KCAL || WORDS.sugarFree.test(words))],
  ['other', ({ kind, words }) => kind === 'juice' && WORDS.pureJuice.test(words)],
  ['sugary-drink', ({ kind }) => kind === 'soda' || kind === 'juice'],
  ['potato', ({ kind, words }) => (kind === 'vegetables' || kind === 'oven-veg') && WORDS.potato.test(words) && !WORDS.sweetPotato.test(words)],
  ['vegetables', ({ kind }) => kind === 'vegetables' || kind === 'salad-leaf'],
  ['vegetables', ({ kind, words }) => kind === 'sauce' && WORDS.tomato.test(words) && WORDS.tomatoProduct.test(words) && !WORDS.madeSauce.test(words)],
  ['dried-fruit', ({ kind, words }) => kind === 'fruit' && WORDS.driedFruit.test(words)],
  ['fruit', ({ kind }) => kind === 'fruit'],
  ['legumes', ({ kind }) => kind === 'legumes'],
  ['nuts', ({ kind, words }) => kind === 'nuts' || (kind === 'spread' && WORDS.nutButter.test(words))],
  ['fish', ({ kind }) => kind === 'fish' || kind === 'seafood'],
  ['processed-meat', ({ kind, words }) => kind === 'deli' || (isOneOf(['meat', 'chicken'], kind) && WORDS.processedMeat.test(words))],
  ['red-meat', ({ kind }) => kind === 'meat'],
  ['whole-grain', ({ kind, words }) => GRAIN_KINDS.includes(kind) && WORDS.wholeGrain.test(words)],
  ['dish', ({ kind }) => DISH_SHARES.has(kind)],
];
