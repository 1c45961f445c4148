import { useRef, useState } from 'react';

export interface Attempt<Name extends string> {
  /** The action that is running. */
  busy: Name | null;
  error: string | null;
  setError(error: string | null): void;
  /** Does nothing while another action runs. A failure becomes the error, in the words that `onFailure` gives. */
  run(name: Name, action: () => Promise<unknown>, onFailure: (failure: unknown) => string): Promise<void>;
}

/** The requests of a form: one at a time, with one place for what went wrong. */
export function useAttempt<Name extends string>(): Attempt<Name> {
  const [busy, setBusy] = useState<Name | null>(null);
  const [error, setError] = useState<string | null>(null);
  // Two presses can both come before the render that disables their button.
  const running = useRef(false);

  async function run(name: Name, action: () => Promise<unknown>, onFailure: (failure: unknown) => string) {
    if (running.current) return;
    running.current = true;
    setBusy(name);
    setError(null);
    try {
      await action();
    } catch (failure) {
      setError(onFailure(failure));
    } finally {
      running.current = false;
      setBusy(null);
    }
  }

  return { busy, error, setError, run };
}
