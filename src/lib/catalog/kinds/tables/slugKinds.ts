/*
 * Gives single foods a fixed kind by their slug. The table is written by kind, which is easy to
 * read and extend, and is turned round once, at load, into a map from slug to kind, joined by the
 * kinds that the whole foods carry themselves. pictureKindFromFood asks this map before anything
 * else, so an entry here overrules the food's own kind, its tags and its names.
 */
import { WHOLEFOODS } from '../../tables/wholefoods';
import type { PictureKind } from '../pictureKind';

/**
 * A slug must equal the external id, in full or without its origin prefix; a misspelt one raises
 * no error and simply has no effect. The order of the rows matters only for a slug listed twice,
 * where the later row wins.
 */
const SLUGS_BY_KIND: readonly (readonly [PictureKind, string[]])[] = [
  ['moussaka', ['moussaka']],
  ['pastitsio', ['pastitsio']],
  ['gemista', ['gemista', 'gemista-peppers', 'gemista-rice-pine']],
  ['souvlaki', ['souvlaki-pork']],
  ['gyros-pita', ['gyros-pita', 'souvlaki-pita']],
  ['pie', ['spanakopita', 'tyropita', 'bougatsa', 'tiganopsomo', 'cafe-bougatsa-kima', 'cafe-bougatsa-krema', 'cafe-bougatsa-tyri']],
  ['horiatiki', ['horiatiki']],
  ['dip', ['tzatziki', 'tzatziki-large', 'fava', 'melitzanosalata', 'taramosalata', 'skordalia']],
  ['legumes', ['fasolada', 'gigantes', 'revithada', 'fakes', 'revithosoupa']],
  ['stew', ['youvetsi', 'stifado', 'kokkinisto', 'soutzoukakia']],
  ['keftedes', ['keftedes', 'kolokithokeftedes', 'revithokeftedes']],
  ['fish', ['grilled-seabream', 'psari-lathero', 'kakavia']],
  ['seafood', ['kalamari', 'grilled-octopus', 'midia-saganaki', 'garides-saganaki']],
  ['saganaki', ['saganaki', 'grilled-halloumi']],
  ['soup', ['avgolemono', 'kotosoupa', 'trahanas']],
  ['sweets', ['baklava', 'galaktoboureko', 'loukoumades', 'kataifi']],
  ['oven-veg', ['ladera-beans', 'briam', 'imam-baildi', 'papoutsakia', 'lemon-potatoes']],
  ['yogurt', ['yogurt-honey', 'strained-yogurt', 'strained-yogurt-hp-0', 'delta-vitaline-banana-almond', 'yogurt-walnut-honey']],
  ['milk', ['milk']],
  ['cheese', ['graviera', 'manouri', 'anthotyro']],
  ['feta', ['feta']],
  ['eggs', ['strapatsada']],
  ['bread', ['pita-bread', 'village-bread', 'cafe-bread-village', 'cafe-bread-white', 'cafe-bread-wholewheat', 'cafe-koulouri']],
  ['toast', ['cafe-toast', 'cafe-toast-village', 'cafe-toast-turkey']],
  ['rusk', ['dakos']],
  ['pasta', ['makaronia-kima']],
  ['rice', ['gemista-rice']],
  ['pastry', ['cafe-croissant', 'cafe-milopita']],
  ['crepe', ['cafe-crepe']],
  ['vegetables', ['patates-tiganites']],
  ['salad-leaf', ['horta', 'horta-ladolemono']],
  ['olives', ['olives']],
  ['olive-oil', ['olive-oil']],
  ['honey', ['honey']],
  ['chocolate', ['cafe-hot-chocolate']],
  ['pantry', ['sugar']],
  ['meat', ['paidakia', 'arnaki-lemonato', 'kleftiko', 'choriatiko-loukaniko']],
  ['chicken', ['mpouti-kotopoulo']],
  ['deli', ['louza']],
  ['coffee', ['ellinikos-kafe']],
  ['tea', ['cafe-tea', 'cafe-chamomile']],
  ['wine', ['house-wine']],
  // By their names, these two would pass for stuffed tomatoes and for fruit.
  ['biscuits', ['papadopoulos-gemista']],
  ['soda', ['skl-ivi-soda-me-lemoni-6x330ml']],
];

const listedKinds = SLUGS_BY_KIND.flatMap(([kind, slugs]) => slugs.map((slug) => [slug, kind] as const));
/**
 * A whole food without a kind adds no entry, which leaves it to the later steps of the lookup.
 */
const wholefoodKinds = WHOLEFOODS.flatMap(({ slug, kind }) => (kind ? [[slug, kind] as const] : []));

/**
 * The whole foods come second, so where a slug is in both lists, their kind replaces the one from
 * the table above.
 */
export const SLUG_KINDS: ReadonlyMap<string, PictureKind> = new Map([...listedKinds, ...wholefoodKinds]);
