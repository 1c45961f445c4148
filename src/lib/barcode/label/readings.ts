/** What was read on a pack, under the names of the label form's fields. Values are per 100 of `unit`. */
export interface ReadLabel {
  name: string | null;
  nameEn: string | null;
  brand: string | null;
  quantity: number | null;
  unit: 'g' | 'ml' | null;
  kcal: number | null;
  fat: number | null;
  satFat: number | null;
  carbs: number | null;
  sugars: number | null;
  fibre: number | null;
  protein: number | null;
  salt: number | null;
  ingredients: string | null;
}

interface PhotoReading {
  readable: boolean;
  /** Why nothing was read, in the language that the request named as `lang`. */
  problem?: string;
  /** A proposal sends it back, to show what was read in its photos. */
  token?: string;
}

export interface LabelReading extends PhotoReading {
  /** Present when `readable`. */
  label?: ReadLabel;
  /** "serving" when the pack gave its values per serving only, and those per 100 were worked out from them. */
  per?: '100' | 'serving';
  barcodeSeen: string | null;
}

export interface PackSuggestion {
  /** Of a shelf product. */
  id: string;
  sameSize: boolean;
}

export interface PackReading extends PhotoReading {
  suggestions: PackSuggestion[];
}
