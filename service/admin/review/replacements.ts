/*
 * Suggests what a link to a vanished product could point at instead. The suggester is built once,
 * when the finder is made, and reused for every link passed to the finder.
 */
import type { GoneLink } from '@/lib/admin/review/wire';
import { sizeMentions, wholeSizeOf, withoutSizes } from '@/lib/catalog/shelf/sizes/sizeMentions';
import { packSuggester } from '../../labels/suggestions';
import type { Proposal } from '../../proposals/schema';
import { linkTo } from '../../proposals/shelfProducts';
import type { Services } from '../../services';

export type FindReplacement = (link: Proposal) => GoneLink['suggestion'];

/** The product whose barcode the catalog says it is, else the one most like the product that left. */
export function replacementFinder({ shelf, products }: Services): FindReplacement {
  const suggest = packSuggester(shelf);

  return ({ code, name, read }) => {
    const listed = products.withBarcode(code);
    // A match by barcode is taken as the same size without comparing quantities.
    if (listed) return { ...linkTo(listed), sameSize: true };

    // The size in the name goes before the one read from the label. For a name ending in "400g",
    // the search gets the name without it and 400 g as the quantity.
    const quantity = sizeMentions(name).map(wholeSizeOf)[0] ?? read?.quantity ?? null;
    const [best] = suggest({ name: withoutSizes(name), nameEn: null, brand: read?.brand ?? null, quantity });
    const product = best && products.byId.get(best.id);
    return product ? { ...linkTo(product), sameSize: best.sameSize } : null;
  };
}
