import type { Food } from '@/lib/catalog/food';
import { isDrink } from '@/lib/diary/amounts/measure';
import { memoizeByIdentity } from '@/lib/values/memoize';
import { GARNISH_WORDS } from '../tables/words';
import { normalize, type PreparedText, prepare } from './text';

const MEATLESS_TAGS = ['nistisimo', 'ladera'];

interface HaystackEntry extends PreparedText {
  isAlias: boolean;
}

function entriesOf(texts: readonly string[], isAlias: boolean): HaystackEntry[] {
  return texts.map((text) => ({ ...prepare(text), isAlias })).filter(({ text }) => text !== '');
}

/** Every text by which a food can be found. */
export const haystackOf = memoizeByIdentity(({ nameEn, nameEl, externalId, aliases }: Food) => [
  ...entriesOf([nameEn, nameEl ?? '', externalId], false),
  ...entriesOf(aliases, true),
]);

export const isDrinkFood = memoizeByIdentity(
  ({ drink, nameEn, nameEl, cuisineTags }: Food) => drink ?? isDrink({ nameEn, nameEl, tags: cuisineTags }),
);

export function isBranded({ dataType, source }: Food): boolean {
  return dataType === 'branded' || source === 'off';
}

export function isGarnishFood({ source, nameEn, aliases }: Food): boolean {
  return source === 'usda' && GARNISH_WORDS.test(normalize(nameEn, ...aliases));
}

export function meatlessDish({ cuisineTags }: Food): boolean {
  return cuisineTags.some((tag) => MEATLESS_TAGS.includes(tag));
}
