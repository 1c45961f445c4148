/*
 * Words the evidence beside a proposal: two nutrition tables compared, what a photo says, and what
 * happens to other sizes of the product. The functions are pure and return finished texts or rows,
 * with their labels either taken from the string table or left as keys to it.
 */
import { formatDecimal } from '@/i18n/numbers';
import type { StringTable } from '@/i18n/strings';
import type { OffPack } from '@/lib/barcode/lookup/offPack';
import { saltGramsOf } from '@/lib/catalog/salt';
import { isFiniteNumber } from '@/lib/values/numbers';
import { dotted } from '@/lib/values/text/dotted';
import { sourceText } from './proposal';
import type { OtherSize, PhotoReading } from './wire';

/**
 * The order here is the order of the rows. Packs hold sodium in milligrams but the row shows salt,
 * so it is converted, and an unknown amount stays null instead of becoming a number.
 */
const NUTRIENTS = [
  ['kcalUnit', (pack) => pack.kcal100g],
  ['nutrientFat', (pack) => pack.fat100g],
  ['nutrientSatFat', (pack) => pack.satFatG],
  ['nutrientCarbs', (pack) => pack.carb100g],
  ['nutrientSugars', (pack) => pack.sugarsG],
  ['nutrientFibre', (pack) => pack.fiberG],
  ['nutrientProtein', (pack) => pack.protein100g],
  ['nutrientSalt', ({ sodiumMg }) => (isFiniteNumber(sodiumMg) ? saltGramsOf(sodiumMg) : null)],
] as const satisfies [keyof StringTable, (pack: OffPack) => number | null][];

function written(value: number | null): string {
  return isFiniteNumber(value) ? formatDecimal(value, 2) : '–';
}

/** A difference too small to be written is no change. */
export function compareTables(now: OffPack, before: OffPack | null) {
  return NUTRIENTS.map(([label, amountIn]) => {
    // Without an earlier table `was` is null and no row counts as changed. With one, the written
    // texts are compared, so an amount that was missing before, a dash, and is known now does
    // count.
    const [is, was] = [written(amountIn(now)), before && written(amountIn(before))];
    return { label, now: is, before: was, changed: was !== null && was !== is };
  });
}

export function quantityText(quantity?: number | null, unit?: string | null): string | null {
  // A quantity of 0 gives null, like a missing one. Trimming drops the space left when there is no
  // unit: 330 alone gives "330".
  return quantity ? `${quantity} ${unit ?? ''}`.trim() : null;
}

/** `parts` are what the layout shows of the reading, apart from its barcode. */
export function photoSays({ barcodeSeen }: PhotoReading, parts: Parameters<typeof dotted>, t: StringTable): string {
  const barcode = barcodeSeen ? `barcode ${barcodeSeen}` : t.admPropNoBarcodeInPhoto;
  return `${t.admPropPhotoSays}: ${dotted(...parts, barcode)}`;
}

export function otherSizeLine({ name, receives, replaces }: OtherSize, t: StringTable): string {
  // `receives` is decided first, so `replaces` has no effect on a size that keeps its own table.
  if (!receives) return dotted(name, t.admPropFamilyKeeps);
  // `replaces` names the source of the label that would be lost; without it the size simply takes
  // the table.
  return dotted(name, replaces ? t.admPropFamilyReplaces(sourceText(replaces, t)) : t.admPropFamilyTakes);
}
