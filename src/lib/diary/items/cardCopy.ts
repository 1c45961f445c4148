import type { MealItem } from '@/lib/meal/records';

const SHORT_NAME = { maxLength: 24, maxWords: 3 };
const LONG_TITLE = { minLength: 28, minWords: 5 };

function wordCount(text: string): number {
  return text.split(/\s+/).length;
}

function isShortName(name: string): boolean {
  return name !== '' && name.length <= SHORT_NAME.maxLength && wordCount(name) <= SHORT_NAME.maxWords;
}

/** As a shelf product's is, with its brand and its pack size. */
function isLongTitle(title: string): boolean {
  return title.length >= LONG_TITLE.minLength || wordCount(title) >= LONG_TITLE.minWords || /\d\d/.test(title);
}

/** A long product title gives way to the short name under which the food was read. */
export function ingredientCardCopy(item: MealItem): { title: string; subtitle: string | null } {
  const title = item.labelEl?.trim() || item.label.trim() || item.labelEn?.trim() || '';
  const readAs = item.rawModelLabel?.trim() ?? '';
  if (isShortName(readAs) && isLongTitle(title)) return { title: readAs, subtitle: null };

  const english = item.labelEn?.trim();
  return { title, subtitle: english && english !== title ? english : null };
}
