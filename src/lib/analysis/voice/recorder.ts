import { microphone } from '@/platform/microphone/microphone';
import type { Clip } from '@/platform/microphone/microphone.port';

const TICK_MS = 100;
/** About -34 dB. */
const VOICE_AMPLITUDE = 0.02;
/** Ordinary speech fills the meter. */
const LEVEL_GAIN = 8;

export interface StopLimits {
  /** The silence after speech that ends the clip. */
  pauseMs: number;
  maxMs: number;
}

interface RecordingOptions extends StopLimits {
  /** From 0 to 1. */
  onLevel(level: number): void;
  /** Asks the caller to stop or cancel. The microphone stays open until it does. */
  onAutoStop(): void;
}

/** It ends once, by either. */
export interface Recording {
  /** Null when nobody spoke. */
  stop(): Promise<Clip | null>;
  cancel(): Promise<void>;
}

export async function startRecording({ pauseMs, maxMs, onLevel, onAutoStop }: RecordingOptions): Promise<Recording> {
  const take = await microphone.record();
  const startedAt = Date.now();
  let lastVoiceAt: number | null = null;

  const ticker = setInterval(() => {
    const now = Date.now();
    const amplitude = take.amplitude();
    onLevel(Math.min(1, LEVEL_GAIN * amplitude));
    if (amplitude > VOICE_AMPLITUDE) lastVoiceAt = now;

    const paused = lastVoiceAt !== null && now - lastVoiceAt > pauseMs;
    if (paused || now - startedAt > maxMs) {
      clearInterval(ticker);
      onAutoStop();
    }
  }, TICK_MS);

  async function end(keep: boolean): Promise<Clip | null> {
    clearInterval(ticker);
    try {
      await take.stop();
      return keep ? await take.read() : null;
    } finally {
      await take.release();
    }
  }

  return {
    stop: () => end(lastVoiceAt !== null),
    async cancel() {
      await end(false);
    },
  };
}
