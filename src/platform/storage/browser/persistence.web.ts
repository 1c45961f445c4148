import type { RequestPersistentStorage } from './persistence.port';

// A page that isn't served securely has no storage manager.
export const requestPersistentStorage: RequestPersistentStorage = async () => navigator.storage?.persist() ?? false;
