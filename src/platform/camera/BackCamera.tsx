import { CameraView, type CameraViewProps } from 'expo-camera';
import { type Ref, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { CameraProps, CameraStage } from './camera.port';
import { useReportedStatus } from './useReportedStatus';

interface BackCameraProps extends Omit<CameraProps, 'attempt'>, CameraViewProps {
  ref?: Ref<CameraView>;
  /** What to report when the camera cannot start. */
  brokenStage: CameraStage;
}

/** The phone's camera. It does not say whether it has a torch, and nearly every one has. */
export function BackCamera({ torch, onStatus, brokenStage, ...view }: BackCameraProps) {
  const [stage, setStage] = useState<CameraStage>('starting');
  useReportedStatus({ stage, hasTorch: stage !== brokenStage }, onStatus);

  // A view that goes unbinds every camera, also that of a view which came in the same commit.
  const [isFree, setFree] = useState(false);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setFree(true));
    return () => cancelAnimationFrame(frame);
  }, []);

  if (!isFree) return null;
  return (
    <CameraView
      {...view}
      facing="back"
      enableTorch={torch}
      animateShutter={false}
      onCameraReady={() => setStage('live')}
      onMountError={() => setStage(brokenStage)}
      style={StyleSheet.absoluteFill}
    />
  );
}
