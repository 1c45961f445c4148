/** A call takes only so many arguments, so the bytes become text a piece at a time. */
const PIECE_BYTES = 8192;

export function dataUrlOf(bytes: Uint8Array, contentType: string): string {
  let binary = '';
  for (let start = 0; start < bytes.length; start += PIECE_BYTES) {
    binary += String.fromCharCode(...bytes.subarray(start, start + PIECE_BYTES));
  }
  return `data:${contentType};base64,${btoa(binary)}`;
}
