import { instantAfter, instantOf } from '@/lib/time/instant';

// The later copy of a meal wins whole. So what the app does by itself is stamped only just after the version that it
// changes, and loses to whatever the person has done to that version on another device.

/** A meal's next `updatedAt`, from its present one. */
export type Stamper = (updatedAt: string) => string;

export const personStamp: Stamper = (updatedAt) => new Date(instantAfter(instantOf(updatedAt))).toISOString();

export const statusStamp: Stamper = (updatedAt) => new Date(instantOf(updatedAt) + 1).toISOString();

/** A reading that one device gets wins over another's failure to get it. */
export const readingStamp: Stamper = (updatedAt) => statusStamp(statusStamp(updatedAt));
