import type { Ref } from 'react';
import type { Jpeg } from '../photos/images.port';
import type { ScanType } from './barcodes/scanTypes';

/** Starting again may help after "declined" and "failed". "blocked" means that it was tried in vain, or cannot help. */
export type CameraStage = 'starting' | 'live' | 'declined' | 'blocked' | 'failed';

export interface CameraStatus {
  stage: CameraStage;
  hasTorch: boolean;
}

/** Both views fill their parent with the back camera's picture. Mount one only once access is granted. */
export interface CameraProps {
  /** How often the user has asked to start again. A change restarts the camera. */
  attempt: number;
  torch: boolean;
  /** Called at mount, and at each change. */
  onStatus(status: CameraStatus): void;
}

export interface PhotoTaker {
  /** The quality runs from 0 to 1. A browser holds the picture still until `resume`. */
  takePhoto(quality: number): Promise<Jpeg | null>;
  resume(): void;
}

export interface PhotoCameraProps extends CameraProps {
  ref: Ref<PhotoTaker>;
}

export interface BarcodeCameraProps extends CameraProps {
  paused: boolean;
  /** Called again and again while a code stays in view. */
  onRead(data: string, type: ScanType | null): void;
}
