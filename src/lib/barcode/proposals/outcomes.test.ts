/*
 * Checks what a decision does on the device and how it is worded. The first table runs settleSent
 * on a remembered label and follows its entry and its food. The second feeds variants of one
 * proposal to outcomeText.
 */
import { expect, test } from 'vitest';
import { EN } from '@/i18n/strings';
import { scriptService } from '@/lib/cloud/testing/scriptedService';
import { openTestRepository } from '@/lib/diary/testing/repository';
import { foodFromOffPack } from '../lookup/packFood';
import { aPack, CODE } from '../testing/packs';
import { outcomeText } from './outcomeText';
import { settleSent } from './settle';
import { useProposals } from './useProposals';
import type { MyProposal } from './wire';

const FOOD = foodFromOffPack(aPack());
const NOT_ON_SHELF = new Error('No shelf product has this barcode');

// The columns are the label's status, the replies after the shelf has missed, whether the label
// stays remembered, and the energy of the stored food. An unreachable product keeps the food at
// 95, a found one replaces it with 97, and a product that nobody has removes it.
test.each([
  ['pending', [], true, 95],
  ['applied', [{ reachable: false, product: null }], true, 95],
  ['applied', [{ reachable: true, product: aPack({ kcal100g: 97 }) }], false, 97],
  ['rejected', [{ reachable: true, product: null }], false, undefined],
])(
  'a label that is %s is settled only once its product can be looked up (%#)',
  async (status, replies, remembered, kcal) => {
    const [repository] = await Promise.all([openTestRepository(), useProposals.loaded]);
    await repository.upsertFood(FOOD);
    const { remember } = useProposals.getState();
    remember({ id: 'label', kind: 'label', code: CODE, externalId: FOOD.externalId, name: '', at: 0 });
    remember({ id: 'table', kind: 'shelf', code: 'pk:7', externalId: 'pk:7', name: '', at: 1 });
    scriptService(NOT_ON_SHELF, ...replies.map((reply) => Response.json(reply)));

    // The shelf proposal needs no lookup, so it is forgotten in every row, even when the label
    // before it has to wait.
    await settleSent({ label: status, table: 'applied' });
    expect(Object.keys(useProposals.getState().sent)).toEqual(remembered ? [CODE] : []);
    expect((await repository.listFoods()).find(({ id }) => id === FOOD.id)?.kcal100g).toBe(kcal);
  },
);

// Each row overrides fields of an accepted report, so the empty one is that report itself. The
// shelf row also lacks a target, but only a link without one counts as a report.
test.each<[Partial<MyProposal>, string]>([
  [{ kind: 'label', name: '' }, EN.proposalApproved(CODE)],
  [{ target: 'pk:7' }, EN.proposalApproved('Φέτα')],
  [{}, EN.proposalReportApproved(CODE)],
  [{ status: 'rejected' }, EN.proposalRejected('Φέτα', EN.proposalReasons.other)],
  [{ kind: 'shelf' }, EN.proposalShelfApproved('Φέτα')],
])('the outcome of %j reads: %s', (fields, text) => {
  const unread = { id: 'p1', barcode: null, createdAt: '', unseen: true };
  const report = { kind: 'link', status: 'applied', reason: null, name: 'Φέτα', code: CODE, target: null } as const;
  expect(outcomeText({ ...unread, ...report, ...fields }, EN)).toBe(text);
});
