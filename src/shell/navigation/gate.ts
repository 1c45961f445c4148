import type { Href } from 'expo-router';

const OPEN_WHEN_SIGNED_OUT = ['sign-in', 'join'];

/** The visitors' pages, and where a signed-in person finds the same. */
const MOVED_WHEN_SIGNED_IN: Readonly<Record<string, Href>> = {
  welcome: '/',
  join: '/',
  prices: '/shop',
  basket: '/shop/basket',
  household: '/shop/household',
};

/** Where to send someone whose route begins with this segment; null lets them stay. */
export function gateTarget(canUseDiary: boolean, firstSegment = ''): Href | null {
  if (canUseDiary) return MOVED_WHEN_SIGNED_IN[firstSegment] ?? null;
  return OPEN_WHEN_SIGNED_OUT.includes(firstSegment) ? null : '/sign-in';
}
