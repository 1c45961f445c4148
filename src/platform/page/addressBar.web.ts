/*
 * Tells the app that there is an address to keep up to date.
 */
import type { AddressBar } from './addressBar.port';

export const addressBar: AddressBar = { present: true };
