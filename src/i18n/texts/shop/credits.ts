/** The address that the prices come from. Without one they are the service's samples, and every credit must say so. */
type Source = string | undefined;

const LOOSE_EN = 'Fresh fruit and vegetables sold loose are not here';
const LOOSE_EL = 'Εδώ δεν υπάρχουν χύμα φρέσκα φρούτα και λαχανικά';
const LEFT_OUT_EN = 'Not included: fresh fruit and vegetables, fresh meat and bakery bread.';
const LEFT_OUT_EL = 'Δεν περιλαμβάνονται: φρέσκα φρούτα και λαχανικά, φρέσκο κρέας και ψωμί φούρνου.';

const en = {
  pricesSource: (day: string, source: Source) =>
    source ? `As the chains listed them on ${day}. Source: ${source}` : `Sample prices, not real ones, dated ${day}`,
  shopLandingSource: (source: Source) => (source ? `from ${source}` : 'sample prices, not real ones'),
  shopNoLooseProduce: (source: Source) => {
    const why = source ? `the supermarkets do not report them to ${source}` : 'the sample prices leave them out';
    return `${LOOSE_EN}: ${why}. You will find frozen, canned and juiced ones.`;
  },
  basketSource: (day: string, source: Source) =>
    source ? `Prices from ${source}, ${day}` : `Sample prices, not real ones, ${day}`,
  householdMeatHint: (source: Source) => {
    const where = source ? `on ${source}` : 'among the sample prices';
    return `Meat here is chicken and cold cuts: fresh red meat is not ${where}. Without meat, more eggs and pulses.`;
  },
  householdPetsHint: (source: Source) =>
    source
      ? `Dry and wet food for grown animals. Cat litter is left out: few supermarkets list it on ${source}.`
      : 'Dry and wet food for grown animals, at sample prices. Cat litter is left out.',
  householdLeftOut: (source: Source) =>
    source
      ? `${LEFT_OUT_EN} The supermarkets do not report them to ${source}.`
      : `${LEFT_OUT_EN} The sample prices leave them out.`,
  householdSource: (day: string, source: Source) =>
    source
      ? `Prices as the chains report them to ${source}, ${day}. Prices in the shop may differ.`
      : `Sample prices, ${day}. They are made up, and no shop charges them.`,
};

const el: typeof en = {
  pricesSource: (day, source) =>
    source
      ? `Όπως τις δήλωσαν οι αλυσίδες στις ${day}. Πηγή: ${source}`
      : `Δοκιμαστικές τιμές, όχι πραγματικές, με ημερομηνία ${day}`,
  shopLandingSource: (source) => (source ? `από το ${source}` : 'δοκιμαστικές τιμές, όχι πραγματικές'),
  shopNoLooseProduce: (source) => {
    const why = source ? `τα σούπερ μάρκετ δεν τα δηλώνουν στο ${source}` : 'λείπουν από τις δοκιμαστικές τιμές';
    return `${LOOSE_EL}: ${why}. Θα βρεις κατεψυγμένα, κονσέρβες και χυμούς.`;
  },
  basketSource: (day, source) =>
    source ? `Τιμές από το ${source}, ${day}` : `Δοκιμαστικές τιμές, όχι πραγματικές, ${day}`,
  householdMeatHint: (source) => {
    const where = source ? `στο ${source}` : 'στις δοκιμαστικές τιμές';
    return `Κρέας εδώ είναι το κοτόπουλο και τα αλλαντικά: φρέσκο κόκκινο κρέας δεν υπάρχει ${where}. Χωρίς κρέας, μπαίνουν περισσότερα αυγά και όσπρια.`;
  },
  householdPetsHint: (source) =>
    source
      ? `Ξηρά και υγρή τροφή για ενήλικα ζώα. Η άμμος γάτας δεν υπολογίζεται: λίγα σούπερ μάρκετ τη δηλώνουν στο ${source}.`
      : 'Ξηρά και υγρή τροφή για ενήλικα ζώα, σε δοκιμαστικές τιμές. Η άμμος γάτας δεν υπολογίζεται.',
  householdLeftOut: (source) =>
    source
      ? `${LEFT_OUT_EL} Τα σούπερ μάρκετ δεν τα δηλώνουν στο ${source}.`
      : `${LEFT_OUT_EL} Λείπουν από τις δοκιμαστικές τιμές.`,
  householdSource: (day, source) =>
    source
      ? `Τιμές όπως τις δηλώνουν οι αλυσίδες στο ${source}, ${day}. Στο κατάστημα μπορεί να διαφέρουν.`
      : `Δοκιμαστικές τιμές, ${day}. Είναι πλασματικές και δεν ισχύουν σε κανένα κατάστημα.`,
};

/** Where the prices come from. */
export const credits = { en, el };
