import { hidesOtherName, type UiLocale } from '@/i18n/locale';
import type { Food } from '../food';
import { foldSearchText, wordsOf } from './fold';

const SHORTEST_TELLING_WORD = 2;

function explainsHit(otherName: string, name: string, query: string): boolean {
  return wordsOf(foldSearchText(query)).some(
    (word) =>
      word.length >= SHORTEST_TELLING_WORD &&
      foldSearchText(otherName).includes(word) &&
      !foldSearchText(name).includes(word),
  );
}

/** In Greek, a search result shows its English name only when that is why it was found. */
export function resultNames({ nameEl, nameEn }: Pick<Food, 'nameEl' | 'nameEn'>, query: string, locale: UiLocale) {
  const name = nameEl || nameEn;
  const showsOther = nameEn !== name && (!hidesOtherName(locale, name) || explainsHit(nameEn, name, query));
  return { name, otherName: showsOther ? nameEn : null };
}
