/*
 * Runs scoreFoods on small lists of foods built in memory and pins the exact score, closeness and
 * subject flag that come back. The expected scores are sums of the ranking code's point constants,
 * so changing one constant shifts several rows. Results are expected in the order of the foods
 * passed in, not by score.
 */
import { expect, test } from 'vitest';
import type { Food } from '../../food';
import { aFood } from '../../testing/foods';
import { scoreFoods } from './scoreFoods';

/**
 * Both names go in again as lower-case aliases, and the "greek" tag makes the query word "greek"
 * hit every dish built here.
 */
function dish(nameEn: string, nameEl: string, aliases: string[] = [], tags: string[] = []): Food {
  const names = [nameEn.toLowerCase(), nameEl.toLowerCase()];
  return aFood({ nameEn, nameEl, aliases: [...names, ...aliases], cuisineTags: ['greek', ...tags] });
}

const moussaka = dish('Moussaka', 'Μουσακάς', ['musaka', 'mousaka'], ['taverna', 'oven']);
const pastitsio = dish('Pastitsio', 'Παστίτσιο', ['pastichio']);
/**
 * The one-word Greek name sets the fewest name words to 1, so the longer English name costs "greek
 * salad" nothing: 96 + 24 + 12 + 4 = 136.
 */
const horiatiki = dish('Horiatiki (village salad)', 'Χωριάτικη', ['greek salad', 'village salad'], ['salad']);
const galaktoboureko = dish('Galaktoboureko', 'Γαλακτομπούρεκο');
const coffee = dish('Greek coffee', 'Ελληνικός καφές');
const anthotyro = dish('Anthotyro', 'Ανθότυρο');
const potatoes = dish('Lemon potatoes', 'Πατάτες λεμονάτες', ['oven baked wedges']);
const tea = dish('Mountain tea', 'Τσάι του βουνού');

// "lemon" earns 90 for opening the name, 10 and 12 for standing in it and 4 for the source, less 1
// for the spare name word: 115. "lemon wedgas" earns 44 for two hits, 24 for holding every word,
// 12 and 4, less 30 for a slip outside the names: 54.
test.each<[string, string, Food, number, number]>([
  ['the name', 'moussaka', moussaka, 146, 4],
  ['an alias', 'pastichio', pastitsio, 104, 3],
  ['an alias of two words', 'greek salad', horiatiki, 136, 3],
  ['the first word of the name', 'lemon', potatoes, 115, 2],
  ['a later word of the name', 'potatoes', potatoes, 95, 1],
  ['a word of an alias', 'baked', potatoes, 67, 1],
  ['a very short word of the name', 'tea', tea, 95, 0],
  ['the start of the name', 'galakto', galaktoboureko, 86, 0],
  ['the start of a later word', 'pot', potatoes, 75, 0],
  ['the start of a word of an alias', 'wedg', potatoes, 47, 0],
  ['a tag', 'taverna', moussaka, 40, 0],
  ['the name without its space', 'lemonpotatoes', potatoes, 39, 0],
  ['an alias without its space', 'greeksalad', horiatiki, 136, 3],
  ['the name with a space too many', 'galakto boureko', galaktoboureko, 84, 0],
  ['the name with another ending', 'μουσακες', moussaka, 104, 3],
  ['the first word with another ending', 'πατάτα', potatoes, 77, 0],
  ['a later word with another ending', 'λεμονάτο', potatoes, 61, 0],
  ['the sound of the name', 'musakka', moussaka, 104, 3],
  ['an alias in another order and number', 'salads greek', horiatiki, 112, 2],
  ['the name and a word more', 'homemade moussaka', moussaka, 62, 1],
  ['two slips in the name', 'pasticio', pastitsio, 82, 3],
  ['a word and a slip in an alias', 'lemon wedgas', potatoes, 54, 0],
])('%s ("%s") earns its score and closeness', (_, query, food, score, closeness) => {
  expect(scoreFoods([food], query)).toMatchObject([{ score, closeness }]);
});

// One slip in a tag comes to 22 + 4 - 30 = -4, and a score below zero is dropped.
test.each([
  ['taverma', moussaka],
  ['boureko', galaktoboureko],
  ['…', moussaka],
])('"%s" finds nothing', (query, food) => {
  expect(scoreFoods([food], query)).toEqual([]);
});

test('where a food comes from adds to its score', () => {
  const origins: Partial<Food>[] = [
    { source: 'ciqual' },
    { source: 'usda' },
    { source: 'off', dataType: 'branded' },
    { source: 'greek_catalog', cuisineTags: ['supermarket'] },
  ];
  const foods = origins.map((origin) => aFood({ nameEn: 'Kefir', ...origin }));
  // The name match alone makes 120 + 10 + 12 = 142; the rest is 3 + 4 for the branded food and 4 +
  // 2 for the supermarket one.
  expect(scoreFoods(foods, 'kefir').map(({ score }) => score)).toEqual([142, 142, 149, 148]);
});

test.each([
  ['sunflower oil', 'Sunflower oil', true],
  ['sunflower oil', 'Sardines in sunflower oil', false],
  ['sardine oil', 'Sardines in sunflower oil', false],
  ['μοσχάρι', 'Μπιφτέκια μοσχαρίσια', true],
  ['μοσχάρι', 'Τροφή σκύλου με μοσχάρι', false],
  ['μοσχάρι με κριθαράκι', 'Μοσχάρι', true],
  ['the beef', 'Beef', true],
  ['salt', 'Oregano', false],
  ['tea', 'Oregano', true],
])('whether "%s" is said of "%s" itself: %s', (query, nameEn, ofItself) => {
  // Each row shares these aliases: the first joins two words and so speaks for neither, while the
  // second can say "tea" of Oregano.
  const food = aFood({ nameEn, aliases: ['salt and spices', 'herbal tea'] });
  expect(scoreFoods([food], query)).toMatchObject([{ ofItself }]);
});

test('a strict search leaves out partial matches only when some food holds every word', () => {
  const scores = (query: string, strict: boolean) =>
    scoreFoods([coffee, horiatiki, anthotyro], query, strict).map(({ score }) => score);

  expect(scores('greek salad', false)).toEqual([20, 136, 8]);
  expect(scores('greek salad', true)).toEqual([136]);
  // No food holds "pizza", so strictness gives way and the partial matches stay.
  expect(scores('greek pizza', true)).toEqual([20, 8, 8]);
});

test('a list that has changed in place since its last search is searched as it is now', () => {
  const foods = [moussaka];
  expect(scoreFoods(foods, 'kakavia')).toEqual([]);
  // Replacing an element keeps both the array and its length, so neither reveals the change.
  foods[0] = dish('Kakavia', 'Κακαβιά');
  expect(scoreFoods(foods, 'kakavia')).toHaveLength(1);
  foods.push(dish('Kakavia with rice', 'Κακαβιά με ρύζι'));
  expect(scoreFoods(foods, 'kakavia')).toHaveLength(2);
});

test('the whole query is matched by its sound even where one word alone is too short for that', () => {
  const food = aFood({ nameEn: 'Rizi me kima' });
  // "μαι" counts as missed, yet the phrase opens the name in another spelling: 90 - 30 - 18 + 12 +
  // 4 - 1 = 57.
  expect(scoreFoods([food], 'ρυζι μαι')).toMatchObject([{ exactHits: 1, score: 57 }]);
  expect(scoreFoods([food], 'zi mai kima')).toMatchObject([{ exactHits: 1, score: 16 }]);
});
