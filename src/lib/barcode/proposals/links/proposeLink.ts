/*
 * Sends a link, a report or a withdrawal for a barcode and turns the outcome into local state and
 * a message. proposeLink picks between withdraw and send, and a withdrawal that comes too late
 * goes on to send as a report. Replies end in onSent and failures in onFailed, whose retry calls
 * send again with the same values.
 */
import type { StringTable } from '@/i18n/strings';
import type { Food } from '@/lib/catalog/food';
import { track } from '@/lib/usage/track';
import { useProductView } from '@/state/productView';
import { useUndo } from '@/state/undo';
import { packName } from '../../packName';
import { ProposalRequestError } from '../request';
import { tell } from '../tell';
import { type PackShot, usePackShot } from '../usePackShot';
import { useProposals } from '../useProposals';
import { type LinkReply, sendLink, withdrawLink } from './linkClient';

// What the service means by these statuses.
const NO_LINK_TO_REPORT = 400;
const ALREADY_APPROVED = 409;

/**
 * One attempt with its photo, fixed when it starts, so that a retry does not pick up whatever the
 * store holds later.
 */
interface Sending {
  code: string;
  food: Food | null;
  shot: PackShot | null;
  keepShot: boolean;
  t: StringTable;
}

function isRefusal(failure: unknown, status: number): boolean {
  return failure instanceof ProposalRequestError && failure.status === status;
}

function withdraw(code: string, t: StringTable): void {
  withdrawLink(code).then(
    () => tell(t.linkForgotten, t),
    (failure) => {
      if (isRefusal(failure, ALREADY_APPROVED)) {
        // It is everyone's link now, and can only be reported.
        send({ code, food: null, shot: usePackShot.getState().peek(code), keepShot: false, t });
      } else {
        // The retry calls withdraw and not proposeLink: the entry is already forgotten, so
        // proposeLink would find no link and send a report.
        useUndo.getState().show(t.linkWithdrawFailed, () => withdraw(code, t), t.retry);
      }
    },
  );
}

function onSent({ code, food, shot, keepShot, t }: Sending, { status, id }: LinkReply): void {
  const { remember, forget } = useProposals.getState();
  const applied = status === 'applied';
  useProductView.getState().forgetUnknown(code);
  if (!keepShot) usePackShot.getState().clear();

  // An applied link ends any proposal that waits for the code. One that waits replaces it, but
  // needs an id, by which its decision is asked for later. A report changes neither.
  if (applied) forget(code);
  else if (food && id) {
    remember({ id, kind: 'link', code, externalId: food.externalId, name: packName(food), at: Date.now() });
  }

  track('barcode_link_sent', { code, status, photo: shot !== null, report: food === null });
  if (food) tell(applied ? t.linkAppliedForAll : t.linkSentForCheck, t);
  else tell(t.linkReportSent, t);
}

function onFailed(sending: Sending, failure: unknown): void {
  const { code, food, t } = sending;
  // Only a report is dropped silently. The same 400 for a link with a food falls through to the
  // retry offer.
  if (!food && isRefusal(failure, NO_LINK_TO_REPORT)) {
    useProposals.getState().forget(code);
    return;
  }
  track('barcode_link_failed', { code, food: food && (food.nameEn || food.nameEl) });
  useUndo.getState().show(food ? t.teachFailed : t.labelSaveFailed, () => send(sending), t.retry);
}

function send(sending: Sending): void {
  const { code, food, shot } = sending;
  // With both handlers in one then, an error thrown inside onSent does not reach onFailed and so
  // offers no second sending.
  sendLink({ code, food, photo: shot?.data ?? null, token: shot?.token ?? null }).then(
    (reply) => onSent(sending, reply),
    (failure) => onFailed(sending, failure),
  );
}

/**
 * Proposes that a barcode is this food. Without a food it reports the code's link as wrong, or takes back the user's
 * own while that still waits. It works in the background, and tells the outcome in the undo bar.
 */
export function proposeLink(code: string, food: Food | null, t: StringTable, { keepShot = false } = {}): void {
  const { sent, forget } = useProposals.getState();
  // Only a waiting link can be withdrawn here. With a label or nothing remembered for the code, a
  // call without a food is a report.
  if (!food && sent[code]?.kind === 'link') {
    forget(code);
    withdraw(code, t);
  } else {
    send({ code, food, shot: usePackShot.getState().peek(code), keepShot, t });
  }
}
