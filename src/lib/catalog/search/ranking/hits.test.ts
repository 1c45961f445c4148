/*
 * Holds the index to a plain scan of the same foods: both must give equal results in equal order,
 * for many typed forms of the words the foods hold.
 */
import { expect, test } from 'vitest';
import { unique } from '@/lib/values/lists';
import { RAW_FOODS } from '../../prepare/rawFoods';
import { aFood } from '../../testing/foods';
import { readFoods, scanFoods } from '../testing/plainScan';
import { scoreFoods } from './scoreFoods';

/**
 * For `feta` at index 1 the cut falls after `f`, which gives `feta`, `fe`, `fta`, `ffeta`,
 * `etfeta`, `f eta` and `ftea`.
 */
function waysToType(word: string, index: number): string[] {
  const at = index % word.length;
  const [before, after] = [word.slice(0, at), word.slice(at)];
  return [
    word,
    word.slice(0, at + 1),
    before + after.slice(1),
    `${before}${word[0]}${after}`.slice(0, 4 + (index % 5)),
    `${after.slice(0, 2)}${word}`,
    `${before} ${after}`,
    before + [...after.slice(0, 2)].reverse().join('') + after.slice(2),
  ];
}

test('the index finds and scores exactly what a plain scan of every food does', () => {
  // At 80 letters it exceeds the 63 units that distances compare.
  const endless = 'ab'.repeat(40);
  const extras = ['Ice cream', 'Iced cream', 'Cold cuts', 'Ξηροί καρποί', endless].map((nameEn) => aFood({ nameEn }));
  const foods = [...RAW_FOODS.filter((_, index) => index % 6 === 0), ...extras];
  const read = readFoods(foods);
  const held = read.flatMap(({ names, aliases, tags }) => [...names, ...aliases, ...tags].flat(2));
  // The first two words of a name, glued both ways round, try queries that lack a space. A name of
  // one word gives it twice, which `unique` undoes.
  const joined = read.flatMap(({ names }) =>
    names.flatMap((name) => {
      const [first = '', second = ''] = name.map(([folded]) => folded);
      return [first + second, second + first];
    }),
  );
  const words = unique([...held, ...joined]).filter((_, index) => index % 60 === 0);
  const queries = ['παγωτό', 'αλλαντικά', 'nuts', 'πατάτα λεμόνι fourno', `x${endless}`, ...words.flatMap(waysToType)];

  for (const query of queries) expect(scoreFoods(foods, query), query).toEqual(scanFoods(read, query));
});
