/*
 * Checks which parts the two names of a toast give, by id and in order, and which names give null.
 */
import { expect, test } from 'vitest';
import { toastParts } from './toastParts';

test.each([
  ['Toast', 'Τοστ', ['ham', 'cheese']],
  ['Turkey and cheese toast', null, ['turkey', 'cheese']],
  ['Ham and turkey toastie', null, ['turkey']],
  ['Grilled toast', 'Τοστ με κασέρι', ['cheese']],
  ['Toast with ham no cheese', null, ['ham']],
  ['Toast without cheese', 'Τοστ χωρίς τυρί', ['ham']],
  ['Toast without turkey', 'Τοστ χωρίς γαλοπούλα', ['cheese']],
  ['Toast with turkey no ham', null, ['turkey']],
  ['Toast', 'Τοστ με ζαμπόν και τυρί, χωρίς γαλοπούλα', ['ham', 'cheese']],
  ['Toast with ham', 'Τοστ χωρίς ζαμπόν', []],
  ['Toast with cheese, no tomato', null, ['cheese']],
])('%s / %s is bread with %j', (nameEn, nameEl, fillings) => {
  expect(toastParts(nameEn, nameEl)?.map(({ id }) => id)).toEqual(['toast-bread', ...fillings]);
});

// Each name fails differently: "Toast" has neither a filling nor a Greek "τοστ", "club" is an
// unknown word, the sandwich never says toast, and "no" takes "toast" out of the kept words.
test.each(['Toast', 'Club sandwich toast', 'Ham and cheese sandwich', 'Ham, no toast'])('%s is left whole', (name) => {
  expect(toastParts(name)).toBeNull();
});
