/*
 * Synthesises a hum and starts the browser with it as the microphone. The wave is computed moment
 * by moment, packed into a WAV file in memory and written to a temporary folder, which has to
 * happen before the browser launches with its path. The folder goes when the worker's fixture is
 * torn down.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { testWithModel } from '../outside/model';

const SAMPLE_RATE = 48_000;
const SPEECH_SECONDS = 4;
const SYLLABLES_A_SECOND = 4;

/** A voice-like hum in syllables of changing pitch. The browser's noise filter would remove a steady tone. */
function speechAt(seconds: number): number {
  const syllables = seconds * SYLLABLES_A_SECOND;
  // Five pitches in turn, 130 to 230 Hz. At 1.3 s, syllable 5 has begun, and 5 % 5 brings back
  // 130.
  const pitch = 130 + 25 * (Math.floor(syllables) % 5);
  const overtones = [1, 2, 3, 4].reduce((sum, nth) => sum + Math.sin(2 * Math.PI * pitch * nth * seconds) / nth, 0);
  // Loudness falls to zero at each syllable's edge, which hides the jump in pitch. The overtones
  // sum to less than 2.09, so 0.3 of that stays below 1 and fits 16 bits.
  return 0.3 * overtones * Math.abs(Math.sin(Math.PI * syllables));
}

/** Mono, 16 bits a sample. */
function speechWav(): Buffer {
  const samples = Int16Array.from(
    { length: SPEECH_SECONDS * SAMPLE_RATE },
    (_, at) => speechAt(at / SAMPLE_RATE) * 0x7fff,
  );
  // Typed arrays use the machine's byte order, which must be little-endian, as WAV is.
  const shorts = (...values: number[]) => Buffer.from(Uint16Array.from(values).buffer);
  const longs = (...values: number[]) => Buffer.from(Uint32Array.from(values).buffer);
  const chunk = (name: string, ...parts: Buffer[]) => {
    const body = Buffer.concat(parts);
    return Buffer.concat([Buffer.from(name), longs(body.length), body]);
  };
  // Uncompressed, one channel; then samples and bytes a second; then 2 bytes and 16 bits a sample.
  const format = chunk('fmt ', shorts(1, 1), longs(SAMPLE_RATE, SAMPLE_RATE * 2), shorts(2, 16));
  return chunk('RIFF', Buffer.from('WAVE'), format, chunk('data', Buffer.from(samples.buffer)));
}

/** Each time the microphone opens, it hears a few seconds of speech and then silence. */
export const testWithSpeech = testWithModel.extend({
  launchOptions: [
    async ({ launchOptions }, provide) => {
      const folder = mkdtempSync(join(tmpdir(), 'velmaris-'));
      const file = join(folder, 'speech.wav');
      writeFileSync(file, speechWav());
      const args = ['--use-fake-device-for-media-stream', `--use-file-for-fake-audio-capture=${file}%noloop`];
      await provide({ ...launchOptions, args });
      rmSync(folder, { recursive: true });
    },
    { scope: 'worker' },
  ],
  permissions: ['microphone'],
});
