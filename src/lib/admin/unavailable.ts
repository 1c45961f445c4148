/** What a service that keeps no usage history answers in place of a report. */
interface Unavailable {
  unavailable: true;
}

export type OrUnavailable<Reply> = Reply | Unavailable;

export function isUnavailable(reply: unknown): reply is Unavailable {
  return typeof reply === 'object' && reply !== null && 'unavailable' in reply && reply.unavailable === true;
}

/** The reply, once it has come and if it holds anything. */
export function available<Reply>(reply: OrUnavailable<Reply> | undefined): Reply | undefined {
  return isUnavailable(reply) ? undefined : reply;
}
