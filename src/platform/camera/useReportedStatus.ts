import { useEffectEvent, useLayoutEffect } from 'react';
import type { CameraProps, CameraStatus } from './camera.port';

/** Before the paint, so that a new view is never drawn with the stage of the one before it. */
export function useReportedStatus({ stage, hasTorch }: CameraStatus, onStatus: CameraProps['onStatus']): void {
  const report = useEffectEvent(onStatus);
  useLayoutEffect(() => report({ stage, hasTorch }), [stage, hasTorch]);
}
