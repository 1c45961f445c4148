import type { Page } from '@playwright/test';

/** Sees every camera or microphone track that the app opens from now on. A muted one is as good as a silent room. */
export async function watchTracks(page: Page, { muted = false } = {}): Promise<() => Promise<string[]>> {
  const tracks = await page.evaluateHandle((enabled) => {
    const opened: MediaStreamTrack[] = [];
    const open = navigator.mediaDevices.getUserMedia.bind(navigator.mediaDevices);
    navigator.mediaDevices.getUserMedia = async (constraints) => {
      const stream = await open(constraints);
      opened.push(...stream.getTracks().map((track) => Object.assign(track, { enabled })));
      return stream;
    };
    return opened;
  }, !muted);
  return () => tracks.evaluate((opened) => opened.map((track) => track.readyState));
}
