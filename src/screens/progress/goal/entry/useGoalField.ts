import { useRef, useState } from 'react';
import type { Check } from '@/lib/body/form/checks';
import { isOnlyBegun } from '@/lib/body/goal/goalEntry';
import { parsePositiveNumber, sanitizeDecimalInput } from '@/lib/body/typedNumbers';
import { useWhenHidden } from '@/ui/page/useWhenHidden';
import type { TextInputHandle } from '@/ui/text/TextInput';

/** Numbers are in the units that the user types. */
interface GoalFieldRules extends Check {
  stored: number | null;
  max: number;
  store(value: number | null): void;
  /** Returns what puts things back as they are now. */
  checkpoint(): () => void;
}

export type GoalField = ReturnType<typeof useGoalField>;

/** Stores each number that fits as it is typed. Leaving on one that doesn't undoes those stored on the way to it. */
export function useGoalField({ stored, fits, offText, max, store, checkpoint }: GoalFieldRules) {
  const input = useRef<TextInputHandle>(null);
  const undo = useRef<(() => void) | null>(null);
  // Stands in for the stored value during an edit and after a refusal.
  const [draft, setDraft] = useState<string | null>(null);
  const [left, setLeft] = useState(false);
  const text = draft ?? String(stored ?? '');

  function refuses(typed: string): boolean {
    const value = parsePositiveNumber(typed);
    return value !== null && !fits(value);
  }

  function enter() {
    setLeft(false);
    undo.current = checkpoint();
  }

  function change(typed: string) {
    setDraft(sanitizeDecimalInput(typed));
    if (!refuses(typed)) store(parsePositiveNumber(typed));
  }

  function leave() {
    setLeft(true);
    if (refuses(text)) undo.current?.();
    else setDraft(null);
  }

  useWhenHidden(() => left || leave());

  /** Empties the field for a fresh entry, and stores nothing. */
  function restart() {
    setDraft('');
    enter();
    input.current?.focus();
  }

  function pick(value: number) {
    enter();
    setDraft(null);
    store(value);
  }

  const message = refuses(text) && (left || !isOnlyBegun(text, max)) ? offText : null;
  return { input, text, message, enter, change, leave, restart, pick };
}
