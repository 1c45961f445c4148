import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import type { Check } from '@/lib/body/form/checks';
import { parsePositiveNumber, sanitizeDecimalInput } from '@/lib/body/typedNumbers';
import { roundDisplay } from '@/lib/body/units';
import { Field } from '@/ui/controls/Field';
import { useWhenHidden } from '@/ui/page/useWhenHidden';

export interface DecimalFieldHandle {
  /** For a button that needs the final value: on a phone, a press leaves the focus in the field. False on a refusal. */
  endEdit(): boolean;
}

export interface DecimalFieldProps extends Partial<Check> {
  ref?: Ref<DecimalFieldHandle>;
  label: string;
  /** In display units, like every number here. */
  stored: number | null;
  onChangeNumber: (value: number | null) => void;
  /** After an edit that was not refused. */
  onCommit?: () => void;
}

/** With a point in both languages. */
function textOf(value: number | null): string {
  return value === null ? '' : String(roundDisplay(value));
}

/** Reports each number that fits as it is typed. An edit that ends on one that doesn't is undone. */
export function DecimalField({ ref, label, stored, onChangeNumber, onCommit, fits, offText }: DecimalFieldProps) {
  const refuses = (value: number | null) => value !== null && fits?.(value) === false;
  const [refused, setRefused] = useState(() => refuses(stored));
  // Stands in for the stored value during an edit and after a refusal.
  const [draft, setDraft] = useState(refused ? textOf(stored) : null);
  const edit = useRef<{ fallback: number | null } | null>(null);
  const text = draft ?? textOf(stored);

  function beginEdit() {
    edit.current ??= { fallback: refuses(stored) ? null : stored };
    setDraft(text);
  }

  function change(typed: string) {
    beginEdit();
    const cleaned = sanitizeDecimalInput(typed);
    const value = parsePositiveNumber(cleaned);
    setDraft(cleaned);
    if (cleaned !== '' && (value === null || refuses(value))) return;
    setRefused(false);
    onChangeNumber(value);
  }

  function endEdit(): boolean {
    if (!edit.current) return !refused;
    const typed = parsePositiveNumber(text);
    const accepted = !refuses(typed);
    const value = accepted ? typed : edit.current.fallback;
    edit.current = null;
    setRefused(!accepted);
    // What is shown is rounded: writing it back unchanged would nudge the setting.
    if (value !== stored) onChangeNumber(value);
    if (!accepted) return false;
    setDraft(null);
    onCommit?.();
    return true;
  }

  useImperativeHandle(ref, () => ({ endEdit }));

  // A field that is removed while it has the focus gets no blur.
  const endOnRemoval = useEffectEvent(endEdit);
  useEffect(() => () => void endOnRemoval(), []);
  useWhenHidden(endEdit);

  return (
    <Field
      decimal
      label={label}
      value={text}
      error={refused ? offText : null}
      onFocus={beginEdit}
      onChangeText={change}
      onBlur={endEdit}
    />
  );
}
