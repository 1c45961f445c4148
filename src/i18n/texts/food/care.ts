/*
 * Words the food preferences: what to eat more of, what to watch and what to avoid, with short
 * remarks for a product. The nested tables are keyed by preference, and avoidKey and avoidHas
 * share their keys because one names a choice and the other fits inside a sentence. Greek follows
 * the shape of English through its type.
 */
import { counted } from '../../grammar';

const en = {
  careTitle: 'What you care about',
  careNone: 'Nothing chosen',
  // English needs no plural branch, since 'chosen' stays the same: 1 gives '1 chosen' and 3 gives
  // '3 chosen'.
  careCount: (count: number) => `${count} chosen`,
  careMore: 'I want more',
  careLess: 'I watch',
  careAvoid: 'I don’t eat or drink',
  careLabelNote:
    'Gluten and lactose are told from a food’s name and kind, not from its ingredients. A hint, not a guarantee.',
  careKey: {
    protein: 'Protein',
    fibre: 'Fibre',
    sugar: 'Sugar',
    sodium: 'Salt',
    satFat: 'Saturated fat',
    processing: 'Processed food',
  },
  avoidKey: {
    meat: 'Meat',
    fish: 'Fish',
    dairy: 'Dairy and eggs',
    gluten: 'Gluten',
    lactose: 'Lactose',
    alcohol: 'Alcohol',
  },
  avoidHas: {
    meat: 'meat',
    fish: 'fish',
    dairy: 'dairy or eggs',
    gluten: 'gluten',
    lactose: 'lactose',
    alcohol: 'alcohol',
  },
  careExample: {
    yogurt: 'Yogurt',
    bread: 'Wholemeal bread',
    bar: 'Protein bar',
    soda: 'Soft drink',
  },

  // Expects words ready to read, such as those in avoidHas: 'dairy or eggs' gives 'Has dairy or
  // eggs'. Several groups must be joined by the caller.
  productHas: (groups: string) => `Has ${groups}`,
  productPlain: (score: number) => `Usually ${score}`,
  productCaredMore: 'you want it',
  productCaredLess: 'you watch it',
};

const el: typeof en = {
  careTitle: 'Τι σε νοιάζει',
  careNone: 'Καμία επιλογή',
  // Greek counts a noun here, so it needs a singular and a plural form.
  careCount: (count) => counted(count, 'επιλογή', 'επιλογές'),
  careMore: 'Θέλω περισσότερο',
  careLess: 'Προσέχω',
  careAvoid: 'Δεν τρώω, δεν πίνω',
  careLabelNote:
    'Η γλουτένη και η λακτόζη φαίνονται από το όνομα και το είδος ενός τροφίμου, όχι από τα συστατικά του. Είναι ένδειξη, όχι εγγύηση.',
  careKey: {
    protein: 'Πρωτεΐνη',
    fibre: 'Φυτικές ίνες',
    sugar: 'Ζάχαρη',
    sodium: 'Αλάτι',
    satFat: 'Κορεσμένα λιπαρά',
    processing: 'Επεξεργασμένα',
  },
  avoidKey: {
    meat: 'Κρέας',
    fish: 'Ψάρι',
    dairy: 'Γαλακτοκομικά και αυγά',
    gluten: 'Γλουτένη',
    lactose: 'Λακτόζη',
    alcohol: 'Αλκοόλ',
  },
  avoidHas: {
    meat: 'κρέας',
    fish: 'ψάρι',
    dairy: 'γαλακτοκομικά ή αυγά',
    gluten: 'γλουτένη',
    lactose: 'λακτόζη',
    alcohol: 'αλκοόλ',
  },
  careExample: {
    yogurt: 'Γιαούρτι',
    bread: 'Ψωμί ολικής',
    bar: 'Μπάρα πρωτεΐνης',
    soda: 'Αναψυκτικό',
  },

  productHas: (groups) => `Περιέχει ${groups}`,
  productPlain: (score) => `Κανονικά ${score}`,
  productCaredMore: 'το θέλεις',
  productCaredLess: 'το προσέχεις',
};

/** What the user cares about and avoids. */
export const care = { en, el };
