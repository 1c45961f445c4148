import { isIPv6 } from 'node:net';
import { getConnInfo } from '@hono/node-server/conninfo';
import type { Context } from 'hono';
import type { Settings } from '../settings';

const GROUPS = 8;
const NETWORK_GROUPS = 4;
const MAPPED_IPV4 = /^::ffff:(\d+\.\d+\.\d+\.\d+)$/i;

/** The caller's network address. Of a proxy's list only the last entry counts: the caller can write the others. */
export function clientOf(c: Context, { CLIENT_IP_HEADER }: Settings): string {
  const forwarded = CLIENT_IP_HEADER && c.req.header(CLIENT_IP_HEADER)?.split(',').at(-1)?.trim();
  return networkOf(forwarded || (getConnInfo(c).remote.address ?? ''));
}

/** One connection owns a whole /64 of IPv6 addresses, so only that half tells clients apart. */
export function networkOf(address: string): string {
  const ipv4 = MAPPED_IPV4.exec(address)?.[1];
  if (ipv4 || !isIPv6(address)) return ipv4 ?? address;

  const [head = [], tail = []] = address.split('::').map((half) => half.split(':').filter(Boolean));
  const groups = [...head, ...Array(GROUPS - head.length - tail.length).fill('0'), ...tail];
  return groups
    .slice(0, NETWORK_GROUPS)
    .map((group) => Number.parseInt(group, 16))
    .join(':');
}
