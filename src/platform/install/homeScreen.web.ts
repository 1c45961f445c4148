import type { HomeScreen } from './homeScreen.port';

declare global {
  interface WindowEventMap {
    beforeinstallprompt: Event & { prompt(): Promise<unknown>; userChoice: Promise<{ outcome: string }> };
  }
}

const standalone = matchMedia('(display-mode: standalone), (display-mode: minimal-ui)');

/** Safari on an iPhone has a flag of its own for this. */
function isStandalone(): boolean {
  return standalone.matches || ('standalone' in navigator && navigator.standalone === true);
}

export const homeScreen: HomeScreen = {
  shell: () => (isStandalone() ? 'installed' : 'browser'),
  browser: () => ({ userAgent: navigator.userAgent, maxTouchPoints: navigator.maxTouchPoints }),
  watch({ onPrompt, onInstalled }) {
    window.addEventListener('appinstalled', () => onInstalled());
    window.addEventListener('beforeinstallprompt', (offer) => {
      // The app chooses the moment, in place of the browser's own bar.
      offer.preventDefault();
      onPrompt(async () => {
        await offer.prompt();
        return (await offer.userChoice).outcome === 'accepted';
      });
    });
  },
};
