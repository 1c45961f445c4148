/**
 * Lists the barcode types to scan for, and translates them to the web detector's format names and
 * back.
 */
export const SCAN_BARCODE_TYPES = ['ean13', 'ean8', 'upc_a', 'upc_e'] as const;
export type ScanType = (typeof SCAN_BARCODE_TYPES)[number];

const WEB_FORMATS = { ean13: 'ean_13', ean8: 'ean_8', upc_a: 'upc_a', upc_e: 'upc_e' } as const;

export function webFormatsFor(types: readonly ScanType[]) {
  return types.map((type) => WEB_FORMATS[type]);
}

/**
 * "ean_13" gives "ean13"; a format outside the list gives null.
 */
export function scanTypeFromWebFormat(format: string): ScanType | null {
  return SCAN_BARCODE_TYPES.find((type) => WEB_FORMATS[type] === format) ?? null;
}
