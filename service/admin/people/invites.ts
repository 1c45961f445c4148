import { desc, isNull } from 'drizzle-orm';
import type { UiLocale } from '@/i18n/locale';
import type { OpenInvite } from '@/lib/admin/people/wire';
import type { Db } from '../../db/database';
import { Failure } from '../../http/failure';
import { draftInvitation, unusedFor } from '../../invitations/invitations';
import { mailInvitation } from '../../invitations/mailing';
import { invitations } from '../../invitations/schema';
import { findPerson } from '../../people/people';
import type { Services } from '../../services';
import { addressTaken } from './access';

const OPERATORS: Record<UiLocale, string> = { en: 'The Velmaris team', el: 'Η ομάδα του Velmaris' };

/** Whoever sent them, and expired ones too: those can be sent again. */
export async function openInvites(db: Db): Promise<OpenInvite[]> {
  const open = await db
    .select()
    .from(invitations)
    .where(isNull(invitations.usedAt))
    .orderBy(desc(invitations.createdAt));
  return open.map(({ email, lang, createdAt, expiresAt }) => ({
    email,
    lang,
    createdAt: createdAt.toISOString(),
    expiresAt: expiresAt.toISOString(),
  }));
}

export async function invite(services: Services, email: string, lang: UiLocale): Promise<void> {
  const draft = await services.db.transaction(async (tx) => {
    if (await findPerson(tx, email)) throw addressTaken();
    return draftInvitation(tx, { email, lang, inviterId: null });
  });
  await mailInvitation(services, draft, OPERATORS[lang]);
}

export async function withdrawInvite(db: Db, email: string): Promise<void> {
  const withdrawn = await db.delete(invitations).where(unusedFor(email)).returning();
  if (withdrawn.length === 0) throw new Failure(404, 'There is no open invitation to that address');
}
