/**
 * Words the meal ideas and the running sums shown with them. Some functions take numbers and round
 * them here, while others take strings that the caller has already formatted. No text checks
 * whether the user is under or over target, so the caller must choose between the 'left' and
 * 'over' versions. Greek repeats the rounding, since each language builds its own sentences.
 */
const en = {
  ideasTitle: 'Ideas',
  // Strings go in untouched, so rounding and digit grouping must be done before the call.
  ideasLeft: (kcal: string, protein: string) => `Left for today: ${kcal} kcal and ${protein} g of protein.`,
  // Takes the excess as a positive number: 120.4 gives '120 kcal over today’s target.' A negative
  // value would keep its minus sign.
  overBudget: (kcal: number) => `${Math.round(kcal)} kcal over today’s target.`,

  ideasNoRecipe: 'Without a recipe',
  ideasNoRecipeHint: 'Foods you already eat, weighed to fit what is left of today.',
  historyLoadError: 'Couldn’t load food history.',
  addMetricsForFilter:
    'Add current weight, height, and birth year for a remaining-macro filter. Ideas still use your history.',
  combosNone: 'Nothing in the catalog fits what is left of today. A light protein snack is the safe call.',
  ideaOpen: 'See this idea',
  ideaTotal: (kcal: string, protein: string) => `${kcal} kcal · ${protein} g protein`,

  ideaTitle: 'Meal idea',
  ideaNote: 'Nothing is logged until you say you ate it. Change the amounts or drop a food first if you like.',
  ideaLess: (name: string) => `Less ${name}`,
  ideaMore: (name: string) => `More ${name}`,
  ideaRemove: (name: string) => `Remove ${name}`,
  // Both amounts are what remains after the idea: 312.6 and 18.4 read as 313 kcal and 18 g. A
  // negative remainder is not caught here; ideaAfterOver words that case for calories.
  ideaAfter: (kcal: number, protein: number) =>
    `After this, ${Math.round(kcal)} kcal and ${Math.round(protein)} g protein are left for today.`,
  ideaAfterOver: (kcal: number) => `This would put today ${Math.round(kcal)} kcal over target.`,
  ideaAte: 'I ate this',
  ideaLogFailed: 'Could not log that meal. Try again.',
  ideaBack: 'Back to ideas',
  ideaMissing: 'This idea is no longer open. Pick one from the list again.',
};

const el: typeof en = {
  ideasTitle: 'Ιδέες',
  ideasLeft: (kcal, protein) => `Για σήμερα μένουν ${kcal} kcal και ${protein} g πρωτεΐνη.`,
  overBudget: (kcal) => `${Math.round(kcal)} kcal πάνω από τον σημερινό στόχο.`,

  ideasNoRecipe: 'Χωρίς συνταγή',
  ideasNoRecipeHint: 'Τροφές που ήδη τρως, σε ποσότητες που χωράνε σε ό,τι μένει για σήμερα.',
  historyLoadError: 'Το ιστορικό των γευμάτων δεν φορτώθηκε.',
  addMetricsForFilter:
    'Πρόσθεσε τωρινό βάρος, ύψος και έτος γέννησης, για να βλέπεις τι χωράει στη μέρα σου. Ως τότε, οι ιδέες βασίζονται στο ιστορικό σου.',
  combosNone:
    'Τίποτα από τον κατάλογο δεν χωράει σε ό,τι μένει για σήμερα. Ένα ελαφρύ σνακ με πρωτεΐνη είναι η σίγουρη λύση.',
  ideaOpen: 'Δες αυτή την ιδέα',
  ideaTotal: (kcal, protein) => `${kcal} kcal · ${protein} g πρωτεΐνη`,

  ideaTitle: 'Ιδέα για γεύμα',
  ideaNote: 'Τίποτα δεν καταγράφεται μέχρι να πεις ότι το έφαγες. Αν θέλεις, άλλαξε πρώτα τις ποσότητες ή βγάλε κάτι.',
  // The colon lets the food name stand as given, with no need to change its Greek case ending.
  ideaLess: (name) => `Λιγότερο: ${name}`,
  ideaMore: (name) => `Περισσότερο: ${name}`,
  ideaRemove: (name) => `Αφαίρεση: ${name}`,
  ideaAfter: (kcal, protein) =>
    `Μετά από αυτό, μένουν για σήμερα ${Math.round(kcal)} kcal και ${Math.round(protein)} g πρωτεΐνη.`,
  ideaAfterOver: (kcal) => `Με αυτό θα ξεπεράσεις τον σημερινό στόχο κατά ${Math.round(kcal)} kcal.`,
  ideaAte: 'Το έφαγα',
  ideaLogFailed: 'Το γεύμα δεν καταγράφηκε. Δοκίμασε ξανά.',
  ideaBack: 'Πίσω στις ιδέες',
  ideaMissing: 'Αυτή η ιδέα δεν είναι πια ανοιχτή. Διάλεξε ξανά μία από τη λίστα.',
};

/** Meal ideas. */
export const ideas = { en, el };
