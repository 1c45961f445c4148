/** A pack's nutrition table per 100 g or 100 ml. A value that the pack does not give is `null`. */
export type LabelTable = [
  kcal: number | null,
  proteinG: number | null,
  carbG: number | null,
  fatG: number | null,
  fiberG: number | null,
  sugarsG: number | null,
  satFatG: number | null,
  sodiumMg: number | null,
];
