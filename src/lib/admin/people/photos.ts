/*
 * Gives a person's photo its address and its heading, both of which depend on whether it shows a
 * meal or a label.
 */
import type { StringTable } from '@/i18n/strings';
import type { DateFormats } from '../formats';
import { adminMediaUrl } from '../request';
import { labelPhotoUrl } from '../review/api';
import type { PersonPhoto } from './wire';

export function personPhotoUrl(userId: string, { kind, id, n }: PersonPhoto): string {
  return kind === 'label' ? labelPhotoUrl(id, n) : adminMediaUrl('/api/admin/person-photo', { user: userId, id });
}

/** When the photo is from, and what of. */
export function photoHeading({ kind, day, at, slot }: PersonPhoto, t: StringTable, dates: DateFormats): string {
  // A meal photo can arrive before its meal, and until then the upload time stands in for the day.
  const when = day ? dates.day(day) : dates.time(at);
  if (kind === 'label') return `${when} · ${t.admPhotoLabel}`;
  return slot ? `${when} · ${t.slot(slot)}` : when;
}
