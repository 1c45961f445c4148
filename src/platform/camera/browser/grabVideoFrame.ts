import type { Jpeg } from '../../photos/images.port';

/** High, because the photo is compressed once more before it is kept or sent. */
const FRAME_QUALITY = 0.92;

export function grabVideoFrame(video: HTMLVideoElement): Jpeg {
  const { videoWidth: width, videoHeight: height } = video;
  if (!width || !height) throw new Error('The camera has not started yet');

  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const context = canvas.getContext('2d');
  if (!context) throw new Error('Could not read the camera');
  context.drawImage(video, 0, 0);
  return { uri: canvas.toDataURL('image/jpeg', FRAME_QUALITY), width, height };
}
