/*
 * Pins each step that turns a text into what the search compares: folding first, then Latin
 * letters, then the sound. The later steps work on folded text, so a change in folding can break
 * the cases of all three.
 */
import { expect, test } from 'vitest';
import { foldSearchText } from '../fold';
import { searchForms } from './forms';
import { foldSearchLatin } from './latin';
import { phoneticKey } from './phonetic';

test.each([
  ['  Πρωτεΐνη — ΜΠΆΡΕΣ ', 'πρωτεινη μπαρεσ'],
  ['crème brûlée', 'creme brulee'],
  ['d’Oro', 'doro'],
  ["M&M's", 'mms'],
  ['b & b, s&p', 'bb sp'],
  ['Fish & Chips', 'fish chips'],
  ['Mac & Cheese', 'mac cheese'],
  ['Γιαούρτι 2,5 %', 'γιαουρτι 2p5pct'],
  ['1.2.3', '1p2 3'],
  ['?! …', ''],
])('"%s" folds to "%s"', (text, folded) => {
  expect(foldSearchText(text)).toBe(folded);
});

test('a word in two alphabets goes to the one that has more of its letters, and to Latin on a tie', () => {
  // Written as escapes because these letters look alike in both alphabets. The words have three
  // Greek letters to one, three Latin to one, and one of each.
  const [greekA, greekT, latinA] = ['\u0391', '\u03a4', 'A'];
  expect(foldSearchText(`ΓΑΛ${latinA} ${greekT}OST ${greekA}B`)).toBe('γαλα tost ab');
});

// Forms that come out equal are listed once, so "tost" has a single form, and a text that folds to
// nothing has none.
test.each([
  ['Μουσακάς', ['μουσακασ', 'moysakas', 'musakas']],
  ['moussaka', ['moussaka', 'musaka']],
  ['Χωριάτικη', ['χωριατικη', 'choriatiki', 'horiatiki']],
  ['Ξινόχοντρος', ['ξινοχοντροσ', 'xinochontros', 'ksinohodros']],
  ['Γιαούρτι 2,5%', ['γιαουρτι 2p5pct', 'giaoyrti 2p5pct', 'giaurti 2p5pkt']],
  ['crème brûlée', ['creme brulee', 'kreme brili']],
  ['tost', ['tost']],
  ['!!', []],
])('"%s" is looked for folded, in Latin letters and by its sound', (text, forms) => {
  expect(searchForms(text)).toEqual(forms);
});

// The double m collapses in the sound, which leaves fewer than the three characters that a sound
// needs here.
test('a very short sound is not looked for', () => {
  expect(searchForms("M&M's")).toEqual(['mms']);
});

test('a text is put into Latin letters', () => {
  expect(foldSearchLatin('Ψωμί, θυμάρι')).toBe('psomi thymari');
});

test.each([
  ['μπακλαβασ', 'baklavas'],
  ['αυγο', 'aygo'],
  ['ντοματα', 'ntomata'],
  ['αγγουρι', 'angouri'],
  ['χυμοσ', 'xumos'],
  ['ψωμι', 'pswmi'],
  ['σιτρο', 'citro'],
])('"%s" and "%s" sound the same', (greek, latin) => {
  expect(phoneticKey(greek)).toBe(phoneticKey(latin));
});
