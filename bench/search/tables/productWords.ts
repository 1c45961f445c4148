/**
 * Holds the word tables that product names are put together from, parsed once when the module
 * loads. An entry pairs the Greek with the English, so a name built from the same entries can be
 * given in either language; for syllables the pair is two spellings of one sound. Drawing from the
 * tables is left to the caller.
 */
export interface Term {
  el: string;
  en: string;
}

/**
 * Pairs are split at a comma followed by a space, so `Τυρί κρέμα/Cream cheese` stays one term.
 * Without that space two pairs run together: `α/a,β/b` would give `α` with `a,β`, and lose the
 * `b`.
 */
function terms(...lists: string[]): Term[] {
  return lists
    .flatMap((list) => list.split(', '))
    .map((pair) => {
      // A pair without a slash gets an empty `en`, and anything after a second slash is dropped.
      const [el = '', en = ''] = pair.split('/');
      return { el, en };
    });
}

/**
 * A good also stands alone as a product's category, in `c` and `ce`, so each has to make sense
 * without a brand or variety.
 */
export const GOODS = terms(
  'Γάλα/Milk, Γιαούρτι/Yogurt, Κεφίρ/Kefir, Φέτα/Feta, Γραβιέρα/Graviera, Κασέρι/Kasseri, Τυρί κρέμα/Cream cheese, Βούτυρο/Butter, Μαργαρίνη/Margarine, Κρέμα γάλακτος/Cream',
  'Ψωμί τοστ/Sliced bread, Φρυγανιές/Rusks, Παξιμάδια/Barley rusks, Κριτσίνια/Breadsticks, Τορτίγιες/Tortillas, Κρουασάν/Croissant, Τσουρέκι/Brioche, Κέικ/Cake, Μπισκότα/Biscuits, Κράκερ/Crackers',
  'Δημητριακά/Cereal, Νιφάδες βρώμης/Oat flakes, Μούσλι/Muesli, Μπάρα/Bar, Γκοφρέτα/Wafer, Σοκολάτα/Chocolate, Καραμέλες/Candies, Χαλβάς/Halva, Παστέλι/Sesame bar, Παγωτό/Ice cream',
  'Μαρμελάδα/Jam, Μέλι/Honey, Ταχίνι/Tahini, Πραλίνα/Praline, Φυστικοβούτυρο/Peanut butter, Ζάχαρη/Sugar, Αλεύρι/Flour, Σιμιγδάλι/Semolina, Ζελέ/Jelly, Κομπόστα/Compote',
  'Σπαγγέτι/Spaghetti, Πένες/Penne, Κριθαράκι/Orzo, Χυλοπίτες/Egg noodles, Ρύζι/Rice, Πλιγούρι/Bulgur, Φακές/Lentils, Φασόλια/Beans, Ρεβίθια/Chickpeas, Πουρές/Mash',
  'Ελαιόλαδο/Olive oil, Ηλιέλαιο/Sunflower oil, Ξίδι/Vinegar, Μουστάρδα/Mustard, Μαγιονέζα/Mayonnaise, Κέτσαπ/Ketchup, Σάλτσα/Sauce, Ελιές/Olives, Τουρσί/Pickles, Ζωμός/Stock',
  'Ζαμπόν/Ham, Γαλοπούλα/Turkey, Σαλάμι/Salami, Λουκάνικα/Sausages, Μπέικον/Bacon, Κοτόπουλο/Chicken, Μπιφτέκια/Burgers, Τόνος/Tuna, Σαρδέλες/Sardines, Σολομός/Salmon',
  'Πίτσα/Pizza, Τυροπιτάκια/Cheese pies, Σφολιάτα/Puff pastry, Αρακάς/Peas, Σπανάκι/Spinach, Πατατάκια/Crisps, Αμύγδαλα/Almonds, Καρύδια/Walnuts, Σταφίδες/Raisins, Σούπα/Soup',
  'Καφές/Coffee, Τσάι/Tea, Κακάο/Cocoa, Χυμός/Juice, Λεμονάδα/Lemonade, Αναψυκτικό/Soft drink, Νερό/Water, Μπύρα/Beer, Κρασί/Wine, Ρόφημα/Drink',
);

/**
 * Drawn without regard to the good, so a roasted water can come up, and the Greek endings don't
 * follow the good's gender.
 */
export const VARIETIES = terms(
  'κλασικό/classic, παραδοσιακό/traditional, βιολογικό/organic, ελαφρύ/light, πλήρες/whole, οικογενειακό/family, παιδικό/kids, εκλεκτό/select, σπιτικό/homemade, νηστίσιμο/vegan',
  'ολικής άλεσης/wholegrain, χωρίς γλουτένη/gluten free, χωρίς λακτόζη/lactose free, χωρίς αλάτι/unsalted, πρωτεΐνης/protein, καπνιστό/smoked, πικάντικο/spicy, ψητό/roasted, κατεψυγμένο/frozen, φρέσκο/fresh',
  'φράουλα/strawberry, βανίλια/vanilla, πορτοκάλι/orange, λεμόνι/lemon, ροδάκινο/peach, βύσσινο/cherry, μπανάνα/banana, καρύδα/coconut, φουντούκι/hazelnut, κανέλα/cinnamon',
  'ρίγανη/oregano, θυμάρι/thyme, βασιλικός/basil, σκόρδο/garlic, πάπρικα/paprika, ντομάτα/tomato, Κρήτης/Cretan, Ηπείρου/Epirus, Νάξου/Naxos, Καλαμάτας/Kalamata',
);

/** Brands are made up of these. */
export const SYLLABLES = terms('βα/va, βε/ve, γα/ga, δε/de, δω/do, ζα/za, θε/the, κα/ka, κρι/cri, λα/la, λυ/ly, μα/ma, μη/mi, νε/ne, νο/no, ξε/xe, πα/pa, πο/po, ρα/ra, ρου/rou, σι/si, στα/sta, τε/te, τρι/tri, φι/fi, χα/cha');

/**
 * Plain strings, since both languages share them. Each has a digit in every part, even on both
 * sides of the comma in `1,5lt`, and that is how the query generator recognises a size and leaves
 * it out.
 */
export const PACK_SIZES = ['80g', '125g', '200g', '250g', '330ml', '400g', '500g', '750ml', '1kg', '1,5lt', '3x150g', '6x330ml'];
