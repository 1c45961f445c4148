/*
 * Builds the seed rows for pulse, chicken, fish and grain soups. Figures per 100 g are low, but
 * bowls weigh 350 to 400 g, so fasolada still reaches 112 × 4 = 448 kcal.
 */
import { seedFoods } from '../seed';

/**
 * The 'soup' tag covers four of these rows. The bean, lentil and chickpea soups carry 'nistisimo'
 * instead, so code that wants every soup cannot rely on the tag alone.
 */
export const SOUPS = seedFoods({ tags: ['greek'], dataType: 'dish' }, [
  { slug: 'fasolada', nameEn: 'Fasolada (bean soup)', nameEl: 'Φασολάδα', kcal: 112, p: 4.9, c: 14.5, f: 4.1, grams: 400, tags: ['ladera', 'nistisimo'] },
  { slug: 'fakes', nameEn: 'Lentil soup', nameEl: 'Φακές σούπα', kcal: 108, p: 5.8, c: 14.5, f: 3.2, grams: 380, tags: ['home', 'nistisimo'], aliases: ['fakes', 'φακές'] },
  { slug: 'revithosoupa', nameEn: 'Chickpea soup', nameEl: 'Ρεβιθόσουπα', kcal: 115, p: 5, c: 14.5, f: 4.3, grams: 380, tags: ['nistisimo'] },
  { slug: 'avgolemono', nameEn: 'Avgolemono soup', nameEl: 'Σούπα αυγολέμονο', kcal: 68, p: 4.8, c: 6.5, f: 2.5, grams: 350, tags: ['soup'], aliases: ['αυγολέμονο'] },
  { slug: 'kotosoupa', nameEn: 'Chicken soup', nameEl: 'Κοτόσουπα', kcal: 62, p: 5.5, c: 5, f: 2.2, grams: 400, tags: ['soup'] },
  { slug: 'kakavia', nameEn: 'Kakavia (fish soup)', nameEl: 'Κακαβιά', kcal: 78, p: 7, c: 4.5, f: 3.6, grams: 400, tags: ['soup', 'fish'], aliases: ['ψαρόσουπα'] },
  { slug: 'trahanas', nameEn: 'Trahanas soup', nameEl: 'Τραχανάς', kcal: 82, p: 3.2, c: 11.5, f: 2.6, grams: 350, tags: ['soup', 'breakfast'] },
]);
