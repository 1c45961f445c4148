/**
 * Gives the crêpe builder its title, the names of its sweet and savory groups, and its two closing
 * actions, logging the crêpe by itself or adding it to a meal. The entries are fixed strings that
 * take no values.
 */
const en = {
  crepeTitle: 'Crêpe',
  crepeSubtitle: 'Pick fillings. The logged meal is the crêpe plus what you add.',
  crepeOnePiece: 'One crêpe.',
  crepeSweet: 'Sweet',
  crepeSavory: 'Savory',
  crepePickFillings: 'A plain crêpe is fine — tap fillings if you want them. Macros scale with what you pick.',
  crepeLog: 'Log this crêpe',
  crepeAddToMeal: 'Add crêpe to this meal',
};

/**
 * "Γλυκιά" and "Αλμυρή" are feminine to agree with "κρέπα", so they would not suit a masculine or
 * neuter food.
 */
const el: typeof en = {
  crepeTitle: 'Κρέπα',
  crepeSubtitle: 'Διάλεξε γέμιση. Καταγράφεται η κρέπα μαζί με ό,τι προσθέσεις.',
  crepeOnePiece: 'Μία κρέπα.',
  crepeSweet: 'Γλυκιά',
  crepeSavory: 'Αλμυρή',
  crepePickFillings: 'Γίνεται και σκέτη — πάτα όσα υλικά θέλεις. Οι θερμίδες αλλάζουν με ό,τι διαλέγεις.',
  crepeLog: 'Κατάγραψε την κρέπα',
  crepeAddToMeal: 'Βάλε την κρέπα στο γεύμα',
};

/** The crêpe builder. */
export const crepe = { en, el };
