import type { CSSProperties, Ref } from 'react';

const COVER: CSSProperties = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' };

/** A refusal is no failure: it comes when the video is paused or detached before it has begun. */
export async function play(video: HTMLVideoElement | null): Promise<void> {
  await video?.play().catch(() => undefined);
}

interface CameraVideoProps {
  ref: Ref<HTMLVideoElement>;
}

export function CameraVideo({ ref }: CameraVideoProps) {
  return <video ref={ref} aria-hidden tabIndex={-1} autoPlay muted playsInline disablePictureInPicture style={COVER} />;
}
