// In lower case and without accents, as the description is when it is compared with them.

function words(text: string): ReadonlySet<string> {
  return new Set(text.split(' '));
}

function byWord<Value>(...rows: [value: Value, words: string][]): ReadonlyMap<string, Value> {
  return new Map(rows.flatMap(([value, text]) => text.split(' ').map((word) => [word, value])));
}

export const ANDS = words('and & και κι kai');
/** These part two foods, unless they stand inside the name of one: "μακαρόνια με κιμά". */
export const JOINS = new Set([...ANDS, ...words('with in on με σε me')]);
/** What follows was not eaten. */
export const REFUSALS = words('without no not χωρις οχι δεν xoris horis');
export const BREAKS = words(', . ; : ! ? + \n plus then also but for at from had ate drank συν μετα επισης αλλα για στο στη στην απο εφαγα φαγαμε ηπια ηπιαμε πηρα');
export const FILLERS = words('i we my the of some little bit about x big large small homemade today το τα τη την τον ο η οι μου λιγο λιγη λιγα λιγες περιπου σημερα μεγαλο μεγαλη μεγαλα μικρο μικρη μικρα σπιτικο σπιτικη σπιτικος σπιτικα');
/** They say something about a food, or about the meal, and alone name none. */
export const QUALIFIERS = words('raw cooked boiled fried grilled baked roast fresh whole plain light sweet hot white breakfast ωμο ωμη βραστο βραστα ψητο ψητη τηγανητο τηγανητα φρεσκο γλυκο λευκο πρωινο');
/** The word beside one of these is the food: "feta cheese". */
export const CLASS_WORDS = words('cheese τυρι');
/** They count as one only where nothing else counts: "half a pita" is a half. */
export const ARTICLES = words('a an');

export const NUMBERS = byWord(
  [0.5, 'half ½ μισο μιση μισος'],
  [1, 'one ενα ενας εναν μια'],
  [1.5, 'εναμισι μιαμιση'],
  [2, 'two couple δυο'],
  [3, 'three τρια τρεις'],
  [4, 'four few τεσσερα τεσσερις'],
  [5, 'five πεντε'],
  [6, 'six εξι'],
  [7, 'seven επτα εφτα'],
  [8, 'eight οκτω οχτω'],
  [9, 'nine εννεα εννια'],
  [10, 'ten δεκα'],
);

export type Unit = { grams: number; vessel?: boolean } | 'serving' | 'piece';

export const UNITS = byWord<Unit>(
  [{ grams: 1 }, 'g gr gram grams ml γ γρ γραμμαρια'],
  [{ grams: 1000 }, 'kg kilo kilos l lt litre litres liter liters κιλο κιλα λιτρο λιτρα'],
  [{ grams: 5 }, 'tsp teaspoon teaspoons κουταλακι κουταλακια'],
  [{ grams: 15 }, 'tbsp tablespoon tablespoons spoon spoons κουταλια κουταλιες'],
  [{ grams: 30 }, 'slice slices handful handfuls φετα φετες χουφτα χουφτες'],
  [{ grams: 250, vessel: true }, 'glass glasses cup cups mug mugs ποτηρι ποτηρια φλιτζανι φλιτζανια κουπα κουπες'],
  ['serving', 'serving servings portion portions plate plates bowl bowls μεριδα μεριδες πιατο πιατα μπολ'],
  ['piece', 'piece pieces κομματι κομματια'],
);

/** The external id of what people mean by a bare word, where the search's first answer is something else. */
export const EVERYDAY_FOODS = byWord(
  ['sm:egg-supermarket', 'egg eggs αυγο αυγα αβγο αβγα'],
  ['usda:173944', 'banana bananas μπανανα μπανανες'],
  ['ciqual:20061', 'tomato tomatoes ντοματα ντοματες'],
  ['milk', 'milk γαλα'],
  ['cafe-filter-coffee', 'coffee καφε καφες καφεδες'],
  ['village-bread', 'bread ψωμι'],
  ['sliced-cheese', 'cheese τυρι'],
  ['usda:171077', 'chicken κοτοπουλο'],
  ['usda:168878', 'rice ρυζι'],
);
