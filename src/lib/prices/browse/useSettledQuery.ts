import { startTransition, useEffect, useState } from 'react';
import type { Food } from '@/lib/catalog/food';
import { searchReady } from '@/lib/catalog/search/searchReady';
import { useLastWhile } from '@/lib/values/useLastWhile';
import { whenIdle } from '@/platform/launch/idle';

const TYPING_PAUSE_MS = 60;
/** One letter matches half the shelf, and is seldom all that someone means to type. */
const FIRST_LETTER_PAUSE_MS = 250;

function pauseAfter(typed: string): number {
  if (!typed) return 0;
  return typed.trim().length < 2 ? FIRST_LETTER_PAUSE_MS : TYPING_PAUSE_MS;
}

/** The typed text, once the typing has paused and the foods are ready to be searched. */
export function useSettledQuery(typed: string, foods: readonly Food[] | undefined): string {
  const [settled, setSettled] = useState('');

  // The shelf has products that the diary never searches, so the first search would have to wait for them.
  useEffect(() => foods && whenIdle(() => void searchReady(foods)), [foods]);

  useEffect(() => {
    if (typed && !foods) return;
    let isCurrent = true;
    const timer = setTimeout(async () => {
      if (typed && foods) await searchReady(foods);
      if (isCurrent) startTransition(() => setSettled(typed));
    }, pauseAfter(typed));
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [typed, foods]);

  // Once more has been typed, the products for this text are no longer worth drawing.
  return useLastWhile(settled, settled === typed);
}
