/** A vessel holds so much of a drink. A "weight" is exact, and so is a millilitre. */
export type Unit = { is: 'weight' | 'spoon' | 'vessel'; grams: number } | { is: 'serving' | 'piece' | 'slice' };

/** What a word does when it names no food. */
export type Role =
  /** These part two foods, unless they stand inside the name of one: "μακαρόνια με κιμά". */
  { is: 'and' | 'with' | 'without' } | { is: 'break' | 'correction' | 'filler' | 'article' } | { is: 'number'; value: number } | { is: 'unit'; unit: Unit };

type Rows<Value> = readonly (readonly [value: Value, words: string])[];

const number = (value: number): Role => ({ is: 'number', value });
const unit = (of: Unit): Role => ({ is: 'unit', unit: of });

export const GLASS_GRAMS = 250;
export const TEASPOON: Unit = { is: 'spoon', grams: 5 };
/** Whoever does not say which mostly means a tablespoon. */
export const ANY_SPOON: Unit = { is: 'spoon', grams: 15 };
export const PLAIN_EGG = 'sm:egg-supermarket';

// A Greek word also stands for whatever sounds like it, in Greek or in Latin letters.

export const ROLES: Rows<Role> = [
  [{ is: 'and' }, 'and & και κι κ'],
  [{ is: 'with' }, 'with in on με σε'],
  [{ is: 'without' }, 'without no not χωρίς όχι δεν'],
  [{ is: 'break' }, ', . ; : ! ? + plus then also but συν μετά επίσης αλλά'],
  [{ is: 'correction' }, 'sorry wait mean correction εννοώ λάθος συγγνώμη συγνώμη διόρθωση μάλλον βασικά'],
  [{ is: 'filler' }, 'i we my the of some about around just x for at had have ate drank today this breakfast lunch dinner snack morning evening tonight'],
  [{ is: 'filler' }, 'um uh so ok okay well like maybe roughly approx approximately only was were got eaten after before yesterday afternoon night εε λοιπόν νομίζω μόνο κάτι είχα χθες χτες απόψε δεκατιανό'],
  [{ is: 'filler' }, 'το τα τη την τον του της ο η οι μου για από στο στον στη στην στα στις στους περίπου έφαγα φάγαμε ήπια ήπιαμε πήρα σήμερα πρωί πρωινό μεσημέρι μεσημεριανό απόγευμα βράδυ βραδινό'],
  [{ is: 'article' }, 'a an'],
  [number(0), 'μηδέν'],
  [number(0.25), 'quarter quarters τέταρτο τέταρτα'],
  [number(0.5), 'half μισό μισή μισός'],
  [number(1), 'one ένα ένας έναν μία'],
  [number(1.5), 'ενάμισι ενάμιση ενάμισης μιάμιση'],
  [number(2), 'two couple δύο'],
  [number(2.5), 'δυόμισι'],
  [number(3), 'three τρία τρεις'],
  [number(3.5), 'τριάμισι τρεισήμισι'],
  [number(4), 'four few τέσσερα τέσσερις'],
  [number(5), 'five πέντε'],
  [number(6), 'six έξι'],
  [number(7), 'seven επτά εφτά'],
  [number(8), 'eight οκτώ οχτώ'],
  [number(9), 'nine εννέα εννιά'],
  [number(10), 'ten δέκα'],
  [number(11), 'eleven έντεκα'],
  [number(12), 'twelve dozen δώδεκα ντουζίνα'],
  [number(13), 'thirteen δεκατρία'],
  [number(14), 'fourteen δεκατέσσερα'],
  [number(15), 'fifteen δεκαπέντε'],
  [number(16), 'sixteen δεκαέξι'],
  [number(17), 'seventeen δεκαεπτά δεκαεφτά'],
  [number(18), 'eighteen δεκαοκτώ δεκαοχτώ'],
  [number(19), 'nineteen δεκαεννέα δεκαεννιά'],
  [number(20), 'twenty είκοσι'],
  [number(30), 'thirty τριάντα'],
  [number(40), 'forty σαράντα'],
  [number(50), 'fifty πενήντα'],
  [number(60), 'sixty εξήντα'],
  [number(70), 'seventy εβδομήντα'],
  [number(80), 'eighty ογδόντα'],
  [number(90), 'ninety ενενήντα'],
  [number(100), 'hundred εκατό εκατόν'],
  [number(200), 'διακόσια'],
  [number(300), 'τριακόσια τρακόσια'],
  [number(400), 'τετρακόσια'],
  [number(500), 'πεντακόσια'],
  [number(600), 'εξακόσια'],
  [number(700), 'επτακόσια εφτακόσια'],
  [number(800), 'οκτακόσια οχτακόσια'],
  [number(900), 'εννιακόσια'],
  [number(1000), 'thousand χίλια'],
  [unit({ is: 'weight', grams: 1 }), 'g gr gram grams ml γ γρ γραμμάρια'],
  [unit({ is: 'weight', grams: 28.35 }), 'oz ounce ounces'],
  [unit({ is: 'weight', grams: 1000 }), 'kg kilo kilos l lt litre litres liter liters κιλό κιλού κιλά λίτρο λίτρα'],
  [unit({ is: 'weight', grams: 200 }), 'καραφάκι καραφάκια'],
  [unit(TEASPOON), 'tsp teaspoon teaspoons κουταλάκι κουταλάκια γλυκού'],
  [unit({ is: 'spoon', grams: 15 }), 'tbsp tablespoon tablespoons drizzle splash squeeze knob σούπας'],
  [unit(ANY_SPOON), 'spoon spoons spoonful κουτάλι κουτάλια κουταλιά κουταλιές'],
  [unit({ is: 'spoon', grams: 30 }), 'handful handfuls dollop χούφτα χούφτες'],
  [unit({ is: 'spoon', grams: 50 }), 'ball balls μπάλα μπάλες'],
  [unit({ is: 'vessel', grams: GLASS_GRAMS }), 'glass glasses cup cups mug mugs packet packets bag bags ποτήρι ποτήρια ποτηράκι ποτηράκια φλιτζάνι φλιτζάνια κούπα κούπες σακούλα σακουλάκι σακουλάκια πακέτο πακέτα'],
  [unit({ is: 'vessel', grams: 330 }), 'can cans tin tins κουτί κουτιά κουτάκι κουτάκια κονσέρβα κονσέρβες'],
  [unit({ is: 'vessel', grams: 500 }), 'bottle bottles pint pints μπουκάλι μπουκάλια μπουκαλάκι μπουκαλάκια'],
  [unit({ is: 'serving' }), 'serving servings portion portions plate plates bowl bowls pot pots shot shots μερίδα μερίδες πιάτο πιάτα μπολ μπολάκι κεσεδάκι κεσεδάκια σφηνάκι σφηνάκια'],
  [unit({ is: 'piece' }), 'piece pieces κομμάτι κομμάτια κομματάκι κομματάκια τεμάχιο τεμάχια τεμ'],
  [unit({ is: 'slice' }), 'slice slices square squares τετραγωνάκι τετραγωνάκια φέτα φέτες'],
];

