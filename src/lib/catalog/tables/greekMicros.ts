/*
 * Holds the vitamin, mineral, fibre, sugar and saturated fat figures for Greek foods, apart from
 * the energy and macros in the food tables, and looks them up by slug. The table is private to
 * this module, so microsForGreekSlug is the way in, and compactMicros turns a partial entry into
 * the full Micros shape. Keys must equal the slugs exactly. They reach beyond the Greek catalog's
 * own tables: the 'cafe-' entries serve slugs that those tables do not contain.
 */
import { compactMicros, type Micros } from '../micros';

/** Typical values per 100 g, estimated for the usual recipe. A nutrient with no dependable figure is left out. */
const GREEK_MICROS: Record<string, Partial<Micros>> = {
  // Meat
  moussaka: { fiberG: 1.6, sugarsG: 3.3, satFatG: 4.1, sodiumMg: 330, potassiumMg: 270, calciumMg: 75, magnesiumMg: 19, ironMg: 1, vitaminAMcg: 50, vitaminCMg: 3.5 },
  pastitsio: { fiberG: 0.9, sugarsG: 2.6, satFatG: 4.3, sodiumMg: 320, potassiumMg: 180, calciumMg: 90, magnesiumMg: 19, ironMg: 1, vitaminAMcg: 50 },
  papoutsakia: { fiberG: 2, sugarsG: 3.5, satFatG: 3.2, sodiumMg: 290, potassiumMg: 280, calciumMg: 65, magnesiumMg: 17, ironMg: 0.8, vitaminCMg: 4 },
  youvetsi: { fiberG: 1, sugarsG: 1.8, satFatG: 1.7, sodiumMg: 300, potassiumMg: 240, magnesiumMg: 21, ironMg: 1.4 },
  kleftiko: { fiberG: 0.9, sugarsG: 1.2, satFatG: 4.6, sodiumMg: 340, potassiumMg: 360, calciumMg: 50, magnesiumMg: 23, ironMg: 1.4 },
  'arnaki-lemonato': { satFatG: 5.6, sodiumMg: 320, potassiumMg: 290, magnesiumMg: 22, ironMg: 1.7 },
  'mpouti-kotopoulo': { satFatG: 3.4, sodiumMg: 280, potassiumMg: 240, calciumMg: 12, magnesiumMg: 22, ironMg: 1.1 },
  stifado: { fiberG: 1.2, sugarsG: 3.4, satFatG: 1.8, sodiumMg: 290, potassiumMg: 320, magnesiumMg: 18, ironMg: 1.5, vitaminCMg: 4 },
  kokkinisto: { fiberG: 0.8, sugarsG: 2, satFatG: 2.5, sodiumMg: 310, potassiumMg: 340, magnesiumMg: 20, ironMg: 1.9 },
  soutzoukakia: { fiberG: 1, sugarsG: 2.6, satFatG: 3.6, sodiumMg: 420, potassiumMg: 310, magnesiumMg: 19, ironMg: 1.6 },
  'makaronia-kima': { fiberG: 1.4, sugarsG: 1.9, satFatG: 1.9, sodiumMg: 250, potassiumMg: 190, magnesiumMg: 21, ironMg: 1.2 },
  keftedes: { fiberG: 0.8, sugarsG: 1.3, satFatG: 4.8, sodiumMg: 520, potassiumMg: 300, calciumMg: 35, magnesiumMg: 22, ironMg: 2 },
  'souvlaki-pork': { satFatG: 4, sodiumMg: 400, potassiumMg: 380, magnesiumMg: 25, ironMg: 1 },
  'souvlaki-pita': { fiberG: 1.5, sugarsG: 2, satFatG: 2.3, sodiumMg: 430, potassiumMg: 280, calciumMg: 40, magnesiumMg: 22, ironMg: 1.1 },
  'gyros-pita': { fiberG: 1.5, sugarsG: 2, satFatG: 3.8, sodiumMg: 520, potassiumMg: 270, calciumMg: 40, magnesiumMg: 21, ironMg: 1.1 },
  paidakia: { satFatG: 9.8, sodiumMg: 310, potassiumMg: 290, magnesiumMg: 23, ironMg: 1.9 },
  'choriatiko-loukaniko': { satFatG: 10, sodiumMg: 900, potassiumMg: 270, ironMg: 1.2 },
  louza: { satFatG: 3.3, sodiumMg: 1700, ironMg: 1.2 },

  // Fish and seafood
  'grilled-seabream': { satFatG: 1.4, sodiumMg: 90, potassiumMg: 380, magnesiumMg: 32, vitaminDMcg: 3.8 },
  'psari-lathero': { fiberG: 1, sugarsG: 2.3, satFatG: 1, sodiumMg: 270, potassiumMg: 370, magnesiumMg: 28, vitaminCMg: 8 },
  kalamari: { fiberG: 0.4, satFatG: 1.7, sodiumMg: 380, potassiumMg: 270, calciumMg: 38, magnesiumMg: 36, ironMg: 1 },
  'grilled-octopus': { satFatG: 1.1, sodiumMg: 450, potassiumMg: 520, calciumMg: 90, magnesiumMg: 50, ironMg: 8 },
  'midia-saganaki': { fiberG: 0.7, sugarsG: 2, satFatG: 2.7, sodiumMg: 480, potassiumMg: 300, calciumMg: 85, magnesiumMg: 28, ironMg: 2.8 },
  'garides-saganaki': { fiberG: 0.8, sugarsG: 2.3, satFatG: 2.8, sodiumMg: 480, potassiumMg: 270, calciumMg: 115, magnesiumMg: 28, ironMg: 0.6 },

  // Vegetables and pulses
  gemista: { fiberG: 1.8, sugarsG: 3.2, satFatG: 0.9, sodiumMg: 240, potassiumMg: 250, magnesiumMg: 15, ironMg: 0.6, vitaminAMcg: 35, vitaminCMg: 18 },
  'gemista-peppers': { fiberG: 1.8, sugarsG: 3, satFatG: 0.8, sodiumMg: 240, potassiumMg: 200, magnesiumMg: 13, ironMg: 0.6, vitaminCMg: 40 },
  'gemista-rice-pine': { fiberG: 1.8, sugarsG: 3.6, satFatG: 1, sodiumMg: 240, potassiumMg: 255, magnesiumMg: 21, ironMg: 0.7, vitaminCMg: 17 },
  'gemista-rice': { fiberG: 0.9, sugarsG: 1.5, satFatG: 0.8, sodiumMg: 260, potassiumMg: 110, magnesiumMg: 13 },
  'ladera-beans': { fiberG: 2.8, sugarsG: 3.2, satFatG: 0.9, sodiumMg: 230, potassiumMg: 250, calciumMg: 38, magnesiumMg: 20, ironMg: 0.8, vitaminAMcg: 70, vitaminCMg: 9 },
  briam: { fiberG: 2.1, sugarsG: 3.4, satFatG: 0.9, sodiumMg: 230, potassiumMg: 320, magnesiumMg: 19, ironMg: 0.6, vitaminCMg: 16 },
  'imam-baildi': { fiberG: 2.7, sugarsG: 4.5, satFatG: 1.2, sodiumMg: 230, potassiumMg: 240, magnesiumMg: 14, ironMg: 0.4, vitaminCMg: 6 },
  'lemon-potatoes': { fiberG: 1.9, sugarsG: 1, satFatG: 0.8, sodiumMg: 280, potassiumMg: 430, magnesiumMg: 24, ironMg: 0.7, vitaminCMg: 11 },
  'patates-tiganites': { fiberG: 3.4, sugarsG: 0.4, satFatG: 2.2, sodiumMg: 250, potassiumMg: 560, magnesiumMg: 34, ironMg: 0.8, vitaminCMg: 6 },
  horta: { fiberG: 2.9, sugarsG: 0.5, sodiumMg: 45, potassiumMg: 230, calciumMg: 140, magnesiumMg: 24, ironMg: 1.8, vitaminAMcg: 340, vitaminCMg: 18 },
  'horta-ladolemono': { fiberG: 2.7, sugarsG: 0.6, satFatG: 0.9, sodiumMg: 180, potassiumMg: 215, calciumMg: 125, magnesiumMg: 22, ironMg: 1.6, vitaminAMcg: 305 },
  gigantes: { fiberG: 5.3, sugarsG: 2.8, satFatG: 1, sodiumMg: 280, potassiumMg: 430, calciumMg: 35, magnesiumMg: 38, ironMg: 1.9 },
  revithada: { fiberG: 5.2, sugarsG: 3.6, satFatG: 0.9, sodiumMg: 260, potassiumMg: 230, calciumMg: 40, magnesiumMg: 35, ironMg: 2 },

  // Soups
  fasolada: { fiberG: 4, sugarsG: 1.6, satFatG: 0.6, sodiumMg: 240, potassiumMg: 350, calciumMg: 55, magnesiumMg: 36, ironMg: 1.9 },
  fakes: { fiberG: 4.6, sugarsG: 1.6, satFatG: 0.5, sodiumMg: 230, potassiumMg: 280, calciumMg: 18, magnesiumMg: 25, ironMg: 2.1 },
  revithosoupa: { fiberG: 4, sugarsG: 2.7, satFatG: 0.6, sodiumMg: 240, potassiumMg: 180, calciumMg: 30, magnesiumMg: 27, ironMg: 1.5 },
  avgolemono: { fiberG: 0.2, sugarsG: 0.3, satFatG: 0.7, sodiumMg: 290, potassiumMg: 75, ironMg: 0.4 },
  kotosoupa: { fiberG: 0.5, sugarsG: 0.7, satFatG: 0.6, sodiumMg: 290, potassiumMg: 120, ironMg: 0.4 },
  kakavia: { fiberG: 0.7, sugarsG: 1.1, satFatG: 0.6, sodiumMg: 280, potassiumMg: 250, magnesiumMg: 18, vitaminCMg: 5 },
  trahanas: { fiberG: 0.7, sugarsG: 1.2, satFatG: 1.3, sodiumMg: 280, calciumMg: 45, ironMg: 0.4 },

  // Salads and meze
  horiatiki: { fiberG: 1.8, sugarsG: 3.1, satFatG: 3.4, sodiumMg: 420, potassiumMg: 220, calciumMg: 110, magnesiumMg: 16, ironMg: 0.7, vitaminAMcg: 85, vitaminCMg: 14 },
  dakos: { fiberG: 3.2, sugarsG: 2.2, satFatG: 3.1, sodiumMg: 450, potassiumMg: 230, calciumMg: 100, ironMg: 1.1, vitaminCMg: 7 },
  tzatziki: { fiberG: 0.3, sugarsG: 3, satFatG: 2.8, sodiumMg: 300, potassiumMg: 150, calciumMg: 95 },
  'tzatziki-large': { fiberG: 0.3, sugarsG: 3, satFatG: 2.8, sodiumMg: 300, potassiumMg: 150, calciumMg: 95 },
  fava: { fiberG: 6.5, sugarsG: 2.6, satFatG: 0.8, sodiumMg: 240, potassiumMg: 300, magnesiumMg: 29, ironMg: 1.1 },
  melitzanosalata: { fiberG: 2.6, sugarsG: 3.2, satFatG: 1.5, sodiumMg: 330, potassiumMg: 190, magnesiumMg: 13 },
  taramosalata: { fiberG: 0.5, sugarsG: 1.3, satFatG: 4.6, sodiumMg: 750 },
  skordalia: { fiberG: 1.5, sugarsG: 0.8, satFatG: 2.3, sodiumMg: 360, potassiumMg: 290, vitaminCMg: 7 },
  olives: { fiberG: 3.2, satFatG: 2.4, sodiumMg: 1500, calciumMg: 55 },
  saganaki: { satFatG: 16, sodiumMg: 900, calciumMg: 720, vitaminAMcg: 200 },
  'grilled-halloumi': { satFatG: 17.5, sodiumMg: 1150, calciumMg: 760 },
  kolokithokeftedes: { fiberG: 1.5, sugarsG: 2.4, satFatG: 3.4, sodiumMg: 460, potassiumMg: 270, calciumMg: 110, ironMg: 1, vitaminCMg: 10 },
  revithokeftedes: { fiberG: 6, sugarsG: 3.5, satFatG: 1.7, sodiumMg: 400, potassiumMg: 350, calciumMg: 50, magnesiumMg: 48, ironMg: 2.5 },
  strapatsada: { fiberG: 0.8, sugarsG: 2.3, satFatG: 3.2, sodiumMg: 330, potassiumMg: 210, calciumMg: 80, ironMg: 1, vitaminAMcg: 105, vitaminCMg: 7 },

  // Pies and sweets
  spanakopita: { fiberG: 1.9, sugarsG: 1.4, satFatG: 4.9, sodiumMg: 480, potassiumMg: 240, calciumMg: 140, magnesiumMg: 34, ironMg: 1.7, vitaminAMcg: 200 },
  tyropita: { fiberG: 0.9, sugarsG: 1.5, satFatG: 9, sodiumMg: 620, calciumMg: 180, ironMg: 0.8, vitaminAMcg: 105 },
  bougatsa: { sugarsG: 16, satFatG: 6.2, sodiumMg: 170, calciumMg: 80 },
  tiganopsomo: { fiberG: 1.6, sugarsG: 1, satFatG: 4, sodiumMg: 520, calciumMg: 90 },
  baklava: { fiberG: 2.2, sugarsG: 30, satFatG: 7.5, sodiumMg: 190, potassiumMg: 170, calciumMg: 40, magnesiumMg: 42, ironMg: 1.3 },
  kataifi: { fiberG: 1.8, sugarsG: 34, satFatG: 6.5, sodiumMg: 140, calciumMg: 35, magnesiumMg: 33, ironMg: 1 },
  galaktoboureko: { fiberG: 0.4, sugarsG: 28, satFatG: 5.6, sodiumMg: 110, calciumMg: 70, vitaminAMcg: 90 },
  loukoumades: { fiberG: 1.1, sugarsG: 24, satFatG: 1.9, sodiumMg: 160 },

  // Yogurt and cheese
  'strained-yogurt': { sugarsG: 3.8, satFatG: 6.6, sodiumMg: 40, potassiumMg: 140, calciumMg: 110, magnesiumMg: 11, vitaminAMcg: 95 },
  'strained-yogurt-hp-0': { sugarsG: 4, satFatG: 0, sodiumMg: 40, potassiumMg: 150, calciumMg: 120 },
  'delta-vitaline-banana-almond': { sugarsG: 4.1, satFatG: 0.1, sodiumMg: 36, calciumMg: 120 },
  'yogurt-honey': { sugarsG: 10.9, satFatG: 6, sodiumMg: 36, potassiumMg: 130, calciumMg: 100 },
  'yogurt-walnut-honey': { fiberG: 0.4, sugarsG: 10.4, satFatG: 6, sodiumMg: 34, potassiumMg: 150, calciumMg: 100, magnesiumMg: 20 },
  graviera: { satFatG: 20, sodiumMg: 720, calciumMg: 900, magnesiumMg: 35, vitaminAMcg: 270 },
  manouri: { satFatG: 27, sodiumMg: 500 },
  anthotyro: { satFatG: 8.5, sodiumMg: 250, calciumMg: 220 },

  // Basics
  'olive-oil': { satFatG: 13.8 },
  feta: { satFatG: 13.1, sodiumMg: 1116, potassiumMg: 62, calciumMg: 493, magnesiumMg: 19, vitaminAMcg: 125 },
  honey: { sugarsG: 82 },
  sugar: { sugarsG: 100 },
  'village-bread': { fiberG: 2.8, sugarsG: 2, satFatG: 0.6, sodiumMg: 520, potassiumMg: 120, magnesiumMg: 27, ironMg: 1.3 },
  'pita-bread': { fiberG: 2.2, sugarsG: 1.5, satFatG: 0.4, sodiumMg: 520, potassiumMg: 120, magnesiumMg: 25, ironMg: 1.2 },
  'toast-bread': { fiberG: 2.6, sugarsG: 5, satFatG: 0.8, sodiumMg: 480, potassiumMg: 115, ironMg: 1.1 },
  'cooked-ham': { fiberG: 0, sugarsG: 1, satFatG: 1.6, sodiumMg: 1100, calciumMg: 10 },
  'sliced-turkey': { fiberG: 0, sugarsG: 1.2, satFatG: 0.8, sodiumMg: 950, calciumMg: 10 },
  'sliced-cheese': { fiberG: 0, sugarsG: 0.5, satFatG: 17, sodiumMg: 800, calciumMg: 720, vitaminAMcg: 220 },
  milk: { sugarsG: 4.7, satFatG: 1.9, sodiumMg: 43, potassiumMg: 150, calciumMg: 115, magnesiumMg: 10, vitaminAMcg: 40 },
  'ellinikos-kafe': { potassiumMg: 90, magnesiumMg: 9 },
  'house-wine': { sugarsG: 0.8, potassiumMg: 100, magnesiumMg: 11, ironMg: 0.4 },

  // Cafe drinks
  'cafe-freddo-espresso': { potassiumMg: 35, magnesiumMg: 4 },
  'cafe-freddo-cappuccino': { sugarsG: 2.3, satFatG: 1, sodiumMg: 22, potassiumMg: 100, calciumMg: 55 },
  'cafe-cappuccino': { sugarsG: 3.1, satFatG: 1.3, sodiumMg: 30, potassiumMg: 120, calciumMg: 76 },
  'cafe-espresso': { potassiumMg: 115, magnesiumMg: 12 },
  'cafe-double-espresso': { potassiumMg: 115, magnesiumMg: 12 },
  'cafe-filter-coffee': { potassiumMg: 49, magnesiumMg: 3 },
  'cafe-americano': { potassiumMg: 35, magnesiumMg: 4 },
  'cafe-latte': { sugarsG: 3.7, satFatG: 1.3, sodiumMg: 34, potassiumMg: 130, calciumMg: 88 },
  'cafe-tea': { potassiumMg: 37, magnesiumMg: 3 },
  'cafe-chamomile': { potassiumMg: 9, magnesiumMg: 1 },
  'cafe-frappe': { sugarsG: 5, satFatG: 0.7, sodiumMg: 16, potassiumMg: 80, calciumMg: 40 },
  'cafe-hot-chocolate': { fiberG: 0.7, sugarsG: 9, satFatG: 1.5, sodiumMg: 50, potassiumMg: 190, calciumMg: 105 },
  'cafe-nescafe': { potassiumMg: 45, magnesiumMg: 4 },

  // Bakery
  'cafe-toast': { fiberG: 1.3, sugarsG: 2.7, satFatG: 5.8, sodiumMg: 720, calciumMg: 190, ironMg: 0.9 },
  'cafe-toast-village': { fiberG: 1.6, sugarsG: 1.5, satFatG: 6, sodiumMg: 700, calciumMg: 180, ironMg: 1 },
  'cafe-toast-turkey': { fiberG: 1.2, sugarsG: 2.6, satFatG: 5, sodiumMg: 690, calciumMg: 190, ironMg: 0.8 },
  'cafe-bread-village': { fiberG: 2.8, sugarsG: 2, satFatG: 0.6, sodiumMg: 520, potassiumMg: 120, magnesiumMg: 27, ironMg: 1.3 },
  'cafe-bread-white': { fiberG: 2.4, sugarsG: 3, satFatG: 0.6, sodiumMg: 500, potassiumMg: 110, magnesiumMg: 23, ironMg: 1.1 },
  'cafe-bread-wholewheat': { fiberG: 6.5, sugarsG: 3, satFatG: 0.7, sodiumMg: 460, potassiumMg: 250, magnesiumMg: 75, ironMg: 2.5 },
  'cafe-bougatsa-kima': { fiberG: 1.1, sugarsG: 1.3, satFatG: 5, sodiumMg: 460, ironMg: 1.5 },
  'cafe-bougatsa-krema': { sugarsG: 16, satFatG: 6.2, sodiumMg: 170, calciumMg: 80 },
  'cafe-bougatsa-tyri': { fiberG: 1, sugarsG: 1.4, satFatG: 8.4, sodiumMg: 590, calciumMg: 170 },
  'cafe-croissant': { fiberG: 2.6, sugarsG: 11, satFatG: 11.7, sodiumMg: 400, potassiumMg: 120, calciumMg: 37, vitaminAMcg: 205 },
  'cafe-koulouri': { fiberG: 3.2, sugarsG: 3.5, satFatG: 0.8, sodiumMg: 480, magnesiumMg: 48, ironMg: 2 },
  'cafe-milopita': { fiberG: 1.6, sugarsG: 19, satFatG: 4.8, sodiumMg: 190, potassiumMg: 85 },
};

/**
 * Because the table is typed by plain string keys, a misspelt or renamed slug still compiles; the
 * lookup then hands undefined to compactMicros, as it does for a slug without an entry, such as
 * gemista-kima. Leaving a nutrient out and writing 0 mean different things: feta omits fiberG and
 * its food shows null, while cooked ham states 0. Amounts are per 100 g, so a 70 g portion of feta
 * has 1116 × 0.7, about 781 mg of sodium. Some foods share figures across two entries, such as
 * village-bread and cafe-bread-village, and need editing together.
 */
export function microsForGreekSlug(slug: string): Micros {
  return compactMicros(GREEK_MICROS[slug]);
}
