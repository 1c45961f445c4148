/*
 * Maps a food's picture kind to the drawing bundled with the app. The table is typed as a full
 * record of the kinds, so adding a kind without a drawing, or a drawing under an unknown name,
 * fails to compile. Lookups go through one function, which accepts any value and falls back to the
 * plate, so callers need not check the kind first. The table itself stays private to the module.
 */
import { isKind, type PictureKind } from '@/lib/catalog/kinds/pictureKind';
import type { PictureProps } from '@/platform/photos/picture.port';

/**
 * Borrowed from the picture component's own `source` prop, so that what the lookup returns can be
 * passed straight to it. The compiler checks the keys of the table but not its paths, since
 * `require` is untyped: a misspelt file shows up when the app is bundled. Each path is written out
 * in full because the bundler has to find it without running the code; one built from the kind
 * would not be resolved.
 */
type Art = PictureProps['source'];

/**
 * Each drawing stands in the middle square of a transparent canvas three times as wide, so that it covers a thumbnail
 * and a wide header alike without being cut, on the ground of either palette.
 */
const FOOD_ART: Record<PictureKind, Art> = {
  moussaka: require('../../../assets/branding/foods/moussaka.svg'),
  pastitsio: require('../../../assets/branding/foods/pastitsio.svg'),
  gemista: require('../../../assets/branding/foods/gemista.svg'),
  souvlaki: require('../../../assets/branding/foods/souvlaki.svg'),
  'gyros-pita': require('../../../assets/branding/foods/gyros-pita.svg'),
  pie: require('../../../assets/branding/foods/pie.svg'),
  horiatiki: require('../../../assets/branding/foods/horiatiki.svg'),
  dip: require('../../../assets/branding/foods/dip.svg'),
  legumes: require('../../../assets/branding/foods/legumes.svg'),
  stew: require('../../../assets/branding/foods/stew.svg'),
  keftedes: require('../../../assets/branding/foods/keftedes.svg'),
  fish: require('../../../assets/branding/foods/fish.svg'),
  seafood: require('../../../assets/branding/foods/seafood.svg'),
  saganaki: require('../../../assets/branding/foods/saganaki.svg'),
  soup: require('../../../assets/branding/foods/soup.svg'),
  sweets: require('../../../assets/branding/foods/sweets.svg'),
  'oven-veg': require('../../../assets/branding/foods/oven-veg.svg'),
  yogurt: require('../../../assets/branding/foods/yogurt.svg'),
  milk: require('../../../assets/branding/foods/milk.svg'),
  cheese: require('../../../assets/branding/foods/cheese.svg'),
  feta: require('../../../assets/branding/foods/feta.svg'),
  spread: require('../../../assets/branding/foods/spread.svg'),
  butter: require('../../../assets/branding/foods/butter.svg'),
  eggs: require('../../../assets/branding/foods/eggs.svg'),
  bread: require('../../../assets/branding/foods/bread.svg'),
  toast: require('../../../assets/branding/foods/toast.svg'),
  rusk: require('../../../assets/branding/foods/rusk.svg'),
  pasta: require('../../../assets/branding/foods/pasta.svg'),
  rice: require('../../../assets/branding/foods/rice.svg'),
  cereal: require('../../../assets/branding/foods/cereal.svg'),
  biscuits: require('../../../assets/branding/foods/biscuits.svg'),
  pastry: require('../../../assets/branding/foods/pastry.svg'),
  crepe: require('../../../assets/branding/foods/crepe.svg'),
  fruit: require('../../../assets/branding/foods/fruit.svg'),
  vegetables: require('../../../assets/branding/foods/vegetables.svg'),
  'salad-leaf': require('../../../assets/branding/foods/salad-leaf.svg'),
  olives: require('../../../assets/branding/foods/olives.svg'),
  nuts: require('../../../assets/branding/foods/nuts.svg'),
  'olive-oil': require('../../../assets/branding/foods/olive-oil.svg'),
  honey: require('../../../assets/branding/foods/honey.svg'),
  sauce: require('../../../assets/branding/foods/sauce.svg'),
  chocolate: require('../../../assets/branding/foods/chocolate.svg'),
  chips: require('../../../assets/branding/foods/chips.svg'),
  pantry: require('../../../assets/branding/foods/pantry.svg'),
  meat: require('../../../assets/branding/foods/meat.svg'),
  chicken: require('../../../assets/branding/foods/chicken.svg'),
  deli: require('../../../assets/branding/foods/deli.svg'),
  frozen: require('../../../assets/branding/foods/frozen.svg'),
  coffee: require('../../../assets/branding/foods/coffee.svg'),
  tea: require('../../../assets/branding/foods/tea.svg'),
  juice: require('../../../assets/branding/foods/juice.svg'),
  'plant-drink': require('../../../assets/branding/foods/plant-drink.svg'),
  water: require('../../../assets/branding/foods/water.svg'),
  wine: require('../../../assets/branding/foods/wine.svg'),
  soda: require('../../../assets/branding/foods/soda.svg'),
  plate: require('../../../assets/branding/foods/plate.svg'),
  pack: require('../../../assets/branding/foods/pack.svg'),
};

/**
 * Takes `unknown` because a kind may come from data that was not checked against the current list.
 * There is always a drawing to return, so a caller needs no empty state of its own.
 */
export function foodArtSource(kind: unknown): Art {
  // The guard also narrows the type, which is what allows the value as a key. So 'milk' gives the
  // milk drawing, and a value the guard refuses gives the plate.
  return FOOD_ART[isKind(kind) ? kind : 'plate'];
}
