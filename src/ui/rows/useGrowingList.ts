import { startTransition, useEffect, useState } from 'react';
import { useLastWhile } from '@/lib/values/useLastWhile';

interface GrowingList {
  /** Another key is another list. */
  key: string;
  total: number;
  /** As many rows as fill the window, less the one whose place the page's head takes. */
  screenful: number;
  /** Another list is on its way, and should not wait for the rest of this one. */
  paused: boolean;
}

/** How many rows to draw: the first screenful, then another each time that the last one has been drawn. */
export function useGrowingList({ key, total, screenful, paused }: GrowingList): number {
  // A keyboard can leave a low window less than a row.
  const step = Math.max(1, screenful);
  const [asked, setAsked] = useState({ key, count: step });
  // Rows that are still being drawn when it pauses would hold up the other list as well.
  const drawn = useLastWhile(asked, !paused);
  const count = drawn.key === key ? drawn.count : step;

  useEffect(() => {
    if (count < total && !paused) startTransition(() => setAsked({ key, count: count + step }));
  }, [key, count, total, step, paused]);

  return count;
}
