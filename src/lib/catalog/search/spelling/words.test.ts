/*
 * Pins when two words count as the same: by a Greek stem, as a whole word within a text, and
 * through a full scoring of one food, where synonyms, sounds and plurals also play a part.
 */
import { expect, test } from 'vitest';
import { aFood } from '../../testing/foods';
import { scoreFoods } from '../ranking/scoreFoods';
import { greekStem, wholeWordHit } from './words';

// A stem keeps at least three letters: "ελια" loses only "α", as "ια" would leave two, and "ωρα"
// has no stem at all. "γιαου" would leave the joining word "για", which is refused.
test.each([
  ['σουβλακια', 'σουβλακ'],
  ['κρεασ', 'κρε'],
  ['μελι', 'μελ'],
  ['τοστ', null],
  ['ελια', 'ελι'],
  ['τσαγιου', 'τσα'],
  ['βρωμησ', 'βρωμ'],
  ['ωρα', null],
  ['γιαου', null],
  ['pita', null],
])('the stem of "%s" is %s', (word, stem) => {
  expect(greekStem(word)).toBe(stem);
});

test.each([
  ['γαλα', true],
  ['φρεσκο γαλα', true],
  ['γαλα πληρεσ', true],
  ['γαλατοπιτα με γαλα φρεσκο', true],
  ['γαλατοπιτα', false],
  ['ρυζογαλα ψητα', false],
])('whether "%s" holds "γαλα" as a whole word: %s', (text, holds) => {
  expect(wholeWordHit(text, 'γαλα')).toBe(holds);
});

// A food that is not found gives no hit, which counts here as not holding the word.
test.each([
  ['stuffed eggplant', 'egg', true],
  ['σουπα αυγολεμονο', 'egg', true],
  ['black coffee', 'καφεσ', true],
  ['vanilla ice cream', 'παγωτο', true],
  ['iced cream', 'παγωτο', false],
  ['suvlaki', 'σουβλακι', true],
  ['πατατεσ λεμονατεσ', 'πατατα', true],
  ['πατατουλεσ', 'πατατα', false],
  ['κρεπα', 'κρεασ', false],
  ['τονικ', 'τονου', false],
  ['καφεσ', 'καφεδεσ', true],
  ['λουκουμαδεσ', 'λουκουμασ', true],
  ['dog food', 'σκυλοτροφεσ', true],
  ['red wine', 'κοκκινοσ', true],
  ['cream', 'κρεμμυ', false],
  ['γλυκοπατατα', 'πατατα', false],
])('whether "%s" holds the query word "%s": %s', (text, word, holds) => {
  const [hit] = scoreFoods([aFood({ nameEn: text })], word);
  expect(hit?.exactHits === 1).toBe(holds);
});
