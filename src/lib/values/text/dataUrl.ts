/** A call takes only so many arguments, so the bytes become text a piece at a time. */
const PIECE_BYTES = 8192;

export function dataUrlOf(bytes: Uint8Array, contentType: string): string {
  let binary = '';
  for (let start = 0; start < bytes.length; start += PIECE_BYTES) {
    binary += String.fromCharCode(...bytes.subarray(start, start + PIECE_BYTES));
  }
  return `data:${contentType};base64,${btoa(binary)}`;
}

export function isDataUrl(uri: string): boolean {
  return uri.startsWith('data:');
}

/** The number of bytes that the Base64 payload decodes to. */
export function dataUrlByteLength(dataUrl: string): number {
  const payloadLength = dataUrl.length - (dataUrl.indexOf(',') + 1);
  const padding = dataUrl.endsWith('==') ? 2 : Number(dataUrl.endsWith('='));
  return Math.max(0, Math.floor((payloadLength * 3) / 4) - padding);
}
