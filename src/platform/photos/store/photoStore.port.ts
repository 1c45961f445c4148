/** "cached" may be cleared at any time. The others are safe until the app deletes from them. */
export type PhotoFolder = 'thumbs' | 'kept' | 'cached' | 'progress';

/**
 * JPEGs that outlive the process. A stored photo's uri can be recorded, but only its address can be shown.
 * A source is a stored photo, a data URL, or what the camera, the picker or `images` handed over.
 */
export interface PhotoStore {
  /** Where the photo of that name is or would be. The name becomes part of a path as it is. */
  uriOf(folder: PhotoFolder, name: string): string;
  /** Whether the uri points into the device's storage, whether or not the photo is still there. */
  isOnDevice(uri: string): boolean;
  /** Null when there is no such photo. */
  byteLength(source: string): Promise<number | null>;
  readAsDataUrl(source: string): Promise<string>;
  /** Replaces the photo at the target. */
  copy(source: string, target: string): Promise<void>;
  move(uri: string, target: string): Promise<void>;
  remove(uri: string): Promise<void>;
  /** Empties every folder, and deletes every temporary file. */
  clear(): Promise<void>;
  /** Deletes the temporary files of earlier launches, but for those named. */
  dropLeftovers(inUse: readonly string[]): Promise<void>;
  /** What an image view can show. Never record it: it may die with the process. */
  address(uri: string): Promise<string>;
  /** The address, when it is known without waiting. */
  addressAtHand(uri: string): string | null;
}
