/*
 * Defines what a crepe is put together from: the plain shell, the fillings the shop has of its
 * own, and the sweet and savoury menus. The menus hold slugs instead of foods, because honey and
 * feta come from the basic foods and are joined to the fillings in `crepeFillings.ts`. A crepe's
 * energy is the sum of its parts by weight: 80 g of shell at 227 kcal per 100 g give about 182
 * kcal, and 25 g of chocolate at 530 add about 133.
 */
import type { Food } from '../food';
import { seed, seedFoods } from './seed';

/**
 * Shared by the shell and the fillings; the extra "crepe-filling" tag below is what sets a filling
 * apart.
 */
const SHOP_TAGS = ['greek', 'cafe', 'crepe'];

/**
 * Seeded by itself, so that it can be referred to directly and stays out of the fillings. Its slug
 * is the id that `isCrepeShellFood` compares with.
 */
export const CREPE_SHELL = seed(
  { tags: SHOP_TAGS, dataType: 'dish' },
  { slug: 'cafe-crepe', nameEn: 'Crêpe', nameEl: 'Κρέπα', kcal: 227, p: 6.1, c: 36, f: 6.2, grams: 80, tags: ['handheld', 'dessert'], aliases: ['crepe', 'crêpe', 'κρεπα', 'krepa', 'crepes', 'κρέπες', 'κρεπες'] },
);

/**
 * The aliases do more than help a search: `isCrepeFillingName` accepts any of them as the name of
 * a filling. A word for the crepe itself must therefore not be added here, or the bare word would
 * be taken for a filling. `grams` is the amount that goes on one crepe, as long as it is above 0.
 */
