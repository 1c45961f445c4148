/*
 * Turns expo-camera's permission into the four statuses of the port, and sends the first question
 * by itself once the camera is wanted. The end of that question sets `answered`, which turns a
 * refusal that may be asked again from "pending" into "declined". Coming back to the foreground
 * reads the permission again.
 */
import { type PermissionResponse, useCameraPermissions } from 'expo-camera';
import { useEffect, useRef, useState } from 'react';
import { Linking } from 'react-native';
import { foreground } from '../app/foreground';
import type { AccessStatus, UseCameraAccess } from './access.port';

function statusOf(permission: PermissionResponse | null, answered: boolean): AccessStatus {
  if (!permission) return 'pending';
  if (permission.granted) return 'granted';
  if (!permission.canAskAgain) return 'blocked';
  return answered ? 'declined' : 'pending';
}

function warn(failure: unknown): void {
  console.warn('camera permission', failure);
}

export const useCameraAccess: UseCameraAccess = (wanted) => {
  const [permission, request, readAgain] = useCameraPermissions();
  const [answered, setAnswered] = useState(false);
  // A ref, because it must block a second question at once, while the status is still "pending".
  const asked = useRef(false);
  const status = statusOf(permission, answered);
  const mustAsk = wanted && permission !== null && status === 'pending';

  useEffect(() => {
    if (!mustAsk || asked.current) return;
    asked.current = true;
    // The catch comes first, so a request that fails also counts as answered and the status can't
    // stay "pending" for good.
    request()
      .catch(warn)
      .then(() => setAnswered(true));
  }, [mustAsk, request]);

  // The user may be coming back from the system's settings.
  useEffect(() => foreground.watch((active) => active && void readAgain().catch(warn)), [readAgain]);

  return {
    status,
    ask: () => void request().catch(warn),
    openSettings: () => void Linking.openSettings().catch(warn),
  };
};
