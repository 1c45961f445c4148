/** "pending" lasts while the permission is read, and while the first question is open. */
export type AccessStatus = 'pending' | 'granted' | 'declined' | 'blocked';

export interface CameraAccess {
  /** After "declined" the user may be asked again; after "blocked" only the system's settings can help. */
  status: AccessStatus;
  ask(): void;
  openSettings(): void;
}

/** Asks by itself, once, as soon as the camera is wanted. */
export type UseCameraAccess = (wanted: boolean) => CameraAccess;
