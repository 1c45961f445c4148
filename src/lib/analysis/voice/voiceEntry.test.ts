/*
 * Runs the voice entry store from the press of the button to a text or a message, against a fake
 * microphone, scripted service replies and fake timers. `pressed` makes an entry and toggles it,
 * `hear` sets the loudness of the room and lets time pass so that the recorder's ticks sample it,
 * and `settled` waits for the idle state. The timers, mocks and room are shared, so the teardown
 * restores the first two and checks that no recording still holds the microphone.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { refusal, scriptService } from '@/lib/cloud/testing/scriptedService';
import { track } from '@/lib/usage/track';
import { CLIP, microphone, room } from '@/platform/microphone/microphone.fake';
import { useReadings } from '../allowance/readings';
import type { VoicePurpose } from './transcribe';
import { createVoiceEntry } from './voiceEntry';

vi.mock('@/lib/usage/track');

/**
 * The recorder's gain of 8 makes this 0.25, and the store's square root makes that a bar of
 * exactly 0.5.
 */
const SPEECH = 0.03125;
/**
 * Equal to the recorder's voice threshold, which has to be exceeded, so it counts as silence.
 */
const HUM = 0.02;

beforeEach(() => void vi.useFakeTimers());

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  vi.mocked(track).mockClear();
  expect(room.holders, 'recordings that still hold the microphone').toBe(0);
});

function pressed(purpose: VoicePurpose = 'search') {
  const onText = vi.fn();
  const { getState: voice } = createVoiceEntry(purpose, onText);
  voice().toggle();
  return { voice, onText, settled: () => vi.waitFor(() => expect(voice().state).toBe('idle')) };
}

/**
 * The async form also lets promises settle between timers; the recorder sets its ticker only after
 * the microphone's promise resolves.
 */
async function hear(amplitude: number, ms: number) {
  room.amplitude = amplitude;
  await vi.advanceTimersByTimeAsync(ms);
}

test.each([
  ['search', 1200],
  ['describe', 2500],
] as const)('speech to %s moves the levels, and is transcribed after a pause of %i ms', async (purpose, pauseMs) => {
  const sent = scriptService(Response.json({ text: ' φέτα ' }));
  const { voice, onText, settled } = pressed(purpose);
  // Silence before any speech does not count as a pause, so three seconds of it end nothing.
  await hear(0, 3000);
  await hear(SPEECH, 200);
  expect(voice().levels).toEqual([...Array(22).fill(0), 0.5, 0.5]);
  // The pause must be longer than the limit: the tick at exactly `pauseMs` after the last speech
  // goes on listening, and the next one ends the clip.
  await hear(HUM, pauseMs);
  expect(voice().state).toBe('listening');
  await hear(HUM, 100);
  expect(room.holders).toBe(0);

  await settled();
  expect(await sent[0]?.json()).toEqual({ ...CLIP, purpose });
  expect(onText.mock.calls).toEqual([['φέτα']]);
  expect(track).toHaveBeenLastCalledWith('voice', { purpose, heard: true });
});

test('silence ends at the longest clip, and is not sent', async () => {
  const sent = scriptService();
  const { voice } = pressed();
  // Nothing was heard, so only the limit of 8000 ms applies; the tick at 8000 is not past it, the
  // one at 8100 is.
  await hear(HUM, 8000);
  expect(voice().state).toBe('listening');
  await hear(HUM, 100);
  expect(voice()).toMatchObject({ state: 'idle', message: 'voiceNothing' });
  expect(sent).toEqual([]);
});

test.each([
  [Response.json({ text: '  ' }), 'voiceNothing'],
  [Response.json({}), 'voiceNothing'],
  [refusal(503), 'voiceFailed'],
  [new Error('offline'), 'voiceFailed'],
])('a transcription that gives no text ends with a message (%#)', async (answer, message) => {
  scriptService(answer);
  const { voice, onText, settled } = pressed();
  await hear(SPEECH, 300);
  voice().toggle();
  await settled();
  expect(voice().message).toBe(message);
  expect(onText).not.toHaveBeenCalled();
});

// The second failure has the plain name `Error` and is recognised by its message alone.
test.each([
  [new DOMException('No.', 'NotAllowedError'), 'voiceDenied'],
  [new Error('Permission denied'), 'voiceDenied'],
  [new DOMException('No device', 'NotFoundError'), 'voiceFailed'],
])('a microphone that fails with %s says why', async (failure, message) => {
  vi.spyOn(microphone, 'record').mockRejectedValue(failure);
  const { voice, settled } = pressed();
  await settled();
  expect(voice().message).toBe(message);
});

// The first start is given up while the microphone is still opening, so there is no recording to
// cancel yet. One holder after the second start shows that the first gave its microphone back.
test('a start that was given up is cancelled when it opens, and does not disturb the next', async () => {
  const { voice } = pressed();
  voice().toggle();
  expect(voice().state).toBe('idle');
  voice().toggle();
  await hear(SPEECH, 300);
  expect([voice().state, room.holders]).toEqual(['listening', 1]);

  voice().abandon();
  await hear(SPEECH, 300);
  expect(voice().levels.some(Boolean)).toBe(false);
});

test('a text that arrives after the screen was left is dropped', async () => {
  const sent = scriptService(async () => {
    voice().abandon();
    return Response.json({ text: 'late' });
  });
  const { voice, onText } = pressed();
  await hear(SPEECH, 300);
  voice().toggle();
  // The usage event is sent even for an abandoned attempt, so it marks the moment the late reply
  // has been read.
  await vi.waitFor(() => expect(track).toHaveBeenCalled());
  expect(sent[0]?.signal.aborted).toBe(true);
  expect(onText).not.toHaveBeenCalled();
});

test('without a transcriber it says so, and records nothing', () => {
  useReadings.setState({ missing: ['transcriber'] });
  const entry = createVoiceEntry('describe', vi.fn());
  entry.getState().toggle();
  // The readings are shared by the whole module, so they are put back before the assertion, which
  // might throw.
  useReadings.setState({ missing: null });
  expect(entry.getState()).toMatchObject({ state: 'idle', message: 'voiceMissing' });
});