export const CREPE_FILLING_FOODS = seedFoods({ tags: [...SHOP_TAGS, 'crepe-filling'], dataType: 'ingredient' }, [
  { slug: 'crepe-chocolate', nameEn: 'Chocolate', nameEl: 'Σοκολάτα', kcal: 530, p: 4.2, c: 58, f: 31, grams: 25, tags: ['sweet'], aliases: ['σοκολατα', 'chocolate spread', 'σοκολάτα κρέπα', 'crepe chocolate'] },
  { slug: 'crepe-biscuit', nameEn: 'Biscuit', nameEl: 'Μπισκότο', kcal: 480, p: 6.8, c: 70, f: 18, grams: 15, tags: ['sweet'], aliases: ['μπισκοτο', 'biscuit crumbs', 'cookie crumbs', 'μπισκότο κρέπα'] },
  { slug: 'crepe-praline', nameEn: 'Praline', nameEl: 'Πραλίνα', kcal: 539, p: 6.1, c: 57, f: 31, grams: 25, tags: ['sweet'], aliases: ['πραλινα', 'hazelnut cocoa spread', 'praline spread', 'πραλίνα φουντουκιού'] },
  { slug: 'crepe-banana', nameEn: 'Banana', nameEl: 'Μπανάνα', kcal: 89, p: 1.1, c: 23, f: 0.3, grams: 60, tags: ['sweet', 'fruit'], aliases: ['μπανανα', 'crepe banana'] },
  { slug: 'crepe-jam', nameEn: 'Jam', nameEl: 'Μαρμελάδα', kcal: 260, p: 0.4, c: 64, f: 0.1, grams: 20, tags: ['sweet'], aliases: ['μαρμελαδα', 'marmalade', 'confiture'] },
  { slug: 'crepe-strawberry', nameEn: 'Strawberry', nameEl: 'Φράουλα', kcal: 32, p: 0.7, c: 7.7, f: 0.3, grams: 40, tags: ['sweet', 'fruit'], aliases: ['φραουλα', 'strawberries', 'φράουλες'] },
  { slug: 'crepe-walnut', nameEn: 'Walnut', nameEl: 'Καρύδι', kcal: 654, p: 15, c: 14, f: 65, grams: 12, tags: ['sweet'], aliases: ['καρυδι', 'walnuts', 'καρύδια'] },
  { slug: 'crepe-coconut', nameEn: 'Coconut', nameEl: 'Καρύδα', kcal: 354, p: 3.3, c: 15, f: 33, grams: 10, tags: ['sweet'], aliases: ['καρυδα', 'coconut flakes', 'ινδοκάρυδο'] },
  { slug: 'crepe-caramel', nameEn: 'Caramel', nameEl: 'Καραμέλα', kcal: 382, p: 1.8, c: 77, f: 8, grams: 20, tags: ['sweet'], aliases: ['καραμελα', 'caramel sauce', 'butterscotch'] },
  { slug: 'crepe-gouda', nameEn: 'Gouda', nameEl: 'Γκούντα', kcal: 356, p: 25, c: 2.2, f: 27, grams: 30, tags: ['savory', 'dairy'], aliases: ['γκουντα', 'crepe gouda'] },
  { slug: 'crepe-kasseri', nameEn: 'Kasseri', nameEl: 'Κασέρι', kcal: 370, p: 25, c: 1, f: 29, grams: 30, tags: ['savory', 'dairy'], aliases: ['κασερι', 'kaseri', 'crepe kasseri'] },
  { slug: 'crepe-pepper', nameEn: 'Pepper', nameEl: 'Πιπεριά', kcal: 31, p: 1, c: 6, f: 0.3, grams: 25, tags: ['savory'], aliases: ['πιπερια', 'peppers', 'πιπεριές', 'sweet pepper'] },
  { slug: 'crepe-bacon', nameEn: 'Bacon', nameEl: 'Μπέικον', kcal: 417, p: 37, c: 1.4, f: 28, grams: 20, tags: ['savory'], aliases: ['μπεικον', 'crepe bacon'] },
  { slug: 'crepe-turkey', nameEn: 'Turkey', nameEl: 'Γαλοπούλα', kcal: 104, p: 17, c: 2, f: 3, grams: 25, tags: ['savory'], aliases: ['γαλοπουλα', 'galopoula', 'smoked turkey'] },
  { slug: 'crepe-ham', nameEn: 'Ham', nameEl: 'Ζαμπόν', kcal: 145, p: 21, c: 1.5, f: 6, grams: 25, tags: ['savory'], aliases: ['ζαμπον', 'jamon'] },
  { slug: 'crepe-mushroom', nameEn: 'Mushroom', nameEl: 'Μανιτάρι', kcal: 22, p: 3.1, c: 3.3, f: 0.3, grams: 30, tags: ['savory'], aliases: ['μανιταρι', 'mushrooms', 'μανιτάρια'] },
  { slug: 'crepe-tomato', nameEn: 'Tomato', nameEl: 'Ντομάτα', kcal: 18, p: 0.9, c: 3.9, f: 0.2, grams: 30, tags: ['savory'], aliases: ['ντοματα', 'tomatoes', 'ντομάτες'] },
  { slug: 'crepe-egg', nameEn: 'Egg', nameEl: 'Αυγό', kcal: 143, p: 13, c: 1.1, f: 9.5, grams: 50, tags: ['savory'], aliases: ['αυγο', 'fried egg', 'crepe egg'] },
]);

export const CREPE_SHOP_FOODS: readonly Food[] = [CREPE_SHELL, ...CREPE_FILLING_FOODS];

/**
 * Plain strings, so the compiler won't notice a misspelt slug; the test of the fillings does.
 * Honey has no row above, and its slug is that of the basic food.
 */
export const CREPE_SWEET_SLUGS: readonly string[] = ['crepe-chocolate', 'crepe-biscuit', 'crepe-praline', 'crepe-banana', 'honey', 'crepe-jam', 'crepe-strawberry', 'crepe-walnut', 'crepe-coconut', 'crepe-caramel'];
/**
 * Feta, too, is a basic food, and goes on a crepe as 30 g instead of its usual serving.
 */
export const CREPE_SAVORY_SLUGS: readonly string[] = ['crepe-gouda', 'crepe-kasseri', 'crepe-pepper', 'crepe-bacon', 'crepe-turkey', 'crepe-ham', 'crepe-mushroom', 'crepe-tomato', 'crepe-egg', 'feta'];

/**
 * Compares ids and not objects, so a copy of the shell with another serving still counts as the
 * shell.
 */
export function isCrepeShellFood(food: Pick<Food, 'externalId'>): boolean {
  return food.externalId === CREPE_SHELL.externalId;
}
