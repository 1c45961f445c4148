import { messageOf } from '@/lib/values/failure';
import { isFilledText, isRecord } from '@/lib/values/json';
import { bodyInTime } from './timeout';

/** What the service says about a request that it refused. */
interface Refusal {
  error?: string;
  code?: string;
  reason?: string;
}

/** The service no longer knows the session: trying again can't help, only signing in can. */
export class SessionEndedError extends Error {
  override name = 'SessionEndedError';

  constructor() {
    super('The session has ended');
  }
}

function filledText(value: unknown): string | undefined {
  return isFilledText(value) ? value : undefined;
}

/** Never fails: a proxy on the way may have answered with a page instead of JSON. */
export async function readRefusal(reply: Response): Promise<Refusal> {
  const body: unknown = await bodyInTime(reply.json()).catch(() => null);
  if (!isRecord(body)) return {};
  return { error: filledText(body.error), code: filledText(body.code), reason: filledText(body.reason) };
}

export async function readError(reply: Response, fallback: string): Promise<string> {
  return (await readRefusal(reply)).error ?? fallback;
}

/** The reply when it is a success; otherwise throws the service's own message, else the fallback. */
export async function requireOk(reply: Response, fallback: string): Promise<Response> {
  if (!reply.ok) throw new Error(await readError(reply, fallback));
  return reply;
}

/** As `requireOk`, for the requests to which a 401 means that the session has ended. */
export async function requireSession(reply: Response, fallback: string): Promise<Response> {
  if (reply.status === 401) throw new SessionEndedError();
  return requireOk(reply, fallback);
}

/** The message for a request that got no reply at all. */
export function offlineMessage(failure: unknown): string {
  return messageOf(failure, 'offline');
}
