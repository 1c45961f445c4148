import type { RequestPersistentStorage } from './persistence.port';

// Android never clears an app's documents by itself, so there is nothing to ask for.
export const requestPersistentStorage: RequestPersistentStorage = async () => false;
