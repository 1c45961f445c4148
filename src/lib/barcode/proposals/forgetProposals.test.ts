/*
 * Runs forgetPerson on a device that holds two foods, a waiting label for one, a waiting link for
 * the other and a kept pack photo, then looks at the repository and at both stores.
 */
import { expect, test } from 'vitest';
import { forgetPerson } from '@/lib/account/session/wipe';
import { openTestRepository } from '@/lib/diary/testing/repository';
import { foodFromOffPack } from '../lookup/packFood';
import { aPack, CODE } from '../testing/packs';
import { usePackShot } from './usePackShot';
import { useProposals } from './useProposals';

test("a person's proposals, unchecked label and pack photo do not reach the next person", async () => {
  const [repository] = await Promise.all([openTestRepository(), useProposals.loaded]);
  const labelled = foodFromOffPack(aPack());
  // The other barcode gives this food an id of its own, so the two can be told apart after the
  // wipe.
  const linked = foodFromOffPack(aPack({ barcode: '96385074' }));
  for (const food of [labelled, linked]) await repository.upsertFood(food);
  const { remember } = useProposals.getState();
  remember({ id: 'p1', kind: 'label', code: CODE, externalId: labelled.externalId, name: '', at: 1 });
  remember({ id: 'p2', kind: 'link', code: '40170725', externalId: linked.externalId, name: '', at: 1 });
  usePackShot.getState().keep({ code: CODE, data: 'front', token: null });

  await forgetPerson();
  const ids = (await repository.listFoods()).map(({ id }) => id);
  expect(ids).not.toContain(labelled.id);
  // Only a food behind a label proposal is removed. A link merely points at its food, which stays.
  expect(ids).toContain(linked.id);
  expect(useProposals.getState().sent).toEqual({});
  expect(usePackShot.getState().peek(CODE)).toBeNull();
});
