/** The app's other tabs in this browser. The phone has none. */
export interface OtherTabs {
  /** Tells them that this one wants the diary. */
  ask(): void;
  onAsked(listener: () => void): void;
}
