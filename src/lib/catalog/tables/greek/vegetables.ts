/*
 * Builds the seed rows for vegetable, potato and pulse dishes. They are dishes by default, except
 * the herbed rice stuffing, which is marked as an ingredient in both its data type and its tags
 * because it is a component and not a plate. Versions with mince are kept in the meat table, and
 * pulse soups in the soups table.
 */
import { seedFoods } from '../seed';

/**
 * Near-identical dishes get separate rows where the recipe changes the figures. Plain horta has 31
 * kcal per 100 g and the version with oil and lemon has 80, or 62 against 176 kcal for their usual
 * plates; the names of the greens are aliases of the plain row only. Likewise 'stuffed tomatoes'
 * and 'stuffed vegetables' belong to plain gemista, so the peppers and the pine nut version are
 * reached by their own names.
 */
export const VEGETABLE_DISHES = seedFoods({ tags: ['greek'], dataType: 'dish' }, [
  { slug: 'gemista', nameEn: 'Gemista', nameEl: 'Γεμιστά', kcal: 120, p: 2, c: 15, f: 6, grams: 400, tags: ['ladera', 'oven', 'nistisimo'], aliases: ['yemista', 'stuffed tomatoes', 'stuffed vegetables', 'ντομάτες γεμιστές'] },
  { slug: 'gemista-peppers', nameEn: 'Stuffed peppers', nameEl: 'Πιπεριές γεμιστές', kcal: 115, p: 1.9, c: 14.5, f: 5.7, grams: 350, tags: ['ladera'] },
  { slug: 'gemista-rice-pine', nameEn: 'Gemista with pine nuts', nameEl: 'Γεμιστά με κουκουνάρι', kcal: 138, p: 2.4, c: 16, f: 7.4, grams: 400, tags: ['ladera'] },
  { slug: 'gemista-rice', nameEn: 'Herbed rice stuffing', nameEl: 'Γέμιση ρυζιού', kcal: 155, p: 2.5, c: 23, f: 5.9, grams: 150, dataType: 'ingredient', tags: ['ingredient'] },
  { slug: 'ladera-beans', nameEn: 'Green bean stew', nameEl: 'Φασολάκια λαδερά', kcal: 95, p: 1.8, c: 8.5, f: 6.4, grams: 350, tags: ['ladera', 'nistisimo'] },
  { slug: 'briam', nameEn: 'Briam', nameEl: 'Μπριάμ', kcal: 98, p: 1.6, c: 9.5, f: 6.3, grams: 350, tags: ['ladera', 'oven', 'nistisimo'], aliases: ['roasted vegetables', 'tourlou', 'τουρλού', 'λαχανικά φούρνου'] },
  { slug: 'imam-baildi', nameEn: 'Imam baildi', nameEl: 'Μελιτζάνες ιμάμ', kcal: 112, p: 1.3, c: 8.2, f: 8.7, grams: 300, tags: ['ladera'] },
  { slug: 'lemon-potatoes', nameEn: 'Lemon potatoes', nameEl: 'Πατάτες λεμονάτες', kcal: 145, p: 2.2, c: 21, f: 5.9, grams: 200, tags: ['oven'], aliases: ['roast potatoes', 'oven potatoes', 'πατάτες φούρνου'] },
  { slug: 'patates-tiganites', nameEn: 'French fries', nameEl: 'Πατάτες τηγανητές', kcal: 290, p: 3.5, c: 37, f: 14.3, grams: 150, tags: ['fried'], aliases: ['fries', 'chips', 'fried potatoes', 'τηγανητές πατάτες'] },
  { slug: 'horta', nameEn: 'Horta (boiled greens)', nameEl: 'Χόρτα βραστά', kcal: 31, p: 2, c: 5.5, f: 0.5, grams: 200, tags: ['nistisimo'], aliases: ['horta', 'wild greens', 'χόρτα', 'βλίτα', 'ραδίκια'] },
  { slug: 'horta-ladolemono', nameEn: 'Horta with oil and lemon', nameEl: 'Χόρτα με λαδολέμονο', kcal: 80, p: 1.9, c: 5.4, f: 6.1, grams: 220, tags: ['ladera'] },
  { slug: 'gigantes', nameEn: 'Gigantes (baked giant beans)', nameEl: 'Γίγαντες πλακί', kcal: 155, p: 6.2, c: 18, f: 6.8, grams: 300, tags: ['ladera', 'nistisimo'] },
  { slug: 'revithada', nameEn: 'Revithada (baked chickpeas)', nameEl: 'Ρεβιθάδα', kcal: 160, p: 6.5, c: 19.5, f: 6.5, grams: 350, tags: ['ladera', 'nistisimo'] },
]);
