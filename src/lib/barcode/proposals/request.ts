import { cloudFetch, jsonRequest } from '@/lib/cloud/client';

/** The status tells a refusal (400) and the day's limit (429) from other failures. */
export class ProposalRequestError extends Error {
  override readonly name = 'ProposalRequestError';

  constructor(
    request: string,
    readonly status: number,
  ) {
    super(`${request} ${status}`);
  }
}

/** The reply when it is a success. `request` names it in the error. */
export async function postOrThrow(request: string, path: string, body: object): Promise<Response> {
  const reply = await cloudFetch(path, jsonRequest('POST', body));
  if (!reply.ok) throw new ProposalRequestError(request, reply.status);
  return reply;
}
