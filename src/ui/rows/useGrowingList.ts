import { useDeferredValue, useEffect, useState } from 'react';
import { useLastWhile } from '@/lib/values/useLastWhile';

interface GrowingList {
  /** Another key is another list. */
  key: string;
  total: number;
  /** As many rows as fill the window, less the one whose place the page's head takes. */
  screenful: number;
  /** Another list is being looked for, and the rest of this one is no longer worth drawing. */
  paused: boolean;
}

/** How many rows to draw: the first screenful, then another each time that the last one has been drawn. */
export function useGrowingList({ key, total, screenful, paused }: GrowingList): number {
  // A keyboard can leave a low window less than a row.
  const step = Math.max(1, screenful);
  const [asked, setAsked] = useState({ key, count: step });
  // Deferred, and not in a transition: that would hold up another list that is asked for meanwhile.
  const drawn = useLastWhile(useDeferredValue(asked), !paused);
  const count = drawn.key === key ? drawn.count : step;

  useEffect(() => {
    if (count < total && !paused) setAsked({ key, count: count + step });
  }, [key, count, total, step, paused]);

  return count;
}
