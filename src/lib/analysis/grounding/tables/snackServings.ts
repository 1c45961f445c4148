/** Only the word that says what a food is counts, which comes last in English and first in Greek. Without accents. */
export const SNACK_SERVINGS = [
  { grams: 30, en: /\b(halvas?|loukoumia?|pasteli|mandolato)$/, el: /^(χαλβας?|λουκουμια?|παστελι|μαντολατο)( |$)/ },
  { grams: 20, en: /\b(spread|tahini|praline|peanut butter|nutella|merenda)$/, el: /^(ταχινι|πραλινα|φυστικοβουτυρο)( |$)/ },
  { grams: 40, en: /\b(cereals?|granola|muesli|corn ?flakes)$/, el: /^(δημητριακα|μουσλι)( |$)/ },
  { grams: 30, en: /\b(chips|crisps)$/, el: /^πατατακια( |$)/ },
  { grams: 25, en: /\b(biscuit|cookie|cracker|breadstick|rusk)s?$/, el: /^(μπισκοτ[οα]|κρακερς?|κριτσινια?|παξιμαδια?|φρυγανι(α|ες))( |$)/ },
  { grams: 25, en: /\b(wafers?|chocolate( bar)?|candy|nuts)$/, el: /^(γκοφρετ(α|ες)|σοκολατα|καραμελες|ξηροι καρποι)( |$)/ },
];
