/*
 * Hands the address to the system. A failure is only logged, so the caller never learns of it.
 */
import { Linking } from 'react-native';
import type { OpenOutside } from './openOutside.port';

export const openOutside: OpenOutside = (address) => {
  Linking.openURL(address).catch((failure) => console.warn('link not opened', failure));
};
