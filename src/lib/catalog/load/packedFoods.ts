import { CATALOG_ID_START } from '@/lib/ids/idFromSlug';
import { memoize } from '@/lib/values/memoize';
import { pick } from '@/lib/values/records';
import { FOOD_DATA_TYPES, FOOD_SOURCES, type Food } from '../food';
import { emptyMicros, MICRO_FIELDS, type Micros } from '../micros';
import { rememberScoreParts, type ScoreParts, scorePartsOf } from '../quality/foodQuality';
import { indexedTexts, indexTexts } from '../search/foodTexts';
import { allWords, wordOf } from '../search/fuzzy/vocabulary';

const TRAITS = ['kind', 'drink', 'nova', 'group', 'vegShare', 'sample', 'nonFood'] as const;

/** Foods share most of their search words and tags, so they are written as numbers in a list of them all. */
type Numbered = readonly number[];

/** A food as the device stores it, a third as long as its record. */
export type PackedFood = readonly [
  idEnding: string,
  externalId: string,
  nameEn: string,
  nameEl: string | null,
  aliases: Numbered,
  cuisineTags: Numbered,
  kcal100g: number,
  protein100g: number,
  carb100g: number,
  fat100g: number,
  typicalPlatedGrams: number | null,
  packGrams: number | null,
  chains: number | null,
  source: number,
  dataType: number,
  micros: readonly (number | null)[],
  scoreParts: ScoreParts,
  searchTexts: readonly number[],
  traits: number,
];

/** What the numbers in packed foods stand for. */
export interface PackedTexts {
  texts: readonly string[];
  traits: readonly Partial<Food>[];
  /** Each word's spellings. */
  words: readonly (readonly string[])[];
}

function packMicros(micros: Micros): (number | null)[] {
  const amounts = MICRO_FIELDS.map(({ key }) => micros[key]);
  while (amounts.at(-1) === null) amounts.pop();
  return amounts;
}

function unpackMicros(amounts: readonly (number | null)[]): Micros {
  const micros = emptyMicros();
  amounts.forEach((amount, index) => {
    const field = MICRO_FIELDS[index];
    if (field) micros[field.key] = amount;
  });
  return micros;
}

/** `texts` is complete once the last food is packed. */
export function foodPacker(): { pack(food: Food): PackedFood; texts(): PackedTexts } {
  const texts: string[] = [];
  const numberOfText = memoize((text) => texts.push(text) - 1);
  const traits: Partial<Food>[] = [];
  const numberOfTraits = memoize((json) => traits.push(JSON.parse(json)) - 1);
  // The vocabulary also has the words of other foods. Stored, those would outlive them and change what is found.
  const wordNumbers = new Map<number, number>();

  function numberOfWord(own: number): number {
    const number = wordNumbers.get(own) ?? wordNumbers.size;
    wordNumbers.set(own, number);
    return number;
  }

  function packedTexts(): PackedTexts {
    const words = allWords();
    return { texts, traits, words: Array.from(wordNumbers.keys(), (own) => words[own]?.spellings ?? []) };
  }

  function pack(food: Food): PackedFood {
    const { id, externalId, nameEn, nameEl, aliases, cuisineTags, typicalPlatedGrams, source, dataType, micros } = food;
    const { kcal100g, protein100g, carb100g, fat100g } = food;
    return [
      id.slice(CATALOG_ID_START.length),
      externalId,
      nameEn,
      nameEl,
      aliases.map(numberOfText),
      cuisineTags.map(numberOfText),
      kcal100g,
      protein100g,
      carb100g,
      fat100g,
      typicalPlatedGrams,
      food.packGrams ?? null,
      food.chains ?? null,
      FOOD_SOURCES.indexOf(source),
      FOOD_DATA_TYPES.indexOf(dataType),
      packMicros(micros),
      scorePartsOf(food),
      indexedTexts(food, numberOfWord),
      numberOfTraits(JSON.stringify(pick(food, TRAITS))),
    ];
  }
  return { pack, texts: packedTexts };
}

/** Reads foods that this very code has packed. */
export function foodUnpacker({ texts, traits, words }: PackedTexts): (packed: PackedFood) => Food {
  const wordNumbers = words.map((spellings) => wordOf(spellings[0] ?? '', spellings).number);
  const numberOfWord = (stored: number) => wordNumbers[stored] ?? 0;
  const textsAt = (numbers: Numbered) => numbers.map((number) => texts[number] ?? '');
  // Whole shelves have the same tags, and then share one list.
  const tagsAt = memoize((numbers) => textsAt(numbers.split(',').map(Number)));

  return ([
    idEnding,
    externalId,
    nameEn,
    nameEl,
    aliases,
    tags,
    kcal,
    protein,
    carb,
    fat,
    grams,
    packGrams,
    chains,
    source,
    type,
    micros,
    parts,
    searchTexts,
    traitsNumber,
  ]) => {
    const food: Food = {
      id: CATALOG_ID_START + idEnding,
      source: FOOD_SOURCES[source] ?? 'greek_catalog',
      externalId,
      nameEn,
      nameEl,
      aliases: textsAt(aliases),
      cuisineTags: tags.length > 0 ? tagsAt(tags.join()) : [],
      kcal100g: kcal,
      protein100g: protein,
      carb100g: carb,
      fat100g: fat,
      typicalPlatedGrams: grams,
      dataType: FOOD_DATA_TYPES[type] ?? 'dish',
      micros: unpackMicros(micros),
      packGrams: packGrams ?? undefined,
      chains: chains ?? undefined,
      ...traits[traitsNumber],
    };
    rememberScoreParts(food, parts);
    indexTexts(food, searchTexts, numberOfWord);
    return food;
  };
}
