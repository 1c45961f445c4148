/*
 * Checks how preference and system combine into a scheme, and that a platform without switching
 * ignores the preference.
 */
import { expect, test } from 'vitest';
import { applyTheme, resolveScheme } from './scheme';

// The system counts only under `system`, and an unknown one means light.
test.each([
  ['system', null, 'light'],
  ['system', 'dark', 'dark'],
  ['light', 'dark', 'light'],
  ['dark', 'light', 'dark'],
] as const)('the preference %s on a system that says %s gives %s', (pref, system, scheme) => {
  expect(resolveScheme(pref, system)).toBe(scheme);
});

test('the phone stays light under a dark preference synced from a browser', () => {
  expect(applyTheme('dark')).toBe('light');
});
