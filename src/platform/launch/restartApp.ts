import { reloadAppAsync } from 'expo';

/** Runs the app's code anew. In a browser that is a reload. */
export function restartApp(): void {
  void reloadAppAsync();
}
