/**
 * Words a single product's screen in English and Greek: the amounts its values refer to, its
 * barcode, the search for its label and the ways to a chain. The English object sets the keys and
 * parameters, and the Greek one is typed from it.
 */
const en = {
  productPer100: 'per 100 g',
  productPer100ml: 'per 100 ml',
  productBarcode: (barcode: string) => `Barcode ${barcode}`,

  typicalValuesNotFound: 'No label found for this pack yet: these are typical values for this kind of product.',
  labelLooking: 'Finding this pack’s real label…',
  labelNoBetter: 'Nothing different found; the values stay.',
  labelThanks: 'Thanks.',

  pricesAtChain: (chain: string) => `See it at ${chain}`,
  pricesSearchAtChain: (chain: string) => `Search ${chain} for it`,
};

const el: typeof en = {
  productPer100: 'ανά 100 g',
  productPer100ml: 'ανά 100 ml',
  productBarcode: (barcode) => `Barcode ${barcode}`,

  typicalValuesNotFound: 'Δεν βρέθηκε ακόμη η ετικέτα αυτής της συσκευασίας· οι τιμές είναι τυπικές για αυτό το είδος.',
  labelLooking: 'Βρίσκω την πραγματική ετικέτα…',
  labelNoBetter: 'Δεν βρέθηκε κάτι διαφορετικό· οι τιμές μένουν.',
  labelThanks: 'Ευχαριστούμε.',

  // The chain name follows a fixed `στο`, whatever gender the name itself has.
  pricesAtChain: (chain) => `Δες το στο ${chain}`,
  pricesSearchAtChain: (chain) => `Αναζήτηση στο ${chain}`,
};

/** The product screen, its prices and their history. */
export const product = { en, el };
