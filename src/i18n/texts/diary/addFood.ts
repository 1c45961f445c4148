const en = {
  addFood: 'Add food',
};

const el: typeof en = {
  addFood: 'Προσθήκη τροφής',
};

/** The add-food screen. */
export const addFood = { en, el };
