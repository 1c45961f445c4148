import type { RandomUuid } from './random.port';

const VERSION_BYTE = 6;
const VARIANT_BYTE = 8;

/** A version-4 UUID is random but for the bits that name its version and its variant. */
function withUuidBits(byte: number, index: number): number {
  if (index === VERSION_BYTE) return (byte & 0x0f) | 0x40;
  if (index === VARIANT_BYTE) return (byte & 0x3f) | 0x80;
  return byte;
}

function fromRandomBytes(): string {
  const bytes = crypto.getRandomValues(new Uint8Array(16)).map(withUuidBits);
  const hex = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
  return hex.replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
}

// `randomUUID` exists only on secure origins, which a phone trying the app over the home network is not on.
export const randomUuid: RandomUuid = () => (crypto.randomUUID ? crypto.randomUUID() : fromRandomBytes());
