/** What the app runs as: a page, a web app started from the home screen, or the phone's own app. */
export type AppShell = 'browser' | 'installed' | 'native';

export interface Browser {
  userAgent: string;
  maxTouchPoints: number;
}

/** Shows the browser's own install prompt, which works once, and answers whether the user accepted. */
export type InstallPrompt = () => Promise<boolean>;

export interface HomeScreen {
  shell(): AppShell;
  /** Null in the phone's own app. */
  browser(): Browser | null;
  /** Reports for the life of the page. */
  watch(listener: { onPrompt(prompt: InstallPrompt): void; onInstalled(): void }): void;
}
