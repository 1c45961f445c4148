/*
 * Turns an aisle's shelf counts into labelled chips, such as a name followed by 12. Names that
 * came with the products go first, then the translated picture kinds, then the bare kind.
 */
import type { UiLocale } from '@/i18n/locale';
import type { StringTable } from '@/i18n/strings';
import { isKind } from '@/lib/catalog/kinds/pictureKind';
import type { SectionIndex } from './sectionIndex';
import type { SectionId } from './tables/sections';

function shelfName(index: SectionIndex, kind: string, t: StringTable, locale: UiLocale): string {
  const names = index.shelfNames.get(kind);
  if (!names) return isKind(kind) ? t.shelfLabel[kind] : kind;
  // A shelf without an English name keeps its Greek one in English too.
  const name = (locale === 'en' && names.en) || names.el;
  return name.charAt(0).toUpperCase() + name.slice(1);
}

/** An aisle's shelves, the fullest first. */
export function shelfChips(index: SectionIndex, aisle: SectionId, t: StringTable, locale: UiLocale) {
  // Copied first, since sorting in place would reorder the shared index.
  return [...(index.shelves.get(aisle) ?? [])]
    .sort((a, b) => b.count - a.count)
    .map(({ kind, count }) => ({ kind, label: `${shelfName(index, kind, t, locale)} ${count}` }));
}
