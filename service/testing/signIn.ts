/*
 * Walks a person through the mail sign-in over HTTP: ask for a code, read it from the service's
 * outbox, verify it, and sign up if the reply calls for that.
 */
import type { User } from '@/lib/cloud/user';
import { clientAt, type SignedIn } from './client';
import { lastMailTo } from './outbox';

interface Granted {
  token: string;
  user: Required<User>;
  signup?: string;
}

/** Signs in as the app does, with the mailed code, and makes the account if there is none. */
export async function signInByMail(
  service: { url: string; dataDir: string },
  email: string,
  name = 'Eleni',
): Promise<SignedIn> {
  async function ask(body: Record<string, unknown>): Promise<Granted> {
    const reply = await clientAt(service.url).post<Granted>('/api/auth', body);
    // Fails here with the whole reply, so that a refusal does not surface later as a missing
    // token.
    if (reply.status !== 200) throw new Error(`"${body.action}" was refused: ${JSON.stringify(reply)}`);
    return reply.body;
  }
  await ask({ action: 'send', email });
  const verified = await ask({ action: 'verify', email, code: lastMailTo(service.dataDir, email).code });
  // With a signup value in the reply there is no account yet, and the token comes from the second
  // reply.
  const { token, user } = verified.signup ? await ask({ action: 'signup', signup: verified.signup, name }) : verified;
  return { ...clientAt(service.url, token), ...user, token };
}
