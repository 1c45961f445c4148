/**
 * Words the search for a food, from the placeholder through the online lookup to the messages for
 * no result or a failed log. The credit line names Open Food Facts and its licence, the ODbL,
 * which asks for attribution, so it has to stay wherever that data is shown.
 */
const en = {
  addFood: 'Add food',

  search: 'Search',
  searchFoodsPlaceholder: 'Search — Vitaline, ΦΑΓΕ, ψωμί, Lidl…',
  recentFoods: 'Recent',
  lookingUpOff: 'No local match — looking up Open Food Facts…',
  offNoResults: 'Open Food Facts had nothing for that. Try a brand or a shorter name.',
  offCredit: 'Product data: Open Food Facts (ODbL)',
  noFoodMatches: 'No matches. Try a Greek dish name or a supermarket brand.',
  sampleProduct: 'Sample, not a real product',
  addFoodQuick: (name: string) => `Add ${name}`,
  couldNotLogFood: 'Could not log that food. Try again.',
};

/**
 * The search placeholder keeps the same Greek and Latin examples in both languages.
 */
const el: typeof en = {
  addFood: 'Προσθήκη τροφής',

  search: 'Αναζήτηση',
  searchFoodsPlaceholder: 'Αναζήτηση — Vitaline, ΦΑΓΕ, ψωμί, Lidl…',
  recentFoods: 'Πρόσφατα',
  lookingUpOff: 'Δεν υπάρχει στη συσκευή — ψάχνω στο Open Food Facts…',
  offNoResults: 'Το Open Food Facts δεν έχει κάτι σχετικό. Δοκίμασε μια μάρκα ή πιο σύντομο όνομα.',
  offCredit: 'Στοιχεία προϊόντων: Open Food Facts (ODbL)',
  noFoodMatches: 'Δεν βρέθηκε κάτι. Δοκίμασε το όνομα ενός ελληνικού φαγητού ή μια μάρκα του σούπερ μάρκετ.',
  sampleProduct: 'Δείγμα, όχι πραγματικό προϊόν',
  // A food name after a colon stays in its dictionary form; set inside a sentence, it would need
  // the accusative.
  addFoodQuick: (name) => `Προσθήκη: ${name}`,
  couldNotLogFood: 'Η τροφή δεν καταγράφηκε. Δοκίμασε ξανά.',
};

/** The add-food screen. */
export const addFood = { en, el };
