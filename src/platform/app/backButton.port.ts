/** The phone's back gesture, and the browser's Back. */
export interface BackButton {
  /** Call once, before the router starts. */
  setUp(): void;
  /** Until the returned function is called, Back calls this and leaves no screen. The latest claim comes first. */
  claim(onBack: () => void): () => void;
}
