import { blobAsDataUrl } from '../storage/blobAsDataUrl';
import type { Clip, Microphone, Take } from './microphone.port';

const SPEECH: MediaTrackConstraints = { channelCount: 1, noiseSuppression: true };
const BITS_A_SECOND = 64_000;
/** About the time between two readings of the level, so that no syllable falls between them. */
const METER_SAMPLES = 4096;

function meterOf(context: AudioContext, stream: MediaStream): () => number {
  const analyser = new AnalyserNode(context, { fftSize: METER_SAMPLES });
  context.createMediaStreamSource(stream).connect(analyser);
  const samples = new Float32Array(METER_SAMPLES);
  return () => {
    analyser.getFloatTimeDomainData(samples);
    return Math.sqrt(samples.reduce((sum, sample) => sum + sample ** 2, 0) / samples.length);
  };
}

async function clipOf(pieces: Blob[]): Promise<Clip | null> {
  const mime = pieces[0]?.type;
  if (!mime) return null;
  // Without its type, whose list of codecs may hold a comma.
  const dataUrl = await blobAsDataUrl(new Blob(pieces));
  return { audio: dataUrl.slice(dataUrl.indexOf(',') + 1), mime };
}

function startTake(context: AudioContext, stream: MediaStream): Omit<Take, 'release'> {
  const amplitude = meterOf(context, stream);
  const recorder = new MediaRecorder(stream, { audioBitsPerSecond: BITS_A_SECOND });
  const pieces: Blob[] = [];
  recorder.addEventListener('dataavailable', ({ data }) => data.size > 0 && pieces.push(data));
  // It also stops by itself, when the microphone is unplugged or the permission withdrawn.
  const stopped = new Promise((resolve) => recorder.addEventListener('stop', resolve));
  recorder.start();

  return {
    amplitude,
    async stop() {
      if (recorder.state !== 'inactive') recorder.stop();
      await stopped;
    },
    read: () => clipOf(pieces),
  };
}

export const microphone: Microphone = {
  // A page without HTTPS has no media devices.
  canRecord: () => 'mediaDevices' in navigator && 'MediaRecorder' in window,

  async record() {
    // Made before the first wait: Safari lets only the press itself start one.
    const context = new AudioContext();
    let stream: MediaStream | undefined;

    async function release() {
      for (const track of stream?.getTracks() ?? []) track.stop();
      await context.close().catch(() => undefined);
    }

    try {
      stream = await navigator.mediaDevices.getUserMedia({ audio: SPEECH });
      // Opening the microphone may have interrupted it.
      context.resume().catch(() => undefined);
      return { ...startTake(context, stream), release };
    } catch (failure) {
      await release();
      throw failure;
    }
  },
};
