import { build } from '@/platform/app/build';

const en = {
  pricesSource: (day: string) => `Sample prices, not real ones, dated ${day}`,
  shopLandingSource: 'sample prices, not real ones',
  shopNoLooseProduce:
    'Fresh fruit and vegetables sold loose are not here: the sample prices leave them out. You will find frozen, canned and juiced ones.',
  basketSource: (day: string) => `Sample prices, not real ones, ${day}`,
  householdMeatHint:
    'Meat here is chicken and cold cuts: fresh red meat is not among the sample prices. Without meat, more eggs and pulses.',
  householdPetsHint: 'Dry and wet food for grown animals, at sample prices. Cat litter is left out.',
  householdLeftOut:
    'Not included: fresh fruit and vegetables, fresh meat and bakery bread. The sample prices leave them out.',
  householdSource: (day: string) => `Sample prices, ${day}. They are made up, and no shop charges them.`,
};

const el: typeof en = {
  pricesSource: (day) => `Δοκιμαστικές τιμές, όχι πραγματικές, με ημερομηνία ${day}`,
  shopLandingSource: 'δοκιμαστικές τιμές, όχι πραγματικές',
  shopNoLooseProduce:
    'Τα χύμα φρέσκα φρούτα και λαχανικά δεν είναι εδώ: οι δοκιμαστικές τιμές δεν τα περιλαμβάνουν. Θα βρεις κατεψυγμένα, κονσέρβες και χυμούς.',
  basketSource: (day) => `Δοκιμαστικές τιμές, όχι πραγματικές, ${day}`,
  householdMeatHint:
    'Κρέας εδώ είναι το κοτόπουλο και τα αλλαντικά: φρέσκο κόκκινο κρέας δεν υπάρχει στις δοκιμαστικές τιμές. Χωρίς κρέας, περισσότερα αυγά και όσπρια.',
  householdPetsHint: 'Ξηρά και υγρή τροφή για ενήλικα ζώα, σε δοκιμαστικές τιμές. Η άμμος γάτας δεν υπολογίζεται.',
  householdLeftOut:
    'Δεν περιλαμβάνονται: φρέσκα φρούτα και λαχανικά, φρέσκο κρέας και ψωμί φούρνου. Λείπουν από τις δοκιμαστικές τιμές.',
  householdSource: (day) => `Δοκιμαστικές τιμές, ${day}. Είναι φανταστικές και δεν ισχύουν σε κανένα κατάστημα.`,
};

const enFrom = (source: string): typeof en => ({
  pricesSource: (day) => `As the chains listed them on ${day}. Source: ${source}`,
  shopLandingSource: `from ${source}`,
  shopNoLooseProduce: `Fresh fruit and vegetables sold loose are not here: the supermarkets do not report them to ${source}. You will find frozen, canned and juiced ones.`,
  basketSource: (day) => `Prices from ${source}, ${day}`,
  householdMeatHint: `Meat here is chicken and cold cuts: fresh red meat is not on ${source}. Without meat, more eggs and pulses.`,
  householdPetsHint: `Dry and wet food for grown animals. Cat litter is left out: few supermarkets list it on ${source}.`,
  householdLeftOut: `Not included: fresh fruit and vegetables, fresh meat and bakery bread. The supermarkets do not report them to ${source}.`,
  householdSource: (day) => `Prices as the chains report them to ${source}, ${day}. Prices in the shop may differ.`,
});

const elFrom = (source: string): typeof en => ({
  pricesSource: (day) => `Όπως τις δήλωσαν οι αλυσίδες στις ${day}. Πηγή: ${source}`,
  shopLandingSource: `από το ${source}`,
  shopNoLooseProduce: `Τα χύμα φρέσκα φρούτα και λαχανικά δεν είναι εδώ: τα σούπερ μάρκετ δεν τα δηλώνουν στο ${source}. Θα βρεις κατεψυγμένα, κονσέρβες και χυμούς.`,
  basketSource: (day) => `Τιμές από το ${source}, ${day}`,
  householdMeatHint: `Κρέας εδώ είναι το κοτόπουλο και τα αλλαντικά: φρέσκο κόκκινο κρέας δεν υπάρχει στο ${source}. Χωρίς κρέας, περισσότερα αυγά και όσπρια.`,
  householdPetsHint: `Ξηρά και υγρή τροφή για ενήλικα ζώα. Η άμμος γάτας δεν υπολογίζεται: λίγα σούπερ μάρκετ τη δηλώνουν στο ${source}.`,
  householdLeftOut: `Δεν περιλαμβάνονται: φρέσκα φρούτα και λαχανικά, φρέσκο κρέας και ψωμί φούρνου. Τα σούπερ μάρκετ δεν τα δηλώνουν στο ${source}.`,
  householdSource: (day) =>
    `Τιμές όπως τις δηλώνουν οι αλυσίδες στο ${source}, ${day}. Στο κατάστημα μπορεί να διαφέρουν.`,
});

const { priceSource } = build;

/** Where the prices come from. A build that names no source shows the service's samples, and must say so. */
export const credits = priceSource ? { en: enFrom(priceSource), el: elFrom(priceSource) } : { en, el };
