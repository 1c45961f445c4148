/*
 * Maps the category tags of the open food database to picture kinds, as two ordered tables that
 * packKindOf reads. Matches from the first table rank above the guesses from a pack's name, those
 * from the second below them. Since the first kind that is not too dense to drink wins, the order
 * of rows decides. A ham tagged with hams, prepared-meats and meats matches deli and then meat,
 * and becomes deli; a sausage with the same wider tags becomes meat, as the sausages row stands
 * above both.
 */
import type { PictureKind } from '@/lib/catalog/kinds/pictureKind';

/**
 * Each list is one string of tags parted by single spaces, so a tag itself uses hyphens. The order
 * of tags within a row has no effect, since one match is enough. The declared return type keeps
 * each row a pair; without it TypeScript would infer an array that mixes kinds and lists, and the
 * destructuring in packKind.ts would lose its types.
 */
function tagged(kind: PictureKind, ...lists: string[]): [PictureKind, string[]] {
  // For example, ('crepe', 'crepes pancakes') gives ['crepe', ['en:crepes', 'en:pancakes']]. Tags
  // are compared whole, prefix included, so a narrower tag such as en:dark-chocolates needs its
  // own entry to count by itself.
  return [kind, lists.flatMap((list) => list.split(' ')).map((tag) => `en:${tag}`)];
}

/** A product carries its category with every wider one, so a row stands above the rows of its wider categories. */
export const CATEGORY_KINDS = [
  tagged('toast', 'sandwiches'),
  tagged('soup', 'soups'),
  tagged('frozen', 'pizzas'),
  tagged('dip', 'hummus tzatzikis taramas guacamoles'),
  tagged('sauce', 'sauces vinegars mustards ketchup mayonnaises salad-dressings pestos tomato-pastes'),
  tagged('cereal', 'breakfast-cereals cereal-bars protein-bars energy-bars mueslis rolled-oats'),
  tagged('rusk', 'rusks crackers crackers-appetizers breadsticks crispbreads toasts puffed-cereal-cakes'),
  tagged('sweets', 'ice-creams-and-sorbets ice-creams frozen-desserts halva'),
  tagged('biscuits', 'biscuits chocolate-biscuits cookies wafers shortbread-cookies'),
  tagged('crepe', 'crepes-and-galettes crepes pancakes waffles'),
  tagged('pastry', 'viennoiseries croissants brioches muffins doughnuts'),
  tagged('sweets', 'cakes pastries sweet-pies'),
  tagged('chips', 'crisps potato-crisps corn-chips popcorn pretzels'),
  tagged('honey', 'honeys syrups'),
  tagged('spread', 'sweet-spreads jams hazelnut-spreads nut-butters peanut-butters oilseed-purees tahini margarines cream-cheeses'),
  tagged('butter', 'butters'),
  tagged('olive-oil', 'vegetable-oils olive-oils'),
  tagged('pantry', 'cocoa-and-chocolate-powders instant-beverages milk-powders condensed-milks evaporated-milks creams plant-based-creams-for-cooking protein-powders'),
  tagged('chocolate', 'chocolates dark-chocolates milk-chocolates chocolate-candies bonbons'),
  tagged('feta', 'feta'),
  tagged('yogurt', 'yogurts greek-style-yogurts non-dairy-yogurts kefir skyrs cottage-cheeses'),
  tagged('cheese', 'cheeses cheese-substitutes'),
  tagged('sweets', 'confectioneries candies dairy-desserts'),

  tagged('wine', 'alcoholic-beverages wines beers'),
  tagged('coffee', 'coffees coffee-drinks iced-coffees'),
  tagged('plant-drink', 'milk-substitutes plant-based-milk-alternatives plant-milks oat-based-drinks soy-based-drinks almond-based-drinks'),
  tagged('milk', 'milks dairy-drinks'),
  tagged('soda', 'sodas colas energy-drinks iced-teas'),
  tagged('tea', 'teas herbal-teas'),
  tagged('juice', 'juices-and-nectars fruit-juices fruit-nectars fruit-based-beverages smoothies'),
  tagged('water', 'waters mineral-waters spring-waters'),

  tagged('pie', 'pies quiches'),
  tagged('frozen', 'meals'),
  tagged('bread', 'breads'),
  tagged('pasta', 'pastas noodles'),
  tagged('rice', 'rices quinoa bulgur couscous'),
  tagged('eggs', 'eggs'),
  tagged('fish', 'fishes canned-fishes smoked-fishes tunas fish-preparations'),
  tagged('seafood', 'seafood'),
  tagged('meat', 'sausages'),
  tagged('deli', 'prepared-meats hams'),
  tagged('chicken', 'poultries chickens turkeys chicken-and-its-products'),
  tagged('meat', 'meats'),
  tagged('olives', 'olives'),
  tagged('pantry', 'flours sugars sweeteners salts spices aromatic-herbs bouillon-cubes cooking-helpers'),
  tagged('nuts', 'nuts peanuts sunflower-seeds pumpkin-seeds chia sesame'),
  tagged('salad-leaf', 'leaf-salads'),
  tagged('vegetables', 'green-beans green-peas potatoes fries mushrooms'),
  tagged('legumes', 'legumes pulses'),
  tagged('fruit', 'fruits dried-fruits canned-fruits compotes'),
  tagged('vegetables', 'vegetables canned-vegetables frozen-vegetables'),
];

/** For a pack whose name says nothing either. */
export const WIDE_CATEGORY_KINDS = [
  tagged('soda', 'beverages'),
  tagged('pantry', 'coffees teas herbal-teas condiments'),
  tagged('chips', 'salty-snacks'),
  tagged('sweets', 'sweet-snacks desserts'),
  tagged('spread', 'spreads'),
  tagged('butter', 'fats'),
];
