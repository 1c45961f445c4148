/** The model's name for a food, and the catalog's where that differs. Each pair was judged by hand to be one food. */
export const SAME_FOODS: Readonly<Record<string, string>> = {};
