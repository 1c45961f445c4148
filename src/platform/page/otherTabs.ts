/*
 * Asking reaches nobody, and a listener is dropped without ever being called.
 */
import type { OtherTabs } from './otherTabs.port';

export const otherTabs: OtherTabs = { ask() {}, onAsked() {} };
