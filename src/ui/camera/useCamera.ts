import { useState } from 'react';
import { useCameraAccess } from '@/platform/camera/access';
import type { CameraAccess } from '@/platform/camera/access.port';
import type { CameraProps, CameraStage, CameraStatus } from '@/platform/camera/camera.port';

const STARTING: CameraStatus = { stage: 'starting', hasTorch: false };

export type CameraTrouble = Exclude<CameraStage, 'starting' | 'live'>;

export interface Torch {
  on: boolean;
  toggle(): void;
}

export interface Camera {
  access: CameraAccess;
  /** As the view last reported it, also once the view has gone. */
  stage: CameraStage;
  /** The stage, when it is one in which the view shows nothing. */
  trouble: CameraTrouble | null;
  /** Null when the camera has none. */
  torch: Torch | null;
  restart(): void;
  /** For a `PhotoCamera` or a `BarcodeCamera`. */
  viewProps: CameraProps;
}

/** The camera's state and controls for one screen. The permission is asked for once `wanted` is true. */
export function useCamera(wanted = true): Camera {
  const access = useCameraAccess(wanted);
  const [{ stage, hasTorch }, setStatus] = useState(STARTING);
  const [attempt, setAttempt] = useState(0);
  const [torchOn, setTorchOn] = useState(false);

  return {
    access,
    stage,
    trouble: stage === 'starting' || stage === 'live' ? null : stage,
    torch: hasTorch ? { on: torchOn, toggle: () => setTorchOn(!torchOn) } : null,
    restart() {
      setStatus(STARTING);
      setAttempt(attempt + 1);
    },
    viewProps: { attempt, torch: torchOn, onStatus: setStatus },
  };
}
