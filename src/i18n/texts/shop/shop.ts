import { counted, plural } from '../../grammar';
import { groupDigits } from '../../numbers';

const en = {
  shopLandingTitle: 'Better prices.\nBetter food.',
  shopLandingSubtitle: 'Compare prices and food quality. No sign-up needed.',

  browseSortPrice: '€/kg',
  browseSearchIn: (aisle: string) => `Search ${aisle.toLowerCase()}`,
  shopResults: (count: number) => `${groupDigits(count, 'en')} ${plural(count, 'product', 'products')}`,
  offersList: (count: number) =>
    `${groupDigits(count, 'en')} ${plural(count, 'offer', 'offers')}, the biggest saving first`,
  shopNoHitsElsewhere: (aisle: string, count: number) =>
    `Not in ${aisle}, but the other categories have ${counted(count, 'product', 'products')}.`,
  shopWithoutFilters: (count: number) => `Without the filters: ${counted(count, 'product', 'products')}`,
  shopNotAtChains: (count: number) =>
    `${counted(count, 'more product is', 'more products are')} sold only at supermarkets you did not pick.`,
  shopShowElsewhere: (count: number) => plural(count, 'Show it', 'Show them'),

  shopAtChains: (count: number) => `at ${counted(count, 'chain', 'chains')}`,
  shopPieces: 'pcs',
  shopAdd: 'Add to basket',
  shopCompare: 'Compare',
  shopLess: 'One less',
  shopMore: 'One more',
  organicBadge: 'Organic',
  veganBadge: 'Vegan',
  badgeLegendTitle: 'What the badges mean',

  shopBasketBar: (count: number) => `${counted(count, 'product', 'products')} in your basket`,
  shopBasketEmptyBar: 'Empty basket · See a typical basket',
};

const el: typeof en = {
  shopLandingTitle: 'Καλύτερη τιμή.\nΚαλύτερη διατροφή.',
  shopLandingSubtitle: 'Σύγκρινε τιμές και ποιότητα. Χωρίς εγγραφή.',

  browseSortPrice: '€/kg',
  browseSearchIn: (aisle) => `Αναζήτηση: ${aisle}`,
  shopResults: (count) => `${groupDigits(count, 'el')} ${plural(count, 'προϊόν', 'προϊόντα')}`,
  offersList: (count) =>
    plural(
      count,
      '1 προσφορά, πρώτα η μεγαλύτερη έκπτωση',
      `${groupDigits(count, 'el')} προσφορές, πρώτα οι μεγαλύτερες εκπτώσεις`,
    ),
  shopNoHitsElsewhere: (aisle, count) =>
    `Δεν υπάρχει στην κατηγορία «${aisle}», αλλά βρήκαμε ${counted(count, 'προϊόν', 'προϊόντα')} σε άλλες.`,
  shopWithoutFilters: (count) => `Χωρίς τα φίλτρα: ${counted(count, 'προϊόν', 'προϊόντα')}`,
  shopNotAtChains: (count) =>
    `${plural(count, 'Άλλο 1 προϊόν πωλείται', `Άλλα ${count} προϊόντα πωλούνται`)} μόνο σε σούπερ μάρκετ που δεν επέλεξες.`,
  shopShowElsewhere: (count) => plural(count, 'Δείξ’ το', 'Δείξ’ τα'),

  shopAtChains: (count) => `σε ${counted(count, 'αλυσίδα', 'αλυσίδες')}`,
  shopPieces: 'τεμ.',
  shopAdd: 'Στο καλάθι',
  shopCompare: 'Σύγκριση',
  shopLess: 'Ένα λιγότερο',
  shopMore: 'Ένα ακόμη',
  organicBadge: 'Βιολογικό',
  veganBadge: 'Vegan',
  badgeLegendTitle: 'Τι σημαίνουν τα σήματα',

  shopBasketBar: (count) => `${counted(count, 'προϊόν', 'προϊόντα')} στο καλάθι σου`,
  shopBasketEmptyBar: 'Άδειο καλάθι · Δες ένα τυπικό καλάθι',
};

/** The shop: browsing, search, filters and the choice of chains. */
export const shop = { en, el };
