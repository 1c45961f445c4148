/*
 * Runs the scan loop on fake time with a stubbed video, canvas and reader, and checks which reads
 * reach `onHit`.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import type { BarcodeHit } from './reader';
import { startScanLoop } from './scanLoop';

test('a code counts only when it is read twice with no other between', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  // An empty read does not replace the last code, so the third "right" matches the second across
  // it: the only hit.
  const frames = ['right', 'wrong', 'right', '', 'right', 'wrong'];
  const onHit = vi.fn();
  const stop = startScanLoop({
    video: { videoWidth: 640, videoHeight: 480 } as HTMLVideoElement,
    canvas: { getContext: () => ({ drawImage() {} }) } as unknown as HTMLCanvasElement,
    reader: { detect: async () => [{ rawValue: frames.shift() ?? '' } as BarcodeHit] },
    onHit,
    onError: expect.unreachable as (failure: unknown) => void,
  });
  // Time enough for all six frames at 120 ms apart; the reads after them are empty.
  await vi.advanceTimersByTimeAsync(2000);
  stop();
  expect(onHit.mock.calls).toEqual([[{ rawValue: 'right' }]]);
});
