/** A pattern for the food's English name, and its grams: exactly these, or anywhere between these two. */
export type Expected = [name: RegExp, grams: number | [least: number, most: number]];
/**
 * The foods stand in the order in which they must be logged, and their number must match too. In
 * `rice 180 g, chicken 120 g` the rice comes first, and a third food in the answer would make it
 * wrong.
 */
export type Description = [text: string, ...foods: Expected[]];

/**
 * Accepts `Egg`, `Boiled eggs` and `Eggs, boiled`, but not a fried egg, for which the row about
 * fried eggs has its own pattern.
 */
const EGG = /^(boiled )?eggs?(, boiled)?$/i;
/**
 * The end anchor keeps `Banana bread` out, which is a food of its own below.
 */
const BANANA = /^bananas?(, raw)?$/i;
/**
 * Anchored at the end, so that `Apple juice` does not pass for an apple.
 */
const APPLE = /^apples?(, raw)?$/i;
const ALMONDS = /^almonds(, raw)?$/i;
const WALNUTS = /^walnuts?$/i;
/**
 * `Toast bread` does not match, so the row with toast brings its own pattern.
 */
const BREAD = /^(village |white )?bread$/i;
/**
 * The endings may combine, as in `Rice, white, cooked`. A dish such as `Chicken with rice` fails
 * at the start anchor.
 */
const RICE = /^(white )?rice(, white)?(, cooked|, boiled)?$/i;
/**
 * A name with a fat content does not match, so light milk in place of plain milk counts as wrong.
 */
const MILK = /^(whole )?milk$/i;
/**
 * Either exactly `Semi-skimmed milk`, or a milk whose name states 1.5%, such as `Light milk 1.5%`.
 * `Light milk` alone fails, because the fat content is missing.
 */
const LIGHT_MILK = /^(semi-skimmed milk|(light |semi-skimmed )?milk.*1\.5 ?%.*)$/i;
const FETA = /^feta$/i;
const HONEY = /^honey$/i;
const SUGAR = /^sugar$/i;
const OIL = /^(extra virgin )?olive oil$/i;
/**
 * The dot takes any one character, so the two words may be joined by a space or a hyphen.
 */
const COLA = /^(coca.)?cola$/i;
/**
 * Open at the end, so that a name may go on with a kind or strength.
 */
const BEER = /^(beer|lager)/i;
/**
 * The repeated group takes the prefixes in any order and number, as in `Greek strained yogurt`,
 * and anything may follow.
 */
const YOGURT = /^(greek |strained |plain )*yogurt/i;
/**
 * The space before the 2 matters: `Greek yogurt 2%` passes, while `Yogurt 0.2%` and `Yogurt 12%`
 * do not.
 */
const YOGURT_2 = /^(greek |strained )*yogurt.* 2%/i;
const CHICKEN = /^(grilled )?chicken breast/i;
/**
 * Not anchored, so `French fries` matches as well as `Fried potatoes`.
 */
const FRIES = /fries|fried potatoes/i;
const SALAD = /^(horiatiki|greek salad)/i;
const BOLOGNESE = /^spaghetti (with meat|bolognese)/i;
const GREEK_COFFEE = /^greek coffee/i;
const ORANGE_JUICE = /^(fresh )?orange juice/i;
/**
 * The anchor belongs to the second choice only: `lentil soup` may stand anywhere in the name,
 * `fakes` just at its start.
 */
const LENTILS = /lentil soup|^fakes/i;
/**
 * The Greek name is written in Latin letters with either `i` or `y`.
 */
const CHEESE_PIE = /^(t[iy]ropita|cheese pie)/i;

/**
 * An amount given in grams or millilitres is expected exactly, and a count multiplies it: three
 * beers of 500 ml make 1500. Vaguer amounts, such as a glass or a handful, get a range. A food
 * that the text rules out is left off the list, so sugar logged for `tea without sugar` makes the
 * count wrong.
 */