// The words below may also be part of a food's name, as in "sweet potato", and then they are only that.

/** As a multiple of the usual size. */
export const SIZES: Rows<number> = [
  [0.5, 'little bit λίγο λίγη λίγα λίγες λίγος'],
  [0.75, 'small μικρό μικρή μικρός μικρά μικρές'],
  [1, 'medium regular μέτριο μέτρια μέτριος μεσαίο μεσαία'],
  [1.3, 'big large extra μεγάλο μεγάλη μεγάλος μεγάλα μεγάλες έξτρα'],
  [2, 'double διπλό διπλή διπλός'],
];

/** The spoons of sugar in a coffee. */
export const SWEETNESS: Rows<number> = [
  [0, 'black plain unsweetened σκέτος σκέτο σκέτοι σκέτους'],
  [1, 'medium μέτριος μέτριο μέτριοι μέτριους'],
  [2, 'sweet γλυκός γλυκό γλυκοί γλυκούς'],
];

/** Ways of making a food that leave its values near enough to the catalog's. Frying is none. */
export const HARMLESS: Rows<true> = [
  [true, 'cooked boiled steamed grilled baked roast roasted fresh plain homemade sliced chopped'],
  [true, 'βραστό βραστή βραστός βραστά βραστές ψητό ψητή ψητός ψητά ψητές σχάρας φρέσκο φρέσκια φρέσκος φρέσκα φρέσκες σκέτο σκέτη σκέτα σκέτες σπιτικό σπιτική σπιτικός σπιτικά σπιτικές'],
];

/** The external id of what people mean by a bare word that several foods answer to. */
export const EVERYDAY_FOODS: Rows<string> = [
  [PLAIN_EGG, 'egg αυγό'],
  ['milk', 'milk γάλα'],
  ['usda:01116', 'yogurt'],
  ['cafe-filter-coffee', 'coffee καφές'],
  ['village-bread', 'bread ψωμί'],
  ['toast-bread', 'toast'],
  ['sliced-cheese', 'cheese τυρί'],
  ['usda:171077', 'chicken κοτόπουλο'],
  ['usda:168878', 'rice ρύζι'],
  ['fakes', 'φακές'],
  ['revithosoupa', 'ρεβίθια'],
  ['ladera-beans', 'φασολάκια'],
  ['arakas', 'αρακάς'],
  ['bamies', 'μπάμιες'],
  ['sm:cornflakes', 'cereal δημητριακά'],
  ['sliced-turkey', 'turkey γαλοπούλα'],
  ['patates-tiganites', 'πατάτες'],
  ['usda:168462', 'salad σαλάτα'],
  ['usda:06931', 'σάλτσα'],
];
