const FNV_OFFSET = 0x811c9dc5;
const FNV_PRIME = 0x01000193;

/** Every catalog food's id starts so. */
export const CATALOG_ID_START = 'a0000000-0000-4000-8000-';

const leadingDigits = (hash: number) => Math.abs(hash).toString(16).padStart(8, '0').slice(0, 4);

/** A catalog food's id. Stored diaries point at foods by it, so not one bit of this rule may change. */
export function idFromSlug(slug: string): string {
  let plain = FNV_OFFSET;
  let salted = FNV_OFFSET;
  for (let index = 0; index < slug.length; index++) {
    const unit = slug.charCodeAt(index);
    plain = Math.imul(plain ^ unit, FNV_PRIME);
    salted = Math.imul(salted ^ (unit + 13 * index), FNV_PRIME);
  }
  return `${CATALOG_ID_START}${leadingDigits(plain)}0000${leadingDigits(salted)}`;
}
