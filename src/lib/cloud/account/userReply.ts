/*
 * Checks replies about the user before account code relies on them. One schema serves several
 * actions, so every field may be absent; a caller that can't go on without a user calls
 * `requireUser`.
 */
import * as v from 'valibot';
import { orAbsent } from '@/lib/values/parse';
import { bodyInTime } from '../timeout';
import type { User } from '../user';

const optionalText = orAbsent(v.string());
export const userSchema = v.object({ id: v.string(), name: v.string(), email: optionalText });

const replySchema = v.object({
  user: v.nullish(userSchema),
  token: optionalText,
  signup: optionalText,
  needsName: v.optional(v.unknown()),
  authRequired: v.optional(v.unknown()),
});

export type UserReply = v.InferOutput<typeof replySchema>;

/** Reads a reply that may name the user and carry a session. */
export async function readUserReply(reply: Response): Promise<UserReply> {
  // The request's time-out stops once the reply begins, so reading the body needs a limit of its
  // own.
  return v.parse(replySchema, await bodyInTime(reply.json()));
}

export function requireUser({ user }: UserReply, message: string): User {
  if (!user) throw new Error(message);
  return user;
}
