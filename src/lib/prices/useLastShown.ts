import { useState } from 'react';

/** Holds a value still while its screen is hidden, so that nothing is worked out from it meanwhile. */
export function useLastShown<Value>(value: Value, shown: boolean): Value {
  const [last, setLast] = useState(value);
  if (shown && last !== value) setLast(value);
  return shown ? value : last;
}
