import type { RandomUuid } from './random.port';

function fromRandomBytes(): string {
  const hex = Array.from(crypto.getRandomValues(new Uint8Array(16)), (byte, index) => {
    if (index === 6) return (byte & 0x0f) | 0x40;
    return index === 8 ? (byte & 0x3f) | 0x80 : byte;
  }).map((byte) => byte.toString(16).padStart(2, '0'));
  return hex.join('').replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
}

// `randomUUID` exists only on secure origins, which a phone trying the app over the home network is not on.
export const randomUuid: RandomUuid = () => (crypto.randomUUID ? crypto.randomUUID() : fromRandomBytes());
