/*
 * Turns lists of Greek and English words into one pattern per row and keeps the rows in a table
 * that kindFromWords searches from the top. The words must be written as folding leaves them:
 * lower case, no accents, and σ also at the end of a word, as in φακεσ. Where a new row stands
 * matters as much as its words: φασολακ has to come before the shorter φασολ, or green beans would
 * turn into legumes. A kind may have several rows, as chicken does, when some of its texts must be
 * caught earlier than the rest.
 */
import { hasGreekLetter } from '../../search/fold';
import type { PictureKind } from '../pictureKind';

/**
 * One pattern for folded text, from comma-separated lists. A Greek text is a stem, which any ending may follow; any
 * other must stand as whole words. A text may carry a lookahead that keeps it from a longer word of another kind.
 */
export function words(...lists: string[]): RegExp {
  // A comma with one space is the separator, so a text may not contain that pair itself, and a
  // forgotten space would fuse two words into one phrase. The lists are pooled, which means that
  // it makes no difference which argument a word stands in. Nothing is escaped on the way into the
  // pattern: that is what lets lookaheads and the result of notAfter work, but a dot or a bracket
  // in an ordinary word would act as a pattern sign too.
  const texts = lists.flatMap((list) => list.split(', '));
  // One Greek letter anywhere makes the whole text a stem, including one inside a lookahead. A
  // short stem reaches far, so some carry a guard: τσιπουρ(?!ο) accepts "τσιπουρα" as fish but
  // refuses "τσιπουρο", which then goes on to the row for wine. In the same way μελι(?!τζ) keeps
  // aubergines out of honey. The order of the stems within a row has no effect, since the pattern
  // is only tested for a match.
  const stems = texts.filter(hasGreekLetter).join('|');
  // Everything without a Greek letter lands here, the result of notAfter included. These texts get
  // no endings for free, so singular and plural are both listed, as "egg, eggs", and a phrase such
  // as "olive oil" matches only when its words stand side by side in that order.
  const phrases = texts.filter((text) => !hasGreekLetter(text)).join('|');
  // The first half wants a space or an end of the text on both sides of a phrase, so "toast" is
  // not found in "toasted bread". The second half wants only a start, a space or a digit before
  // the stem, so "2τοστ" matches while "κασεροτοστ" does not. Each call must supply at least one
  // Greek text: with none, the stem group is empty and matches at the start of any text, and the
  // row would claim everything that gets down to it. The u flag is needed for \p{N}.
  return new RegExp(`(?:^| )(?:${phrases})(?: |$)|(?:^|[ \\p{N}])(?:${stems})`, 'u');
}

/** A word that comes first, or follows one with none of these endings. */
function notAfter(endings: string, word: string): string {
  // Only the word directly before is looked at, and the space inside the lookahead pins the ending
  // to that word's end. With the ending "apple" and the word "slices", "pineapple slices" is
  // refused, because "pine" plus "apple" plus a space fits the lookahead; the text then falls
  // through to fruit. "chicken slices" passes and becomes deli. Naming endings and not whole words
  // lets "melon" cover "watermelon" as well. The text must hold no comma with a space, since
  // words() splits there, and String.raw keeps the backslash of \S.
  return String.raw`(?:^|(?!\S*(?:${endings}) )\S+ )${word}`;
}

// Chicken packed in oil is still chicken, although oil is tested before the other words for chicken.
const CHICKEN_IN_OIL = /^(?=.*(?:chicken|κοτοπουλ))(?:.*\P{L})?(?:in (?:\p{L}+ ){0,2}oil|σε (?:\p{L}+ ){0,2}(?:ελαιολαδ|λαδι))/u;

