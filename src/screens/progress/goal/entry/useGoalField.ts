import { useRef, useState } from 'react';
import type { Check } from '@/lib/body/form/checks';
import { isOnlyBegun } from '@/lib/body/goal/goalEntry';
import { parsePositiveNumber, sanitizeDecimalInput } from '@/lib/body/units/typedNumbers';
import { useWhenHidden } from '@/ui/page/useWhenHidden';
import type { TextInputHandle } from '@/ui/text/TextInput';

/** Numbers are in the units that the user types. */
interface GoalFieldRules extends Check {
  /** Read once: from then on the text is the user's. */
  initial: number | null;
  max: number;
  store(value: number | null): void;
  /** Returns what puts things back as they are now. */
  checkpoint(): () => void;
}

export type GoalField = ReturnType<typeof useGoalField>;

/** Stores each number that fits as it is typed. Leaving on one that doesn't undoes those stored on the way to it. */
export function useGoalField({ initial, fits, offText, max, store, checkpoint }: GoalFieldRules) {
  const input = useRef<TextInputHandle>(null);
  const undo = useRef<(() => void) | null>(null);
  const [text, setText] = useState(String(initial ?? ''));
  const [left, setLeft] = useState(false);

  function refuses(typed: string): boolean {
    const value = parsePositiveNumber(typed);
    return value !== null && !fits(value);
  }

  function enter() {
    setLeft(false);
    undo.current = checkpoint();
  }

  function change(typed: string) {
    setText(sanitizeDecimalInput(typed));
    if (!refuses(typed)) store(parsePositiveNumber(typed));
  }

  function leave() {
    setLeft(true);
    if (refuses(text)) undo.current?.();
  }

  useWhenHidden(() => left || leave());

  /** Empties the field for a fresh entry, and stores nothing. */
  function restart() {
    setText('');
    enter();
    input.current?.focus();
  }

  const message = refuses(text) && (left || !isOnlyBegun(text, max)) ? offText : null;
  return { input, text, message, enter, change, leave, restart };
}
