/*
 * Words the shop in English and Greek, from landing page and search to filters, offers and the
 * basket bar. The English table sets the keys and signatures that the Greek one must match. Where
 * a noun has to agree with a number, the functions leave the choice to `plural` or `counted`, and
 * some totals go through `groupDigits` with the language code of their own table. Days, prices and
 * chain names arrive as finished text and are only put in place.
 */
import { counted, plural } from '../../grammar';
import { groupDigits } from '../../numbers';

/**
 * Every key here needs a Greek counterpart with compatible parameters. The line break in the
 * landing title is part of the text in both languages.
 */
const en = {
  shopLandingTitle: 'Better prices.\nBetter food.',
  shopLandingSubtitle: 'Compare prices and food quality. No sign-up needed.',

  shopTitle: 'Supermarket prices',
  shopAbout: 'What this page does',
  // The products are grouped and pluralised in separate calls, because `plural` needs the number
  // itself and not its grouped text. The code `'en'` is written out, so a line copied into the
  // other table has to change it.
  shopMeta: (products: number, chains: number) =>
    `${groupDigits(products, 'en')} ${plural(products, 'product', 'products')} · ${counted(chains, 'chain', 'chains')}`,
  // Starts in lower case to be read within a line, while `shopUpdatedOn` can open one.
  shopPricesOf: (day: string) => `prices of ${day}`,
  shopUpdatedOn: (day: string) => `Updated ${day}`,
  shopLoading: 'Loading today’s prices…',
  shopUnavailable: 'The prices could not be loaded. Check your connection and try again.',
  shopRetry: 'Try again',
  shopViewList: 'Show as a list',
  shopViewGrid: 'Show as tiles',

  browseTitle: 'Categories',
  browseHome: 'Back to the prices home',
  browseBack: 'All categories',
  browseAll: 'All',
  browseSortScore: 'Best first',
  browseSortPopular: 'Popular',
  browseSortName: 'A–Z',
  browseSortPrice: '€/kg',
  searchSortRelevance: 'Most relevant',

  shopSearch: 'Search milk, feta, coffee…',
  shopClear: 'Clear the search',
  shopSearching: 'Searching…',
  // The aisle name is lowered to fit the middle of a sentence: `Dairy` gives `Search dairy`. The
  // whole name is lowered, not just its first letter.
  browseSearchIn: (aisle: string) => `Search ${aisle.toLowerCase()}`,
  shopResults: (count: number) => `${groupDigits(count, 'en')} ${plural(count, 'product', 'products')}`,
  // The order is part of the promise, so the list shown under this text has to be sorted by
  // saving, largest first.
  offersList: (count: number) =>
    `${groupDigits(count, 'en')} ${plural(count, 'offer', 'offers')}, the biggest saving first`,
  // The count stands apart after a dot, so the noun stays in the plural whatever the number is.
  organicList: (count: number) => `Organic products · ${count}`,
  veganList: (count: number) => `Vegan products · ${count}`,
  organicVeganList: (count: number) => `Organic vegan products · ${count}`,
  shopOtherMatches: 'Other matches',

  // The query appears just as it is passed in, so trimming it is up to the caller.
  shopNoHitsFor: (query: string) => `Nothing for “${query}”`,
  shopNoHitsHere: 'Nothing here',
  shopNoHits: 'Try another word, in Greek or in English.',
  shopNoHitsFiltered: 'Nothing with these filters.',
  shopSearchEverywhere: 'Search every category',
  // `count` covers the other categories only, not the aisle that was searched. The aisle keeps its
  // capital here, unlike in `browseSearchIn`.
  shopNoHitsElsewhere: (aisle: string, count: number) =>
    `Not in ${aisle}, but the other categories have ${counted(count, 'product', 'products')}.`,
  shopWithoutFilters: (count: number) => `Without the filters: ${counted(count, 'product', 'products')}`,

  shopOnlyElsewhere: 'The supermarkets you picked do not sell it. Others do:',
  shopSimilarHere: 'Similar, at yours',
  shopElsewhere: 'At other supermarkets',
  // The verb is part of both forms, since it has to agree as well: `product is` for one, `products
  // are` for more.
  shopNotAtChains: (count: number) =>
    `${counted(count, 'more product is', 'more products are')} sold only at supermarkets you did not pick.`,
  // The count is not shown and only chooses between `it` and `them`. Beside `shopNotAtChains` it
  // has to be the same count, or the two texts disagree.
  shopShowElsewhere: (count: number) => plural(count, 'Show it', 'Show them'),

  filtersTitle: 'Filters',
  filtersProducts: 'Products',
  offersOnly: 'Offers only',
  organicOnly: 'Organic only',
  veganOnly: 'Vegan only',
  veganHint:
    'Vegan: what its pack says is vegan, and fruit, vegetables, pulses, plant drinks, oils, nuts and rice with nothing from an animal in the name.',
  offersHint: 'An offer: a price at least a fifth below its lowest of the month before it began, at that supermarket.',
  chainsTitle: 'Supermarkets',
  chainsAll: 'All supermarkets',
  chainsAllShort: 'All',
  // The chosen chains come first and the total second: 2 and 8 give `2 of 8`.
  chainsSome: (chosen: number, all: number) => `${chosen} of ${all}`,
  // The label can be a text from this table, such as the result of `chainsSome`: `2 of 8` gives
  // `Supermarkets: 2 of 8`.
  chainsButton: (label: string) => `Supermarkets: ${label}`,
  chainsHint: 'Prices, basket totals and the cheapest are worked out from the supermarkets you pick.',
  chainsDone: 'Done',

  shopOpenProduct: 'Opens the product: its score, label and prices',
  shopOffer: 'offer',
  offerUsual: (price: string) => `usually ${price}`,
  // `percent` is in whole-percent terms, so a fifth off is 20 and not 0.2. It is printed as it
  // comes, which leaves rounding to the caller.
  offerTagLabel: (percent: number, chain: string) => `${chain}: ${percent}% below its lowest price of the month before`,
  // Begins with a preposition, so it is a piece to set after other text.
  shopAtChains: (count: number) => `at ${counted(count, 'chain', 'chains')}`,
  shopPieces: 'pcs',
  shopAdd: 'Add to basket',
  shopCompare: 'Compare',
  shopLess: 'One less',
  shopMore: 'One more',
  offersBadge: 'Offers',
  organicBadge: 'Organic',
  veganBadge: 'Vegan',
  badgeLegendTitle: 'What the badges mean',
  badgeLegendScore:
    'How good a food is for you, 0 to 100, from its nutrition and how processed it is: 75 and up a great choice, 60 good, 40 sometimes, below that a treat.',
  badgeLegendEstimate:
    'Estimated from what kind of product it is, until its own label is found. Open the product to see it, or scan the pack.',
  badgeLegendOffer:
    'Below that supermarket’s own lowest price in the month before the offer began. It is the cheapest price’s, unless another supermarket is named.',

  shopBasketBar: (count: number) => `${counted(count, 'product', 'products')} in your basket`,
  shopBasketEmptyBar: 'Empty basket · See a typical basket',
};

