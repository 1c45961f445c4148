const BARCODE = /^\d{8,14}$/;

/** By its shape alone: the check digit is not looked at. */
export function isBarcode(value: unknown): value is string {
  return typeof value === 'string' && BARCODE.test(value);
}
