/*
 * Stores photos as files, with one directory per folder, and clears away the temporary files that
 * taking, picking and exporting leave in the cache. A file's uri is also its address, so showing a
 * photo needs no lookup. Every write creates the target's directory first, since an erasure
 * deletes the directories themselves.
 */
import { Directory, File, Paths } from 'expo-file-system';
import { Image } from 'expo-image';
import { temporaryFiles } from '../../storage/temporaryFiles';
import type { PhotoFolder, PhotoStore } from './photoStore.port';

const FOLDERS: Record<PhotoFolder, () => Directory> = {
  thumbs: () => new Directory(Paths.document, 'thumbs'),
  kept: () => new Directory(Paths.document, 'plates'),
  cached: () => new Directory(Paths.cache, 'plates'),
  progress: () => new Directory(Paths.document, 'progress'),
};

/**
 * Taken once, when the module loads: a file modified from then on counts as one of this launch.
 */
const LAUNCHED_AT = Date.now();

function fileToWrite(uri: string): File {
  const file = new File(uri);
  file.parentDirectory.create({ intermediates: true, idempotent: true });
  return file;
}

function deleteIfPresent(entry: File | Directory): void {
  if (entry.exists) entry.delete();
}

export const photoStore: PhotoStore = {
  uriOf: (folder, name) => new File(FOLDERS[folder](), name).uri,
  isOnDevice: (uri) => uri.startsWith('file:'),

  async byteLength(source) {
    const file = new File(source);
    return file.exists ? file.size : null;
  },

  async readAsDataUrl(source) {
    return source.startsWith('data:') ? source : `data:image/jpeg;base64,${await new File(source).base64()}`;
  },

  async copy(source, target) {
    // A file is copied as it is. A data URL has to be decoded, and its base64 starts after the
    // first comma.
    if (!source.startsWith('data:')) return new File(source).copy(fileToWrite(target), { overwrite: true });
    fileToWrite(target).write(source.slice(source.indexOf(',') + 1), { encoding: 'base64' });
  },

  move: async (uri, target) => new File(uri).move(fileToWrite(target), { overwrite: true }),
  remove: async (uri) => deleteIfPresent(new File(uri)),

  async clear() {
    for (const folder of Object.values(FOLDERS)) deleteIfPresent(folder());
    for (const file of temporaryFiles()) file.delete();
    // The image views keep copies of what they have shown.
    await Image.clearDiskCache();
  },

  async dropLeftovers(inUse) {
    for (const file of temporaryFiles()) {
      // A file without a known modification time counts as 0, so it goes unless it is named. Names
      // are compared as whole uris.
      if ((file.lastModified ?? 0) < LAUNCHED_AT && !inUse.includes(file.uri)) file.delete();
    }
  },

  address: async (uri) => uri,
  addressAtHand: (uri) => uri,
};
