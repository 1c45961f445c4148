/** The build puts the reader here. Left to itself, the library would fetch it from another host. */
export const ZXING_WASM_URL = '/zxing/zxing_reader.wasm';
