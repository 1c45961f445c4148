import { blobAsDataUrl } from '../storage/blobAsDataUrl';
import { images } from './images';
import type { PickedPhoto, PickPhotos } from './library.port';

const UNKNOWN_SIZE = { width: 0, height: 0 };

export const pickPhotos: PickPhotos = async ({ limit = 1 }) => {
  const files = await chooseFiles(limit > 1);
  return Promise.all(files.slice(0, limit).map(photoOf));
};

function chooseFiles(multiple: boolean): Promise<File[]> {
  const input = Object.assign(document.createElement('input'), {
    type: 'file',
    accept: 'image/*',
    multiple,
    hidden: true,
  });
  return new Promise((resolve) => {
    function finish() {
      resolve([...(input.files ?? [])]);
      input.remove();
    }
    input.addEventListener('change', finish);
    input.addEventListener('cancel', finish);
    // Safari reports nothing from an input that is not in the page.
    document.body.append(input);
    input.click();
  });
}

/** A data URL, because nobody would know when to release a `blob:` address. */
async function photoOf(file: File): Promise<PickedPhoto> {
  const uri = await blobAsDataUrl(file);
  // A file that is no image is refused where it is prepared, with the same message as on the phone.
  return { uri, ...(await images.measure(uri).catch(() => UNKNOWN_SIZE)) };
}
