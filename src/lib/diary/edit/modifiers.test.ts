/*
 * Checks which extras a meal is offered, judged by its dish names and warnings, and that switching
 * one on and off changes the items as it should. The second test runs over the whole rule table,
 * so a new rule is covered without a new case.
 */
import { expect, test } from 'vitest';
import { aMeal } from '@/lib/meal/testing/meals';
import { modifierIsOn, suggestModifiers, toggleModifier } from './modifiers';
import { MODIFIERS } from './tables/modifierRules';

// Near misses matter here: shortbread is not bread, sheep milk yogurt gets no milk, and pita bread
// doesn't bring village bread along, while plain bread does.
test.each([
  [{ dishNameEn: 'Toast with turkey and cheese' }, 'turkey 30, cheese 40'],
  [{ dishNameEl: 'Τοστ' }, 'ham 30, cheese 40'],
  [{ dishNameEn: 'Freddo espresso' }, 'milk 30, sugar 5'],
  [{ dishNameEn: 'Frappé' }, 'milk 50, sugar 10'],
  [{ dishNameEn: 'Greek salad', hiddenCalorieWarnings: ['olive oil'] }, 'olive-oil 12, feta 30'],
  [{ dishNameEn: 'Gyros with pita bread' }, 'tzatziki 40, pita-bread 70'],
  [{ dishNameEn: 'Souvlaki with bread' }, 'tzatziki 40, pita-bread 70, village-bread 40'],
  [{ dishNameEn: 'Sheep milk yogurt with honey' }, 'honey 12'],
  [{ dishNameEn: 'Souvlaki, salad and coffee' }, 'milk 30, sugar 5, olive-oil 12, feta 30'],
  [{ dishNameEn: 'Steak and shortbread' }, ''],
])('%o is offered "%s"', (words, offered) => {
  const modifiers = suggestModifiers(aMeal(words));
  // Joined into one text, the ids, grams and order are all compared at once.
  expect(modifiers.map(({ id, grams }) => `${id} ${grams}`).join(', ')).toBe(offered);
});

test.each(MODIFIERS)(
  '$id goes on beside a hidden item of its food, and takes that along when it goes off',
  (modifier) => {
    const toggle = toggleModifier(modifier);
    // The modifier's own item, made invisible, stands in for a hidden item of the same food.
    const hidden = toggle(aMeal()).items.map((item) => ({ ...item, visible: false }));
    expect(modifierIsOn(hidden, modifier)).toBe(false);

    const on = toggle(aMeal({ items: hidden }));
    expect(on.items).toMatchObject([{ visible: false }, { visible: true, estimatedGramsFull: modifier.grams }]);
    // Switching off removes the hidden item too, not just the one that was added.
    expect(toggle(on).items).toEqual([]);
  },
);
