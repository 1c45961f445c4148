import { unique } from '@/lib/values/lists';
import type { Food } from '../food';
import { wordTest } from '../wordTest';

const COUNT_TIMES = String.raw`\d+\s*[x×χ]\s*`;
const UNIT = String.raw`\s*(?:kg|kgr|gr|gm|g|γραμ|γρ|ml|lt|l)>`;
const PIECES = String.raw`\s*(?:pieces?|pcs|τεμ[άα]χια|τεμ\.?|τμχ\.?)>`;

const REWRITES: readonly [pattern: RegExp, replacement: string][] = [
  // Some listings have lost the decimal point of the size: "6x1 5lt".
  [wordTest(String.raw`(${COUNT_TIMES}\d+)\s+(\d+${UNIT})`, 'g'), '$1.$2'],
  [wordTest(String.raw`${COUNT_TIMES}(\d+(?:[.,]\d+)?${UNIT})`, 'g'), '$1'],
  [wordTest(String.raw`(?:\s+|(<))\d+${PIECES}`, 'g'), '$1'],
  [/\s{2,}/g, ' '],
  [/\s*[,·\-–]\s*$/, ''],
];

/** The name of one unit of a multipack: "Γιαούρτι 4 x 200g" becomes "Γιαούρτι 200g". */
export function singleServingName(name: string): string {
  return REWRITES.reduce((text, [pattern, replacement]) => text.replace(pattern, replacement), name).trim();
}

export function isMultipackName(name: string): boolean {
  return singleServingName(name) !== name;
}

/** The names as listed stay on as aliases, so that a search for them still finds the food. */
export function withSingleServingNames(food: Food): Food {
  const nameEn = singleServingName(food.nameEn);
  const nameEl = food.nameEl && singleServingName(food.nameEl);
  if (nameEn === food.nameEn && nameEl === food.nameEl) return food;

  const listedNames = [food.nameEn, food.nameEl ?? ''].map((name) => name.toLowerCase());
  return { ...food, nameEn, nameEl, aliases: unique([...food.aliases, ...listedNames]).filter(Boolean) };
}