/**
 * The parameter types come from the English table. Sentences may be built differently here, mostly
 * so that inserted names need no case ending.
 */
const el: typeof en = {
  shopLandingTitle: 'Καλύτερη τιμή.\nΚαλύτερη διατροφή.',
  shopLandingSubtitle: 'Σύγκρινε τιμές και ποιότητα. Χωρίς εγγραφή.',

  shopTitle: 'Τιμές σούπερ μάρκετ',
  shopAbout: 'Τι κάνει αυτή η σελίδα',
  // Must pass `'el'`, which no type enforces: `'en'` would compile too and group the digits for
  // the wrong language.
  shopMeta: (products, chains) =>
    `${groupDigits(products, 'el')} ${plural(products, 'προϊόν', 'προϊόντα')} · ${counted(chains, 'αλυσίδα', 'αλυσίδες')}`,
  // The day follows a colon, where English uses `of`, so it can be inserted without an article or
  // a case.
  shopPricesOf: (day) => `τιμές: ${day}`,
  shopUpdatedOn: (day) => `Ενημέρωση ${day}`,
  shopLoading: 'Φορτώνω τις σημερινές τιμές…',
  shopUnavailable: 'Οι τιμές δεν φορτώθηκαν. Έλεγξε τη σύνδεσή σου και δοκίμασε ξανά.',
  shopRetry: 'Δοκίμασε ξανά',
  shopViewList: 'Προβολή σε λίστα',
  shopViewGrid: 'Προβολή σε πλέγμα',

  browseTitle: 'Κατηγορίες',
  browseHome: 'Πίσω στην αρχική των τιμών',
  browseBack: 'Όλες οι κατηγορίες',
  browseAll: 'Όλα',
  browseSortScore: 'Πρώτα τα καλύτερα',
  browseSortPopular: 'Δημοφιλή',
  browseSortName: 'Α–Ω',
  browseSortPrice: '€/kg',
  searchSortRelevance: 'Πιο σχετικά',

  shopSearch: 'Ψάξε γάλα, φέτα, καφέ…',
  shopClear: 'Καθαρισμός αναζήτησης',
  shopSearching: 'Αναζήτηση…',
  // After the colon the aisle stands on its own and keeps its capital, so nothing is lowered as it
  // is in English.
  browseSearchIn: (aisle) => `Αναζήτηση: ${aisle}`,
  shopResults: (count) => `${groupDigits(count, 'el')} ${plural(count, 'προϊόν', 'προϊόντα')}`,
  // Greek changes `μεγαλύτερη έκπτωση` to the plural along with the noun, so both sentences are
  // written whole. The singular has its `1` typed in, and only the plural needs its digits
  // grouped.
  offersList: (count) =>
    plural(
      count,
      '1 προσφορά, πρώτα η μεγαλύτερη έκπτωση',
      `${groupDigits(count, 'el')} προσφορές, πρώτα οι μεγαλύτερες εκπτώσεις`,
    ),
  organicList: (count) => `Βιολογικά προϊόντα · ${count}`,
  veganList: (count) => `Vegan προϊόντα · ${count}`,
  organicVeganList: (count) => `Βιολογικά vegan προϊόντα · ${count}`,
  shopOtherMatches: 'Άλλα αποτελέσματα',

  // Greek quotation marks replace the English ones around the query.
  shopNoHitsFor: (query) => `Τίποτα για «${query}»`,
  shopNoHitsHere: 'Τίποτα εδώ',
  shopNoHits: 'Δοκίμασε άλλη λέξη, στα ελληνικά ή στα αγγλικά.',
  shopNoHitsFiltered: 'Τίποτα με αυτά τα φίλτρα.',
  shopSearchEverywhere: 'Ψάξε σε όλες τις κατηγορίες',
  // The name is quoted after `κατηγορία`, which takes the case ending in its place.
  shopNoHitsElsewhere: (aisle, count) =>
    `Δεν υπάρχει στην κατηγορία «${aisle}», αλλά βρήκαμε ${counted(count, 'προϊόν', 'προϊόντα')} σε άλλες.`,
  shopWithoutFilters: (count) => `Χωρίς τα φίλτρα: ${counted(count, 'προϊόν', 'προϊόντα')}`,

  shopOnlyElsewhere: 'Τα σούπερ μάρκετ που επέλεξες δεν το έχουν. Το έχουν άλλα:',
  shopSimilarHere: 'Παρόμοια στα σούπερ μάρκετ σου',
  shopElsewhere: 'Σε άλλα σούπερ μάρκετ',
  // The number stands between two words that both change, and the verb changes too: `Άλλο 1 προϊόν
  // πωλείται` against `Άλλα 3 προϊόντα πωλούνται`. That is why this uses `plural` on the whole
  // phrase, where English can use `counted`.
  shopNotAtChains: (count) =>
    `${plural(count, 'Άλλο 1 προϊόν πωλείται', `Άλλα ${count} προϊόντα πωλούνται`)} μόνο σε σούπερ μάρκετ που δεν επέλεξες.`,
  // Only the pronoun differs, and it refers back to the products counted in `shopNotAtChains`.
  shopShowElsewhere: (count) => plural(count, 'Δείξ’ το', 'Δείξ’ τα'),

  filtersTitle: 'Φίλτρα',
  filtersProducts: 'Προϊόντα',
  offersOnly: 'Μόνο προσφορές',
  organicOnly: 'Μόνο βιολογικά',
  veganOnly: 'Μόνο vegan',
  veganHint:
    'Vegan: όσα το γράφουν στη συσκευασία τους, καθώς και φρούτα, λαχανικά, όσπρια, φυτικά ροφήματα, λάδια, ξηροί καρποί και ρύζι χωρίς κάτι ζωικό στο όνομά τους.',
  offersHint:
    'Προσφορά: τιμή τουλάχιστον ένα πέμπτο κάτω από τη χαμηλότερη που είχε το προϊόν στο ίδιο σούπερ μάρκετ τον μήνα πριν από την προσφορά.',
  chainsTitle: 'Σούπερ μάρκετ',
  chainsAll: 'Όλα τα σούπερ μάρκετ',
  chainsAllShort: 'Όλα',
  chainsSome: (chosen, all) => `${chosen} από ${all}`,
  chainsButton: (label) => `Σούπερ μάρκετ: ${label}`,
  chainsHint: 'Οι τιμές, τα σύνολα του καλαθιού και το φθηνότερο υπολογίζονται από τα σούπερ μάρκετ που επιλέγεις.',
  chainsDone: 'Έτοιμο',

  shopOpenProduct: 'Ανοίγει το προϊόν: βαθμός, ετικέτα και τιμές',
  shopOffer: 'προσφορά',
  offerUsual: (price) => `συνήθως ${price}`,
  // `του` refers to the product, while the chain before the colon only says where the offer is.
  offerTagLabel: (percent, chain) => `${chain}: ${percent}% κάτω από τη χαμηλότερη τιμή του τον προηγούμενο μήνα`,
  shopAtChains: (count) => `σε ${counted(count, 'αλυσίδα', 'αλυσίδες')}`,
  shopPieces: 'τεμ.',
  shopAdd: 'Στο καλάθι',
  shopCompare: 'Σύγκριση',
  shopLess: 'Ένα λιγότερο',
  shopMore: 'Ένα ακόμη',
  offersBadge: 'Προσφορές',
  organicBadge: 'Βιολογικό',
  veganBadge: 'Vegan',
  badgeLegendTitle: 'Τι σημαίνουν τα σήματα',
  badgeLegendScore:
    'Πόσο καλή είναι μια τροφή για σένα, από 0 έως 100, με βάση τα θρεπτικά συστατικά της και το πόσο επεξεργασμένη είναι: από 75 «πολύ καλή επιλογή», από 60 «καλή», από 40 «πού και πού», πιο κάτω «λιχουδιά».',
  badgeLegendEstimate:
    'Εκτίμηση από το είδος του προϊόντος, μέχρι να βρεθεί η δική του ετικέτα. Άνοιξε το προϊόν για να τη δεις ή σκάναρε τη συσκευασία.',
  badgeLegendOffer:
    'Κάτω από τη χαμηλότερη τιμή του ίδιου σούπερ μάρκετ τον μήνα πριν ξεκινήσει η προσφορά. Αφορά τη φθηνότερη τιμή, εκτός αν αναφέρεται άλλο σούπερ μάρκετ.',

  shopBasketBar: (count) => `${counted(count, 'προϊόν', 'προϊόντα')} στο καλάθι σου`,
  shopBasketEmptyBar: 'Άδειο καλάθι · Δες ένα τυπικό καλάθι',
};

/** The shop: browsing, search, filters and the choice of chains. */
export const shop = { en, el };
