/*
 * Always answers that the phone is online, and so never reports a change.
 */
import type { Network } from './network.port';

export const network: Network = {
  isOnline: () => true,
  watch: () => () => {},
};
