/** The phone's splash screen, which covers the app from its launch. */
export interface Splash {
  /** Keeps it up until `hide` is called. */
  hold(): void;
  hide(): void;
}