const ENGLISH: Description[] = [
  ['2 eggs and a slice of toast', [EGG, [100, 120]], [/^toast bread$/i, [22, 35]]],
  ['2 eggs 1 banana 30g almonds', [EGG, [100, 120]], [BANANA, [100, 130]], [ALMONDS, 30]],
  ['one and a half bananas', [BANANA, [150, 195]]],
  ['half an avocado', [/^avocado/i, [50, 100]]],
  ['a large apple', [APPLE, [180, 250]]],
  ['a small banana', [BANANA, [70, 105]]],
  ['200 ml milk 1.5%', [LIGHT_MILK, 200]],
  ['a glass of milk', [MILK, [200, 250]]],
  ['Greek yogurt 2% with honey and walnuts', [YOGURT_2, [150, 200]], [HONEY, [10, 25]], [WALNUTS, [10, 30]]],
  ['150g chicken breast with 200g rice', [CHICKEN, 150], [RICE, 200]],
  ['rice 180 g, chicken 120 g', [RICE, 180], [CHICKEN, 120]],
  ['two slices of bread with butter', [BREAD, [55, 80]], [/^butter$/i, [5, 20]]],
  ['a can of coke', [COLA, 330]],
  ['three 500 ml beers', [BEER, 1500]],
  ['2 glasses of red wine', [/^red wine|^wine, red/i, [250, 350]]],
  ['a bottle of water', [/^water$/i, [330, 750]]],
  ['coffee with milk and sugar', [/^(filter )?coffee$/i, [150, 250]], [MILK, [15, 50]], [SUGAR, [4, 10]]],
  ['tea without sugar', [/^(black )?tea$/i, [200, 250]]],
  ['a cappuccino and a croissant', [/^cappuccino$/i, [150, 250]], [/^(butter )?croissant$/i, [50, 90]]],
  ['For lunch I had moussaka and a Greek salad', [/^moussaka$/i, [300, 400]], [SALAD, [250, 450]]],
  ['a bowl of lentil soup', [LENTILS, [280, 400]]],
  ['10 almonds', [ALMONDS, [10, 15]]],
  ['a handful of walnuts', [WALNUTS, [25, 35]]],
  ['5 strawberries', [/^strawberr(y|ies)$/i, [55, 100]]],
  ['2 tomatoes and a cucumber with a tablespoon of olive oil', [/^tomato(es)?(, raw)?$/i, [200, 320]], [/^cucumber/i, [100, 300]], [OIL, [10, 15]]],
  ['50g oats, 250ml milk, 1 tsp honey', [/^(rolled )?oats|^oat flakes/i, 50], [MILK, 250], [HONEY, [5, 8]]],
  ['2 slices of pizza', [/pizza/i, [180, 280]]],
  ['orange juice 330ml', [ORANGE_JUICE, 330]],
  ['apple juice', [/^apple juice/i, [200, 330]]],
  ['banana bread', [/^banana bread/i, [50, 100]]],
  ['two fried eggs', [/fried egg|egg, fried/i, [90, 130]]],
  ['salmon with broccoli', [/^(grilled |baked )?salmon/i, [120, 200]], [/^broccoli/i, [80, 200]]],
  ['a cheeseburger and fries', [/^cheeseburger/i, [120, 280]], [FRIES, [100, 200]]],
  ['pad thai', [/^pad thai/i, [300, 450]]],
  ['a quarter of a kilo of grapes', [/^grapes/i, 250]],
  ["grandma's quince stew with rice", [/quince stew/i, [250, 400]], [RICE, [130, 220]]],
];

/**
 * The word `φέτα` means both a slice and the cheese: `μια φέτα ψωμί` expects bread alone, `50 γρ.
 * φέτα` expects feta. Ranges scale with the amount, so half a banana has 50 to 65, half of the 100
 * to 130 for a whole one. For coffee, `μέτριος` adds sugar and `σκέτο` adds none. Fat contents are
 * written with a decimal comma.
 */
