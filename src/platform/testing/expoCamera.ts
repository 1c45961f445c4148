/*
 * Replaces the hook and the view of expo-camera in tests, both backed by one shared object,
 * `phoneCamera`. A test sets the permission, the answer and the picture there, then reads how
 * often the user was asked and calls the props of the mounted view. The object outlives a single
 * test, so it needs a reset before the next one.
 */
import type { CameraViewProps } from 'expo-camera';
import { type Ref, useEffect, useImperativeHandle, useState } from 'react';

interface Permission {
  granted: boolean;
  canAskAgain: boolean;
}

export const GRANTED: Permission = { granted: true, canAskAgain: true };
export const ASKABLE: Permission = { granted: false, canAskAgain: true };
export const BLOCKED: Permission = { granted: false, canAskAgain: false };

const PHOTO = { uri: 'file:///cache/shot.jpg', width: 1600, height: 1200 };

function asNew() {
  return {
    permission: GRANTED,
    /** What the user says when asked. */
    answer: GRANTED,
    timesAsked: 0,
    takePicture: async () => PHOTO,
    /** The props of the view, while one is mounted. A test reports through them what the camera would. */
    view: null as CameraViewProps | null,
  };
}

/** The phone's camera in an Android test. */
export const phoneCamera = asNew();

export function resetPhoneCamera(): void {
  // Copies fresh values into the same object, so every module that imported it sees the reset. A
  // field that a test replaced, such as `takePicture`, goes back too.
  Object.assign(phoneCamera, asNew());
}

export function useCameraPermissions() {
  const [permission, setPermission] = useState<Permission | null>(null);
  // Made once per component, so `read` keeps its identity and the effect below reads only on
  // mount. Until then the permission is null.
  const [{ read, request }] = useState(() => ({
    read: async () => setPermission(phoneCamera.permission),
    async request() {
      phoneCamera.timesAsked++;
      // Kept in the shared object as well, so that a later `read` gives the same answer.
      phoneCamera.permission = phoneCamera.answer;
      setPermission(phoneCamera.answer);
    },
  }));
  useEffect(() => void read(), [read]);
  return [permission, request, read];
}

export function CameraView({ ref, ...props }: CameraViewProps & { ref?: Ref<object> }) {
  useImperativeHandle(ref, () => ({ takePictureAsync: () => phoneCamera.takePicture() }));
  // Without a dependency list this runs after every render, so a test calls the latest props and
  // not those of the first render.
  useEffect(() => {
    phoneCamera.view = props;
    return () => {
      phoneCamera.view = null;
    };
  });
  return null;
}
