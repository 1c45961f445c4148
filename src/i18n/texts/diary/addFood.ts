const en = {
  addFood: 'Add food',

  searchFoodsPlaceholder: 'Search — Vitaline, ΦΑΓΕ, ψωμί, Lidl…',
};

const el: typeof en = {
  addFood: 'Προσθήκη τροφής',

  searchFoodsPlaceholder: 'Αναζήτηση — Vitaline, ΦΑΓΕ, ψωμί, Lidl…',
};

/** The add-food screen. */
export const addFood = { en, el };
