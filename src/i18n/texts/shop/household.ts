/*
 * Words a household's typical basket in English and Greek, partly as fixed strings and partly as
 * functions that fill in names, counts and amounts. The Greek table takes its keys and signatures
 * from the English one. Each language also has a small table that counts household members, used
 * both to sum up the people and pets and to explain an amount. Money, quantities and factors
 * arrive as finished text, so nothing is calculated or rounded here. Callers pass plain numbers
 * only for counts and for days.
 */
import { counted, listed, plural } from '../../grammar';

/**
 * Adding a member here stops both counting tables from compiling until each has wording for it.
 * `householdWhyShare` then accepts it as it is, but `householdPeople` and `householdPets` name
 * their members one by one and need a change by hand.
 */
type Member = 'adult' | 'child' | 'baby' | 'cat' | 'dog';
/**
 * One function for each member, because the language decides how a number and its noun go
 * together.
 */
type MemberCounts = Record<Member, (count: number) => string>;

/**
 * Both forms are written out in full, since `child` and `children` follow no common ending.
 */
const MEMBERS_EN: MemberCounts = {
  adult: (count) => counted(count, 'adult', 'adults'),
  child: (count) => counted(count, 'child', 'children'),
  baby: (count) => counted(count, 'baby', 'babies'),
  cat: (count) => counted(count, 'cat', 'cats'),
  dog: (count) => counted(count, 'dog', 'dogs'),
};

/**
 * Has the same keys as the English table and the same type, so the compiler cannot tell when a
 * text reaches for the wrong one of the two.
 */
const MEMBERS_EL: MemberCounts = {
  adult: (count) => counted(count, 'ενήλικας', 'ενήλικες'),
  child: (count) => counted(count, 'παιδί', 'παιδιά'),
  baby: (count) => counted(count, 'μωρό', 'μωρά'),
  cat: (count) => counted(count, 'γάτα', 'γάτες'),
  dog: (count) => counted(count, 'σκύλος', 'σκύλοι'),
};

/**
 * Sets the keys and parameter types for both languages. The nested objects count too: a new
 * section, diet or unit needs its Greek word before the Greek table compiles.
 */
