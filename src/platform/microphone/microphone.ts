/*
 * Records a clip through Expo's native recorder. `record` asks for permission, builds the recorder
 * and wraps it in a take before starting it, so that one `release` serves both a finished
 * recording and a failed start. The clip lives in the recorder's file until then, so `read` has to
 * come before `release`.
 */
import { AudioModule, type AudioRecorder, requestRecordingPermissionsAsync, setAudioModeAsync } from 'expo-audio';
import { File } from 'expo-file-system';
import type { Microphone, Take } from './microphone.port';

/** AAC in an MPEG-4 container: transcription endpoints refuse the raw stream. */
const CLIP_MIME = 'audio/mp4';

/** The native recorder takes Android's own options beside the common ones. */
const SETTINGS = {
  extension: '.m4a',
  sampleRate: 16_000,
  numberOfChannels: 1,
  bitRate: 64_000,
  isMeteringEnabled: true,
  outputFormat: 'mpeg4',
  audioEncoder: 'aac',
};

async function attempt(step: () => unknown): Promise<void> {
  try {
    await step();
  } catch {
    // The steps after it must still run, or the microphone stays taken.
  }
}

function takeOf(recorder: AudioRecorder): Take {
  // Looked up at each call, since the recorder may have no uri yet.
  const file = () => (recorder.uri ? new File(recorder.uri) : null);
  return {
    amplitude() {
      const decibels = recorder.getStatus().metering;
      // Decibels below full scale become a linear level: 0 gives 1, -20 gives 0.1, -40 gives 0.01.
      return decibels === undefined ? 0 : 10 ** (decibels / 20);
    },
    stop: () => attempt(() => recorder.stop()),
    async read() {
      const clip = file();
      return clip?.exists ? { audio: await clip.base64(), mime: CLIP_MIME } : null;
    },
    async release() {
      // The file goes first, because its uri is read from the recorder that the next step
      // releases.
      await attempt(() => file()?.delete());
      await attempt(() => recorder.release());
      await attempt(() => setAudioModeAsync({ allowsRecording: false }));
    },
  };
}

export const microphone: Microphone = {
  canRecord: () => true,
  async record() {
    // Refused before anything is made, so there is nothing to give back.
    if (!(await requestRecordingPermissionsAsync()).granted) throw new Error('Permission denied');
    const recorder = new AudioModule.AudioRecorder(SETTINGS);
    const take = takeOf(recorder);
    try {
      await setAudioModeAsync({ allowsRecording: true, playsInSilentMode: true });
      await recorder.prepareToRecordAsync();
      recorder.record();
      return take;
    } catch (failure) {
      // This can't throw, so the caller gets the failure that stopped the start.
      await take.release();
      throw failure;
    }
  },
};
