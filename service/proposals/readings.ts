import { and, eq } from 'drizzle-orm';
import * as v from 'valibot';
import type { ReadLabel } from '@/lib/barcode/label/readings';
import { pick } from '@/lib/values/records';
import type { Db } from '../db/database';
import { Uuid } from '../http/fields';
import type { LabelAnswer } from '../labels/nutritionLabel';
import type { PackFront } from '../labels/packFront';
import { modelCallContents, modelCalls } from '../modelCalls/schema';
import type { Person } from '../people/schema';
import { digest } from '../secrets';

/** What the model read in a proposal's photos. Only a reading of the label has a table. */
export interface Reading {
  front: PackFront;
  table?: ReadLabel;
  perServing?: boolean;
}

const PhotosRead = v.object({ photoDigests: v.array(v.string()) });

/** A token counts only for the person it was given to, and only beside the photos that were read. */
export async function findReading(
  db: Db,
  person: Person,
  token: string | null,
  photos: Buffer[],
): Promise<Reading | null> {
  if (!v.is(Uuid, token)) return null;
  const [call] = await db
    .select({ kind: modelCalls.kind, input: modelCallContents.input, output: modelCallContents.output })
    .from(modelCallContents)
    .innerJoin(modelCalls, eq(modelCalls.id, modelCallContents.callId))
    .where(and(eq(modelCalls.id, token), eq(modelCalls.personId, person.id), eq(modelCalls.ok, true)));
  if (!call || !v.is(PhotosRead, call.input)) return null;

  const sent = photos.map(digest);
  if (!call.input.photoDigests.every((photo) => sent.includes(photo))) return null;

  // An answer was checked before it was recorded, and the kind of the call tells its shape.
  if (call.kind === 'pack') return { front: call.output as PackFront };
  const { label, per, barcodeSeen } = call.output as LabelAnswer;
  const front = { ...pick(label, ['name', 'nameEn', 'brand', 'quantity', 'unit']), barcodeSeen };
  return { front, table: label, perServing: per === 'serving' };
}
