/**
 * How much of a food, said before its name and folded: the "2 glasses of" in "2 glasses of milk", or «100 γρ».
 * Before anything but bread, «φέτα» may be the cheese.
 */
export const LEADING_MEASURE =
  /^(?:\d+ ?|(?:a|one|two|ενα|μια|δυο) )?(?:gr?|grams|ml|cups?|glass(?:es)?|bowls?|spoons?|tbsp|tsp|slices?|pieces?|(?:can|tin|jar|bag|pack|box|bottle)(?:e?s)?(?= of )|γρ|γραμμαρια|ποτηρια?|φλιτζανια?|κουπ(?:α|εσ)|μπολ|κουταλι(?:α|εσ)|κουταλακια?|κομματια?|χουφτ(?:α|εσ)|φετ(?:α|εσ)(?= ψωμ)) (?:of )?/;
