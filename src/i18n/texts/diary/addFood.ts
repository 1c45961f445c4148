const en = {
  addFood: 'Add food',

  search: 'Search',
  searchFoodsPlaceholder: 'Search — Vitaline, ΦΑΓΕ, ψωμί, Lidl…',
  recentFoods: 'Recent',
  noFoodMatches: 'No matches. Try a Greek dish name or a supermarket brand.',
  addFoodQuick: (name: string) => `Add ${name}`,
};

const el: typeof en = {
  addFood: 'Προσθήκη τροφής',

  search: 'Αναζήτηση',
  searchFoodsPlaceholder: 'Αναζήτηση — Vitaline, ΦΑΓΕ, ψωμί, Lidl…',
  recentFoods: 'Πρόσφατα',
  noFoodMatches: 'Δεν βρέθηκε κάτι. Δοκίμασε το όνομα ενός ελληνικού φαγητού ή μια μάρκα του σούπερ μάρκετ.',
  addFoodQuick: (name) => `Προσθήκη: ${name}`,
};

/** The add-food screen. */
export const addFood = { en, el };
