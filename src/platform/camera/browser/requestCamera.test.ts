/*
 * Drives `requestCamera` with a camera that refuses each time, on a clock that the test moves by
 * hand, and counts the page reloads.
 */
import { expect, test, vi } from 'vitest';
import { requestCamera } from './requestCamera';

test('only a retry that is refused without a question reloads the page, and at most once a minute', async () => {
  const now = vi.spyOn(Date, 'now').mockReturnValue(1_000_000);
  const reload = vi.fn();
  vi.stubGlobal('location', { reload });

  async function reloadsAfter(name: string, { isRetry = true, answerMs = 0 } = {}): Promise<number> {
    async function getUserMedia() {
      // Moves the clock while the request is open, as if the user had taken that long to answer.
      now.mockReturnValue(Date.now() + answerMs);
      throw new DOMException('', name);
    }
    vi.stubGlobal('navigator', { mediaDevices: { getUserMedia } });
    await expect(requestCamera({ width: 1280, height: 720 }, isRetry)).rejects.toMatchObject({ name });
    // A running total: the mock is not reset between the calls.
    return reload.mock.calls.length;
  }

  expect(await reloadsAfter('NotAllowedError', { isRetry: false })).toBe(0);
  // Exactly 700 ms is no longer under the limit, so it counts as a question that was answered.
  expect(await reloadsAfter('NotAllowedError', { answerMs: 700 })).toBe(0);
  expect(await reloadsAfter('NotFoundError')).toBe(0);
  expect(await reloadsAfter('NotAllowedError')).toBe(1);
  expect(await reloadsAfter('NotAllowedError')).toBe(1);
  // A full minute after the reload, the next one is allowed again.
  now.mockReturnValue(Date.now() + 60_000);
  expect(await reloadsAfter('NotAllowedError')).toBe(2);
});
