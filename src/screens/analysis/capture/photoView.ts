import type { ReactNode } from 'react';
import type { Camera } from '@/ui/camera/useCamera';
import type { PhotoIntake } from './usePhotoIntake';

/** Shared by the live camera and the page that stands in for it. */
export interface PhotoViewProps {
  camera: Camera;
  intake: PhotoIntake;
  note: ReactNode;
  footer: ReactNode;
  onClose: () => void;
}
