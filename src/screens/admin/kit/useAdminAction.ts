import { type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';

/** Until a double click is surely over the rows stay put, or its second half would land on the next one. */
const DOUBLE_CLICK_MS = 600;

export interface AdminAction {
  /** The key of the action that runs; of several, the latest. */
  busy: string | null;
  /** What the last action failed with, for an `ErrorNote`. */
  error: unknown;
  clearError(): void;
  /** Tells whether the action succeeded. The same action does not start again while it runs. */
  run(key: string, action: () => Promise<unknown>): Promise<boolean>;
}

/** The actions of a tab. After each, the queries that it affects load again, one after the other. */
export function useAdminAction(...affected: QueryKey[]): AdminAction {
  const queryClient = useQueryClient();
  const [busy, setBusy] = useState<string | null>(null);
  const [error, setError] = useState<unknown>(null);
  // Two presses can both come before the render that disables their button.
  const running = useRef(new Set<string>()).current;

  async function run(key: string, action: () => Promise<unknown>): Promise<boolean> {
    if (running.has(key)) return false;
    running.add(key);
    setBusy(key);
    setError(null);
    try {
      await Promise.all([action(), new Promise((resolve) => setTimeout(resolve, DOUBLE_CLICK_MS))]);
      for (const queryKey of affected) await queryClient.invalidateQueries({ queryKey });
      return true;
    } catch (failure) {
      setError(failure);
      return false;
    } finally {
      running.delete(key);
      setBusy([...running].at(-1) ?? null);
    }
  }

  return { busy, error, clearError: () => setError(null), run };
}
