import { keyValue } from './keyValue';
import type { KeyValueStore } from './keyValue.port';

// A browser has no keystore: the content security policy is what keeps foreign scripts from these values.
export const secrets: KeyValueStore = keyValue;
