/*
 * Plays the camera's stream in a video element, passes its status on to the parent, and takes a
 * photo by copying the current frame. The picture then stands still until `resume` plays it.
 */
import { useImperativeHandle, useRef } from 'react';
import { CameraVideo, play } from './browser/CameraVideo';
import { grabVideoFrame } from './browser/grabVideoFrame';
import { useCameraStream } from './browser/useCameraStream';
import type { PhotoCameraProps } from './camera.port';
import { useReportedStatus } from './useReportedStatus';

/**
 * Kept outside the component: the stream's effect depends on this object's identity, and a new
 * object at each render would restart the camera.
 */
const IDEAL_SIZE = { width: 1920, height: 1440 };

export function PhotoCamera({ ref, attempt, torch, onStatus }: PhotoCameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  useReportedStatus(useCameraStream(video, IDEAL_SIZE, attempt, torch), onStatus);

  useImperativeHandle(ref, () => ({
    async takePhoto() {
      if (!video.current) return null;
      // Grabbed before the pause: a video without a frame throws here, and is then not left
      // paused.
      const photo = grabVideoFrame(video.current);
      video.current.pause();
      return photo;
    },
    resume: () => void play(video.current),
  }));

  return <CameraVideo ref={video} />;
}
