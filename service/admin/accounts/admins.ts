import { eq, sql } from 'drizzle-orm';
import type { AdminAccount } from '@/lib/admin/accounts/wire';
import { hashSecret } from '../../auth/secrets';
import type { Db } from '../../db/database';
import { Failure } from '../../http/failure';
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

export async function setPassword(db: Db, id: string, password: string, mustChange: boolean): Promise<Admin> {
  return changeAccess(db, id, { passwordHash: await hashSecret(password), mustChange });
}

export async function setDisabled(db: Db, id: string, disabled: boolean): Promise<void> {
  if (disabled) await changeAccess(db, id, { disabled });
  else await update(db, id, { disabled });
}

/** A change after which none of the account's sessions may go on. */
function changeAccess(db: Db, id: string, change: Partial<Admin>): Promise<Admin> {
  return db.transaction(async (tx) => {
    await endSessionsOf(tx, id);
    return update(tx, id, change);
  });
}

async function update(db: Db, id: string, change: Partial<Admin>): Promise<Admin> {
  const [admin] = await db.update(admins).set(change).where(eq(admins.id, id)).returning();
  if (!admin) throw new Failure(404, 'There is no such admin');
  return admin;
}
