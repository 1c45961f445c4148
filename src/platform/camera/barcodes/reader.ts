import type { BarcodeDetector as Detector } from 'barcode-detector/ponyfill';
import { SCAN_BARCODE_TYPES, webFormatsFor } from './scanTypes';
import { ZXING_WASM_URL } from './wasmUrl';

/** Only some browsers have one. */
declare const BarcodeDetector: typeof Detector | undefined;

const formats = webFormatsFor(SCAN_BARCODE_TYPES);

export interface BarcodeHit {
  rawValue: string;
  format: string;
}

export interface BarcodeReader {
  detect(image: HTMLCanvasElement): Promise<BarcodeHit[]>;
}

async function browsersOwnReader(): Promise<BarcodeReader | null> {
  if (typeof BarcodeDetector === 'undefined') return null;
  const supported = await BarcodeDetector.getSupportedFormats().catch(() => null);
  return formats.every((format) => supported?.includes(format)) ? new BarcodeDetector({ formats }) : null;
}

async function zxingReader(): Promise<BarcodeReader> {
  const zxing = await import('barcode-detector/ponyfill');
  // Made anew each time: given the same function again, the library would answer with its failed load.
  const locateFile = (file: string, folder: string) => (file.endsWith('.wasm') ? ZXING_WASM_URL : folder + file);
  await zxing.prepareZXingModule({ overrides: { locateFile }, fireImmediately: true });
  return new zxing.BarcodeDetector({ formats });
}

let loading: Promise<BarcodeReader> | null = null;

/** Loads once. A failed load is forgotten, so that the next call tries again. */
export function loadBarcodeReader(): Promise<BarcodeReader> {
  loading ??= browsersOwnReader()
    .then((reader) => reader ?? zxingReader())
    .catch((failure) => {
      loading = null;
      throw failure;
    });
  return loading;
}
