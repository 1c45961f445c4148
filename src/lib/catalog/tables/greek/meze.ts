/*
 * Builds the seed rows for salads, dips, fritters and other small plates. The rows are dishes by
 * default, and olives alone switch to 'ingredient'. Seafood plates tagged 'meze' are in the
 * seafood table, so the tag reaches wider than this list.
 */
import { seedFoods } from '../seed';

/**
 * Tzatziki appears twice because a row holds a single usual portion. Both rows have the same
 * figures per 100 g, and grams makes the difference: 82 × 0.8 is about 66 kcal, and 82 × 1.8 about
 * 148. A change to the recipe figures has to be made in both rows, and in both entries of
 * greekMicros.ts. The large one carries its size in its names, which keeps the plain word for the
 * smaller portion.
 */
export const MEZE = seedFoods({ tags: ['greek'], dataType: 'dish' }, [
  { slug: 'horiatiki', nameEn: 'Horiatiki (village salad)', nameEl: 'Χωριάτικη', kcal: 118, p: 4.2, c: 5.8, f: 9.4, grams: 450, tags: ['salad', 'taverna'], aliases: ['greek salad', 'village salad', 'χωριάτικη σαλάτα'] },
  { slug: 'dakos', nameEn: 'Dakos', nameEl: 'Ντάκος', kcal: 190, p: 5.5, c: 19, f: 10.5, grams: 220, tags: ['meze', 'creta'] },
  { slug: 'tzatziki', nameEn: 'Tzatziki', nameEl: 'Τζατζίκι', kcal: 82, p: 4.1, c: 3.8, f: 5.6, grams: 80, tags: ['meze', 'dairy'] },
  { slug: 'tzatziki-large', nameEn: 'Tzatziki, large portion', nameEl: 'Τζατζίκι, μεγάλη μερίδα', kcal: 82, p: 4.1, c: 3.8, f: 5.6, grams: 180, tags: ['meze'] },
  { slug: 'fava', nameEn: 'Fava (split pea purée)', nameEl: 'Φάβα', kcal: 148, p: 6.8, c: 18, f: 5.7, grams: 150, tags: ['meze', 'nistisimo'] },
  { slug: 'melitzanosalata', nameEn: 'Aubergine dip', nameEl: 'Μελιτζανοσαλάτα', kcal: 125, p: 1.2, c: 7, f: 10.6, grams: 80, tags: ['meze'] },
  { slug: 'taramosalata', nameEn: 'Taramosalata', nameEl: 'Ταραμοσαλάτα', kcal: 450, p: 3.8, c: 10, f: 43.9, grams: 50, tags: ['meze'] },
  { slug: 'skordalia', nameEn: 'Skordalia (garlic dip)', nameEl: 'Σκορδαλιά', kcal: 225, p: 2, c: 17, f: 16.7, grams: 80, tags: ['meze'] },
  { slug: 'olives', nameEn: 'Olives', nameEl: 'Ελιές', kcal: 178, p: 1.2, c: 5, f: 17, grams: 30, dataType: 'ingredient', tags: ['meze'], aliases: ['kalamata olives', 'black olives', 'ελιές καλαμών', 'μαύρες ελιές'] },
  { slug: 'saganaki', nameEn: 'Saganaki', nameEl: 'Σαγανάκι τυρί', kcal: 400, p: 22.5, c: 6.5, f: 31.5, grams: 120, tags: ['meze'] },
  { slug: 'grilled-halloumi', nameEn: 'Grilled halloumi', nameEl: 'Χαλούμι ψητό', kcal: 345, p: 23.5, c: 2.4, f: 26.8, grams: 100, tags: ['meze'] },
  { slug: 'kolokithokeftedes', nameEn: 'Courgette fritters', nameEl: 'Κολοκυθοκεφτέδες', kcal: 205, p: 6.5, c: 16, f: 12.9, grams: 150, tags: ['meze'] },
  { slug: 'revithokeftedes', nameEn: 'Chickpea fritters', nameEl: 'Ρεβιθοκεφτέδες', kcal: 260, p: 9, c: 28, f: 12.8, grams: 150, tags: ['meze', 'nistisimo'] },
  { slug: 'strapatsada', nameEn: 'Strapatsada', nameEl: 'Στραπατσάδα', kcal: 140, p: 7.2, c: 3.5, f: 10.8, grams: 250, tags: ['breakfast'], aliases: ['kagianas', 'scrambled eggs with tomato', 'καγιανάς'] },
]);