/** In order: the first row that matches anywhere decides, so a dish stands above what it is made of. */
export const KIND_WORDS: readonly (readonly [kind: PictureKind, pattern: RegExp])[] = [
  ['toast', words('toast, toasts, sandwich, sandwiches, bagel', 'τοστ, σαντουιτσ')],
  ['gyros-pita', words('gyro, gyros, pita gyro, souvlaki pita, pita souvlaki, pitas souvlaki', 'γυρο, σουβλακι πιτα')],
  ['chips', words('chips, crisps, pretzel, pretzels, popcorn, puffs, bake rolls, snack, snacks, nachos, doritos, lays, cheetos', 'πατατακ, τσιπσ, γαριδακ, σνακ, ποπκορν, πρετζελ')],
  ['crepe', words('crepe, crepes, pancake, pancakes, waffle, waffles', 'κρεπ, τηγανιτ, βαφλ')],
  ['moussaka', words('moussaka, mousaka', 'μουσακ')],
  ['pastitsio', words('pastitsio', 'παστιτσ')],
  ['gemista', words('gemista, yemista, stuffed tomatoes, stuffed peppers, stuffed tomato, stuffed pepper', 'γεμιστ')],
  ['souvlaki', words('souvlaki, souvlakia, kalamaki, kebab, skewer, skewers', 'σουβλακ, καλαμακ, κεμπαπ')],
  ['pie', words('spanakopita, tyropita, tiropita, hortopita, kolokithopita, bougatsa, pie, pies', 'σπανακοπιτ, τυροπιτ, μπουγατσ, χορτοπιτ, κολοκυθοπιτ, κρεατοπιτ')],
  ['horiatiki', words('horiatiki, choriatiki, greek salad, village salad', 'χωριατικη')],
  ['dip', words('tzatziki, melitzanosalata, taramosalata, skordalia, fava, hummus, tirokafteri, htipiti, dip, dips', 'τζατζικ, μελιτζανοσαλατ, ταραμοσαλατ, σκορδαλι, φαβα, χουμουσ, τυροκαυτερ')],
  ['vegetables', words('green beans', 'φασολακ')],
  ['legumes', words('fasolada, gigantes, fakes, lentil, lentils, revithada, chickpea, chickpeas, beans, bean, legumes', 'φασολαδ, γιγαντ, φακεσ, φακη, ρεβιθ, ρεβυθ, φασολ, οσπρ')],
  ['stew', words('stifado, kokkinisto, soutzoukakia, youvetsi, giouvetsi, kleftiko, stew, stews, casserole, ragout, lemonato', 'στιφαδ, κοκκινιστ, σουτζουκακ, γιουβετσ, κλεφτικ, λεμονατ')],
  ['keftedes', words('keftedes, keftedakia, meatball, meatballs, fritter, fritters, biftek, bifteki', 'κεφτεδ, κεφτεδακ, μπιφτεκ')],
  ['seafood', words('octopus, calamari, kalamari, squid, shrimp, shrimps, prawn, prawns, mussel, mussels, cuttlefish, seafood', 'χταποδ, καλαμαρ, γαριδ, μυδι, σουπι, θαλασσιν, θραψαλ')],
  [
    'fish',
    words(
      'seabream, sea bream, tsipoura, sea bass, lavraki, sardine, sardines, anchovy, anchovies, salmon, tuna, cod, trout, perch, mackerel, kakavia, surimi, fish',
      'τσιπουρ(?!ο), λαβρακ, σαρδελ, γαυρ, σολομ, τονο, βακαλα, μπακαλια, πεστροφ, περκ, σκουμπρ, κακαβι, ψαρ(?!ονεφρ), φαγκρ, κοκκινοψαρ',
    ),
  ],
  ['saganaki', words('saganaki, halloumi, grilled cheese', 'σαγανακ, χαλουμ')],
  ['soup', words('soup, soups, avgolemono, trahanas, broth', 'σουπ, αυγολεμον, τραχαν, ζωμ')],
  [
    'sweets',
    words(
      'baklava, galaktoboureko, loukoumades, kataifi, halva, dessert, ice cream, cake, tart, pudding, cream caramel, cream chocolate, cream vanilla, dessert cream, profiterole, tiramisu',
      'μπακλαβ, γαλακτομπ, λουκουμαδ, κανταιφ, χαλβ, γλυκ(?!οπατατ), παγωτ, κεικ, ταρτ, ρυζογαλ, προφιτερολ, τιραμισ',
    ),
  ],
  ['oven-veg', words('briam, imam, papoutsakia, ladera, roast vegetables, roasted vegetables', 'μπριαμ, ιμαμ, παπουτσακ, λαδερ')],
  ['salad-leaf', words('salad, salads, horta, lettuce, rocket, arugula, spinach', 'σαλατ, χορτα, μαρουλ, ρουκ, σπανακ')],
  ['coffee', words('coffee, freddo, espresso, cappuccino, frappe, latte, americano, nescafe, mocha', 'καφε, φρεντο, εσπρεσο, καπουτσ, φραπε, λατε, νεσκαφ')],
  ['tea', words('tea, chamomile, herbal, mountain tea, hibiscus, rooibos, matcha, infusion', 'τσαι, χαμομηλ, ιβισκ, βοτανο')],
  ['plant-drink', words('almond drink, oat drink, rice drink, coconut drink, soy, soya, soy drink, oat milk, almond milk, goat milk, alpro, plant', 'σογια, φυτικ, κατσικισ')],
  ['juice', words('juice, juices, smoothie, nectar, fruit drink', 'χυμ, σμουθι, νεκταρ(?!ιν), φρουτοποτ')],
  ['water', words('water, sparkling, mineral', 'νερο, ανθρακουχ, μεταλλικ')],
  ['wine', words('wine, beer, ouzo, tsipouro, raki, vodka, whisky, whiskey, gin, liqueur, cocktail, prosecco, champagne, retsina, mastiha', 'κρασι, μπυρ, ουζο, τσιπουρο, ρακι, ρετσιν, μαστιχ')],
  ['soda', words('cola, coca, pepsi, sprite, fanta, lemonade, soft drink, energy drink, tonic, gazoz, portokalada', 'κολα, λεμοναδ, αναψυκτ, γκαζοζ, πορτοκαλαδ')],
  ['yogurt', words('yogurt, yoghurt, vitaline, cottage, kefir, skyr', 'γιαουρτ, κεφιρ, στραγγιστ')],
  ['feta', words('feta', 'φετα')],
  ['spread', words('cream cheese, philadelphia, spread, tahini, praline, merenda, nutella, hazelnut spread, peanut butter, jam, marmalade, margarine', 'ταχιν, πραλιν, μερεντα, φυστικοβουτυρ, μαρμελαδ, μαργαριν')],
  ['cheese', words('cheese, graviera, kasseri, manouri, anthotyro, gouda, edam, parmesan, mozzarella, mascarpone, kefalotyri, ricotta, cheddar, katiki', 'τυρι, γραβιερ, κασερ, μανουρ, ανθοτυρ, γκουντα, μοτσαρελ, κεφαλοτυρ, τσενταρ')],
  ['butter', words('butter', 'βουτυρ')],
  ['eggs', words('egg, eggs, omelette, omelet, strapatsada', 'αυγ, ομελετ, στραπατσαδ')],
  ['milk', words('milk, cream, whipped cream', 'γαλα, γαλακτ, κρεμα')],
  ['rusk', words('rusk, rusks, paximadi, paximadia, dakos, kritsinia, breadsticks, breadstick, crispbread, cracker, crackers', 'παξιμαδ, ντακοσ, κριτσιν, κρακερ, φρυγανι')],
  ['bread', words('bread, breads, baguette, koulouri, pita, pitta, loaf, bun, buns, ciabatta, tortilla, wrap, lagana', 'ψωμ, μπαγκετ, κουλουρ, πιτα, λαγαν')],
  ['pasta', words('pasta, spaghetti, penne, noodle, noodles, hilopites, kritharaki, orzo, lasagne, lasagna, tagliatelle, fusilli, gnocchi', 'μακαρον, σπαγγετ, πεννεσ, χυλοπιτ, κριθαρακ, λαζαν')],
  ['rice', words('rice, risotto, pilaf, quinoa, bulgur, couscous', 'ρυζι, ριζοτ, πιλαφ, κινοα, πλιγουρ, κουσκουσ')],
  ['cereal', words('cereal, cereals, flakes, granola, muesli, oat, oats, porridge, bran, corn flakes', 'δημητριακ, νιφαδ, γκρανολ, μουσλ, βρωμ, πιτυρ')],
  ['biscuits', words('biscuit, biscuits, cookie, cookies, digestive, digestives, petit beurre, wafer, wafers', 'μπισκοτ, κουκισ, γκοφρετ')],
  ['pastry', words('croissant, croissants, pastry, pastries, tsoureki, brioche, muffin, muffins, donut, doughnut, milopita, puff', 'κρουασαν, σφολιατ, τσουρεκ, μπριοσ, μαφιν, ντονατ, μηλοπιτ')],
  ['chicken', CHICKEN_IN_OIL],
  ['olive-oil', words('olive oil, oil', 'ελαιολαδ, λαδι, ηλιελαι')],
  ['honey', words('honey', 'μελι(?!τζ)')],
  ['chocolate', words('chocolate, cocoa', 'σοκολατ, κακαο')],
  ['sauce', words('sauce, sauces, ketchup, mayonnaise, mayo, dressing, mustard, tomato paste, passata, chutney, pesto, vinegar', 'σαλτσ, κετσαπ, μαγιονεζ, μουσταρδ, πελτε, πολτο, πεστο, ξιδ, ξυδ')],
  [
    'deli',
    words('deli, cold cuts, salami, mortadella, parizaki, ham, prosciutto, louza, smoked turkey, turkey slices', notAfter('apple|orange|melon|mango|peach|kiwi|lemon', 'slices'), 'αλλαντικ, σαλαμ, μορταδελ, παριζακ, ζαμπον, λουζ, καπνιστ'),
  ],
  ['chicken', words('chicken, turkey, poultry', 'κοτοπουλ, γαλοπουλ')],
  [
    'meat',
    words(
      'meat, beef, pork, lamb, goat, steak, mince, minced, sausage, sausages, burger, burgers, bacon, ribs, paidakia, chop, chops, schnitzel, veal',
      'κρεασ, μοσχαρ, χοιριν, αρνι, αρνακ, κατσικ, μπριζολ, κιμα, ψαρονεφρ, λουκανικ, μπεικον, παιδακ, σνιτσελ',
    ),
  ],
  ['frozen', words('frozen, falafel, sushi, ready meal', 'καταψυ, κατεψυγ, φαλαφελ, σουσι')],
  ['olives', words('olives, olive', 'ελιεσ, ελια')],
  [
    'nuts',
    words(
      'nuts, nut, almond, almonds, walnut, walnuts, pistachio, pistachios, peanut, peanuts, hazelnut, hazelnuts, cashew, cashews, sesame, chestnut, chestnuts',
      notAfter('pomegranate', 'seeds'),
      'ξηρ, αμυγδαλ, καρυδ, φιστικ, φουντουκ, κασιουσ, σπορ(?!οι ροδιου), σουσαμ, καστανο',
    ),
  ],
  [
    'fruit',
    words(
      'fruit, fruits, apple, apples, orange, oranges, banana, bananas, pear, pears, peach, peaches, watermelon, melon, melons, grape, grapes, strawberry, strawberries, cherry, cherries',
      'fig, figs, kiwi, apricot, apricots, plum, plums, pineapple, mango, lemon, lemons, berry, berries, pomegranate, avocado, nectarine, clementine, mandarin, mandarins, tangerine',
      'dates, raisins, grapefruit, blueberry, blueberries, raspberry, raspberries, papaya, persimmon, persimmons, kaki, loquat, loquats, prickly pear, sour cherries',
      'φρουτ, μηλο(?!πιτ), μηλα, πορτοκαλ, μπαναν, αχλαδ, ροδακιν, καρπουζ, πεπον, σταφυλ, φραουλ, κερασ, συκ, ακτινιδ, βερικοκ, δαμασκην, ανανα, μανγκο, λεμον',
      'ροδι, αβοκαντ, νεκταριν, μανταριν, σταφιδ, γκρειπφρουτ, γκρεπφρουτ, μυρτιλ, σμεουρ, βατομουρ, παπαγι, λωτοσ, λωτοι, μουσμουλ, φραγκοσυκ, βυσσιν',
    ),
  ],
  [
    'vegetables',
    words(
      'vegetable, vegetables, tomato, tomatoes, cucumber, cucumbers, carrot, carrots, broccoli, cabbage, aubergine, aubergines, eggplant, zucchini, courgette, courgettes, pepper, peppers, onion',
      'onions, garlic, potato, potatoes, fries, beetroot, peas, pea, corn, okra, mushroom, mushrooms, artichoke, artichokes, leek, leeks, celery, cauliflower, asparagus, fennel, sweet potato',
      'γλυκοπατατ, λαχανικ, ντοματ, αγγουρ, καροτ, μπροκολ, λαχανο, μελιτζαν, κολοκυθ, πιπερι, κρεμμυδ, σκορδ, πατατ',
      'παντζαρ, αρακ, μπιζελ, καλαμποκ, μπαμι, μανιταρ, αγκιναρ, πρασ, σελερ, κουνουπιδ, σπαραγγ, μαραθ',
    ),
  ],
  ['pantry', words('sugar, salt, flour, spice, spices, stock, vanilla, cinnamon, oregano, herbs, bechamel, breadcrumbs, baking', 'ζαχαρ, αλατ, αλευρ, μπαχαρ, βανιλ, κανελ, ριγαν, μπεσαμελ')],
];
