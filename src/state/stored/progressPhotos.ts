import * as v from 'valibot';
import { validItems } from '@/lib/values/parse';

export const POSES = ['front', 'side', 'back'] as const;

export type Pose = (typeof POSES)[number];

/** A body photo, with the measures of the day it was added. It never leaves the device. */
export interface ProgressPhoto {
  id: string;
  uri: string;
  pose: Pose;
  capturedAt: string;
  weightKg: number | null;
  bodyFatPct: number | null;
}

const ProgressPhotoSchema = v.object({
  id: v.string(),
  uri: v.string(),
  pose: v.picklist(POSES),
  capturedAt: v.string(),
  weightKg: v.nullish(v.number(), null),
  bodyFatPct: v.nullish(v.number(), null),
});

export function parseProgressPhotos(value: unknown): ProgressPhoto[] {
  return validItems(ProgressPhotoSchema, value);
}