const GREEK: Description[] = [
  ['μακαρόνια με κιμά 300γρ', [BOLOGNESE, 300]],
  ['μια κόκα κόλα', [COLA, [250, 330]]],
  ['δύο αυγά βραστά και μια φέτα ψωμί', [EGG, [100, 120]], [BREAD, [25, 40]]],
  ['φακές με φέτα και ελιές', [LENTILS, [280, 400]], [FETA, [30, 80]], [/olives/i, [15, 50]]],
  ['50 γρ. φέτα', [FETA, 50]],
  ['μιάμιση μερίδα παστίτσιο', [/^pastitsio$/i, [450, 600]]],
  ['μισή μπανάνα', [BANANA, [50, 65]]],
  ['ένα μεγάλο μήλο', [APPLE, [180, 250]]],
  ['γιαούρτι 2% με μέλι', [YOGURT_2, [150, 200]], [HONEY, [10, 25]]],
  ['ένα ποτήρι γάλα 1,5%', [LIGHT_MILK, [200, 250]]],
  ['ένα κεσεδάκι γιαούρτι', [YOGURT, [150, 220]]],
  ['ελληνικός μέτριος', [GREEK_COFFEE, [50, 100]], [SUGAR, [4, 6]]],
  ['φρέντο εσπρέσο σκέτο', [/^freddo espresso/i, [100, 300]]],
  ['φραπέ γλυκός με γάλα', [/frapp/i, [180, 330]], [SUGAR, [8, 20]], [MILK, [20, 60]]],
  ['3 σουβλάκια χοιρινά με πατάτες τηγανητές', [/^pork souvlaki/i, [240, 330]], [FRIES, [100, 200]]],
  ['2 πίτες γύρο', [/g[iy]ros? pita|pita g[iy]ro/i, [500, 700]]],
  ['Το μεσημέρι έφαγα γεμιστά', [/^gemista/i, [300, 450]]],
  ['μια τυρόπιτα και ένας χυμός πορτοκάλι', [CHEESE_PIE, [110, 200]], [ORANGE_JUICE, [200, 330]]],
  ['ένα κουλούρι Θεσσαλονίκης', [/^koulouri/i, [60, 100]]],
  ['κοτόπουλο 200 γρ με ρύζι 150 γρ', [CHICKEN, 200], [RICE, 150]],
  ['χωριάτικη χωρίς ψωμί', [SALAD, [250, 450]]],
  ['δυο κουταλιές της σούπας ελαιόλαδο', [OIL, [20, 30]]],
  ['ένα κουταλάκι του γλυκού μέλι', [HONEY, [5, 8]]],
  ['μισό κιλό καρπούζι', [/^watermelon/i, 500]],
  ['δύο μπύρες', [BEER, [660, 1000]]],
  ['ένα ποτήρι λευκό κρασί', [/^white wine|^wine, white/i, [120, 180]]],
  ['10 αμύγδαλα και 3 καρύδια', [ALMONDS, [10, 15]], [WALNUTS, [10, 20]]],
  ['2 πορτοκάλια', [/^oranges?(, raw)?$/i, [260, 400]]],
  ['φασολάδα με δύο φέτες ψωμί', [/^fasolada/i, [280, 400]], [BREAD, [55, 80]]],
  ['ένα κομμάτι σπανακόπιτα', [/^spanakopita/i, [110, 200]]],
  ['5 κεφτεδάκια', [/keftedes/i, [100, 200]]],
  ['τζατζίκι 100γρ, ψωμί 60γρ', [/^tzatziki$/i, 100], [BREAD, 60]],
  ['λουκουμάδες', [/^loukoumades/i, [120, 250]]],
  ['μπουγάτσα με κρέμα', [/bougatsa.*(cream|custard)|(cream|custard).*bougatsa/i, [130, 250]]],
  ['κόκορας κρασάτος με χυλοπίτες', [/rooster/i, [250, 450]]],
  ['μια σοκολάτα υγείας ολόκληρη', [/^dark chocolate/i, [80, 125]]],
];

