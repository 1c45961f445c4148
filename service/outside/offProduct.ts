import { normalizeBarcode } from '@/lib/barcode/barcode';
import type { OffPack } from '@/lib/barcode/lookup/offPack';
import { readableName } from '@/lib/barcode/lookup/readableName';
import { atwaterKcal, KILOJOULES_PER_KCAL, MAX_KCAL_PER_100G, shouldPreferAtwater } from '@/lib/catalog/atwater';
import { pictureKindFromText } from '@/lib/catalog/kinds/kindOf';
import type { PictureKind } from '@/lib/catalog/kinds/pictureKind';
import { sodiumMgOf } from '@/lib/catalog/salt';
import { hasGreekLetter } from '@/lib/catalog/search/fold';
import { isFilledText, isRecord, itemsOf } from '@/lib/values/json';
import { roundTo } from '@/lib/values/numbers';
import { numberOf, textOf } from './foreignValues';
import { packSizeOf } from './offSize';

const NAME_FIELDS = ['product_name_en', 'product_name', 'product_name_el', 'generic_name'];
const SIZE_FIELDS = ['quantity', 'product_quantity', 'product_quantity_unit'];
export const PRODUCT_FIELDS = [
  'code',
  ...NAME_FIELDS,
  ...SIZE_FIELDS,
  'brands',
  'categories_tags',
  'nova_group',
  'nutriments',
];

/** Labels round, so oil may show a little more than pure fat has. */
const MOST_KCAL = MAX_KCAL_PER_100G + 30;
const MOST_SODIUM_G = sodiumMgOf(100) / 1000;
/** Macronutrients that are worth more than this show a stated 0 kcal to be an empty field. */
const MOST_KCAL_OF_NOTHING = 20;

type Fields = Record<string, unknown>;

function gramsOf(nutriments: Fields, nutrient: string, max = 100): number | null {
  return numberOf(nutriments[`${nutrient}_100g`], 0, max);
}

/** Kilojoules are often typed into the field for kcal, so a field that the macronutrients bear out comes first. */
function kcalOf(nutriments: Fields, kcalOfMacros: number): number | null {
  const fromKilojoules = ['energy-kj', 'energy'].map((field) => {
    const kilojoules = gramsOf(nutriments, field, MOST_KCAL * KILOJOULES_PER_KCAL);
    return kilojoules && kilojoules / KILOJOULES_PER_KCAL;
  });
  const stated = [gramsOf(nutriments, 'energy-kcal', MOST_KCAL), ...fromKilojoules];
  const kcal = stated.find((each) => each && !shouldPreferAtwater(each, kcalOfMacros)) ?? stated.find(Boolean);
  if (kcal) return Math.min(roundTo(kcal, 1), MAX_KCAL_PER_100G);
  return stated.includes(0) && kcalOfMacros <= MOST_KCAL_OF_NOTHING ? 0 : null;
}

/** The database holds both in grams. Salt is what labels print, so it is the one that was typed. */
function sodiumOf(nutriments: Fields): number | null {
  const salt = gramsOf(nutriments, 'salt');
  if (salt !== null) return sodiumMgOf(salt);
  const sodium = gramsOf(nutriments, 'sodium', MOST_SODIUM_G);
  return sodium && Math.round(sodium * 1000);
}

function readableText(value: unknown): string | null {
  const text = textOf(value);
  return text && readableName(text) ? text : null;
}

/** Every pack gets one, or the app would ask again at each scan. Categories run from the widest to the narrowest. */
export function packKindOf(names: string[], categories: string[] = []): PictureKind {
  const texts = [names.join(' '), ...categories.slice(-2).reverse()];
  return texts.map(pictureKindFromText).find((kind) => kind !== 'plate') ?? 'pack';
}

/** Null for a product without a usable energy value, or without anything to call it by. */
export function packOfProduct(product: Fields): OffPack | null {
  const nutriments = isRecord(product.nutriments) ? product.nutriments : {};
  const macros = {
    proteinG: gramsOf(nutriments, 'proteins') ?? 0,
    carbG: gramsOf(nutriments, 'carbohydrates') ?? 0,
    fatG: gramsOf(nutriments, 'fat') ?? 0,
  };
  const kcal100g = kcalOf(nutriments, atwaterKcal(macros));
  const names = NAME_FIELDS.flatMap((field) => readableText(product[field]) ?? []);
  const brand = readableText(textOf(product.brands)?.split(',')[0]);
  const nameEn = names[0] ?? brand;
  if (kcal100g === null || !nameEn) return null;

  const categories = itemsOf(product.categories_tags).filter(isFilledText);
  const nova = numberOf(product.nova_group, 1, 4);
  return {
    nameEn,
    nameEl: readableText(product.product_name_el) ?? names.find((name) => hasGreekLetter(name.toLowerCase())) ?? null,
    brand,
    barcode: normalizeBarcode(String(product.code)),
    kcal100g,
    protein100g: macros.proteinG,
    carb100g: macros.carbG,
    fat100g: macros.fatG,
    sugarsG: gramsOf(nutriments, 'sugars'),
    satFatG: gramsOf(nutriments, 'saturated-fat'),
    fiberG: gramsOf(nutriments, 'fiber'),
    sodiumMg: sodiumOf(nutriments),
    ...packSizeOf(product),
    kind: packKindOf(names, categories),
    nova: nova ? Math.round(nova) : undefined,
  };
}
