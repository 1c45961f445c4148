import { and, eq, gt } from 'drizzle-orm';
import type { UiLocale } from '@/i18n/locale';
import { DAY_MS, MINUTE_MS } from '@/lib/time/instant';
import { fromNow } from '../clock';
import { Failure } from '../http/failure';
import { requireInvitation } from '../invitations/invitations';
import { type Limit, refund, release, spend } from '../limits/limits';
import { admissionOf, createAccount } from '../people/admission';
import { findPerson } from '../people/people';
import { digest, newToken } from '../secrets';
import type { Services } from '../services';
import { issueCode, redeemCode } from './codes';
import { CODE_MAIL, NO_INVITATION_MAIL } from './mails';
import { signUpTickets } from './schema';
import { startSession } from './sessions';

const RESEND_WAIT: Limit = { name: 'code-wait', max: 1, windowMs: MINUTE_MS };
/** With five tries each, this bounds the guesses at one address. */
const CODES_A_DAY: Limit = { name: 'codes', max: 20, windowMs: DAY_MS };
const TICKET_MS = 30 * MINUTE_MS;

/**
 * An address that may not come in gets a code like any other, and a mail that leaves it out. So neither this reply
 * nor the replies to later guesses tell who has an account.
 */
export async function sendCode(services: Services, email: string, lang: UiLocale): Promise<void> {
  const { db, sendMail } = services;
  await spend(db, RESEND_WAIT, email);
  await spend(db, CODES_A_DAY, email);

  const textFor = (await mayEnter(services, email)) ? CODE_MAIL[lang] : () => NO_INVITATION_MAIL[lang];
  await issueCode(db, email, (code) => sendMail({ to: email, ...textFor(code) })).catch(async (failure) => {
    await release(db, RESEND_WAIT, email);
    await refund(db, CODES_A_DAY, email);
    throw failure;
  });
}

export async function verifyCode(services: Services, email: string, code: string) {
  const { db } = services;
  if (!(await redeemCode(db, email, code)) || !(await mayEnter(services, email))) {
    throw new Failure(401, 'That code is not right, or it has expired');
  }
  // The wait protects a mailbox from strangers. Its owner may go straight on to a second device.
  await release(db, RESEND_WAIT, email);

  const person = await findPerson(db, email);
  if (person) return startSession(db, person);

  const signup = newToken();
  await db.insert(signUpTickets).values({ tokenHash: digest(signup), email, expiresAt: fromNow(TICKET_MS) });
  return { needsName: true, signup };
}

export function signUp({ db, settings }: Services, ticket: string, name: string) {
  return db.transaction(async (tx) => {
    const [proof] = await tx
      .delete(signUpTickets)
      .where(and(eq(signUpTickets.tokenHash, digest(ticket)), gt(signUpTickets.expiresAt, new Date())))
      .returning();
    if (!proof) throw new Failure(404, 'Ask for a new code to finish making your account');
    return startSession(tx, await createAccount(tx, settings, proof.email, name));
  });
}

export function join({ db, settings }: Services, token: string, name: string) {
  return db.transaction(async (tx) => {
    const { email } = await requireInvitation(tx, token);
    return startSession(tx, await createAccount(tx, settings, email, name));
  });
}

async function mayEnter({ db, settings }: Services, email: string): Promise<boolean> {
  const person = await findPerson(db, email);
  return person ? !person.inactive : (await admissionOf(db, settings, email)) !== undefined;
}
