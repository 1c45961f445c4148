/**
 * Provides the wording of the Progress screen: its body and food views, the names of the measures,
 * the chart's description and the texts for periods without data. The rangeName and changeIn
 * groups share the keys goal, month, quarter, year and all, so one range key finds both the name
 * of a choice and the phrase for a change over it: quarter gives "3 months" and "in 3 months". A
 * new range therefore needs four entries, two in each language. The compiler holds el to en, but
 * it does not tie the two groups to each other.
 */
const en = {
  progressTitle: 'Progress',
  viewBody: 'Body',
  progressFoodTitle: 'Food',

  pickMetric: 'Measure',
  pickRange: 'Span',
  pickPeriod: 'Period',
  statDailyAverage: 'A day, on average',
  planGoalMark: 'Goal',
  // The measure opens the sentence, so a capitalised label such as "Weight" fits. No unit is
  // added, so it has to be part of the two values: '82 kg' and '79 kg' read "Weight over the
  // period, from 82 kg to 79 kg."
  bodyChartDescribe: (measure: string, from: string, to: string) =>
    `${measure} over the period, from ${from} to ${to}.`,

  progressCalories: 'Calories',
  periodThisWeek: 'This week',
  progressFoodEmptyTitle: 'No meals in this period',
  progressFoodEmpty: 'Log a meal to see calories and macros by day.',
  // Both amounts arrive as text, already rounded and grouped for the language, for example '2,100'
  // here and '2.100' in Greek. The units are part of the sentence and must not be passed in.
  foodDaily: (kcal: string, protein: string) => `Every day: ${kcal} kcal and ${protein} g of protein.`,

  bodyMetricWeight: 'Weight',
  bodyMetricFat: 'Body fat',
  bodyMetricSteps: 'Steps',
  bodyMetricWalk: 'Walking',
  bodyMetricActive: 'Active energy',
  bodyOneWeighIn: 'Weigh in a few times over a week or two and your chart and pace show here.',
  bodyRangeEmpty: 'Nothing in this period.',
  writeWeightToday: 'Write down today’s weight',
  writeWeight: 'Write down your weight',
  startTitle: 'Your journey starts from a weight',
  startBody: 'Write down your weight, and the journey starts from there.',
  startBodyHealth:
    'One tap brings in your weight, steps and walking, all the way back. Or write your weight down by hand.',

  kcalPerDay: 'kcal/day',
  rangeName: {
    goal: 'Whole journey',
    month: '1 month',
    quarter: '3 months',
    year: '1 year',
    all: 'All',
  },
  changeIn: {
    goal: 'since the start',
    month: 'in 1 month',
    quarter: 'in 3 months',
    year: 'in 1 year',
    all: 'overall',
  },
};

/**
 * The check against en reaches into the nested groups as well, so a range left out of rangeName or
 * changeIn fails to compile instead of showing as undefined.
 */
const el: typeof en = {
  progressTitle: 'Πορεία',
  viewBody: 'Σώμα',
  progressFoodTitle: 'Φαγητό',

  pickMetric: 'Μέτρηση',
  pickRange: 'Διάστημα',
  pickPeriod: 'Περίοδος',
  statDailyAverage: 'Τη μέρα, κατά μέσο όρο',
  planGoalMark: 'Στόχος',
  // The measure stands first without an article, so names of any gender fit unchanged.
  bodyChartDescribe: (measure, from, to) => `${measure} σε αυτή την περίοδο, από ${from} έως ${to}.`,

  progressCalories: 'Θερμίδες',
  periodThisWeek: 'Αυτή η εβδομάδα',
  progressFoodEmptyTitle: 'Κανένα γεύμα σε αυτή την περίοδο',
  progressFoodEmpty: 'Κατάγραψε ένα γεύμα για να δεις θερμίδες και μακροθρεπτικά ανά μέρα.',
  foodDaily: (kcal, protein) => `Κάθε μέρα: ${kcal} kcal και ${protein} g πρωτεΐνη.`,

  bodyMetricWeight: 'Βάρος',
  bodyMetricFat: 'Σωματικό λίπος',
  bodyMetricSteps: 'Βήματα',
  bodyMetricWalk: 'Περπάτημα',
  bodyMetricActive: 'Ενέργεια κίνησης',
  bodyOneWeighIn: 'Ζυγίσου μερικές φορές μέσα σε μία ή δύο εβδομάδες και θα δεις εδώ το γράφημα και τον ρυθμό σου.',
  bodyRangeEmpty: 'Τίποτα σε αυτή την περίοδο.',
  writeWeightToday: 'Γράψε το σημερινό βάρος',
  writeWeight: 'Γράψε το βάρος σου',
  startTitle: 'Η πορεία σου ξεκινά από ένα ζύγισμα',
  startBody: 'Γράψε το βάρος σου και η πορεία ξεκινά από εκεί.',
  startBodyHealth:
    'Με ένα πάτημα έρχονται το βάρος, τα βήματα και το περπάτημά σου, με όλο το ιστορικό. Ή γράψε το βάρος σου με το χέρι.',

  kcalPerDay: 'kcal/μέρα',
  rangeName: {
    goal: 'Όλη η πορεία',
    month: '1 μήνας',
    quarter: '3 μήνες',
    year: '1 χρόνος',
    all: 'Όλα',
  },
  changeIn: {
    goal: 'από την αρχή',
    month: 'σε 1 μήνα',
    quarter: 'σε 3 μήνες',
    year: 'σε 1 χρόνο',
    all: 'συνολικά',
  },
};

/** The Progress screen and its charts. */
export const progress = { en, el };
