/** Who gathered the prices, where the catalog says so. */
type Source = string | undefined;

/**
 * The Greek table is typed from this object, so a key or parameter added here has to be carried
 * over there before the code compiles.
 */
const en = {
  samplePrices: 'Sample prices, not real ones',
  sampleProducts: 'sample products, not real ones',
  // An undefined or empty source ends the sentence at the day. With `X` it goes on as `. Source:
  // X`.
  pricesSource: (day: string, source: Source) =>
    `As the chains listed them on ${day}${source ? `. Source: ${source}` : ''}`,
  // Takes a plain string, so the caller must already know that there is a source.
  shopLandingSource: (source: string) => `from ${source}`,
  shopNoLooseProduce:
    'Fresh fruit and vegetables sold loose are not here. You will find frozen, canned and juiced ones.',
  // The source changes the preposition as well: `Prices from X, 5 Dec` with one, `Prices of 5 Dec`
  // without.
  basketSource: (day: string, source: Source) => (source ? `Prices from ${source}, ${day}` : `Prices of ${day}`),
  householdMeatHint: 'Meat here is chicken and cold cuts, not fresh red meat. Without meat, more eggs and pulses.',
  householdPetsHint: 'Dry and wet food for grown animals. Cat litter is left out.',
  householdLeftOut: 'Not included: fresh fruit and vegetables, fresh meat and bakery bread.',
  // The day and the closing sentence stand outside the condition, because both forms need them.
  householdSource: (day: string, source: Source) =>
    `${source ? `Prices from ${source},` : 'Prices of'} ${day}. Prices in the shop may differ.`,
};

const el: typeof en = {
  samplePrices: 'Δοκιμαστικές τιμές, όχι πραγματικές',
  sampleProducts: 'δοκιμαστικά προϊόντα, όχι πραγματικά',
  pricesSource: (day, source) => `Όπως τις έδιναν οι αλυσίδες στις ${day}${source ? `. Πηγή: ${source}` : ''}`,
  shopLandingSource: (source) => `πηγή: ${source}`,
  shopNoLooseProduce: 'Εδώ δεν υπάρχουν χύμα φρέσκα φρούτα και λαχανικά. Θα βρεις κατεψυγμένα, κονσέρβες και χυμούς.',
  // Greek keeps the day first and appends the source, so only the tail depends on it.
  basketSource: (day, source) => `Τιμές στις ${day}${source ? `. Πηγή: ${source}` : ''}`,
  householdMeatHint:
    'Κρέας εδώ είναι το κοτόπουλο και τα αλλαντικά, όχι το φρέσκο κόκκινο κρέας. Χωρίς κρέας, μπαίνουν περισσότερα αυγά και όσπρια.',
  householdPetsHint: 'Ξηρά και υγρή τροφή για ενήλικα ζώα. Η άμμος γάτας δεν υπολογίζεται.',
  householdLeftOut: 'Δεν περιλαμβάνονται: φρέσκα φρούτα και λαχανικά, φρέσκο κρέας και ψωμί φούρνου.',
  householdSource: (day, source) =>
    `Τιμές στις ${day}${source ? `. Πηγή: ${source}` : ''}. Στο κατάστημα μπορεί να διαφέρουν.`,
};

/** Where the prices come from. */
export const credits = { en, el };
