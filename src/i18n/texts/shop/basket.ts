/*
 * Words the basket, the comparison of supermarkets and the saved baskets. Two helpers handle
 * number: plural gets a singular and a plural wording, with the count written into the plural one,
 * while counted gets the bare forms and the texts around it add no number. Money and dates arrive
 * as finished strings. Nothing is compared here: the caller picks the cheaper, dearer or equal
 * sentence, and a wrong pick still type-checks. Greek takes its parameter types from English but
 * sometimes branches on the count where English does not.
 */
import { counted, plural } from '../../grammar';

const en = {
  basketEmptyShort: 'Empty',
  basketClear: 'Empty the basket',
  basketCloseShort: 'Close',
  basketClose: 'Close this basket; it stays saved',

  basketTitle: 'Your basket',
  basketWhere: 'Where it costs least',
  basketItems: 'Products',
  basketOthers: 'Other supermarkets',
  basketShare: 'Share',
  basketCopied: 'Copied',
  basketListTitle: 'Shopping list',
  basketAddMore: 'Add more products',
  basketEmpty: 'Your basket is empty. Search for products and add them to compare the supermarkets.',
  basketSearch: 'Search products',
  basketPanelDetails: 'Full comparison',
  basketPanelEmpty: 'Add products with + and see here, as you go, which supermarket sells them for the least.',

  basketNotAtChains: 'Not at the supermarkets you picked',
  basketUnlisted: 'No longer listed',
  basketUnknownProduct: 'Unknown product',
  // The limit is passed in, so no number has to be kept up to date in the text. This one counts
  // products; basketsFull counts saved baskets.
  basketFull: (most: number) => `The basket is full: it holds up to ${most} products.`,
  basketExact: 'Only this one',
  basketExactLong: 'Only this one, nothing similar',
  basketExactHint: 'No similar product in its place',
  basketRefusedUndo: 'Allow again',
  basketRefusedUndoHint: 'The similar products you turned down may stand in for it again',

  // One product gets its own wording: 1 gives 'Has it', 5 gives 'Has all 5'.
  basketAll: (count: number) => plural(count, 'Has it', `Has all ${count}`),
  // The two forms are verbs, not nouns, because the verb is the word that changes with the count.
  basketLacking: (count: number) => `${counted(count, 'lacks', 'lack')} some products`,
  basketSimilarCount: (count: number) => `with ${counted(count, 'similar product', 'similar products')}`,
  basketRefused: (count: number) => `${count} similar turned down`,
  basketAbout: (money: string) => `≈ ${money}`,
  basketWithout: (count: number) => `without ${count}`,
  basketBreakdownHint: "Shows each product's price at this supermarket",
  basketLineCheapest: 'Cheapest here',
  basketLineMissing: 'Not sold here',
  // Closeness is printed as passed, so it must be a label from the closeness table, not a key:
  // 'veryClose' would appear on screen as it is.
  basketLineSimilar: (name: string, closeness: string) => `Similar, ${closeness}: ${name}`,
  // The printed order differs from the parameter order. Extra '€0.40', chain 'A' and price '€2.10'
  // give '+€0.40 — €2.10 (A)'. The plus is added here, so extra must come without a sign, and
  // since all three are strings a swap goes unnoticed by the compiler.
  basketLineDearer: (extra: string, chain: string, price: string) => `+${extra} — ${price} (${chain})`,
  closeness: {
    veryClose: 'Very close',
    close: 'Close',
    loose: 'Less close',
  },

  answerSame: 'With the same products',
  answerSameNone: (count: number) => `No supermarket has all ${count}`,
  answerTwo: 'In two shops',
  answerTwoFrom: (count: number, chain: string) => `${count} from ${chain}`,
  answerTwoSaving: (money: string) => `saves ${money}`,
  answerSimilar: 'If you accept similar ones',
  // Whole phrases are passed because two places change together, 'product' and 'one it lacks'.
  answerSimilarCount: (count: number) =>
    counted(count, 'similar product in place of one it lacks', 'similar products in place of ones it lacks'),
  // The percent sign is added here and the number is not rounded: '€3' and 12 give 'Saves €3
  // (12%)'.
  compareSaving: (money: string, percent: number) => `Saves ${money} (${percent}%)`,
  compareRefuse: 'Not this',
  compareRefuseHint: 'Looks for the next closest product in its place',
  compareNoCheaperSimilar: 'Similar products would not make one supermarket noticeably cheaper.',
  // Money must be unsigned, as the plus is fixed here.
  compareVsBest: (money: string) => `+${money}`,
  compareSwaps: (count: number) => `What changes: ${counted(count, 'product', 'products')}`,
  // The count decides the subject and verb together. With '€0.50' and chain 'A', 1 gives 'The
  // other product is €0.50 cheaper at A' and 4 gives 'The other 4 products, the same, are €0.50
  // cheaper at A'. Money is the size of the difference; the word 'cheaper' carries the direction.
  compareSameCheaper: (count: number, money: string, chain: string) =>
    `The other ${plural(count, 'product is', `${count} products, the same, are`)} ${money} cheaper at ${chain}`,
  compareSameDearer: (count: number, money: string, chain: string) =>
    `The other ${plural(count, 'product is', `${count} products, the same, are`)} ${money} dearer at ${chain}`,
  // Needs no money argument, since there is no difference to state.
  compareSameEqual: (count: number, chain: string) =>
    `The other ${plural(count, 'product costs', `${count} products cost`)} the same at ${chain}`,

  basketHistoryTitle: 'What it cost over time',
  basketHistoryMonths: '3 months',
  basketHistoryYear: '1 year',
  // Unlike compareSaving, percent is a string that brings its own sign and percent mark: 'A',
  // '+5%' and '3 May' give 'A: +5% since 3 May'.
  basketHistoryChange: (chain: string, percent: string, day: string) => `${chain}: ${percent} since ${day}`,
  // No change gets its own sentence instead of a zero percentage.
  basketHistoryFlat: (chain: string, day: string) => `${chain}: the same as on ${day}`,
  basketHistorySimilar:
    'Where a supermarket lacks a product, the similar one standing in for it today is counted on every day.',

  basketsTitle: 'Your baskets',
  basketsMine: 'Your saved baskets',
  basketsKeep: 'Save this basket to follow its price',
  basketsThis: 'This basket',
  basketsName: 'Name',
  basketsNamePlaceholder: 'e.g. Weekly shop',
  basketsRename: 'Rename',
  basketsSaveHint:
    'Give it a name to keep it: come back to it any time and see how its price moves at each supermarket.',
  basketsSaved: 'Saved baskets',
  basketsDelete: 'Delete',
  basketsDeleteHint: (name: string) => `Delete the basket “${name}”`,
  basketsNew: 'New basket',
  basketsDraft: (day: string) => `Basket of ${day}`,
  basketsFull: (most: number) =>
    `You can keep up to ${most} baskets. Delete one to make room for the basket you have open.`,
  basketsCount: (count: number) => counted(count, 'product', 'products'),
  basketsFrom: (money: string, chain: string) => `${money} at ${chain}`,
};

