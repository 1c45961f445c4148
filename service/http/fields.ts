import * as v from 'valibot';
import { UI_LOCALES } from '@/i18n/locale';
import { normalizeBarcode } from '@/lib/barcode/barcode';
import { MAX_IMAGE_BYTES } from '@/lib/config/constants';
import { isRecord } from '@/lib/values/json';

const JPEG_PREFIX = 'data:image/jpeg;base64,';
const JPEG_SIGNATURE = [0xff, 0xd8, 0xff];

/** Room for the largest photo in Base64, or for several as the app makes them, and for a message beside it. */
export const PHOTO_BODY_BYTES = Math.ceil(MAX_IMAGE_BYTES / 3) * 4 + 64 * 1024;

export function textUpTo(maxLength: number) {
  return v.pipe(v.string(), v.maxLength(maxLength));
}

/** Valibot's objects and records take a list too. This is for those that an empty one would satisfy. */
export function notAList<Schema extends v.GenericSchema>(schema: Schema) {
  return v.pipe(v.custom<v.InferInput<Schema>>(isRecord), schema);
}

/** Devices name files after ids, so an id holds nothing that means something in a path. */
export const Id = v.pipe(v.string(), v.regex(/^[\w-]{1,64}$/));

export const Uuid = v.pipe(v.string(), v.uuid());

export const Day = v.pipe(v.string(), v.isoDate());

/** Years of four digits, with room to stamp something as later still. */
export const Instant = v.pipe(
  v.string(),
  v.isoTimestamp(),
  v.check((text) => new Date(text).getUTCFullYear() >= 1000 && new Date(text).getUTCFullYear() < 9999),
);

/** Stricter than the app's own check: nothing in it can be read as a second recipient. */
export const Email = v.pipe(v.string(), v.trim(), v.toLowerCase(), v.maxLength(254), v.rfcEmail(), v.regex(/@.+\./));

export const PersonName = v.pipe(v.string(), v.trim(), v.nonEmpty(), v.maxLength(80), v.regex(/^\P{Cc}*$/u));

export const Language = v.optional(v.picklist(UI_LOCALES), 'en');

/** Read into its bytes. */
export const Base64 = v.pipe(
  v.string(),
  v.check((base64) => !/[^A-Za-z0-9+/=]/.test(base64)),
  v.transform((base64) => Buffer.from(base64, 'base64')),
  v.check((bytes) => bytes.length > 0),
);

export const Barcode = v.pipe(
  textUpTo(32),
  v.transform((digits) => normalizeBarcode(digits)),
  v.string(),
);

/** A data address, read into the bytes of its JPEG. */
export const Jpeg = v.pipe(
  v.string(),
  v.startsWith(JPEG_PREFIX),
  v.transform((dataUrl) => dataUrl.slice(JPEG_PREFIX.length)),
  Base64,
  v.check((image) => image.length <= MAX_IMAGE_BYTES && JPEG_SIGNATURE.every((byte, index) => image[index] === byte)),
);
