/**
 * Fixed labels, with no functions, for two ways of showing nutrients: brief names and letters, and
 * the longer rows of a nutrition table. The micronutrient keys end in a unit, but the labels do
 * not show it, so a value needs its unit from elsewhere. The 'of which' rows read correctly only
 * under their parent row, fat or carbohydrate.
 */
const en = {
  kcalUnit: 'kcal',
  protein: 'Protein',
  carbs: 'Carbs',
  carbsShort: 'Carbs',
  fat: 'Fat',
  macroLetters: { protein: 'P', carbs: 'C', fat: 'F' },
  microLabel: {
    fiberG: 'Fibre',
    sugarsG: 'Sugars',
    satFatG: 'Sat. fat',
    sodiumMg: 'Sodium',
    potassiumMg: 'Potassium',
    calciumMg: 'Calcium',
    magnesiumMg: 'Magnesium',
    ironMg: 'Iron',
    vitaminAMcg: 'Vitamin A',
    vitaminCMg: 'Vitamin C',
    vitaminDMcg: 'Vitamin D',
  },

  nutrientEnergy: 'Energy',
  nutrientFat: 'Fat',
  nutrientSatFat: 'of which saturates',
  nutrientCarbs: 'Carbohydrate',
  nutrientSugars: 'of which sugars',
  nutrientFibre: 'Fibre',
  nutrientProtein: 'Protein',
  nutrientSalt: 'Salt',
};

/**
 * The short carbs label matters here: English repeats 'Carbs', while Greek cuts 'Υδατάνθρακες' to
 * 'Υδατ.'.
 */
const el: typeof en = {
  kcalUnit: 'kcal',
  protein: 'Πρωτεΐνη',
  carbs: 'Υδατάνθρακες',
  carbsShort: 'Υδατ.',
  fat: 'Λίπος',
  macroLetters: { protein: 'Π', carbs: 'Υ', fat: 'Λ' },
  microLabel: {
    fiberG: 'Φυτικές ίνες',
    sugarsG: 'Σάκχαρα',
    satFatG: 'Κορεσμένα',
    sodiumMg: 'Νάτριο',
    potassiumMg: 'Κάλιο',
    calciumMg: 'Ασβέστιο',
    magnesiumMg: 'Μαγνήσιο',
    ironMg: 'Σίδηρος',
    vitaminAMcg: 'Βιταμίνη A',
    vitaminCMg: 'Βιταμίνη C',
    vitaminDMcg: 'Βιταμίνη D',
  },

  nutrientEnergy: 'Ενέργεια',
  nutrientFat: 'Λιπαρά',
  nutrientSatFat: 'εκ των οποίων κορεσμένα',
  nutrientCarbs: 'Υδατάνθρακες',
  nutrientSugars: 'εκ των οποίων σάκχαρα',
  nutrientFibre: 'Φυτικές ίνες',
  nutrientProtein: 'Πρωτεΐνη',
  nutrientSalt: 'Αλάτι',
};

/** Energy, macronutrients and micronutrients. */
export const nutrients = { en, el };
