/*
 * Checks the one-line summaries of the body and the goal, with details missing, in both unit
 * systems and in Greek.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { setNumberLocale } from '@/i18n/numbers';
import { EN } from '@/i18n/strings';
import { DEFAULT_PROFILE, type Profile } from '@/state/stored/profile';
import { aboutYouSummary, goalSummary } from './summaries';

vi.setSystemTime('2025-03-01T12:00');

/**
 * The birth year is taken from the clock fixed above, so the age stays 35; this line has to come
 * after it.
 */
const BODY = { currentWeightKg: 80, currentBodyFatPct: 22.46, heightCm: 180, birthYear: new Date().getFullYear() - 35 };

test.each<[Partial<Profile>, string]>([
  [{}, 'Light activity'],
  [{ ...BODY, activityLevel: 'sedentary' }, '80 kg · 22.5% · 180 cm · 35 years old · Sitting activity'],
  [{ ...BODY, units: 'imperial' }, '176.4 lb · 22.5% · 71 in · 35 years old · Light activity'],
])('the details are summed up as far as they are known: %j', (known, summary) => {
  expect(aboutYouSummary({ ...DEFAULT_PROFILE, ...known }, 'en')).toBe(summary);
});

// A body-fat goal alone is not summed up. Unlike today's body fat, the goal keeps its digits, so
// 18.25 stays 18.25.
test.each<[Partial<Profile>, string]>([
  [{ goalBodyFatPct: 18 }, EN.goalNeedsWeight],
  [{ goalWeightKg: 70 }, '70 kg · steady pace'],
  [
    { goalWeightKg: 70, goalBodyFatPct: 18.25, goalTargetDate: '2025-06-30' },
    '70 kg · 18.25% body fat · Monday 30 June',
  ],
])('a goal is summed up once it has a weight: %j', (goal, summary) => {
  expect(goalSummary({ ...DEFAULT_PROFILE, ...goal }, 'en')).toBe(summary);
});

test('the summaries keep the decimal point in Greek', () => {
  setNumberLocale('el');
  // The number locale is shared state that outlives the test, so it is put back even if an
  // assertion fails.
  onTestFinished(() => setNumberLocale('en'));
  const profile = { ...DEFAULT_PROFILE, ...BODY, currentWeightKg: 80.4, goalWeightKg: 70.5, goalBodyFatPct: 18.25 };
  expect(aboutYouSummary(profile, 'el')).toContain('80.4 kg · 22.5%');
  expect(goalSummary(profile, 'el')).toMatch(/^70\.5 kg · .*18\.25%/);
});
