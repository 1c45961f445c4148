/*
 * Tests the choice of an install route, the rules for suggesting it, the stored nudge and the life
 * of the browser's prompt. The first three are plain functions, fed mostly from tables; the last
 * runs the real store against a faked homeScreen that hands over a prompt at once.
 */
import { expect, test, vi } from 'vitest';
import { DAY_MS } from '@/lib/time/instant';
import { homeScreen } from '@/platform/install/homeScreen';
import { browserStorage } from '@/platform/storage/browser/pageStorage';
import { EMPTY_NUDGE, noteVisitDay, parseNudge, shouldSuggestInstall } from './nudge';
import { installRoute } from './route';
import { useInstall, watchInstallPrompt } from './useInstall';

const ANDROID = 'Mozilla/5.0 (Linux; Android 14) Chrome/126.0 Mobile';
const IPHONE = 'Mozilla/5.0 (iPhone; CPU iPhone OS 17_5) Safari/604.1';
const MAC = 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) Safari/605.1';

// Several rows satisfy more than one rule and so pin the order: standalone beats in-app, and both
// in-app and iOS beat a ready prompt. The same Mac user agent gives three routes: 5 touch points
// make it an iPad, a ready prompt gives 'prompt', and neither gives 'none'.
test.each([
  [{ userAgent: `${IPHONE} Instagram`, standalone: true }, 'installed'],
  [{ userAgent: `${IPHONE} instagram` }, 'in-app'],
  [{ userAgent: 'Mozilla/5.0 (Linux; Android 14; wv) Chrome/126.0', promptReady: true }, 'in-app'],
  [{ userAgent: IPHONE, promptReady: true }, 'ios-safari'],
  [{ userAgent: `${IPHONE} CriOS/126.0` }, 'ios-browser'],
  [{ userAgent: MAC, maxTouchPoints: 5 }, 'ios-safari'],
  [{ userAgent: MAC }, 'none'],
  [{ userAgent: MAC, promptReady: true }, 'prompt'],
  [{ userAgent: ANDROID }, 'android-menu'],
])('%j installs by the route %s', (browser, route) => {
  expect(installRoute({ standalone: false, promptReady: false, maxTouchPoints: 0, ...browser })).toBe(route);
});

/**
 * The suggestion tests use 0 as now, so 13 days ago is simply -13 * DAY_MS.
 */
const dismissed = (dismissals: number, daysAgo: number) => ({ days: [], dismissals, dismissedAt: -daysAgo * DAY_MS });

test.each([
  ['someone with meals', {}, true],
  ['a first-day visitor', { hasMeals: false, nudge: { ...EMPTY_NUDGE, days: ['a'] } }, false],
  ['a second-day visitor', { hasMeals: false, nudge: { ...EMPTY_NUDGE, days: ['a', 'b'] } }, true],
  ['a desktop', { mobile: false }, false],
  ['an installed app', { route: 'installed' as const }, false],
  ['someone who declined 13 days ago', { nudge: dismissed(1, 13) }, false],
  ['someone who declined 14 days ago', { nudge: dismissed(1, 14) }, true],
  ['someone who declined twice', { nudge: dismissed(2, 400) }, false],
])('the suggestion for %s', (_, occasion, suggested) => {
  // An occasion that would be suggested; each row overrides only what its name is about.
  const usual = { route: 'prompt', mobile: true, nudge: EMPTY_NUDGE, hasMeals: true, now: 0 } as const;
  expect(shouldSuggestInstall({ ...usual, ...occasion })).toBe(suggested);
});

test('a nudge keeps its first three days, and survives damage', () => {
  expect(['a', 'a', 'b', 'c', 'd'].reduce(noteVisitDay, EMPTY_NUDGE).days).toEqual(['a', 'b', 'c']);
  // The 1 is dropped before the cut to three days, or "c" would be lost. The text "2" is not a
  // number, so dismissals falls back to 0.
  expect(parseNudge('{"days":["a",1,"b","c","d"],"dismissals":"2"}')).toEqual({
    ...EMPTY_NUDGE,
    days: ['a', 'b', 'c'],
  });
  expect(parseNudge('null')).toEqual(EMPTY_NUDGE);
});

test('the browser’s prompt is shown once, after which the menu is the way; a dismissal is stored', async () => {
  const prompt = vi.fn(async () => false);
  vi.spyOn(homeScreen, 'browser').mockReturnValue({ userAgent: ANDROID, maxTouchPoints: 5 });
  vi.spyOn(homeScreen, 'watch').mockImplementation(({ onPrompt }) => onPrompt(prompt));
  watchInstallPrompt();
  const { route, promptInstall, dismiss } = useInstall.getState();
  expect(route).toBe('prompt');

  // The first call lets go of the prompt before it awaits anything, so the second finds none and
  // answers false.
  await Promise.all([promptInstall(), promptInstall()]);
  expect(prompt).toHaveBeenCalledTimes(1);
  expect(useInstall.getState()).toMatchObject({ route: 'android-menu', justInstalled: false });

  dismiss();
  // One day is there already, since watchInstallPrompt noted today's visit.
  expect(parseNudge(browserStorage.get('velmaris.installNudge'))).toMatchObject({
    days: [expect.any(String)],
    dismissals: 1,
  });
});
