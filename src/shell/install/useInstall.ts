/*
 * Holds the shared install state: the route, the browser's deferred prompt and the nudge.
 * watchInstallPrompt fills it at launch and then listens; until it has run, the route is 'none'
 * and nothing is offered. holdPrompt keeps the route in step with the prompt, and keepNudge writes
 * each new nudge to both storage and state.
 */
import { create } from 'zustand';
import { localDateOf } from '@/lib/time/localDate';
import { homeScreen } from '@/platform/install/homeScreen';
import type { InstallPrompt } from '@/platform/install/homeScreen.port';
import { browserStorage } from '@/platform/storage/browser/pageStorage';
import { isInstalledWebApp } from './appShell';
import { dismissNudge, EMPTY_NUDGE, type Nudge, noteVisitDay, parseNudge } from './nudge';
import { type InstallRoute, installRoute, isMobile } from './route';

const NUDGE_KEY = 'velmaris.installNudge';

interface Install {
  route: InstallRoute;
  mobile: boolean;
  nudge: Nudge;
  /** The browser's own prompt, while it offers one. */
  deferred: InstallPrompt | null;
  /**
   * Nothing here sets it back, so it lasts until the page is loaded again.
   */
  justInstalled: boolean;
  /** Answers whether the user accepted. */
  promptInstall(): Promise<boolean>;
  dismiss(): void;
}

export const useInstall = create<Install>((set, get) => ({
  route: 'none',
  mobile: false,
  nudge: EMPTY_NUDGE,
  deferred: null,
  justInstalled: false,

  async promptInstall() {
    const prompt = get().deferred;
    if (!prompt) return false;
    // Let go first: a second press during the await then finds no prompt, and the route moves on,
    // to 'android-menu' on Android or 'none' on a desktop.
    holdPrompt(null);
    // A prompt that rejects counts as declined.
    const accepted = await prompt().catch(() => false);
    if (accepted) set({ justInstalled: true });
    return accepted;
  },

  dismiss: () => keepNudge(dismissNudge(get().nudge, Date.now())),
}));

function keepNudge(nudge: Nudge): void {
  browserStorage.set(NUDGE_KEY, JSON.stringify(nudge));
  useInstall.setState({ nudge });
}

/**
 * Route and prompt change in one update, so the route is never 'prompt' without a prompt to show.
 */
function holdPrompt(deferred: InstallPrompt | null): void {
  const browser = homeScreen.browser();
  if (!browser) return;
  const route = installRoute({ ...browser, standalone: isInstalledWebApp(), promptReady: deferred !== null });
  useInstall.setState({ deferred, route, mobile: isMobile(browser) });
}

/** Call it as early as can be: a browser offers its prompt soon after the page has loaded, and only once. */
export function watchInstallPrompt(): void {
  if (!homeScreen.browser()) return;
  holdPrompt(null);
  keepNudge(noteVisitDay(parseNudge(browserStorage.get(NUDGE_KEY)), localDateOf()));
  homeScreen.watch({
    onPrompt: holdPrompt,
    onInstalled() {
      holdPrompt(null);
      useInstall.setState({ justInstalled: true });
    },
  });
}
