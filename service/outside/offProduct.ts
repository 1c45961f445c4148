import { normalizeBarcode } from '@/lib/barcode/barcode';
import type { OffPack } from '@/lib/barcode/lookup/offPack';
import { readableName } from '@/lib/barcode/lookup/readableName';
import { sodiumMgOf } from '@/lib/catalog/salt';
import { hasGreekLetter } from '@/lib/catalog/search/fold';
import { isFilledText, isRecord, itemsOf } from '@/lib/values/json';
import { packKindOf } from '../off/kinds/packKind';
import { numberOf, textOf } from './foreignValues';
import { energyAndMacrosOf } from './offEnergy';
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

const MOST_SODIUM_G = sodiumMgOf(100) / 1000;

type Fields = Record<string, unknown>;

function gramsOf(nutriments: Fields, nutrient: string, max = 100): number | null {
  return numberOf(nutriments[`${nutrient}_100g`], 0, max);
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

/** A product has its brands as one text, and a search hit as a list. */
function brandOf({ brands }: Fields): string | null {
  const [first] = Array.isArray(brands) ? brands : [brands];
  return readableText(textOf(first)?.split(',')[0]);
}

/** Null for a product without usable values, or without anything to call it by. */
export function packOfProduct(product: Fields): OffPack | null {
  const nutriments = isRecord(product.nutriments) ? product.nutriments : {};
  const names = NAME_FIELDS.flatMap((field) => readableText(product[field]) ?? []);
  const words = { names, categories: itemsOf(product.categories_tags).filter(isFilledText) };
  const size = packSizeOf(product);
  const values = energyAndMacrosOf(nutriments, { ...words, ...size });
  const brand = brandOf(product);
  const nameEn = names[0] ?? brand;
  if (!values || !nameEn) return null;

  const nova = numberOf(product.nova_group, 1, 4);
  return {
    nameEn,
    nameEl: readableText(product.product_name_el) ?? names.find((name) => hasGreekLetter(name.toLowerCase())) ?? null,
    brand,
    barcode: normalizeBarcode(String(product.code)),
    ...values,
    sugarsG: gramsOf(nutriments, 'sugars'),
    satFatG: gramsOf(nutriments, 'saturated-fat'),
    fiberG: gramsOf(nutriments, 'fiber'),
    sodiumMg: sodiumOf(nutriments),
    ...size,
    kind: packKindOf(words, { ...values, ...size }),
    nova: nova ? Math.round(nova) : undefined,
  };
}
