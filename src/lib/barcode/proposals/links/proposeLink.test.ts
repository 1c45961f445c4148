/*
 * Drives proposeLink against scripted replies and judges it by the message in the undo bar, the
 * remembered proposals, the kept photo and the request bodies. Since proposeLink returns before
 * its request is done, each test waits for a message or a state before it checks the rest. Replies
 * are scripted in the order in which the requests go out, so a retry consumes the second one.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { EN } from '@/i18n/strings';
import { refusal, scriptService } from '@/lib/cloud/testing/scriptedService';
import * as usage from '@/lib/usage/track';
import { useUndo } from '@/state/undo';
import { foodFromOffPack } from '../../lookup/packFood';
import { aPack, CODE } from '../../testing/packs';
import { usePackShot } from '../usePackShot';
import { useProposals } from '../useProposals';
import type { ProposalKind } from '../wire';
import { proposeLink } from './proposeLink';

const FOOD = foodFromOffPack(aPack());
const SHOT = { code: CODE, data: 'data:image/jpeg;base64,AA', token: 'reading' };

const answered = (status: string) => Response.json({ status, id: 'new' });
/**
 * Undefined when nothing waits for the code.
 */
const remembered = () => useProposals.getState().sent[CODE];

/**
 * The id 'old' shows later whether this entry survived, since the scripted replies carry 'new'.
 */
function rememberA(kind: ProposalKind): void {
  useProposals.getState().remember({ id: 'old', kind, code: CODE, externalId: 'pk:1', name: 'Old', at: 0 });
}

async function expectTold(message: string): Promise<void> {
  await vi.waitFor(() => expect(useUndo.getState().offer?.message).toBe(message));
}

/**
 * The bar's action is the retry after a failure. After a success it does nothing, because tell
 * passes an empty function.
 */
const retry = () => useUndo.getState().offer?.undo();

beforeEach(async () => {
  await useProposals.loaded;
  // The stores are shared by all tests here, so a photo or an offer left by one would leak into
  // the next.
  for (const store of [useProposals, usePackShot, useUndo]) store.getState().clear();
  vi.spyOn(usage, 'track').mockReturnValue();
});

test('a link that waits is remembered, and its retry carries the same photo', async () => {
  const sent = scriptService(refusal(400), answered('pending'));
  usePackShot.getState().keep(SHOT);
  proposeLink(CODE, FOOD, EN);
  await expectTold(EN.teachFailed);
  // A newer photo takes the place of the first in the store. The retry must still send the one
  // that its attempt began with.
  usePackShot.getState().keep({ ...SHOT, data: 'another' });
  retry();

  await expectTold(EN.linkSentForCheck);
  const body = { kind: 'link', code: CODE, target: FOOD.externalId, name: FOOD.nameEl };
  expect(await sent[1]?.json()).toEqual({ ...body, photos: [SHOT.data], pack: SHOT.token });
  expect(remembered()).toMatchObject({ id: 'new', kind: 'link', externalId: FOOD.externalId });
  // Success clears the store whichever photo it holds by then, here the newer one.
  expect(usePackShot.getState().shot).toBeNull();
});

test('a link that applies at once ends whatever waited for its code, and the photo can be kept', async () => {
  scriptService(answered('applied'));
  rememberA('label');
  usePackShot.getState().keep(SHOT);
  proposeLink(CODE, FOOD, EN, { keepShot: true });
  await expectTold(EN.linkAppliedForAll);
  // The waiting entry was a label, yet an applied link removes it too, because entries are kept by
  // code and not by kind.
  expect(remembered()).toBeUndefined();

  const { peek } = usePackShot.getState();
  expect(peek(CODE)).toMatchObject(SHOT);
  // A shot is usable for less than ten minutes. At 600,000 ms or more after it was kept the strict
  // comparison fails, and another code gets null at any age.
  expect([peek('12345670'), peek(CODE, Date.now() + 600_000)]).toEqual([null, null]);
});

test('the user’s own link is forgotten at once, and taken back even after a failure', async () => {
  const sent = scriptService(new Error('Offline'), Response.json({}));
  rememberA('link');
  proposeLink(CODE, null, EN);
  // Checked without waiting: the entry goes before the service has answered.
  expect(remembered()).toBeUndefined();
  await expectTold(EN.linkWithdrawFailed);
  retry();
  await expectTold(EN.linkForgotten);
  expect(sent[1]?.url).toMatch(/\/api\/proposals\/withdraw$/);
});

test('a link that was approved before it could be taken back is reported instead', async () => {
  // The 409 answers the withdrawal, and the pending status answers the report that follows it by
  // itself, without a retry.
  const sent = scriptService(refusal(409), answered('pending'));
  rememberA('link');
  proposeLink(CODE, null, EN);
  await expectTold(EN.linkReportSent);
  expect(await sent[1]?.json()).toMatchObject({ kind: 'link', code: CODE, target: null });
});

test('a failed report does not speak of a meal, and a refused one is dropped in silence', async () => {
  const sent = scriptService(refusal(503), answered('pending'), refusal(400));
  rememberA('label');
  proposeLink(CODE, null, EN);
  await expectTold(EN.labelSaveFailed);
  retry();
  await expectTold(EN.linkReportSent);
  expect(await sent[1]?.json()).toMatchObject({ target: null, name: null, photos: [], pack: null });
  // A report has no food, so nothing is remembered for it and the waiting label keeps its place.
  expect(remembered()?.id).toBe('old');

  useUndo.getState().clear();
  proposeLink(CODE, null, EN);
  // This time the 400 makes onFailed forget the entry and return before it shows an offer.
  await vi.waitFor(() => expect(remembered()).toBeUndefined());
  expect(useUndo.getState().offer).toBeNull();
});
