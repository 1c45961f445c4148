import { isShelfTarget } from '@/lib/catalog/shelf/pkId';
import { normalizeBarcode } from '../../barcode';

/** A label for a barcode: of a pack that nobody knows yet, or in place of a stored food's numbers. */
export type PackPurpose = { mode: 'new'; code: string | null } | { mode: 'edit'; code: string | null; foodId: string };

/** A table for a shelf product: in place of its typical values, or to correct its real ones. */
export interface ShelfPurpose {
  mode: 'shelf' | 'shelfFix';
  code: string | null;
  /** The product's external id. */
  target: string;
  /** A meal that holds the product, and takes the table too. */
  mealId: string | null;
  /** The barcode is also to be proposed as the product's. */
  link: boolean;
}

/** What the label screen was opened for. */
export type LabelPurpose = PackPurpose | ShelfPurpose;

export type LabelParams = Partial<Record<'target' | 'code' | 'id' | 'meal' | 'fix' | 'link', string>>;

export function purposeOf({ target = '', id, meal, fix, link, ...params }: LabelParams): LabelPurpose {
  const code = normalizeBarcode(params.code);
  if (!isShelfTarget(target)) return id ? { mode: 'edit', code, foodId: id } : { mode: 'new', code };
  return { mode: fix === '1' ? 'shelfFix' : 'shelf', code, target, mealId: meal || null, link: link === '1' };
}

export function isForShelf(purpose: LabelPurpose): purpose is ShelfPurpose {
  return 'target' in purpose;
}

/** A correction starts from the numbers that the product has, not from the camera. */
export function isCorrection({ mode }: LabelPurpose): boolean {
  return mode === 'edit' || mode === 'shelfFix';
}
