/*
 * Lists one chain's products as rows, which productsOf turns into foods under prefixed ids. Rows
 * take their nutrients from a shelf profile, except the one that writes out its own. The Violanta
 * products are appended from the brand's table: packGrams is taken off and becomes the serving, so
 * 'abp-7749595' is served as 80 g here, while the brand's own list gives the same id 25 g.
 */
import type { Food } from '../../food';
import { BREAD, CHEESE, COFFEE, COOKIE, MILK } from './profiles';
import { productsOf } from './row';
import { VIOLANTA_PRODUCTS } from './violanta';

/**
 * Shared by the toast breads. seed puts these after the two names, so such a row ends up with five
 * aliases.
 */
const TOAST = ['τοστ', 'toast', 'ψωμί τοστ'];

/** The few products of AB Vassilopoulos whose codes are known. A pack under 500 g is its own first serving. */
export const SUPERMARKET_AB: readonly Food[] = productsOf([
  { slug: 'abp-7130702', nameEn: 'AB Toast Bread Multigrain 360g', nameEl: 'ΑΒ Ψωμί Τοστ Πολύσπορο 360g', ...BREAD, grams: 360, tags: ['bread', 'ab'], aliases: TOAST },
  { slug: 'abp-7089029', nameEn: 'AB Toast Bread Wheat Mini 340g', nameEl: 'ΑΒ Ψωμί Τοστ Σίτου Mini 340g', ...BREAD, grams: 340, tags: ['bread', 'ab'], aliases: TOAST },
  { slug: 'abp-7347449', nameEn: 'AB Toast Bread Wheat 340g', nameEl: 'ΑΒ Ψωμί Τοστ Σίτου 340g', ...BREAD, grams: 340, tags: ['bread', 'ab'], aliases: TOAST },
  { slug: 'abp-7504106', nameEn: 'Coffee Capsules Espresso Intenso 40x5.2g', nameEl: 'Κάψουλες καφέ Espresso Intenso 40x5,2g', ...COFFEE, grams: 10, tags: ['coffee', 'ab'] },
  { slug: 'abp-7299416', nameEn: 'AB Fresh Milk Thessaly 1.5% Fat 1lt', nameEl: 'ΑΒ Φρέσκο Γάλα Θεσσαλίας 1,5% Λιπαρά 1lt', ...MILK, grams: 250, tags: ['milk', 'ab'] },
  { slug: 'abp-7757058', nameEn: 'AB Edam Cheese Dutch Piece', nameEl: 'ΑΒ Τυρί Edam Ολλανδίας Κομμάτι', ...CHEESE, grams: 30, tags: ['cheese', 'ab'] },
  { slug: 'abp-7685751', nameEn: "Kellogg's Coco Pops 330g", nameEl: "Kellogg's Coco Pops 330g", kcal: 381, p: 9, c: 78, f: 2.5, sugars: 29, satFat: 1, sodium: 320, fiber: 5, grams: 330, tags: ['breakfast', 'ab'] },
  { slug: 'abp-7068844', nameEn: 'Papadopoulou Gemista Biscuits', nameEl: 'Παπαδοπούλου Γεμιστά Μπισκότα', ...COOKIE, grams: 25, tags: ['cookie', 'ab'] },
  ...VIOLANTA_PRODUCTS.map(({ packGrams, ...product }) => ({ ...product, ...COOKIE, grams: packGrams, tags: ['cookie', 'ab'] })),
]);
