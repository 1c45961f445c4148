import { counted, plural } from '../../grammar';

const en = {
  basketEmptyShort: 'Empty',
  basketClear: 'Empty the basket',
  basketCloseShort: 'Close',
  basketClose: 'Close this basket; it stays saved',

  basketAll: (count: number) => plural(count, 'Has it', `Has all ${count}`),
  basketLacking: (count: number) => `${counted(count, 'lacks', 'lack')} some products`,
  basketSimilarCount: (count: number) => `with ${counted(count, 'similar product', 'similar products')}`,
  basketRefused: (count: number) => `${count} similar turned down`,
  basketAbout: (money: string) => `≈ ${money}`,
  basketLineDearer: (extra: string, chain: string, price: string) => `+${extra} — ${price} (${chain})`,
  closeness: {
    veryClose: 'Very close',
    close: 'Close',
    loose: 'Less close',
  },

  answerSimilarCount: (count: number) =>
    counted(count, 'similar product in place of one it lacks', 'similar products in place of ones it lacks'),
  compareVsBest: (money: string) => `+${money}`,
  compareSwaps: (count: number) => `What changes: ${counted(count, 'product', 'products')}`,
  compareSameCheaper: (count: number, money: string, chain: string) =>
    `The other ${plural(count, 'product is', `${count} products, the same, are`)} ${money} cheaper at ${chain}`,
  compareSameDearer: (count: number, money: string, chain: string) =>
    `The other ${plural(count, 'product is', `${count} products, the same, are`)} ${money} dearer at ${chain}`,
  compareSameEqual: (count: number, chain: string) =>
    `The other ${plural(count, 'product costs', `${count} products cost`)} the same at ${chain}`,

  basketsCount: (count: number) => counted(count, 'product', 'products'),
  basketsFrom: (money: string, chain: string) => `${money} at ${chain}`,
};

const el: typeof en = {
  basketEmptyShort: 'Άδειασμα',
  basketClear: 'Άδειασε το καλάθι',
  basketCloseShort: 'Κλείσιμο',
  basketClose: 'Κλείσε αυτό το καλάθι· μένει αποθηκευμένο',

  basketAll: (count) => plural(count, 'Το έχει', `Έχει και τα ${count}`),
  basketLacking: (count) => `${counted(count, 'δεν έχει', 'δεν έχουν')} όλα τα προϊόντα`,
  basketSimilarCount: (count) => `με ${counted(count, 'παρόμοιο προϊόν', 'παρόμοια προϊόντα')}`,
  basketRefused: (count) => `Απέρριψες ${counted(count, 'παρόμοιο', 'παρόμοια')}`,
  basketAbout: (money) => `≈ ${money}`,
  basketLineDearer: (extra, chain, price) => `+${extra} — ${price} (${chain})`,
  closeness: {
    veryClose: 'Πολύ κοντινό',
    close: 'Κοντινό',
    loose: 'Λιγότερο κοντινό',
  },

  answerSimilarCount: (count) =>
    counted(count, 'παρόμοιο προϊόν στη θέση ενός που λείπει', 'παρόμοια προϊόντα στη θέση όσων λείπουν'),
  compareVsBest: (money) => `+${money}`,
  compareSwaps: (count) => `Τι αλλάζει: ${counted(count, 'προϊόν', 'προϊόντα')}`,
  compareSameCheaper: (count, money, chain) =>
    plural(
      count,
      `Το άλλο προϊόν είναι ${money} φθηνότερο στο ${chain}`,
      `Τα άλλα ${count} προϊόντα, ίδια, βγαίνουν ${money} φθηνότερα στο ${chain}`,
    ),
  compareSameDearer: (count, money, chain) =>
    plural(
      count,
      `Το άλλο προϊόν είναι ${money} ακριβότερο στο ${chain}`,
      `Τα άλλα ${count} προϊόντα, ίδια, βγαίνουν ${money} ακριβότερα στο ${chain}`,
    ),
  compareSameEqual: (count, chain) =>
    `${plural(count, 'Το άλλο προϊόν κοστίζει', `Τα άλλα ${count} προϊόντα κοστίζουν`)} το ίδιο στο ${chain}`,

  basketsCount: (count) => counted(count, 'προϊόν', 'προϊόντα'),
  basketsFrom: (money, chain) => `${money} · ${chain}`,
};

/** The basket, its comparison across chains and the saved baskets. */
export const basket = { en, el };