const en = {
  householdTitle: 'Typical basket',
  householdIntro:
    'What a household usually buys, priced at each supermarket: at each one, the product that fits each need at the lowest price per kg or litre.',
  householdWho: 'The household',
  householdYours: 'Your household',
  householdStartHere: 'A place to start: pick the household like yours, or make it your own below.',
  // Adults are passed on even at zero, while children and babies turn into `false` at zero. For 2,
  // 1 and 0, `listed` gets the wording for two adults, the wording for one child, and `false`.
  householdPeople: (adults: number, children: number, babies: number) =>
    listed(MEMBERS_EN.adult(adults), children > 0 && MEMBERS_EN.child(children), babies > 0 && MEMBERS_EN.baby(babies)),
  // Either part can be `false`, so a household without pets passes `listed` no wording at all.
  householdPets: (cats: number, dogs: number) =>
    listed(cats > 0 && MEMBERS_EN.cat(cats), dogs > 0 && MEMBERS_EN.dog(dogs)),
  // Only 7 and 30 have a name of their own. Another length is printed as a number, so 14 gives `14
  // days`.
  householdPeriod: (days: number) => {
    if (days === 7) return 'one week';
    return days === 30 ? 'one month' : `${days} days`;
  },
  householdItems: (count: number) => `${count} items`,
  householdCheapestKicker: 'Costs least at',
  // The chain comes before the money here, and the other way round in `householdSaves`. Both are
  // strings, so the compiler does not notice a swap.
  householdCheapest: (chain: string, money: string) => `Cheapest: ${chain}, ${money}`,
  // The amount must already be divided by people and by days, as the text only puts it in place.
  householdPerDay: (money: string) => `about ${money} a person a day`,
  // `money` is the difference from the dearest chain, not a price, and `chain` names that dearest
  // one.
  householdSaves: (money: string, chain: string) => `${money} less than at ${chain}, the dearest`,
  householdRanking: 'Every supermarket',
  householdUsual: 'Usual',
  householdPricesHint: 'Usual prices: each product at its price without an offer.',
  householdPartial: 'Too few of the items to compare',
  // `names` is one string, so the caller joins the items before the call.
  householdUnfilled: (names: string) => `At no supermarket: ${names}`,
  householdCoverage: (has: number, all: number) => `Has ${has} of ${all}`,
  householdSection: {
    dairy: 'Dairy & eggs',
    breakfast: 'Bread & breakfast',
    cupboard: 'Cupboard',
    meat: 'Meat & fish',
    frozen: 'Frozen',
    water: 'Water',
    house: 'House',
    care: 'Personal care',
    baby: 'Baby',
    pets: 'Pets',
  },
  householdOffer: 'Offer',
  householdEstimated: 'Not sold here: at its middle price across the supermarkets',
  // `estimated` fits one item as well as many, so only the noun depends on the count.
  householdEstimatedCount: (count: number) => `${counted(count, 'item', 'items')} estimated`,
  householdHistoryNote: 'The basket as each supermarket fills it today, at the prices of every day.',
  householdProrated:
    "Each item counts for what the household uses: half a litre of olive oil from a 4 l tin is priced at the tin's price per litre. The amounts are an estimate.",
  householdMakeMine: 'Make it your own basket',
  // The chain has to be the cheapest one, because the sentence says so itself.
  householdMakeMineHint: (chain: string) =>
    `The products of the cheapest supermarket (${chain}) go into your basket, to change as you like and save.`,
  // When every supermarket is shown the first number goes away: 3 and 8 give `3 of 8
  // supermarkets`, while 8 and 8 give `All 8 supermarkets`.
  householdTeaserMore: (shown: number, all: number) =>
    `${shown === all ? 'All' : `${shown} of`} ${all} supermarkets, and make it yours`,

  householdAsk: 'Which household is like yours?',
  householdAskHint: 'Pick one and see where its basket costs least. You can change it any time.',
  householdCustomize: 'Customise',
  householdCustom: 'Your own',
  householdAdults: 'Adults',
  householdChildren: 'Children (4–12)',
  householdBabies: 'Babies (0–3)',
  householdCats: 'Cats',
  householdDogs: 'Dogs (medium)',
  // The label follows a colon, so a heading such as `Adults` can be used as it is, without a
  // singular form.
  householdFewer: (label: string) => `One fewer: ${label}`,
  householdMore: (label: string) => `One more: ${label}`,
  householdFormula: 'Formula milk',
  householdProducts: 'Products',
  householdEconomy: 'Cheapest',
  householdBrands: 'Brands',
  householdProductsHint:
    "Cheapest: the lowest price per kg or litre, often the supermarket's own label. Brands: none of the supermarkets' own labels.",
  householdDietNeeds: 'Dietary needs',
  householdLactoseFree: 'Lactose-free',
  householdGlutenFree: 'Gluten-free',
  householdNoGluten: (names: string) => `Not on the shelf without gluten, so left out: ${names}.`,
  householdAlso: 'Also',
  householdHouse: 'Household goods: paper, washing-up liquid, detergent',
  householdWater: 'Bottled water',
  householdCare: 'Personal care: toothpaste, shampoo, shower gel, deodorant, soap',
  householdFor: 'For',
  householdWeek: 'A week',
  householdMonth: 'A month',
  householdMeat: 'Meat',
  householdDiet: { none: 'None', little: 'Little', usual: 'Usual', lots: 'Lots' },

  householdWhyHint: 'Shows why this product, and this much of it',
  householdWhyOpen: 'See the product',
  householdWhyAmount: 'How much',
  householdWhyProduct: 'Why this product',
  householdWhyBrands: 'Brands only: no supermarket’s own label.',
  householdWhyNext: 'Next cheapest there',
  // Tells the reader how a gap is priced, as `householdEstimated` does in short. If that
  // calculation changes, both texts have to change with it, in both languages.
  householdWhyMissing: (chain: string) =>
    `${chain} has nothing that fits. It is counted at the middle price of the supermarkets that have it, so lacking it neither helps nor hurts.`,
  householdWhyChains: 'At each supermarket',
  // Begins in lower case with `and`, so it reads on from other text and does not stand as a
  // sentence of its own.
  householdWhyHome: (amount: string) => `and ${amount} a week for the house itself`,
  // The factor is text, which leaves its digits and decimal mark to the caller.
  householdWhyDiet: (factor: string) => `× ${factor} for how much meat the household eats`,
  // Shows a multiplication without doing it: `amount` is what one member uses in a week, not the
  // product of the two. The member picks its own wording from the counting table.
  householdWhyShare: (count: number, member: Member, amount: string) =>
    `${MEMBERS_EN[member](count)} × ${amount} a week`,
  // Meant for 7 or 30 days. Anything but 7 is worded as a month of 30 days, whereas
  // `householdPeriod` prints other lengths as they are.
  householdWhyTotal: (days: number, amount: string) =>
    `${days === 7 ? 'For a week' : 'For a month (30 days)'}: ${amount}`,
  householdWhyPerUnit: { kg: 'kilo', l: 'litre', pcs: 'piece' },
  // `count` is how many products fit, not how many packs to buy, and `unit` is a word like those
  // in `householdWhyPerUnit`. For `X`, `kilo`, 5 and `1 kg` the result is `X: the cheapest per
  // kilo of the 5 products that fit, in packs a household buys (1 kg).`
  householdWhyPick: (chain: string, unit: string, count: number, packs?: string) => {
    // The two cases share no wording beyond the noun, so `plural` chooses between whole phrases. A
    // single product has nothing to be cheaper than, and its phrase leaves out both the unit and
    // the count.
    const pick = plural(
      count,
      'the only product that fits',
      `the cheapest per ${unit} of the ${count} products that fit`,
    );
    // Missing or empty `packs` drops the whole clause with its comma and brackets. The full stop
    // stands outside the condition, so the sentence ends either way.
    return `${chain}: ${pick}${packs ? `, in packs a household buys (${packs})` : ''}.`;
  },
};

