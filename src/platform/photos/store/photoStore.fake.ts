/*
 * Keeps photos in a map for tests, each uri leading to a data URL. Reads go through one function,
 * which takes a data URL as it is and throws for a uri that the map doesn't hold.
 */
import type { PhotoStore } from './photoStore.port';

/** Every file of the device as a data URL, by its uri. */
export const storedPhotos = new Map<string, string>();

const ROOT = 'file:///photos/';

function read(source: string): string {
  const dataUrl = source.startsWith('data:') ? source : storedPhotos.get(source);
  if (!dataUrl) throw new Error(`No photo at ${source}`);
  return dataUrl;
}

export function bytesOf(source: string): Buffer {
  // For 'data:image/jpeg;base64,/9j/' the part after the comma gives 3 bytes.
  return Buffer.from(read(source).split(',')[1] ?? '', 'base64');
}

export const photoStore: PhotoStore = {
  uriOf: (folder, name) => `${ROOT}${folder}/${name}`,
  isOnDevice: (uri) => uri.startsWith('file:'),
  byteLength: async (source) => (storedPhotos.has(source) ? bytesOf(source).length : null),
  readAsDataUrl: async (source) => read(source),
  copy: async (source, target) => void storedPhotos.set(target, read(source)),
  async move(uri, target) {
    // Reading comes first, so a missing source throws and leaves the map as it was.
    storedPhotos.set(target, read(uri));
    storedPhotos.delete(uri);
  },
  remove: async (uri) => void storedPhotos.delete(uri),
  async clear() {
    // Entries whose uri lies outside the root stay.
    for (const uri of storedPhotos.keys()) if (uri.startsWith(ROOT)) storedPhotos.delete(uri);
  },
  async dropLeftovers() {},
  address: async (uri) => uri,
  addressAtHand: (uri) => uri,
};
