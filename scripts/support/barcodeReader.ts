import { cpSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join, resolve } from 'node:path';
import { ZXING_WASM_URL } from '../../src/platform/camera/barcodes/wasmUrl';

/** Puts the barcode reader's WebAssembly among the public files: the very build that its script was made for. */
export function publishBarcodeReader(): void {
  const fromDetector = createRequire(resolve('node_modules/barcode-detector/package.json'));
  cpSync(fromDetector.resolve('zxing-wasm/reader/zxing_reader.wasm'), join('public', ZXING_WASM_URL));
}