/**
 * The parameters carry no types because they take them from the English table. A missing key fails
 * to compile, but a function that leaves out a parameter does not, so check that each value still
 * appears in the text.
 */
const el: typeof en = {
  householdTitle: 'Τυπικό καλάθι',
  householdIntro:
    'Ό,τι αγοράζει συνήθως ένα νοικοκυριό, με τις τιμές κάθε σούπερ μάρκετ: στο καθένα, το προϊόν που καλύπτει κάθε ανάγκη με τη χαμηλότερη τιμή ανά κιλό ή λίτρο.',
  householdWho: 'Το νοικοκυριό',
  householdYours: 'Το νοικοκυριό σου',
  householdStartHere: 'Για αρχή: διάλεξε το νοικοκυριό που σου μοιάζει ή φτιάξε το δικό σου παρακάτω.',
  // Follows the same rule as in English: adults even at zero, children and babies only above it.
  householdPeople: (adults, children, babies) =>
    listed(MEMBERS_EL.adult(adults), children > 0 && MEMBERS_EL.child(children), babies > 0 && MEMBERS_EL.baby(babies)),
  householdPets: (cats, dogs) => listed(cats > 0 && MEMBERS_EL.cat(cats), dogs > 0 && MEMBERS_EL.dog(dogs)),
  // These names are in the nominative. `householdMonth` says `Έναν μήνα`, in the accusative,
  // because it goes with `Για`, so the two wordings cannot stand in for each other.
  householdPeriod: (days) => {
    if (days === 7) return 'μία εβδομάδα';
    return days === 30 ? 'ένας μήνας' : `${days} ημέρες`;
  },
  householdItems: (count) => `${count} είδη`,
  householdCheapestKicker: 'Φθηνότερο σούπερ μάρκετ',
  householdCheapest: (chain, money) => `Φθηνότερα: ${chain}, ${money}`,
  householdPerDay: (money) => `περίπου ${money} το άτομο τη μέρα`,
  // The chain stands in brackets after `το ακριβότερο`, which spares its name an article and a
  // case ending.
  householdSaves: (money, chain) => `${money} λιγότερα από το ακριβότερο (${chain})`,
  householdRanking: 'Όλα τα σούπερ μάρκετ',
  householdUsual: 'Κανονικές',
  householdPricesHint: 'Κανονικές τιμές: κάθε προϊόν στην τιμή του χωρίς προσφορά.',
  householdPartial: 'Λείπουν πολλά είδη για να γίνει σύγκριση',
  householdUnfilled: (names) => `Σε κανένα σούπερ μάρκετ: ${names}`,
  householdCoverage: (has, all) => `Έχει ${has} από τα ${all}`,
  householdSection: {
    dairy: 'Γαλακτοκομικά & αυγά',
    breakfast: 'Ψωμί & πρωινό',
    cupboard: 'Ντουλάπι',
    meat: 'Κρέας & ψάρι',
    frozen: 'Κατεψυγμένα',
    water: 'Νερό',
    house: 'Σπίτι',
    care: 'Προσωπική φροντίδα',
    baby: 'Μωρό',
    pets: 'Κατοικίδια',
  },
  householdOffer: 'Προσφορά',
  householdEstimated: 'Δεν πωλείται εδώ: μετράει η διάμεση τιμή των άλλων σούπερ μάρκετ',
  householdEstimatedCount: (count) => `${counted(count, 'είδος', 'είδη')} με εκτίμηση`,
  householdHistoryNote: 'Το καλάθι όπως το γεμίζει σήμερα κάθε σούπερ μάρκετ, με τις τιμές της κάθε μέρας.',
  householdProrated:
    'Κάθε είδος μετράει όσο καταναλώνει το νοικοκυριό: μισό λίτρο ελαιόλαδο από δοχείο 4 l υπολογίζεται με την τιμή του δοχείου ανά λίτρο. Οι ποσότητες είναι εκτίμηση.',
  householdMakeMine: 'Κάν’ το δικό σου καλάθι',
  householdMakeMineHint: (chain) =>
    `Τα προϊόντα του φθηνότερου σούπερ μάρκετ (${chain}) μπαίνουν στο καλάθι σου, για να τα αλλάξεις όπως θέλεις και να τα αποθηκεύσεις.`,
  // The article `τα` belongs to both branches, as it is needed before the total in `Και τα 8` and
  // in `3 από τα 8` alike.
  householdTeaserMore: (shown, all) =>
    `${shown === all ? 'Και τα' : `${shown} από τα`} ${all} σούπερ μάρκετ, και προσαρμογή`,

  householdAsk: 'Ποιο νοικοκυριό σού μοιάζει;',
  householdAskHint: 'Διάλεξε ένα και δες πού κοστίζει λιγότερο το καλάθι του. Το αλλάζεις όποτε θέλεις.',
  householdCustomize: 'Προσαρμογή',
  householdCustom: 'Δικό σου',
  householdAdults: 'Ενήλικες',
  householdChildren: 'Παιδιά (4–12)',
  householdBabies: 'Μωρά (0–3)',
  householdCats: 'Γάτες',
  householdDogs: 'Σκύλοι (μεσαίοι)',
  householdFewer: (label) => `Ένα λιγότερο: ${label}`,
  householdMore: (label) => `Ένα ακόμη: ${label}`,
  householdFormula: 'Βρεφικό γάλα',
  householdProducts: 'Προϊόντα',
  householdEconomy: 'Φθηνότερα',
  householdBrands: 'Επώνυμα',
  householdProductsHint:
    'Φθηνότερα: η χαμηλότερη τιμή ανά κιλό ή λίτρο, συχνά σε προϊόντα ιδιωτικής ετικέτας. Επώνυμα: χωρίς τις ιδιωτικές ετικέτες των σούπερ μάρκετ.',
  householdDietNeeds: 'Διατροφικές ανάγκες',
  householdLactoseFree: 'Χωρίς λακτόζη',
  householdGlutenFree: 'Χωρίς γλουτένη',
  householdNoGluten: (names) => `Δεν υπάρχουν στο ράφι χωρίς γλουτένη, οπότε μένουν εκτός: ${names}.`,
  householdAlso: 'Επίσης',
  householdHouse: 'Είδη σπιτιού: χαρτικά, υγρό πιάτων, απορρυπαντικό',
  householdWater: 'Εμφιαλωμένο νερό',
  householdCare: 'Προσωπική φροντίδα: οδοντόκρεμα, σαμπουάν, αφρόλουτρο, αποσμητικό, σαπούνι',
  householdFor: 'Για',
  householdWeek: 'Μία εβδομάδα',
  householdMonth: 'Έναν μήνα',
  householdMeat: 'Κρέας',
  householdDiet: { none: 'Καθόλου', little: 'Λίγο', usual: 'Μέτρια', lots: 'Πολύ' },

  householdWhyHint: 'Δείχνει γιατί αυτό το προϊόν και γιατί τόση ποσότητα',
  householdWhyOpen: 'Δες το προϊόν',
  householdWhyAmount: 'Πόσο',
  householdWhyProduct: 'Γιατί αυτό το προϊόν',
  householdWhyBrands: 'Μόνο επώνυμα: καμία ιδιωτική ετικέτα σούπερ μάρκετ.',
  householdWhyNext: 'Οι επόμενες πιο φθηνές επιλογές εκεί',
  // Greek sets the chain before a colon, so its name needs no article, where English makes it the
  // subject of the sentence.
  householdWhyMissing: (chain) =>
    `${chain}: δεν έχει κάτι που να ταιριάζει. Υπολογίζεται με τη διάμεση τιμή των σούπερ μάρκετ που το έχουν, ώστε η έλλειψη ούτε να ωφελεί ούτε να ζημιώνει.`,
  householdWhyChains: 'Σε κάθε σούπερ μάρκετ',
  householdWhyHome: (amount) => `και ${amount} την εβδομάδα για το ίδιο το σπίτι`,
  householdWhyDiet: (factor) => `× ${factor} ανάλογα με το πόσο κρέας τρώει το νοικοκυριό`,
  // Has to read the Greek counting table. The English one has the same type and would compile
  // here, leaving an English noun in a Greek line.
  householdWhyShare: (count, member, amount) => `${MEMBERS_EL[member](count)} × ${amount} την εβδομάδα`,
  // Makes the same choice as in English: 7 is a week, and another number is worded as the month of
  // 30 days.
  householdWhyTotal: (days, amount) => `${days === 7 ? 'Για μία εβδομάδα' : 'Για έναν μήνα (30 ημέρες)'}: ${amount}`,
  householdWhyPerUnit: { kg: 'κιλό', l: 'λίτρο', pcs: 'τεμάχιο' },
  // `packs` may still be undefined, although nothing marks it here: the optional parameter comes
  // from the English signature. `unit` has to be the Greek word, such as `κιλό`, because it is
  // placed straight after `ανά`.
  householdWhyPick: (chain, unit, count, packs) => {
    // The count only appears in the second phrase, as `το μόνο` already says that there is one.
    const pick = plural(
      count,
      'το μόνο προϊόν που ταιριάζει',
      `το φθηνότερο ανά ${unit} από τα ${count} προϊόντα που ταιριάζουν`,
    );
    return `${chain}: ${pick}${packs ? `, σε συσκευασίες που αγοράζει ένα σπίτι (${packs})` : ''}.`;
  },
};

/** The household simulator. */
export const household = { en, el };