/**
 * Greek has no single spelling in Latin letters, so words recur in variants: `avga` and `auga`,
 * `ryzi` and `rizi`, `psomi` and `pswmi`. `fakes` must be read as lentils, not as the English
 * word. `kotopoulo me ryzi` expects one combined dish, whereas the Greek row that weighs chicken
 * and rice separately expects two foods. Three apples have 420 to 570, which is three times 140 to
 * 190.
 */
const LATIN: Description[] = [
  ['mousakas kai xoriatiki', [/^moussaka$/i, [300, 400]], [SALAD, [250, 450]]],
  ['dyo avga kai mia feta psomi', [EGG, [100, 120]], [BREAD, [25, 40]]],
  ['2 auga', [EGG, [100, 120]]],
  ['makaronia me kima', [BOLOGNESE, [300, 450]]],
  ['ena potiri gala', [MILK, [200, 250]]],
  ['misi mpanana', [BANANA, [50, 65]]],
  ['tria mila', [APPLE, [420, 570]]],
  ['kotopoulo me ryzi', [/^chicken with rice$/i, [250, 420]]],
  ['rizi 200 gr', [RICE, 200]],
  ['psomi', [BREAD, [25, 70]]],
  ['pswmi me meli', [BREAD, [25, 70]], [HONEY, [10, 25]]],
  ['100 grammaria feta', [FETA, 100]],
  ['giaourti me meli kai karydia', [/^yogurt with honey and walnuts$/i, [170, 275]]],
  ['fakes', [LENTILS, [280, 400]]],
  ['ena piato fasolada', [/^fasolada/i, [280, 400]]],
  ['mia merida pastitsio', [/^pastitsio$/i, [300, 400]]],
  ['2 souvlakia kotopoulo', [/^chicken souvlaki/i, [160, 220]]],
  ['patates tiganites', [FRIES, [100, 200]]],
  ['tiganites patates 150gr', [FRIES, 150]],
  ['mia tyropita', [CHEESE_PIE, [110, 200]]],
  ['efaga gemista me feta', [/^gemista/i, [300, 450]], [FETA, [30, 80]]],
  ['ellinikos kafes sketos', [GREEK_COFFEE, [50, 100]]],
  ['freddo espresso metrio', [/^freddo espresso/i, [100, 300]], [SUGAR, [4, 8]]],
  ['tsai xwris zaxari', [/^(black )?tea$/i, [200, 250]]],
  ['mia mpyra', [BEER, [330, 500]]],
  ['dio potiria kokkino krasi', [/^red wine|^wine, red/i, [250, 350]]],
  ['xymos portokali', [ORANGE_JUICE, [200, 330]]],
  ['mia koutalia elaiolado', [OIL, [10, 15]]],
  ['mia xoufta amygdala', [ALMONDS, [25, 35]]],
  ['miso kilo fraoules', [/^strawberr(y|ies)$/i, 500]],
  ['pente elies', [/olives/i, [15, 30]]],
  ['ena kommati spanakopita', [/^spanakopita/i, [110, 200]]],
  ['tzatziki k psomi', [/^tzatziki$/i, [50, 100]], [BREAD, [25, 70]]],
  ['gala 1,5% 250ml', [LIGHT_MILK, 250]],
  ['revithia', [/chickpea|revith/i, [150, 400]]],
  ['kati glyka apo to grafeio', [/office sweets/i, [30, 150]]],
];

/**
 * A new list added here is measured too, since the benchmark flattens all the values.
 */
export const DESCRIPTIONS = { English: ENGLISH, Greek: GREEK, 'Latin letters': LATIN };
