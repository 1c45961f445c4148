import { unique } from '@/lib/values/lists';
import type { Food } from '../../food';
import { requireFood } from '../seed';
import { BASICS } from './basics';
import { DAIRY } from './dairy';
import { MEAT_DISHES } from './meat';
import { MEZE } from './meze';
import { PASTRIES } from './pastries';
import { SEAFOOD_DISHES } from './seafood';
import { SOUPS } from './soups';
import { VEGETABLE_DISHES } from './vegetables';

const FOODS = [...MEAT_DISHES, ...SEAFOOD_DISHES, ...VEGETABLE_DISHES, ...SOUPS, ...MEZE, ...PASTRIES, ...DAIRY, ...BASICS];

// Among equally good matches the earlier food wins, so the order is kept apart from the grouping by topic.
// A food that is not named here follows those that are.
const SLUGS_IN_ORDER = `
  horiatiki olive-oil feta moussaka pastitsio gemista fasolada souvlaki-pork gyros-pita souvlaki-pita spanakopita
  tyropita gigantes youvetsi stifado papoutsakia keftedes tzatziki revithada fava horta grilled-seabream ladera-beans
  baklava galaktoboureko yogurt-honey strained-yogurt strained-yogurt-hp-0 delta-vitaline-banana-almond honey
  pita-bread dakos avgolemono kotosoupa paidakia kalamari grilled-octopus melitzanosalata taramosalata saganaki
  gemista-rice lemon-potatoes briam imam-baildi kleftiko soutzoukakia makaronia-kima fakes kakavia kolokithokeftedes
  revithokeftedes loukoumades kataifi bougatsa strapatsada ellinikos-kafe milk sugar house-wine village-bread olives
  grilled-halloumi skordalia kolokithakia-gemista-kima gemista-kima gemista-peppers psari-lathero arnaki-lemonato
  kokkinisto gemista-rice-pine revithosoupa trahanas tiganopsomo louza graviera manouri anthotyro mpouti-kotopoulo
  patates-tiganites tzatziki-large choriatiko-loukaniko midia-saganaki garides-saganaki horta-ladolemono toast-bread
  cooked-ham sliced-turkey sliced-cheese yogurt-walnut-honey
`;

export const GREEK_CATALOG: readonly Food[] = unique([...SLUGS_IN_ORDER.trim().split(/\s+/).map(foodBySlug), ...FOODS]);

/** The food as its table has it, before the catalog prepares and classifies a copy. Throws on an unknown slug. */
export function foodBySlug(slug: string): Food {
  return requireFood(FOODS, slug);
}
