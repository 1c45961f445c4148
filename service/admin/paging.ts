import * as v from 'valibot';
import { clamp } from '@/lib/values/numbers';

/** A query's `page`, counted from 1. */
export const PageNumber = v.pipe(v.optional(v.string(), '1'), v.digits(), v.transform(Number));

/** A page past the end becomes the last one: its rows may have gone since the console asked for the page before. */
export function pageOf(asked: number, pageSize: number, total: number) {
  const page = clamp(asked, 1, Math.max(1, Math.ceil(total / pageSize)));
  return { paging: { page, pageSize, total }, offset: (page - 1) * pageSize };
}
