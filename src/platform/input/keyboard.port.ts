/** Where the on-screen keyboard stands, in window points. */
export interface KeyboardFrame {
  top: number;
  height: number;
}

export interface OnScreenKeyboard {
  /** Whether a frame's height leaves out the system's bar beneath the keyboard. */
  standsOnInset: boolean;
  /** Reports the keyboard once it has shown, and `null` once it has hidden, until the returned function is called. */
  watch(listener: (frame: KeyboardFrame | null) => void): () => void;
  /** Whether a field holds the focus. */
  isTyping(): boolean;
  /** Takes the focus from the field that holds it. */
  dismiss(): void;
  /**
   * Call in the press that leads to a screen whose field takes the focus. Safari raises its keyboard only in a press, and
   * what is typed before the screen has come would be lost.
   */
  prime(): void;
  /** Call once that field has the focus. It receives what has been typed since the press. */
  passOnTyped(): void;
}
