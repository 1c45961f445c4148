/*
 * Builds four sample foods in the shape that scoring reads, so they can be scored like catalog
 * foods without being in the catalog. Each one gives its label values and known nutrients, and
 * `example` fills in the rest. Where `group` is left out, as for the cola, profiling has to work
 * it out.
 */
import { emptyMicros, type Micros } from '../../micros';
import type { ScorableFood } from '../records';

type Label = Pick<ScorableFood, 'nameEn' | 'kind' | 'nova' | 'group' | 'drink' | 'kcal100g' | 'protein100g' | 'carb100g' | 'fat100g'>;

function example(label: Label, micros: Partial<Micros>): ScorableFood {
  // Later spreads win: the label goes over the defaults, and the given nutrients over the empty
  // set. A nutrient not named, such as the cola's fibre, keeps what `emptyMicros` gives it.
  return { externalId: '', nameEl: null, aliases: [], cuisineTags: [], dataType: 'branded', ...label, micros: { ...emptyMicros(), ...micros } };
}

/** Four everyday products on which the user sees what caring about something does to a score. */
export const CARE_EXAMPLES = [
  { key: 'yogurt', food: example({ nameEn: 'Strained yogurt 2%', kind: 'yogurt', nova: 1, kcal100g: 73, protein100g: 9.2, carb100g: 3.9, fat100g: 2 }, { sugarsG: 3.9, satFatG: 1.3, sodiumMg: 40 }) },
  { key: 'bread', food: example({ nameEn: 'Wholemeal bread', kind: 'bread', nova: 3, group: 'whole-grain', kcal100g: 240, protein100g: 10, carb100g: 40, fat100g: 3.5 }, { sugarsG: 3.5, satFatG: 0.6, sodiumMg: 440, fiberG: 7 }) },
  { key: 'bar', food: example({ nameEn: 'Protein bar', kind: 'chocolate', nova: 4, kcal100g: 380, protein100g: 33, carb100g: 30, fat100g: 14 }, { sugarsG: 9, satFatG: 7.5, sodiumMg: 200, fiberG: 8 }) },
  { key: 'soda', food: example({ nameEn: 'Cola', kind: 'soda', nova: 4, drink: true, kcal100g: 42, protein100g: 0, carb100g: 10.6, fat100g: 0 }, { sugarsG: 10.6, sodiumMg: 4 }) },
] as const;
