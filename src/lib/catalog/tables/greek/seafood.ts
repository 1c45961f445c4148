/*
 * Builds the seed rows for fish and shellfish plates, all of them dishes by the table's default.
 * Figures are per 100 g as served, with grams as the usual plate: grilled sea bream is 145 × 2.5,
 * about 363 kcal.
 */
import { seedFoods } from '../seed';

/**
 * The 'fish' tag is on the sea bream and the baked fish only; squid, octopus, mussels and shrimp
 * are tagged 'meze'. The fish soup in the soups table also has 'fish', so selecting by tag and
 * selecting by table give different foods.
 */
export const SEAFOOD_DISHES = seedFoods({ tags: ['greek'], dataType: 'dish' }, [
  { slug: 'grilled-seabream', nameEn: 'Grilled sea bream', nameEl: 'Τσιπούρα ψητή', kcal: 145, p: 22.5, c: 0, f: 6.1, grams: 250, tags: ['fish', 'grill'], aliases: ['τσιπούρα', 'sea bream'] },
  { slug: 'psari-lathero', nameEn: 'Baked fish plaki', nameEl: 'Ψάρι πλακί', kcal: 125, p: 13, c: 4, f: 6.3, grams: 350, tags: ['fish'] },
  { slug: 'kalamari', nameEn: 'Fried calamari', nameEl: 'Καλαμαράκια τηγανητά', kcal: 205, p: 16, c: 11, f: 10.7, grams: 200, tags: ['meze', 'fried'], aliases: ['kalamari', 'calamari', 'fried squid', 'καλαμάρι', 'καλαμαράκια'] },
  { slug: 'grilled-octopus', nameEn: 'Grilled octopus', nameEl: 'Χταπόδι ψητό', kcal: 175, p: 25, c: 3.7, f: 6.6, grams: 150, tags: ['meze', 'grill'] },
  { slug: 'midia-saganaki', nameEn: 'Mussels saganaki', nameEl: 'Μύδια σαγανάκι', kcal: 130, p: 10.5, c: 5.2, f: 7.5, grams: 250, tags: ['meze'] },
  { slug: 'garides-saganaki', nameEn: 'Shrimp saganaki', nameEl: 'Γαρίδες σαγανάκι', kcal: 135, p: 12, c: 4, f: 7.9, grams: 280, tags: ['meze'] },
]);