const el: typeof en = {
  basketEmptyShort: 'Άδειασμα',
  basketClear: 'Άδειασε το καλάθι',
  basketCloseShort: 'Κλείσιμο',
  basketClose: 'Κλείσε αυτό το καλάθι· μένει αποθηκευμένο',

  basketTitle: 'Το καλάθι σου',
  basketWhere: 'Πού κοστίζει λιγότερο',
  basketItems: 'Προϊόντα',
  basketOthers: 'Άλλα σούπερ μάρκετ',
  basketShare: 'Κοινοποίηση',
  basketCopied: 'Αντιγράφηκε',
  basketListTitle: 'Λίστα για ψώνια',
  basketAddMore: 'Πρόσθεσε κι άλλα προϊόντα',
  basketEmpty: 'Το καλάθι σου είναι άδειο. Ψάξε προϊόντα και πρόσθεσέ τα για να συγκρίνεις τα σούπερ μάρκετ.',
  basketSearch: 'Αναζήτηση προϊόντων',
  basketPanelDetails: 'Αναλυτική σύγκριση',
  basketPanelEmpty: 'Πρόσθεσε προϊόντα με το + και δες εδώ, καθώς ψωνίζεις, ποιο σούπερ μάρκετ τα έχει φθηνότερα.',

  basketNotAtChains: 'Δεν υπάρχει στα σούπερ μάρκετ που επέλεξες',
  basketUnlisted: 'Δεν διατίθεται πια',
  basketUnknownProduct: 'Άγνωστο προϊόν',
  basketFull: (most) => `Το καλάθι γέμισε: χωράει έως ${most} προϊόντα.`,
  basketExact: 'Μόνο αυτό',
  basketExactLong: 'Μόνο αυτό, όχι παρόμοιο',
  basketExactHint: 'Κανένα παρόμοιο προϊόν στη θέση του',
  basketRefusedUndo: 'Επαναφορά',
  basketRefusedUndoHint: 'Τα παρόμοια προϊόντα που απέρριψες θα μπορούν ξανά να μπουν στη θέση του',

  basketAll: (count) => plural(count, 'Το έχει', `Έχει και τα ${count}`),
  basketLacking: (count) => `${counted(count, 'δεν έχει', 'δεν έχουν')} όλα τα προϊόντα`,
  basketSimilarCount: (count) => `με ${counted(count, 'παρόμοιο προϊόν', 'παρόμοια προϊόντα')}`,
  // Greek needs two forms here, where the English 'similar turned down' serves any count.
  basketRefused: (count) => `Απέρριψες ${counted(count, 'παρόμοιο', 'παρόμοια')}`,
  basketAbout: (money) => `≈ ${money}`,
  basketWithout: (count) => `χωρίς ${count}`,
  basketBreakdownHint: 'Δείχνει την τιμή κάθε προϊόντος σε αυτό το σούπερ μάρκετ',
  basketLineCheapest: 'Εδώ είναι φθηνότερο',
  basketLineMissing: 'Δεν πωλείται εδώ',
  basketLineSimilar: (name, closeness) => `Παρόμοιο, ${closeness}: ${name}`,
  basketLineDearer: (extra, chain, price) => `+${extra} — ${price} (${chain})`,
  closeness: {
    veryClose: 'Πολύ κοντινό',
    close: 'Κοντινό',
    loose: 'Λιγότερο κοντινό',
  },

  answerSame: 'Με τα ίδια προϊόντα',
  // For one product the sentence says 'has it' and leaves the number out; for more it names the
  // number, as in 'και τα 5'.
  answerSameNone: (count) =>
    plural(count, 'Κανένα σούπερ μάρκετ δεν το έχει', `Κανένα σούπερ μάρκετ δεν έχει και τα ${count}`),
  answerTwo: 'Σε δύο καταστήματα',
  // The chain is printed first in Greek, although the parameters keep the English order.
  answerTwoFrom: (count, chain) => `${chain}: ${counted(count, 'προϊόν', 'προϊόντα')}`,
  answerTwoSaving: (money) => `γλιτώνεις ${money}`,
  answerSimilar: 'Αν δεχτείς παρόμοια',
  answerSimilarCount: (count) =>
    counted(count, 'παρόμοιο προϊόν στη θέση ενός που λείπει', 'παρόμοια προϊόντα στη θέση όσων λείπουν'),
  compareSaving: (money, percent) => `Γλιτώνεις ${money} (${percent}%)`,
  compareRefuse: 'Όχι αυτό',
  compareRefuseHint: 'Ψάχνει το επόμενο πιο κοντινό προϊόν για τη θέση του',
  compareNoCheaperSimilar: 'Με παρόμοια προϊόντα κανένα σούπερ μάρκετ δεν βγαίνει αισθητά φθηνότερο.',
  compareVsBest: (money) => `+${money}`,
  compareSwaps: (count) => `Τι αλλάζει: ${counted(count, 'προϊόν', 'προϊόντα')}`,
  // Two full sentences, because article, noun, verb and adjective all change in Greek: φθηνότερο
  // for one, φθηνότερα for several. 'στην αλυσίδα' puts the word for chain before the name, so the
  // name itself needs no article or ending of its own.
  compareSameCheaper: (count, money, chain) =>
    plural(
      count,
      `Το άλλο προϊόν είναι ${money} φθηνότερο στην αλυσίδα ${chain}`,
      `Τα άλλα ${count} προϊόντα, ίδια, βγαίνουν ${money} φθηνότερα στην αλυσίδα ${chain}`,
    ),
  compareSameDearer: (count, money, chain) =>
    plural(
      count,
      `Το άλλο προϊόν είναι ${money} ακριβότερο στην αλυσίδα ${chain}`,
      `Τα άλλα ${count} προϊόντα, ίδια, βγαίνουν ${money} ακριβότερα στην αλυσίδα ${chain}`,
    ),
  // The ending 'το ίδιο στην αλυσίδα' fits one or several, so only the subject and verb are chosen
  // by count.
  compareSameEqual: (count, chain) =>
    `${plural(count, 'Το άλλο προϊόν κοστίζει', `Τα άλλα ${count} προϊόντα κοστίζουν`)} το ίδιο στην αλυσίδα ${chain}`,

  basketHistoryTitle: 'Πόσο κόστιζε παλιότερα',
  basketHistoryMonths: '3 μήνες',
  basketHistoryYear: '1 χρόνος',
  // The day follows a fixed plural article, so it should be a date such as '3 Μαΐου', not a word
  // such as 'χθες'.
  basketHistoryChange: (chain, percent, day) => `${chain}: ${percent} από τις ${day}`,
  basketHistoryFlat: (chain, day) => `${chain}: όσο και στις ${day}`,
  basketHistorySimilar:
    'Όπου λείπει ένα προϊόν από ένα σούπερ μάρκετ, μετράει για όλες τις μέρες το παρόμοιο που το αντικαθιστά σήμερα.',

  basketsTitle: 'Τα καλάθια σου',
  basketsMine: 'Τα αποθηκευμένα καλάθια σου',
  basketsKeep: 'Αποθήκευσε το καλάθι για να παρακολουθείς την τιμή του',
  basketsThis: 'Αυτό το καλάθι',
  basketsName: 'Όνομα',
  basketsNamePlaceholder: 'π.χ. Ψώνια εβδομάδας',
  basketsRename: 'Μετονομασία',
  basketsSaveHint:
    'Δώσε του ένα όνομα για να το κρατήσεις: άνοιξέ το όποτε θέλεις και δες πώς αλλάζει η τιμή του σε κάθε σούπερ μάρκετ.',
  basketsSaved: 'Αποθηκευμένα καλάθια',
  basketsDelete: 'Διαγραφή',
  basketsDeleteHint: (name) => `Διαγραφή του καλαθιού «${name}»`,
  basketsNew: 'Νέο καλάθι',
  basketsDraft: (day) => `Καλάθι ${day}`,
  basketsFull: (most) =>
    `Μπορείς να κρατήσεις έως ${most} καλάθια. Διάγραψε ένα για να χωρέσει το καλάθι που έχεις ανοιχτό.`,
  basketsCount: (count) => counted(count, 'προϊόν', 'προϊόντα'),
  // A dot joins price and chain, which avoids the article Greek would need before the chain name.
  basketsFrom: (money, chain) => `${money} · ${chain}`,
};

/** The basket, its comparison across chains and the saved baskets. */
export const basket = { en, el };
