/*
 * Checks what the names and kind of a row tell about it, and which searches ask for loose produce.
 */
import { expect, test } from 'vitest';
import { aShelfRow } from '@/lib/catalog/testing/foods';
import { asksForLooseProduce, isOrganicName, isVeganRow } from './traits';

test('organic is told by a word, not by a part of one', () => {
  const organic = ['Γάλα BIO', 'Φέτα Βιολογική', 'Organically grown'];
  // `Bionic` fails because `bio` must be a whole word, while `organic` need only start one.
  const names = [...organic, 'Bionic', 'Μικροβιολογικό', 'Inorganic'];
  expect(names.filter((name) => isOrganicName(null, name))).toEqual(organic);
});

// Honey casts doubt on the nuts, but the aubergines pass: `μελι` must end its word, and theirs
// goes on.
test.each([
  [{ n: 'Μπιφτέκι', e: 'Plant-based burger' }, true],
  [{ n: 'Βίγκαν τυρί', k: 'cheese' }, true],
  [{ n: 'Not for vegans' }, false],
  [{ n: 'Vegan σαμπουάν', nf: 1 }, false],
  [{ n: 'Μελιτζάνες', k: 'vegetables' }, true],
  [{ n: 'Αμύγδαλα με μέλι', k: 'nuts' }, false],
  [{ n: 'Σαλάτα', e: 'Salad with ham', k: 'salad-leaf' }, false],
  [{ n: 'Ψωμί', k: 'bread' }, false],
])('%j is vegan: %s', (fields, vegan) => {
  expect(isVeganRow(aShelfRow(fields))).toBe(vegan);
});

test('loose produce is asked for by its name, not by what is made of it', () => {
  const loose = ['Πατάτες', 'κόκκινα μήλα', 'πιπεριές', 'λεμόνι', 'Strawberries'];
  // `πατατάκια` is ruled out by the `ακ` after `πατατ`, and `pineapple` because `apple` does not
  // start the word.
  const queries = [...loose, 'πατατάκια', 'μηλόπιτα', 'πιπέρι', 'λεμονάδα', 'pineapple'];
  expect(queries.filter(asksForLooseProduce)).toEqual(loose);
});
