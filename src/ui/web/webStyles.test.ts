/*
 * Checks the generated style sheets as plain text, with no browser: patterns pull out values,
 * variable names and file paths, which are compared with the palettes, the theme and the disk.
 */
import { existsSync } from 'node:fs';
import { expect, test } from 'vitest';
import { asCssVariables } from '../theme/cssVariables';
import { DARK, LIGHT } from '../theme/palettes';
import { appShellCss } from './appShellCss';
import { FONT_FACE_CSS } from './fontFaceCss';
import { themeCss } from './themeCss';

function captures(text: string, pattern: RegExp): (string | undefined)[] {
  return [...text.matchAll(pattern)].map((match) => match[1]);
}

test('a role reads its light value by default, and its dark one under a dark system or a dark mark', () => {
  expect(asCssVariables(LIGHT).paperWash).toBe('var(--c-paper-wash)');
  expect(captures(themeCss, /--c-paper-wash: (.+);/g)).toEqual([LIGHT.paperWash, DARK.paperWash, DARK.paperWash]);
});

test('every colour variable in use is declared', () => {
  const used = captures(appShellCss + Object.values(asCssVariables(LIGHT)).join(), /var\((--c-[\w-]+)\)/g);
  // Guards the next line, which would pass on an empty list if the pattern stopped matching.
  expect(used).toContain('--c-series1');
  expect(used.filter((name) => !themeCss.includes(`${name}:`))).toEqual([]);
});

test('every font face has its file', () => {
  const files = captures(FONT_FACE_CSS, /url\("(.+?)"\)/g);
  expect(files).toContain('/fonts/literata-normal-greek.woff2');
  // The path is relative, so the tests must run from the folder that holds `public`.
  expect(files.filter((file) => !existsSync(`public${file}`))).toEqual([]);
});
