import { fitWithin } from '../../photos/fitWithin';
import { coverCrop, reticleFor } from './geometry';
import type { BarcodeHit, BarcodeReader } from './reader';

const SCAN_INTERVAL_MS = 120;
const SCAN_MAX_EDGE = 720;
const SMALLEST_CROP = 8;

interface ScanLoop {
  video: HTMLVideoElement;
  canvas: HTMLCanvasElement;
  reader: BarcodeReader;
  onHit(hit: BarcodeHit): void;
  /** The loop has ended. */
  onError(failure: unknown): void;
}

/** Copies what the scanning frame shows onto the canvas. False while there is nothing to copy. */
function drawFramed(video: HTMLVideoElement, canvas: HTMLCanvasElement): boolean {
  const context = canvas.getContext('2d', { willReadFrequently: true });
  if (!context || video.readyState < video.HAVE_CURRENT_DATA) return false;

  const source = { width: video.videoWidth, height: video.videoHeight };
  const view = { width: video.clientWidth || source.width, height: video.clientHeight || source.height };
  const crop = coverCrop(source, view, reticleFor(view));
  if (Math.min(crop.width, crop.height) < SMALLEST_CROP) return false;

  const { width, height } = fitWithin(crop, SCAN_MAX_EDGE);
  if (canvas.width !== width || canvas.height !== height) Object.assign(canvas, { width, height });
  context.drawImage(video, crop.x, crop.y, crop.width, crop.height, 0, 0, width, height);
  return true;
}

/** Reads until the returned function is called. The pause follows each attempt, so a slow device is never flooded. */
export function startScanLoop({ video, canvas, reader, onHit, onError }: ScanLoop): () => void {
  let stopped = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let lastRead: string | undefined;

  async function attempt() {
    try {
      const hits = drawFramed(video, canvas) ? await reader.detect(canvas) : [];
      const hit = hits.find(({ rawValue }) => rawValue);
      // One frame can give a wrong code whose check digit is right, but hardly the same one twice.
      if (hit && hit.rawValue === lastRead && !stopped) onHit(hit);
      lastRead = hit?.rawValue ?? lastRead;
      if (!stopped) timer = setTimeout(attempt, SCAN_INTERVAL_MS);
    } catch (failure) {
      if (!stopped) onError(failure);
    }
  }

  void attempt();
  return () => {
    stopped = true;
    clearTimeout(timer);
  };
}
