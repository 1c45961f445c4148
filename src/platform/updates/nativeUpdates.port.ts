export interface NativeUpdateState {
  checking: boolean;
  downloading: boolean;
  /** An update is loaded and waits for a restart. */
  pending: boolean;
  /** The last check or download failed. */
  failed: boolean;
}

/** The phone's over-the-air updates. */
export interface NativeUpdates {
  enabled: boolean;
  useState(): NativeUpdateState;
  /** Whether there is an update to fetch. */
  check(): Promise<boolean>;
  fetch(): Promise<unknown>;
  /** Restarts the app into the loaded update. */
  reload(): Promise<void>;
}
