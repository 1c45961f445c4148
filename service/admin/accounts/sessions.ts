/*
 * Keeps the sessions of admins and of the owner in the database. A session is stored under the
 * digest of its token, together with a seal made from the token and the operator's current
 * password or its hash. findOperator works the seal out again on each request, so a changed
 * password voids the older sessions without their rows being touched.
 */
import { and, eq, gt } from 'drizzle-orm';
import { DAY_MS } from '@/lib/time/instant';
import { fromNow } from '../../clock';
import type { Db } from '../../db/database';
import { digest, newToken } from '../../secrets';
import type { Services } from '../../services';
import { type Admin, adminSessions, admins } from '../schema';

export const ADMIN_SESSION_MS = 7 * DAY_MS;

/** An admin with an account, or the owner, who has the server password instead. */
export type Operator = Admin | 'owner';

export function adminIdOf(operator: Operator): string | null {
  return operator === 'owner' ? null : operator.id;
}

/**
 * The token is part of the seal, so two sessions of one operator have different seals.
 */
function sealOf(token: string, operator: Operator, { settings }: Services): string {
  return digest(`${token}:${operator === 'owner' ? (settings.ADMIN_PASSWORD ?? '') : operator.passwordHash}`);
}

/** Returns the session's token. */
export async function startAdminSession(services: Services, operator: Operator): Promise<string> {
  const { db } = services;
  const token = newToken();
  const adminId = adminIdOf(operator);
  const seal = sealOf(token, operator, services);
  await db
    .insert(adminSessions)
    .values({ tokenHash: digest(token), adminId, seal, expiresAt: fromNow(ADMIN_SESSION_MS) });
  if (adminId) await db.update(admins).set({ lastLoginAt: new Date() }).where(eq(admins.id, adminId));
  return token;
}

export async function findOperator(services: Services, token: string): Promise<Operator | undefined> {
  const [session] = await services.db
    .select({ seal: adminSessions.seal, admin: admins })
    .from(adminSessions)
    .leftJoin(admins, eq(admins.id, adminSessions.adminId))
    .where(and(eq(adminSessions.tokenHash, digest(token)), gt(adminSessions.expiresAt, new Date())));
  if (!session || session.admin?.disabled) return undefined;
  // The left join also finds no admin when a session's account is gone. Such a session would pass
  // for the owner's here, but its seal was made from a password hash, so the comparison below
  // turns it down.
  const operator = session.admin ?? 'owner';
  return session.seal === sealOf(token, operator, services) ? operator : undefined;
}

export async function endAdminSession(db: Db, token: string): Promise<void> {
  await db.delete(adminSessions).where(eq(adminSessions.tokenHash, digest(token)));
}

/**
 * The owner's sessions have a null `adminId` and are not matched here.
 */
export async function endSessionsOf(db: Db, adminId: string): Promise<void> {
  await db.delete(adminSessions).where(eq(adminSessions.adminId, adminId));
}
