import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { expect, test } from 'vitest';
import { EN } from '@/i18n/strings';
import { FAMILIES as FIRST_FAMILIES } from '@/i18n/texts/firstFamilies';

/** What it imports statically runs before the other families of texts have arrived. */
const WEB_ENTRY = 'src/start.web.ts';

const STATIC_IMPORT = /^(?:import|export) (?!type )(?:[^;']*from )?'(@\/|\.)([^']+)';/gm;
const TEXT_READ = /\b(?:t|EN|EL|useT\(\)|stringsFor\([^)]*\))\.(\w+)/g;
const WEB_ENDINGS = ['.web.tsx', '.web.ts', '.tsx', '.ts'];

function importsOf(file: string): string[] {
  return [...readFileSync(file, 'utf8').matchAll(STATIC_IMPORT)].flatMap(([, start, rest]) => {
    const path = start === '@/' ? `src/${rest}` : join(dirname(file), `.${rest}`);
    return WEB_ENDINGS.map((ending) => path + ending).find((candidate) => existsSync(candidate)) ?? [];
  });
}

function filesReachedFrom(root: string): string[] {
  const reached = new Set([root]);
  // A set's loop also visits what is added on the way.
  for (const file of reached) for (const imported of importsOf(file)) reached.add(imported);
  return [...reached];
}

// It sees `t.key`, which is how texts are read, but not a key that is looked up from a table.
test('the layouts and the sign-in screen read only the texts that the web app starts with', () => {
  const firstKeys = new Set(FIRST_FAMILIES.flatMap((family) => Object.keys(family.en)));
  const reads = filesReachedFrom(WEB_ENTRY).flatMap((file) =>
    [...readFileSync(file, 'utf8').matchAll(TEXT_READ)].map(([, key = '']) => ({ file, key })),
  );

  expect(reads.map(({ file }) => file)).toContain('src/screens/account/SignInScreen.tsx');
  expect(reads.filter(({ key }) => key in EN && !firstKeys.has(key))).toEqual([]);
});
