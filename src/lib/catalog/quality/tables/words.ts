/** Comma-separated stems, by where they may stand. A stem may be a small pattern of its own. */
interface Stems {
  /**
   * Matches inside a word too: "cake" is found in "pancake". A stem that would catch too much
   * needs a lookahead, as `ne[ck]tar(?!in)` has to leave out nectarines.
   */
  anywhere?: string;
  /**
   * Has to begin a word but may end in any way: "oat" finds "oats" and "oatmeal" but not "goat".
   */
  start?: string;
  /**
   * Has to be the full word or phrase, for short words that begin others: "ham" doesn't match
   * "hamburger", nor "gin" "ginger". A phrase may have a gap, so "in extra virgin olive oil" still
   * fits the pattern for canned food.
   */
  whole?: string;
}

// `\b` knows no Greek letters, so a word is bounded by spaces.
function pattern({ anywhere, start, whole }: Stems): RegExp {
  // Only a comma followed by a space separates stems, so the comma in `{0,3}` survives; a space
  // after it would break that stem in two. Stems go into the pattern unescaped. The group around
  // them makes a prefix apply to each one: "oat, rye" becomes `(?:oat|rye)`, and without the
  // brackets "rye" would match anywhere.
  const anyOf = (stems: string) => `(?:${stems.replaceAll(', ', '|')})`;
  // A space or the edge of the text stands in for the word boundary. This relies on folded text,
  // where punctuation is gone and words are one space apart. A list that wasn't given leaves
  // `undefined` in its place.
  const forms = [anywhere && anyOf(anywhere), start && `(?:^| )${anyOf(start)}`, whole && `(?:^| )${anyOf(whole)}(?: |$)`];
  // The gaps have to go before joining: `join` writes `undefined` as nothing, and an empty
  // alternative matches every text. For the same reason at least one list must be given. There is
  // no `g` flag, so `test` keeps no position between calls and the patterns can be shared.
  return new RegExp(forms.filter(Boolean).join('|'));
}

