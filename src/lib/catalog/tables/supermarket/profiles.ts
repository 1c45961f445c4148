// The values typical of a shelf, which a chain's product carries when its own label isn't known.
export const BREAD = { kcal: 265, p: 9, c: 49, f: 3.2, sugars: 3.5, satFat: 0.6, sodium: 490, calcium: 30, fiber: 2.7 };
/**
 * A nutrient that a shelf leaves out, such as fibre here, reaches compactMicros as undefined.
 */
export const BUTTER = { kcal: 717, p: 0.9, c: 0.1, f: 81, sugars: 0.1, satFat: 51, sodium: 11, calcium: 24 };
export const CHEESE = { kcal: 330, p: 22, c: 1.5, f: 27, sugars: 0.5, satFat: 18, sodium: 600, calcium: 500 };
export const COFFEE = { kcal: 2, p: 0.1, c: 0, f: 0, sodium: 2, calcium: 2 };
export const COOKIE = { kcal: 480, p: 6.5, c: 68, f: 20, sugars: 28, satFat: 10, sodium: 280, calcium: 30, fiber: 2 };
export const DELI = { kcal: 145, p: 18, c: 1.5, f: 7.5, sugars: 0.8, satFat: 2.5, sodium: 900, calcium: 10 };
export const JUICE = { kcal: 45, p: 0.5, c: 10.4, f: 0.1, sugars: 9.4, sodium: 4, calcium: 11, fiber: 0.2 };
export const MILK = { kcal: 62, p: 3.4, c: 4.8, f: 3.5, sugars: 4.8, satFat: 2.2, sodium: 44, calcium: 120 };
/**
 * The changes follow the spread so that they win: 45 kcal becomes 1, and 10.4 g of carbohydrate
 * and 9.4 g of sugars become 0 together, as sugars may not exceed the carbohydrate they belong to.
 */
export const SUGAR_FREE_JUICE = { ...JUICE, kcal: 1, c: 0, sugars: 0 };
