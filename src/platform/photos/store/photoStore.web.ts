/*
 * Stores photos as blobs in IndexedDB under marker uris, and makes a blob address when one is to
 * be shown. Addresses are held in two bounded sets, so that a long list of thumbnails can't push
 * out those of full photos. Whatever replaces or deletes a blob has to retire or forget its
 * address as well.
 */
import { blobAsDataUrl } from '../../storage/blobAsDataUrl';
import { BlobAddresses } from './blobAddresses';
import { clearBlobs, deleteBlob, findBlob, idbMarker, isIdbMarker, liesIn, readBlob, writeBlob } from './photoBlobs';
import type { PhotoStore } from './photoStore.port';

const THUMBS_HELD = 400;
const PHOTOS_HELD = 40;

const thumbAddresses = new BlobAddresses(THUMBS_HELD);
const photoAddresses = new BlobAddresses(PHOTOS_HELD);

function addressesFor(marker: string): BlobAddresses {
  return liesIn('thumbs', marker) ? thumbAddresses : photoAddresses;
}

function addressAtHand(uri: string): string | null {
  return isIdbMarker(uri) ? addressesFor(uri).get(uri) : uri;
}

async function copy(source: string, target: string): Promise<void> {
  await writeBlob(target, await readBlob(source));
  // Retired only after the write: any earlier, the key could be given a new address for the old
  // blob and keep it.
  addressesFor(target).retire(target);
}

export const photoStore: PhotoStore = {
  uriOf: idbMarker,
  isOnDevice: isIdbMarker,
  byteLength: async (source) => (await findBlob(source))?.size ?? null,
  readAsDataUrl: async (source) => blobAsDataUrl(await readBlob(source)),
  copy,

  // The old address stays good, for a screen that shows the photo while its upload ends.
  async move(uri, target) {
    await copy(uri, target);
    // Deleted last, so that a failed copy leaves the source in place.
    await deleteBlob(uri);
  },

  async remove(uri) {
    await deleteBlob(uri);
    addressesFor(uri).forget(uri);
  },

  async clear() {
    await clearBlobs();
    // This revokes retired addresses too, as they are filed in the same sets.
    thumbAddresses.clear();
    photoAddresses.clear();
  },

  async dropLeftovers() {},

  // A uri that is no marker comes back unchanged, so the store is read only for a marker without
  // an address.
  address: async (uri) => addressAtHand(uri) ?? addressesFor(uri).add(uri, await readBlob(uri)),
  addressAtHand,
};
