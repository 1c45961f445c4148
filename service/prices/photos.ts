import { readdir, readFile, stat } from 'node:fs/promises';
import { join, parse } from 'node:path';
import * as v from 'valibot';
import { Id } from '../http/fields';

const IMAGE_TYPES = { webp: 'image/webp', jpg: 'image/jpeg', png: 'image/png' };

interface Photo {
  image: Uint8Array<ArrayBuffer>;
  type: string;
}

/** The first of these products' photos in the folder. Where there is no large one, the usual one serves. */
export async function findPhoto(folder: string, productIds: string[], large: boolean): Promise<Photo | null> {
  const ids = productIds.filter((id) => v.is(Id, id));
  const names = large ? [...ids.map((id) => `${id}.large`), ...ids] : ids;
  for (const name of names) {
    for (const [extension, type] of Object.entries(IMAGE_TYPES)) {
      const image = await readFile(join(folder, `${name}.${extension}`)).catch(() => null);
      if (image) return { image, type };
    }
  }
  return null;
}

/** By product id, the instant at which its usual photo was put into the folder. */
export async function photoDates(folder: string): Promise<Map<string, string>> {
  const files = (await readdir(folder))
    .map((file) => parse(file))
    .filter(({ name, ext }) => v.is(Id, name) && Object.hasOwn(IMAGE_TYPES, ext.slice(1)));
  const dated = files.map(async ({ name, base }) => {
    const { mtime } = await stat(join(folder, base));
    return [name, mtime.toISOString()] as const;
  });
  return new Map(await Promise.all(dated));
}