/** What a food's names can tell. The patterns read folded text, in which "0,0%" is "0p0pct". */
export const WORDS = {
  tomato: pattern({ anywhere: 'ντοματ, τοματ, tomat, passata, πασσατ, πασατ, πελτε, pelati, polpa' }),
  flavoured: pattern({
    anywhere:
      'γευση, flavor, flavour, αρωμα, aroma, μαρμελαδ, jam, κομποστ, σιροπ, syrup, ζελε, jelly, ζαχαρωτ, καραμελ, candy, gummy, μπαρα, protein, πρωτεινη, κεικ, cake, μπισκοτ, biscuit, cookie, κρακερ, cracker, galett, corncake, chips, τυρι, cheese, philadelphia, γλυκο κουταλιου',
    whole: 'bar, bars',
  }),
  juice: pattern({ anywhere: 'νεκταρ(?!ιν), ne[ck]tar(?!in)', start: 'χυμο, juice, succo', whole: 'saft' }),
  driedFruit: pattern({ anywhere: 'σταφιδ, αποξηραμ, raisin, χουρμα, δαμασκην, prune', start: 'dried, dates' }),
  evaporatedMilk: pattern({ anywhere: 'εβαπορε, evaporated, συμπυκνωμ' }),
  sugarFree: pattern({ whole: 'zero, stevia', anywhere: 'χωρισ ζαχαρ, χωρισ προσθετη ζαχαρ, sugar free, no added sugar' }),
  alcoholicDrink: pattern({
    whole:
      'μπυρα, μπιρα, beer, bier, birra, cerveza, lager, pils, pilsner, ale, ipa, stout, weiss, κρασι, οινοσ, wine, vino, vin, ρετσινα, retsina, ουζο, ouzo, τσιπουρο, tsipouro, ρακη, ρακι, raki, ουισκι, whisky, whiskey, vodka, βοτκα, gin, τζιν, rum, ρουμι, λικερ, liqueur, brandy, κονιακ, cognac, tequila, τεκιλα',
  }),
  alcoholFree: pattern({ anywhere: 'χωρισ αλκοολ, alcohol free, non alcoholic, alkoholfrei, sin alcohol, analcolic, 0p0pct, 0p0 pct, ξιδ, vinegar, aceto, σαλτσ, sauce, μαγειρικ, cooking, κρασατ', start: '0pct, 0 pct' }),
  notAnOil: pattern({ anywhere: 'μαγιονεζ, mayonnaise, κοτοπουλ, chicken, τονο, tuna, σαρδελ' }),
  oliveOil: pattern({ anywhere: 'ελαιολαδ, olive oil, huile d ?olive, olio evo, aceite de oliva, azeite, olivenol, oliwa z oliwek, olio (extra )?(vergine )?d ?oliva' }),
  icedTea: pattern({ anywhere: 'ice tea, icetea, παγωμεν' }),
  pureJuice: pattern({ anywhere: '100pct, 100 pct, φυσικοσ χυμ, fresh squeezed, freshly squeezed, φρεσκοστυμ, not from concentrate' }),
  potato: pattern({ start: 'πατατ(?!ακ), potato, fries' }),
  sweetPotato: pattern({ anywhere: 'γλυκοπατατ, sweet potato' }),
  tomatoProduct: pattern({ anywhere: 'πασσατ, πασατ, passata, polpa, pelati, πολτ, πελτε, τριμμεν, ψιλοκομμεν, αποφλοιωμ, περαστ, τριφτη, συμπυκνωμ, chopped, grated, peeled, paste, puree, concentrat' }),
  madeSauce: pattern({ anywhere: 'κετσαπ, ketchup, σαλτσα, sauce, μπολονεζ, bolognese, ναπολιτεν, napolet, arrabbiata, pesto, βασιλικ, basil, μανιταρ, τυρ, cheese' }),
  nutButter: pattern({ anywhere: 'ταχιν, tahini, φυστικοβουτυρ, peanut butter, almond butter' }),
  processedMeat: pattern({ anywhere: 'λουκανικ, sausage, μπεικον, bacon, σαλαμ, salami, ζαμπον, παριζ, μορταδ, καπνιστ, smoked, σουτζουκ, παστουρμ, frankfurt, hot dog, hotdog, γαλοπουλα φετ, turkey slices', whole: 'ham' }),
  wholeGrain: pattern({ anywhere: 'ολικησ, whole grain, wholegrain, whole wheat, wholewheat, wholemeal, integrale, βρωμ, καστανο ρυζ, brown rice, κινοα, quinoa, πλιγουρ, bulgur, σικαλ, ζεα, spelt', start: 'oat, rye' }),
  dessertYogurt: pattern({ anywhere: 'επιδορπι, dessert, with honey, with fruit, με (μελι|φρουτ|φραουλ|μπανανα|βανιλια|σοκολατ)' }),
  plainYogurt: pattern({ anywhere: 'στραγγιστ, strained, plain, σκετο, φυσικο, total, παραδοσιακ, κατσικισ, προβει, αγελαδιν, kefir, κεφιρ', start: '\\d+(p\\d+)? ?pct' }),
  canned: pattern({ anywhere: 'κονσερβ, canned', whole: '(in|σε) ([a-zα-ω]+ ){0,3}(oil|ελαιολαδο|λαδι|ηλιελαιο|ελαιο|brine|αλμη|water|νερο|tomato sauce|σαλτσα)' }),
  fried: pattern({ start: 'τηγανητ, τηγανισμεν, προτηγανισμ, παναρισμ, κροκετ, ψαροκροκετ, κοτομπουκι, σνιτσελ, ναγκετσ, fried, deep fried, breaded, nugget, croquet, schnitzel, tempura, cordon bleu', whole: 'πανε' }),
  soy: pattern({ start: 'σογι, soy, tofu, τοφου, tempeh, edamame' }),
};
