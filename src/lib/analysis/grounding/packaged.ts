import type { FoodNames } from '@/lib/catalog/foodNames';
import { foldMarks } from '@/lib/values/text/foldMarks';
import type { VisionAnswer, VisionItem } from '../reply';
import { isMixInName, isProduct, namesABrand } from './productWords';

const USUAL_POT_GRAMS = 150;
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

/** A fruit that was counted lies beside the pack, and is not just pictured on it. */
function garnishOnly(item: VisionItem): boolean {
  return !item.brand && item.amountSeen !== 'counted' && isMixInName(foldMarks(item.nameEn, item.nameEl));
}

/** The one product that the whole answer describes. What its main item lacks comes from the others. */
function productItem({ dishNameEn, dishNameEl, items }: VisionAnswer, main?: VisionItem): VisionItem {
  const dish: FoodNames = { nameEn: dishNameEn, nameEl: dishNameEl };
  const base: VisionItem = main ?? dish;
  const { nameEn, nameEl } = namesABrand(foldMarks(dishNameEn, dishNameEl)) ? dish : base;
  const sources = [base, ...items];

  const product: VisionItem = {
    ...base,
    nameEn,
    nameEl,
    brand: sources.find(({ brand }) => brand)?.brand,
    barcode: sources.find(({ barcode }) => barcode)?.barcode,
    estimatedGrams: base.estimatedGrams ?? base.packGrams ?? USUAL_POT_GRAMS,
    labelRead: sources.some(({ labelRead }) => labelRead),
    confidence: Math.max(base.confidence ?? 0, LEAST_PRODUCT_CONFIDENCE),
  };
  for (const value of LABEL_VALUES) product[value] = sources.find((item) => item[value] !== undefined)?.[value];
  return product;
}

/**
 * The product, when a photo shows one pack and nothing else. The model tends to list a pot of yogurt and the honey
 * and nuts on its lid as three foods.
 */
export function lonePack(answer: VisionAnswer): VisionItem | null {
  const { items, servingContext, dishNameEn } = answer;
  const [first, second] = items;
  if (!first) return null;
  const isInPack = servingContext === 'packaged' || (servingContext === 'handheld' && first.packGrams);
  if (!second) return isInPack || first.barcode || first.labelRead ? first : null;
  if (servingContext !== 'packaged') return null;

  const [main, otherMain] = items.filter((item) => !garnishOnly(item));
  const isNamed = (main && isProduct(main)) || namesABrand(foldMarks(dishNameEn, main?.nameEn));
  return isNamed && !otherMain ? productItem(answer, main) : null;
}
