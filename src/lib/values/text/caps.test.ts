/*
 * Runs each row's text through `caps` and compares the result; the first column only names the
 * test.
 */
import { expect, test } from 'vitest';
import { caps } from './caps';

// In "τσάι" the accent stands on the vowel before ι, so ι gets a diaeresis. In "είδη" it stands on
// the second vowel, so the pair stays whole.
test.each([
  ['drops the accent and the final sigma', 'καφές', 'ΚΑΦΕΣ'],
  ['drops the accent of a capital', 'Όσπρια', 'ΟΣΠΡΙΑ'],
  ['keeps a vowel pair split', 'τσάι, ρολόι, κέικ', 'ΤΣΑΪ, ΡΟΛΟΪ, ΚΕΪΚ'],
  ['keeps a pair split after a capital', 'Άυλος', 'ΑΫΛΟΣ'],
  ['leaves a true pair whole', 'γιαούρτι, είδη', 'ΓΙΑΟΥΡΤΙ, ΕΙΔΗ'],
  ['splits only before ι and υ', 'κελάηδημα', 'ΚΕΛΑΗΔΗΜΑ'],
  ['keeps a diaeresis that carried the accent', 'πρωτεΐνη', 'ΠΡΩΤΕΪΝΗ'],
  ['adds no second diaeresis', 'γάϊδαρος', 'ΓΑΪΔΑΡΟΣ'],
  ['keeps the accents of other scripts', 'Café', 'CAFÉ'],
  ['leaves a unit as it is', 'ανά 100 g', 'ΑΝΑ 100 g'],
])('%s', (_rule, text, capitals) => {
  expect(caps(text)).toBe(capitals);
});
