/*
 * Takes a spoken entry from a press through opening the microphone, listening and transcribing, to
 * a text for the caller or a message in the store. Each start makes its own abort controller, and
 * the async steps check that attempt's signal after waiting, so an abandoned attempt cannot
 * overwrite the state of a later one. The open recording sits in one variable, which `finish` and
 * `abandon` both empty, so that it is ended once.
 */
import { createStore } from 'zustand';
import { track } from '@/lib/usage/track';
import { isRecord } from '@/lib/values/json';
import { useReadings } from '../allowance/readings';
import { type Recording, type StopLimits, startRecording } from './recorder';
import { transcribeClip, type VoicePurpose } from './transcribe';

const LIMITS: Record<VoicePurpose, StopLimits> = {
  search: { pauseMs: 1200, maxMs: 8000 },
  describe: { pauseMs: 2500, maxMs: 60_000 },
};

const LEVEL_BARS = 24;
/**
 * Tested against the name and message together, since a refusal may show in either:
 * `NotAllowedError` as a name, or "Permission denied" as a message.
 */
const REFUSED = /NotAllowed|Permission|denied/i;

type VoiceMessage = 'voiceNothing' | 'voiceFailed' | 'voiceDenied' | 'voiceMissing';

export interface VoiceStatus {
  state: 'idle' | 'starting' | 'listening' | 'working';
  /** From 0 to 1, oldest first. */
  levels: readonly number[];
  /** When listening began. */
  startedAt: number | null;
  /** Why the last entry gave no text. */
  message: VoiceMessage | null;
}

interface VoiceEntry extends VoiceStatus {
  /** Starts, stops or gives up the start, whichever the state allows. */
  toggle(): void;
  /** Ends whatever is under way: the microphone is given back, and no text follows. */
  abandon(): void;
}

/**
 * Every entry starts from this same `levels` array, so it must be replaced and not changed in
 * place, as `onLevel` does.
 */
const IDLE: VoiceStatus = { state: 'idle', levels: Array(LEVEL_BARS).fill(0), startedAt: null, message: null };

function startFailureMessage(failure: unknown): VoiceMessage {
  return isRecord(failure) && REFUSED.test(`${failure.name} ${failure.message}`) ? 'voiceDenied' : 'voiceFailed';
}

/** Spoken entries, one after another, each from the press of the button to its text. */
export function createVoiceEntry(purpose: VoicePurpose, onText: (text: string) => void) {
  return createStore<VoiceEntry>((set, get) => {
    let attempt = new AbortController();
    let recording: Recording | null = null;

    function onLevel(level: number) {
      // The root lifts quiet speech, which would hardly move a bar.
      set({ levels: [...get().levels.slice(1), Math.sqrt(level)] });
    }

    async function start() {
      if (useReadings.getState().missing?.includes('transcriber')) return set({ ...IDLE, message: 'voiceMissing' });
      attempt = new AbortController();
      // Kept in a local, because `attempt` may belong to a later start by the time the microphone
      // opens.
      const { signal } = attempt;
      set({ ...IDLE, state: 'starting' });
      try {
        const started = await startRecording({ ...LIMITS[purpose], onLevel, onAutoStop: finish });
        // An abandon during the opening found no recording to cancel, so the microphone has to be
        // given back here.
        if (signal.aborted) return await started.cancel();
        recording = started;
        set({ state: 'listening', startedAt: Date.now() });
      } catch (failure) {
        if (!signal.aborted) set({ ...IDLE, message: startFailureMessage(failure) });
      }
    }

    async function textOf(finished: Recording, signal: AbortSignal): Promise<string> {
      const clip = await finished.stop();
      // A silent clip ends here, with no request and no usage event.
      if (!clip) return '';
      const text = await transcribeClip(clip, purpose, signal);
      track('voice', { purpose, heard: text !== '' });
      return text;
    }

    async function finish() {
      const finished = recording;
      if (!finished) return;
      // Emptied before the first wait, so a second press or an automatic stop finds nothing and
      // returns instead of ending the recording twice.
      recording = null;
      const { signal } = attempt;
      set({ ...IDLE, state: 'working' });
      try {
        const text = await textOf(finished, signal);
        if (signal.aborted) return;
        if (text) onText(text);
        set({ state: 'idle', message: text ? null : 'voiceNothing' });
      } catch {
        if (!signal.aborted) set({ state: 'idle', message: 'voiceFailed' });
      }
    }

    function abandon() {
      attempt.abort();
      // While a clip is being transcribed there is no recording left to cancel, and the abort
      // above is what stops the request.
      void recording?.cancel();
      recording = null;
      set(IDLE);
    }

    // Presses during transcription do nothing; only `abandon` can end that state early.
    const onToggle = { idle: start, starting: abandon, listening: finish, working() {} };
    return { ...IDLE, toggle: () => void onToggle[get().state](), abandon };
  });
}
