/*
 * Shows the back camera and hands the parent a handle that takes a photo through the native view.
 * The answer is null while no view is mounted or no file came back.
 */
import type { CameraView } from 'expo-camera';
import { useImperativeHandle, useRef } from 'react';
import { BackCamera } from './BackCamera';
import type { PhotoCameraProps } from './camera.port';

export function PhotoCamera({ ref, attempt, ...camera }: PhotoCameraProps) {
  const view = useRef<CameraView>(null);

  useImperativeHandle(ref, () => ({
    async takePhoto(quality) {
      const photo = await view.current?.takePictureAsync({ quality, exif: false });
      return photo?.uri ? { uri: photo.uri, width: photo.width, height: photo.height } : null;
    },
    resume() {},
  }));

  // A new attempt changes the key, so React discards the old camera and mounts a fresh one.
  return <BackCamera key={attempt} ref={view} brokenStage="failed" {...camera} />;
}
