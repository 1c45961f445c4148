/*
 * Talks to the service for the label screen: one request has photos read, the other proposes a
 * filled form. Both throw `LabelRefusedError` on a refusal and check a good reply against a schema
 * before anything uses it. `sendLabel` and `sendShelfLabel` share `propose`, and differ in the
 * subject they name and the reply they expect.
 */
import * as v from 'valibot';
import type { UiLocale } from '@/i18n/locale';
import type { Food } from '@/lib/catalog/food';
import { LabelTableSchema } from '@/lib/catalog/packs/labelTable';
import { cloudFetch, jsonRequest } from '@/lib/cloud/client';
import { readError } from '@/lib/cloud/failure';
import { packFood } from '../lookup/packFood';
import { OffPackSchema } from '../lookup/parsePack';
import { noteListChanged } from '../proposals/listChanges';
import type { ProposalReply, ShelfProposalReply, TableProposalBody } from '../proposals/wire';
import { type LabelForm, labelBody } from './form';
import { LabelReadingSchema } from './parseReadings';
import type { LabelReading } from './readings';

export class LabelRefusedError extends Error {
  override readonly name = 'LabelRefusedError';

  constructor(
    /** The form's checks that failed, or any other code of the service's. */
    readonly errors: readonly string[],
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

export interface LabelDraft {
  form: LabelForm;
  /** JPEG data URLs. */
  photos: string[];
  /**
   * Null when the form was typed without a reading. The proposal then carries null for the token
   * and the barcode seen.
   */
  reading: LabelReading | null;
}

/**
 * Never fails to parse. A 502 with a body that isn't JSON becomes null, then `{}`, which gives no
 * error codes and the message "send 502".
 */
const Refusal = v.fallback(v.object({ errors: v.optional(v.array(v.string())), error: v.optional(v.string()) }), {});
const LabelReply = v.object({ id: v.string(), status: v.string(), pack: OffPackSchema });
const ShelfReply = v.object({ id: v.string(), status: v.string(), t: LabelTableSchema });

/** `lang` is the language in which the service says why it read nothing. */
export async function readLabelPhotos(
  photos: string[],
  code: string | null,
  target: string | null,
  lang: UiLocale,
): Promise<LabelReading> {
  // Without a target the key is left out altogether, while a missing code is sent as null.
  const body = { photos, code, ...(target && { target }), lang };
  const reply = await cloudFetch('/api/labels/read', jsonRequest('POST', body));
  if (!reply.ok) throw new LabelRefusedError([], reply.status, await readError(reply, `read ${reply.status}`));
  return v.parse(LabelReadingSchema, await reply.json());
}

/**
 * Answers the raw body, because each caller expects a different shape and must parse it.
 */
async function propose(subject: object, { form, photos, reading }: LabelDraft): Promise<unknown> {
  const table: TableProposalBody = {
    label: labelBody(form),
    photos,
    reading: reading?.token ?? null,
    barcodeSeen: reading?.barcodeSeen ?? null,
  };
  const reply = await cloudFetch('/api/proposals', jsonRequest('POST', { ...subject, ...table }));
  if (!reply.ok) {
    const { errors = [], error } = v.parse(Refusal, await reply.json().catch(() => null));
    throw new LabelRefusedError(errors, reply.status, error ?? `send ${reply.status}`);
  }
  // Runs as soon as the proposal is accepted, so the change is noted even if the body then fails
  // its schema.
  noteListChanged();
  return reply.json();
}

export async function sendLabel({
  code,
  ...draft
}: LabelDraft & { code: string }): Promise<ProposalReply & { food: Food }> {
  const { id, status, pack } = v.parse(LabelReply, await propose({ kind: 'label', code }, draft));
  // The food is built from the pack in the reply, not from the form that was sent.
  return { id, status, food: packFood(pack, code) };
}

export async function sendShelfLabel({
  target,
  code,
  ...draft
}: LabelDraft & { target: string; code: string | null }): Promise<ShelfProposalReply> {
  return v.parse(ShelfReply, await propose({ kind: 'shelf', target, code }, draft));
}
