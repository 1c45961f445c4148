import { chunk } from '@/lib/values/lists';
import { memoize } from '@/lib/values/memoize';
import { packNumbers } from '@/lib/values/numbers';
import { pick } from '@/lib/values/records';
import type { Food } from '../food';
import { rememberScoreParts, type ScoreParts, scorePartsOf } from '../quality/foodQuality';
import { runSliced } from '../runSliced';
import { FOODS_IN_A_PIECE } from '../search/storedIndex';
import { mapSlices } from '../slices';

const SIZES = ['typicalPlatedGrams', 'packGrams', 'chains'] as const;
const TRAITS = [
  'source',
  'dataType',
  'cuisineTags',
  'kcal100g',
  'protein100g',
  'carb100g',
  'fat100g',
  'micros',
  'kind',
  'drink',
  'nova',
  'group',
  'vegShare',
  'sample',
  'nonFood',
] as const;

type Sizes = Pick<Food, (typeof SIZES)[number]>;
type Traits = Pick<Food, (typeof TRAITS)[number]>;

/** Some foods as the device stores them. A list of each text is read faster than a record of each food. */
export interface PackedFoods {
  ids: readonly string[];
  externalIds: readonly string[];
  namesEn: readonly string[];
  namesEl: readonly (string | null)[];
  /** For each food, the numbers of its traits and of its sizes, how many aliases it has, and their numbers. */
  shared: ArrayLike<number>;
}

/** What packed foods name by its number. Most have the values that are typical of their kind, so many are alike. */
export interface SharedParts {
  traits: readonly { food: Traits; scoreParts: ScoreParts }[];
  sizes: readonly Sizes[];
  aliases: readonly string[];
}

/** Numbers equal records alike. */
function numbered<Part>() {
  const parts: Part[] = [];
  const numberOfText = memoize((text) => parts.push(JSON.parse(text)) - 1);
  return { parts, numberOf: (part: Part) => numberOfText(JSON.stringify(part)) };
}

export async function packFoods(foods: readonly Food[]): Promise<{ pieces: PackedFoods[]; parts: SharedParts }> {
  const traits = numbered<SharedParts['traits'][number]>();
  const sizes = numbered<Sizes>();
  const aliases = numbered<string>();

  const shared = await runSliced(
    mapSlices(foods, (food) => [
      traits.numberOf({ food: pick(food, TRAITS), scoreParts: scorePartsOf(food) }),
      sizes.numberOf(pick(food, SIZES)),
      food.aliases.length,
      ...food.aliases.map(aliases.numberOf),
    ]),
  );
  const sharedPieces = chunk(shared, FOODS_IN_A_PIECE);
  return {
    pieces: chunk(foods, FOODS_IN_A_PIECE).map((some, index) => ({
      ids: some.map(({ id }) => id),
      externalIds: some.map(({ externalId }) => externalId),
      namesEn: some.map(({ nameEn }) => nameEn),
      namesEl: some.map(({ nameEl }) => nameEl),
      shared: packNumbers((sharedPieces[index] ?? []).flat()),
    })),
    parts: { traits: traits.parts, sizes: sizes.parts, aliases: aliases.parts },
  };
}

/** Reads foods that this very code has packed. */
export function unpackFoods(
  { ids, externalIds, namesEn, namesEl, shared }: PackedFoods,
  { traits, sizes, aliases }: SharedParts,
): Promise<Food[]> {
  let index = 0;
  let at = 0;
  const next = () => shared[at++] ?? 0;

  function unpack(id: string): Food {
    const externalId = externalIds[index] ?? '';
    const nameEn = namesEn[index] ?? '';
    const nameEl = namesEl[index] ?? null;
    index++;
    const { food: ownTraits, scoreParts } = traits[next()] as SharedParts['traits'][number];
    const ownSizes = sizes[next()] as Sizes;
    const ownAliases: string[] = [];
    for (let rest = next(); rest > 0; rest--) ownAliases.push(aliases[next()] ?? '');
    const food: Food = { id, externalId, nameEn, nameEl, aliases: ownAliases, ...ownTraits, ...ownSizes };
    rememberScoreParts(food, scoreParts);
    return food;
  }
  return runSliced(mapSlices(ids, unpack));
}
