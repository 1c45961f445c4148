/*
 * Starts the camera for a video element and tells how far it has come and whether its torch can be
 * used. One effect owns the stream: it requests, plays and finally stops it, and runs anew when
 * the attempt or the ideal size changes. The track it leaves in state feeds a second effect, which
 * sets focus and torch without restarting the stream.
 */
import { type RefObject, useEffect, useState } from 'react';
import type { ImageSize } from '../../photos/images.port';
import type { CameraStage, CameraStatus } from '../camera.port';
import { play } from './CameraVideo';
import { isDenial, requestCamera } from './requestCamera';

/** What phones' browsers offer beyond the standard. */
interface Abilities extends MediaTrackCapabilities {
  torch?: boolean;
  focusMode?: string[];
}

interface Adjustment extends MediaTrackConstraintSet {
  torch?: boolean;
  focusMode?: string;
}

function abilitiesOf(track: MediaStreamTrack | undefined): Abilities {
  return track?.getCapabilities?.() ?? {};
}

/** Each call replaces the one before, so the focus is asked for every time. */
async function adjust(track: MediaStreamTrack, torch: boolean): Promise<void> {
  // Only what the track says it can do is asked for, and with nothing to ask the track is left
  // alone.
  const abilities = abilitiesOf(track);
  const advanced: Adjustment[] = [];
  if (abilities.focusMode?.includes('continuous')) advanced.push({ focusMode: 'continuous' });
  if (abilities.torch) advanced.push({ torch });
  if (advanced.length > 0) await track.applyConstraints({ advanced });
}

/**
 * A denial on attempt 0 is "declined", so the user may try again; on a later attempt it is
 * "blocked". Other failures are logged as well, since the stage alone doesn't tell the cause.
 */
function stageAfter(failure: unknown, attempt: number): CameraStage {
  if (isDenial(failure)) return attempt > 0 ? 'blocked' : 'declined';
  console.warn('camera not started', failure);
  return 'failed';
}

function stop(stream: MediaStream | undefined): void {
  for (const track of stream?.getTracks() ?? []) track.stop();
}

/** Plays the back camera in the video for as long as the caller is mounted. */
export function useCameraStream(
  video: RefObject<HTMLVideoElement | null>,
  idealSize: ImageSize,
  attempt: number,
  torch: boolean,
): CameraStatus {
  const [stage, setStage] = useState<CameraStage>('starting');
  const [track, setTrack] = useState<MediaStreamTrack>();
  const [torchRefused, setTorchRefused] = useState(false);

  useEffect(() => {
    const element = video.current;
    if (!element) return;
    let stream: MediaStream | undefined;
    // Belongs to this run of the effect. Once the cleanup clears it, late answers from this run no
    // longer change the state.
    let isCurrent = true;

    async function start(into: HTMLVideoElement) {
      stream = await requestCamera(idealSize, attempt > 0);
      // The cleanup may have run while the request was open, when it had no stream to stop.
      // Without this the camera would stay on.
      if (!isCurrent) return stop(stream);
      const [started] = stream.getVideoTracks();
      // The camera was unplugged, or its permission withdrawn.
      started?.addEventListener('ended', () => isCurrent && setStage('failed'));
      into.srcObject = stream;
      await play(into);
      if (!isCurrent) return;
      setTrack(started);
      setStage('live');
    }

    setStage('starting');
    setTorchRefused(false);
    start(element).catch((failure) => isCurrent && setStage(stageAfter(failure, attempt)));
    return () => {
      isCurrent = false;
      stop(stream);
      element.srcObject = null;
    };
  }, [video, idealSize, attempt]);

  useEffect(() => {
    // If the constraints are refused the picture keeps playing, and only the torch is withdrawn
    // until the next start.
    if (track) adjust(track, torch).catch(() => setTorchRefused(true));
  }, [track, torch]);

  return { stage, hasTorch: stage === 'live' && !torchRefused && abilitiesOf(track).torch === true };
}
