import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import bwip from 'bwip-js';
import { test } from '../test';

const WIDTH = 1280;
const HEIGHT = 720;
const DARK = 30;
const LIGHT = 225;
/** In pixels. Wider bars would not fit the scanning frame of a phone's window. */
const NARROWEST_BAR = 2;
const BARS_HEIGHT = 140;

/** The brightness at a point, measured from the middle of the picture. */
type Scene = (x: number, y: number) => number;

const plate: Scene = (x, y) => (Math.hypot(x, y) < 150 ? LIGHT : 110);

function barcode(code: string): Scene {
  const [symbol] = bwip.raw('ean13', code);
  if (!symbol || !('sbs' in symbol)) throw new Error(`${code} has no bars`);
  // Bars and the spaces between them take turns.
  const row = symbol.sbs.flatMap((width, turn) => Array<number>(width * NARROWEST_BAR).fill(turn % 2 ? LIGHT : DARK));
  return (x, y) => (Math.abs(y) < BARS_HEIGHT / 2 && row[x + row.length / 2]) || LIGHT;
}

/** One grey frame, which the browser plays in a loop. */
function y4m(scene: Scene): Buffer {
  const brightness = Uint8Array.from({ length: WIDTH * HEIGHT }, (_, at) =>
    scene((at % WIDTH) - WIDTH / 2, Math.floor(at / WIDTH) - HEIGHT / 2),
  );
  const noColour = Buffer.alloc(brightness.length / 2, 128);
  return Buffer.concat([
    Buffer.from(`YUV4MPEG2 W${WIDTH} H${HEIGHT} F10:1 Ip A1:1 C420jpeg\nFRAME\n`),
    brightness,
    noColour,
  ]);
}

interface FakeCamera {
  /** Holds an EAN-13 code in front of the camera, from the next time that it starts. Until then it sees a plate. */
  showBarcode(code: string): void;
}

/** For tests whose browser has a camera, and may use it unless they clear its permissions. */
export const testWithCamera = test.extend<{ camera: FakeCamera }, { videoFile: string }>({
  videoFile: [
    async ({ browserName: _ }, provide) => {
      const folder = mkdtempSync(join(tmpdir(), 'velmaris-'));
      await provide(join(folder, 'camera.y4m'));
      rmSync(folder, { recursive: true });
    },
    { scope: 'worker' },
  ],

  launchOptions: [
    ({ launchOptions, videoFile }, provide) => {
      const args = ['--use-fake-device-for-media-stream', `--use-file-for-fake-video-capture=${videoFile}`];
      return provide({ ...launchOptions, args });
    },
    { scope: 'worker' },
  ],

  permissions: ['camera'],

  camera: [
    ({ videoFile }, provide) => {
      writeFileSync(videoFile, y4m(plate));
      return provide({ showBarcode: (code) => writeFileSync(videoFile, y4m(barcode(code))) });
    },
    { auto: true },
  ],
});
