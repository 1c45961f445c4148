import { type RefObject, useLayoutEffect, useRef } from 'react';

/** The value of the last render, for handlers that are made only once and so cannot close over it. */
export function useLatest<Value>(value: Value): RefObject<Value> {
  const latest = useRef(value);

  useLayoutEffect(() => {
    latest.current = value;
  });

  return latest;
}
