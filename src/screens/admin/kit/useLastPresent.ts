import { useState } from 'react';

/** The value, or while it is missing the last one there was: for what stays on screen after its data has gone. */
export function useLastPresent<Value>(value: Value | null | undefined): Value | undefined {
  const [last, setLast] = useState(value ?? undefined);
  if (value && value !== last) setLast(value);
  return value ?? last;
}
