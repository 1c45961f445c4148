/** Tested on a name as it was written, accents and all. The first row that fits gives the serving. */
export const SNACK_SERVINGS = [
  { grams: 30, words: /halva|χαλβ|loukoum|λουκο[υύ]μ|pasteli|παστ[εέ]λ|mandolato|μαντολ[αά]τ/i },
  { grams: 20, words: /spread|tahini|ταχ[ιί]ν|praline|πραλ[ιί]ν|peanut butter|φυστικοβο[υύ]τ|nutella|merenda/i },
  { grams: 40, words: /cereal|δημητριακ|granola|muesli|μ(?:ο[υύ]?|ύ)σλι|corn ?flakes/i },
  { grams: 30, words: /chips|crisps|πατατ[αά]κ/i },
  { grams: 25, words: /biscuit|cookie|μπισκ|cracker|κρ[αά]κερ|κριτσ[ιί]ν|breadstick|rusk|παξιμ|φρυγαν/i },
  { grams: 25, words: /wafer|γκοφρ[εέ]τ|chocolate|σοκολ[αά]τ|candy|καραμ[εέ]λ|nuts|ξηρο[ιί] καρπο/i },
];
