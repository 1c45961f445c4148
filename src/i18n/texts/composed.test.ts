/*
 * Checks texts that are composed from values, in both languages at once, through the full EN and
 * EL tables. The cases sit at the edges where the wording changes: fractions near a named share,
 * singular against plural, zero counts, and input that needs a fallback. Each row gives the
 * English and the Greek result side by side, so a rule changed in one language alone fails here.
 */
import { expect, test } from 'vitest';
import { EL, EN, type StringTable } from '../strings';

// The pairs mark how close a share must be to get a name: 0.76 is "About ¾" but 0.78 stays "78%",
// and 0.9896 counts as all while 0.989 is "99%". A share above one, 1.4, also reads as all of it.
test.each([
  [1.4, 'All of it', 'Όλο'],
  [0.9896, 'All of it', 'Όλο'],
  [0.989, '99%', '99%'],
  [0.76, 'About ¾', 'Περίπου ¾'],
  [0.78, '78%', '78%'],
  [0.5, 'Half', 'Μισό'],
  [0.52, '52%', '52%'],
  [0.34, 'About ⅓', 'Περίπου ⅓'],
  [0.25, 'A quarter', 'Ένα τέταρτο'],
  [0.125, 'A few bites', 'Λίγες μπουκιές'],
  [0.13, '13%', '13%'],
  [0, '0%', '0%'],
])('a share of %d reads "%s"', (share, english, greek) => {
  // Comparing both languages in one assertion shows the two results together when a case fails.
  expect([EN.portion(share), EL.portion(share)]).toEqual([english, greek]);
});

// Several rows guard a fallback. The slot 'constructor' must give the plain "Meal", since a bare
// object lookup would find an inherited member. The string '1.000' takes the plural, although
// parsed as a number it would be one. Reversed bounds, 4 and 2, collapse to "about 2 months". Days
// turn into months at 90, so 89 still reads in days. Groups with a count of zero are left out,
// down to an empty text.
test.each<[english: string, greek: string, compose: (t: StringTable) => string]>([
  ['0 meals', '0 γεύματα', (t) => t.mealsCount(0)],
  ['1 meal', '1 γεύμα', (t) => t.mealsCount(1)],
  ['½ serving', '½ μερίδα', (t) => t.servingsCount(0.5)],
  ['1.3 servings', '1,3 μερίδες', (t) => t.servingsCount(1.25)],
  ['12,345 products', '12.345 προϊόντα', (t) => t.shopResults(12345)],
  ['1 AI failure today', '1 αποτυχία AI σήμερα', (t) => t.admHomeFailures('1')],
  ['3 · 1 person', '3 · 1 άτομο', (t) => t.admTimesPeople('3', '1')],
  ['1.000 views', '1.000 προβολές', (t) => t.admActViews('1.000')],
  ['Lunch', 'Μεσημεριανό', (t) => t.slot('lunch')],
  ['Meal', 'Γεύμα', (t) => t.slot('constructor')],
  ['89 days', '89 μέρες', (t) => t.goalInDays(89)],
  ['3 months', '3 μήνες', (t) => t.goalInDays(90)],
  ['6 months', '6 μήνες', (t) => t.goalInDays(180)],
  ['up to date', 'ενημερωμένες', (t) => t.admCatalogBehind(-1)],
  ['1 day ago', 'πριν από 1 ημέρα', (t) => t.admCatalogBehind(1)],
  ['2 to 4 months', 'από 2 έως 4 μήνες', (t) => t.aboutMonths(2, 4)],
  ['about 2 months', 'γύρω στους 2 μήνες', (t) => t.aboutMonths(4, 2)],
  ['about a month', 'γύρω στον έναν μήνα', (t) => t.aboutMonths(1, 1)],
  ['one month', 'ένας μήνας', (t) => t.householdPeriod(30)],
  ['2 adults, 1 baby', '2 ενήλικες, 1 μωρό', (t) => t.householdPeople(2, 0, 1)],
  ['', '', (t) => t.householdPets(0, 0)],
  ['2 dogs × 1 kg a week', '2 σκύλοι × 1 kg την εβδομάδα', (t) => t.householdWhyShare(2, 'dog', '1 kg')],
  [
    'Lidl: the only product that fits.',
    'Lidl: το μόνο προϊόν που ταιριάζει.',
    (t) => t.householdWhyPick('Lidl', '', 1),
  ],
  ['Light activity', 'Δραστηριότητα: ελαφριά', (t) => t.activityLevel(t.light)],
  ['You have used your invitation.', 'Έχεις χρησιμοποιήσει την πρόσκλησή σου.', (t) => t.myInvitesLeft(0, 1)],
  [
    'You can invite 1 more person (of 3).',
    'Μπορείς να προσκαλέσεις ακόμη 1 άτομο (από 3).',
    (t) => t.myInvitesLeft(1, 3),
  ],
])('composes "%s" and "%s"', (english, greek, compose) => {
  expect([compose(EN), compose(EL)]).toEqual([english, greek]);
});

// Plain rounding would turn 0.3 kcal into 0, so small amounts are lifted to 1; 612.5 rounds up to
// 613.
test('a meal with any energy is weighed over at least 1 kcal, and one without is not weighed', () => {
  for (const t of [EN, EL]) {
    // The space before the number keeps a longer one, such as 11, from matching.
    expect(t.mealQualityHow(0.3)).toMatch(/ 1 kcal\.$/);
    expect(t.mealQualityHow(612.5)).toMatch(/ 613 kcal\.$/);
    expect(t.mealQualityHow(0)).not.toContain('kcal');
    // An energy that is not a number must read exactly like zero, so that "NaN" cannot reach the
    // screen.
    expect(t.mealQualityHow(Number.NaN)).toBe(t.mealQualityHow(0));
  }
});
