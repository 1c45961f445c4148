import { and, eq, type SQL, sql } from 'drizzle-orm';
import type { AdminAccount } from '@/lib/admin/accounts/wire';
import type { Db } from '../../db/database';
import { Failure } from '../../http/failure';
import { hashSecret } from '../../secrets';
import { type Admin, admins } from '../schema';
import { endSessionsOf } from './sessions';

interface AdminFields {
  name: string;
  email: string;
  password: string;
  mustChange?: boolean;
}

export function accountOf({ id, name, email, disabled, mustChange, lastLoginAt }: Admin): AdminAccount {
  return { id, name, email, disabled, mustChange, lastLoginAt: lastLoginAt?.toISOString() ?? null };
}

export async function findAdmin(db: Db, email: string): Promise<Admin | undefined> {
  const [admin] = await db.select().from(admins).where(eq(admins.email, email));
  return admin;
}

export async function isSetupNeeded(db: Db): Promise<boolean> {
  return (await db.$count(admins)) === 0;
}

export async function createAdmin(db: Db, { password, ...fields }: AdminFields): Promise<Admin> {
  const passwordHash = await hashSecret(password);
  const [admin] = await db
    .insert(admins)
    .values({ ...fields, passwordHash })
    .onConflictDoNothing()
    .returning();
  if (!admin) throw new Failure(409, 'This address is an admin already');
  return admin;
}

export function createFirstAdmin(db: Db, fields: AdminFields): Promise<Admin> {
  return db.transaction(async (tx) => {
    // Of two set-ups at the same moment, only one may find the table empty.
    await tx.execute(sql`lock table ${admins} in exclusive mode`);
    if (!(await isSetupNeeded(tx))) throw new Failure(409, 'The first admin is set up already');
    return createAdmin(tx, fields);
  });
}

export async function resetPassword(db: Db, id: string, oneTimePassword: string): Promise<void> {
  const change = { passwordHash: await hashSecret(oneTimePassword), mustChange: true };
  if (!(await changeAccess(db, eq(admins.id, id), change))) throw noSuchAdmin();
}

/** Holds only while the account is as it was when the old password was checked, so it cannot undo a reset. */
export async function choosePassword(db: Db, { id, passwordHash }: Admin, password: string): Promise<Admin> {
  const unchanged = and(eq(admins.id, id), eq(admins.passwordHash, passwordHash), eq(admins.disabled, false));
  const admin = await changeAccess(db, unchanged, { passwordHash: await hashSecret(password), mustChange: false });
  if (!admin) throw new Failure(401, 'Sign in as an admin first');
  return admin;
}

/** Enabling ends sessions too: a sign-in that was under way at the disabling may have left one. */
export async function setDisabled(db: Db, id: string, disabled: boolean): Promise<void> {
  if (!(await changeAccess(db, eq(admins.id, id), { disabled }))) throw noSuchAdmin();
}

/** A change after which none of the account's sessions may go on. */
function changeAccess(db: Db, account: SQL | undefined, change: Partial<Admin>): Promise<Admin | undefined> {
  return db.transaction(async (tx) => {
    const [admin] = await tx.update(admins).set(change).where(account).returning();
    if (admin) await endSessionsOf(tx, admin.id);
    return admin;
  });
}

function noSuchAdmin(): Failure {
  return new Failure(404, 'There is no such admin');
}
