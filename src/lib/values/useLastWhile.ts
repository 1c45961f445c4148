import { useState } from 'react';

/** Follows the value while `live`, and otherwise holds the last one. The value must keep its identity between renders. */
export function useLastWhile<Value>(value: Value, live: boolean): Value {
  const [last, setLast] = useState(value);
  if (live && last !== value) setLast(value);
  return live ? value : last;
}
