/*
 * Pins how a proposal is presented to an operator: its kind and title, the questions asked before
 * an approval, its status marks and the comparison of two nutrition tables. Each case starts from
 * one pending shelf proposal and overrides just the fields it is about, so the expected text
 * follows from those fields. Labels are checked against the English strings, and a change of
 * wording there fails these tests too.
 */
import { expect, test } from 'vitest';
import { EN } from '@/i18n/strings';
import { aPack, CODE } from '@/lib/barcode/testing/packs';
import { compareTables } from './evidence';
import { marksOf } from './marks';
import { approvalQuestions, proposalKind, replacedLabels, title } from './proposal';
import type { AdminProposal } from './wire';

const pack = aPack({ nameEl: 'Γάλα', brand: 'Πίνδος', packGrams: 500, liquid: true });
const link = { target: 'pk:1', name: '' };
const shelf = { id: '1', name: 'Φέτα', brand: 'Πίνδος', quantity: null, unit: null, lastSeen: null };
const LARGER = { id: '2', name: 'Φέτα 1kg', receives: true, replaces: 'shelf' };

/**
 * The given fields are spread last, so they win over the defaults; a case that names no kind is a
 * shelf proposal.
 */
function aProposal(fields: Partial<AdminProposal>): AdminProposal {
  return { id: '1', kind: 'shelf', status: 'pending', code: CODE, createdAt: '', checks: [], photos: [], ...fields };
}

// A base turns a new label into a fix, and a link without a target becomes a report titled by its
// base. Missing parts drop out of a title: without a brand and with 0 grams, just the name is
// left. A brand that the shelf name already holds is not repeated, and with no name of its own the
// proposal falls back to its code, even if the table served now has one.
test.each<[Partial<AdminProposal>, string, string]>([
  [{ kind: 'label', pack }, 'new', 'Γάλα · Πίνδος · 500 ml'],
  [{ kind: 'label', pack: { ...pack, brand: null, packGrams: 0 }, base: link }, 'fix', 'Γάλα'],
  [{ kind: 'link', target: 'feta' }, 'link', 'feta'],
  [{ kind: 'link', base: link }, 'report', 'pk:1'],
  [{ shelf }, 'shelfNew', 'Πίνδος · Φέτα'],
  [{ shelf: { ...shelf, name: 'Πίνδος Φέτα' } }, 'shelfNew', 'Πίνδος Φέτα'],
  [{ baseSource: 'typical', servedNow: { source: 'proposal', pack } }, 'shelfFix', CODE],
])('proposal %# has its kind and title', (fields, kind, named) => {
  expect([proposalKind(aProposal(fields)), title(aProposal(fields))]).toEqual([kind, named]);
});

test('an approval asks first about a product that is gone, then about real labels that it replaces', () => {
  const asked = (fields: Partial<AdminProposal>) => approvalQuestions(aProposal(fields));
  expect(asked({ family: [{ ...LARGER, receives: false }] })).toEqual([]);
  expect(asked({ kind: 'label', baseSource: 'off' })).toEqual([]);
  // The same "off" source raises no question for a label proposal, but does for a shelf one.
  expect(asked({ baseSource: 'off', checks: ['targetGone'] })).toEqual(['gone', 'replace']);
  expect(replacedLabels(aProposal({ family: [LARGER] }))).toEqual({ source: null, sizes: [LARGER.name] });
});

// "constructor" is a name that every object inherits, so it must come out as raw text and not as a
// found label. Of "admin:7" the part before the colon picks the wording, and the trusted mark is
// gone once the proposal is applied.
test.each<[Partial<AdminProposal>, string[]]>([
  [{ trusted: true, checks: ['bigChange', 'constructor'] }, ['good Trusted', 'bad Big change', 'warn constructor']],
  [{ status: 'rejected', reason: 'another' }, ['neutral Rejected: Another proposal was approved']],
  [{ status: 'applied', decidedBy: 'admin:7', trusted: true }, ['good Approved by an admin']],
  [{ status: 'applied', served: false }, ['good Approved', 'warn No longer served: replaced since']],
])('%j is marked', (fields, marks) => {
  expect(marksOf(aProposal(fields), EN).map(({ tone, label }) => `${tone} ${label}`)).toEqual(marks);
});

// Values count as changed by their written form: 52.301 and 52.3 both read 52.3. Sodium is shown
// as salt, 400 mg × 2.5 = 1 g, and a null reads as a dash. With no earlier table, no row is
// changed.
test('a table is compared as it is written', () => {
  const now = { ...pack, kcal100g: 52.301, sodiumMg: null };
  const rows = compareTables(now, { ...pack, kcal100g: 52.3, sodiumMg: 400 });
  expect(rows[0]).toMatchObject({ now: '52.3', before: '52.3' });
  expect(rows.filter((row) => row.changed)).toEqual([{ label: 'nutrientSalt', now: '–', before: '1', changed: true }]);
  expect(compareTables(now, null).some((row) => row.changed)).toBe(false);
});
