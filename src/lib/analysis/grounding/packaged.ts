import type { FoodNames } from '@/lib/catalog/foodNames';
import { unique } from '@/lib/values/lists';
import { isBetween } from '@/lib/values/numbers';
import { foldMarks } from '@/lib/values/text/foldMarks';
import type { VisionAnswer, VisionItem } from '../reply';
import { isMixInName, namesABrand, namesAProduct } from './productWords';
import { NAMING_TOPPINGS } from './tables/words';

const POT_GRAMS = { min: 40, max: 800, usual: 150 };
const SMALLEST_TRUSTED_ESTIMATE_GRAMS = 80;
const LEAST_PRODUCT_CONFIDENCE = 0.8;

/** The model may have put the label's values on any of the items. A topping's fibre is its own. */
const LABEL_VALUES = [
  'modelKcal100g',
  'modelProtein100g',
  'modelCarb100g',
  'modelFat100g',
  'modelSugars100g',
  'modelSodiumMg100g',
  'modelSatFat100g',
] as const;

export function dishNamesOf({ dishNameEn, dishNameEl }: VisionAnswer): FoodNames {
  return { nameEn: dishNameEn, nameEl: dishNameEl };
}

/** Every name and brand of the answer, as one text. */
function allNamesOf({ dishNameEn, dishNameEl, items }: VisionAnswer): string {
  return foldMarks(dishNameEn, dishNameEl, ...items.flatMap(({ nameEn, nameEl, brand }) => [nameEn, nameEl, brand]));
}

export function garnishOnly({ brand, nameEn, nameEl }: VisionItem): boolean {
  return isMixInName(foldMarks(brand, nameEn, nameEl));
}

export function looksLikePackagedSku(answer: VisionAnswer): boolean {
  return (
    answer.servingContext === 'packaged' ||
    namesABrand(allNamesOf(answer)) ||
    answer.items.some(({ barcode, packGrams, labelRead }) => barcode || packGrams || labelRead)
  );
}

/** Queries that look for the product, and not for its toppings. */
function productQueries(item: VisionItem, answer: VisionAnswer): Pick<VisionItem, 'catalogQueries' | 'offQueries'> {
  const { catalogQueries = [], offQueries = [], brand, nameEn } = item;
  const phrases = [...offQueries, brand, brand && `${brand.trim()} ${nameEn}`, answer.dishNameEn, answer.dishNameEl];
  return {
    catalogQueries: catalogQueries.filter((query) => !isMixInName(query)),
    offQueries: unique(phrases.flatMap((phrase) => phrase?.trim() || [])),
  };
}

function packSizeOf(main: VisionItem | undefined, items: readonly VisionItem[]): number {
  const estimate = main?.estimatedGrams ?? 0;
  const ownSize = main?.packGrams ?? estimate;
  if (isBetween(ownSize, POT_GRAMS.min, POT_GRAMS.max)) return ownSize;
  const anyPack = items.find(({ packGrams = 0 }) => packGrams >= POT_GRAMS.min)?.packGrams;
  return anyPack ?? (estimate >= SMALLEST_TRUSTED_ESTIMATE_GRAMS ? estimate : POT_GRAMS.usual);
}

/** The one product that the whole answer describes. What its main item lacks comes from the others. */
export function productItem(answer: VisionAnswer, main?: VisionItem): VisionItem {
  const dish = dishNamesOf(answer);
  const base: VisionItem = main ?? dish;
  const { nameEn, nameEl } = namesABrand(foldMarks(dish.nameEn, dish.nameEl)) ? dish : base;
  const sources = [base, ...answer.items];
  const packGrams = packSizeOf(main, answer.items);

  const product: VisionItem = {
    ...base,
    ...productQueries(base, answer),
    nameEn,
    nameEl,
    brand: sources.find(({ brand }) => brand)?.brand,
    barcode: sources.find(({ barcode }) => barcode)?.barcode,
    packGrams,
    estimatedGrams: packGrams,
    labelRead: sources.some(({ labelRead }) => labelRead),
    confidence: Math.max(base.confidence ?? 0, LEAST_PRODUCT_CONFIDENCE),
  };
  for (const value of LABEL_VALUES) product[value] = sources.find((item) => item[value] !== undefined)?.[value];
  return product;
}

/** The model tends to list a pot of yogurt and its honey and nuts as three foods. They become one product here. */
export function collapsePackagedItems(answer: VisionAnswer): VisionItem[] {
  const { items, servingContext } = answer;
  if (!looksLikePackagedSku(answer)) return items;

  const names = allNamesOf(answer);
  const mains = items.filter((item) => !garnishOnly(item));
  const productLike = namesAProduct(names) || items.some(({ barcode, labelRead }) => barcode || labelRead);
  const hasToppings = mains.length < items.length || (mains.length === 1 && NAMING_TOPPINGS.test(names));
  const hasOneName = mains.length === 1 || (mains.length === 0 && answer.dishNameEn !== '');
  if (productLike && hasToppings && hasOneName) return [productItem(answer, mains[0])];

  return items.map((item) => ({
    ...item,
    ...productQueries(item, answer),
    packGrams: item.packGrams ?? (servingContext === 'packaged' ? item.estimatedGrams : undefined),
  }));
}
