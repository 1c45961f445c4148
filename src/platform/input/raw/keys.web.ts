import type { WatchKeys } from './keys.port';

export const watchKeys: WatchKeys = (listener) => {
  const report = ({ key, altKey, ctrlKey, metaKey }: KeyboardEvent) => {
    // With one of these it is the browser's own shortcut.
    if (!altKey && !ctrlKey && !metaKey) listener(key);
  };
  window.addEventListener('keydown', report);
  return () => window.removeEventListener('keydown', report);
};
