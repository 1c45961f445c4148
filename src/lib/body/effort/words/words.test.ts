/*
 * Checks the English wording of efforts, needs and options from whole goals rather than from
 * hand-made efforts. Each goal runs through the real target calculation, so a change in that
 * arithmetic can fail these tests as well as a change in the strings. The clock is fixed, because
 * arrival dates are counted from today.
 */
import { expect, test, vi } from 'vitest';
import { EN } from '@/i18n/strings';
import type { Units } from '@/state/stored/profile';
import { appliedPaceDate } from '../../targets/goalMath';
import { effortOf, type Goal, TODAY, targetsOf } from '../../testing/goals';
import { goalOptions } from '../goalOptions';
import { effortNeeds } from './needs';
import { optionAsks, optionTakes } from './options';
import { effortParagraphs, levelName } from './sentences';

// Noon in local time keeps the date equal to TODAY in every time zone.
vi.setSystemTime(`${TODAY}T12:00`);

/**
 * Collects all the wording of one goal. It throws when there is no effort, so that a badly chosen
 * case does not pass unnoticed. A need is joined to one string, in which a missing sub reads as
 * "null".
 */
function wordsOf(goal: Goal, units: Units = 'metric') {
  const effort = effortOf(goal);
  if (!effort) throw new Error('The goal takes no effort');
  return {
    name: levelName(EN, effort),
    text: effortParagraphs(EN, effort, { goalKg: goal.to, goalFatPct: goal.fat?.[1] ?? null, units }).join(' '),
    needs: effortNeeds(effort, appliedPaceDate(targetsOf(goal).math, TODAY), 'en').map(
      ({ value, sub }) => `${value}, ${sub}`,
    ),
  };
}

// The numbers follow from lean mass. At 90 kg and 25% fat it is 67.5 kg, and 80 kg at 12% needs
// 70.4 kg, hence 2.9 kg more muscle. At 0.5 and 0.25 kg a month that is 5.8 and 11.6, told as 6 to
// 12 months. Kept at 67.5 kg, 12% body fat means a weight of 67.5 / 0.88, or 76.7 kg.
test.each<[Goal, string]>([
  [{ from: 90, to: 80 }, 'You have 10 kg to lose. At 0.5 kg a week that is about 22 weeks.'],
  [{ from: 80, to: 79.2, days: 140 }, 'You have 0.8 kg to lose in about 20 weeks. That is so little'],
  [{ from: 70, to: 73 }, 'You have 3 kg to put on. At 0.2 kg a week that takes about 17 weeks on the scale.'],
  [
    { from: 90, to: 80, fat: [25, 12] },
    '12% body fat means 2.9 kg more muscle than today, while you are losing weight. It can be done, but muscle takes its own time: 6 to 12 months',
  ],
  [{ from: 90, to: 89, fat: [25, 22] }, 'and as much less fat.'],
  [{ from: 90, to: 78, fat: [25, 12] }, 'It can be done, slowly'],
  [{ from: 90, to: 86, fat: [25, 12] }, 'So the scale gets to 86 kg.'],
  [{ from: 90, to: 86, fat: [25, 12] }, 'Closer to reach: 22% at 86 kg, or 12% at 76.7 kg.'],
  [{ from: 80, to: 65, fat: [35, 22] }, 'from 35% to 22% body fat means losing 13.7 kg of fat'],
  [{ from: 70, to: 71, fat: [18, 16] }, '2.2 kg more muscle than today and 1.2 kg less fat'],
  [{ from: 70, to: 73, fat: [15, 15] }, 'all of the gain has to be muscle. With steady training'],
  [{ from: 80, to: 80, fat: [22, 20] }, 'from 22% to 20% at the same weight, about 1.6 kg of fat has to go'],
])('%j reads "%s"', (goal, words) => {
  expect(wordsOf(goal).text).toContain(words);
});

// A maintenance of 1400 kcal lies below the 1500 kcal that is the least to eat, so there is no
// deficit, no pace and no fourth need.
test('a goal without a pace names none, and has no time', () => {
  const { text, needs } = wordsOf({ from: 90, to: 80, maintenanceKcal: 1400 }, 'imperial');
  expect(text).toBe(`You have 22 lb to lose. ${EN.goalNoDeficit}`);
  expect(needs).toEqual([
    '1500 kcal, a day',
    '162 g, a day · about 40 g a meal',
    '2 times, a week, to keep your muscle',
  ]);
});

test.each<[Goal, string]>([
  [{ from: 90, to: 78, fat: [25, 12], age: 17 }, EN.effortMinor],
  [{ from: 70, to: 55, days: 30 }, EN.effortUnderweight('55', 'kg', '60')],
  [{ from: 80, to: 80, fat: [7, 5] }, EN.effortEssentialFat(6)],
])('of %j nothing is said but the risk', (goal, warning) => {
  // An exact match, unlike the one above, proves that neither the lead nor another reason is
  // added.
  expect(wordsOf(goal).text).toBe(warning);
});

// The first name comes from the obese reason, the second from the level itself.
test('an unhealthy goal is named by the side that it lies on', () => {
  expect(wordsOf({ from: 90, to: 98 }).name).toBe('Above what is healthy');
  expect(wordsOf({ from: 90, to: 92, fat: [null, 5] }).name).toBe('Below what is healthy');
});

// The second goal takes 52 weeks, the first count told in months. In the last, maintenance is only
// 0.001 kcal above the floor, so the time runs to millions of months and there is no arrival date
// to name.
test.each<[Goal, string]>([
  [{ from: 90, to: 80 }, '22 weeks, until around 4 August'],
  [{ from: 100, to: 74 }, '12 months, until around 28 February 2026'],
  [{ from: 90, to: 80, fat: [25, 12] }, '6–12 months, about, for the muscle to come'],
  [{ from: 70, to: 73, fat: [15, 15] }, '6 months, about, for the muscle to come'],
  [{ from: 90, to: 80, maintenanceKcal: 1500.001 }, '2531646 months, null'],
])('the time of %j is %s', (goal, time) => {
  // Time is the fourth need, after food, protein and strength.
  expect(wordsOf(goal).needs[3]).toBe(time);
});

test('an option says what it asks and how long that takes', () => {
  // The goal of 20% is passed before today's 25%. At 90 kg, lean mass has to grow from 67.5 to 72
  // kg, which is the 4.5 kg of the first line; at 87.5 kg it is 70 kg, the 2.5 kg of the second.
  const lines = goalOptions(90, 90, 20, 25, 180)?.map((option) => {
    return `${optionAsks(EN, option, 'metric')}: ${optionTakes(EN, option)}`;
  });
  expect(lines).toEqual([
    'Same weight, +4.5 kg muscle: 9 to 18 months',
    '−2.5 kg weight, +2.5 kg muscle: 5 to 10 months',
    '−5.5 kg fat, the muscle you have: about 12 weeks',
  ]);
});
