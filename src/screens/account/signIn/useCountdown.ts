import { useEffect, useState } from 'react';
import { SECOND_MS } from '@/lib/time/instant';

/** The whole seconds until an instant. It reads the clock, since timers stop while the user is in their mail app. */
export function useCountdown(until: number): number {
  const [now, setNow] = useState(Date.now);

  useEffect(() => {
    setNow(Date.now());
    const timer = setInterval(() => setNow(Math.min(Date.now(), until)), SECOND_MS);
    return () => clearInterval(timer);
  }, [until]);

  return Math.max(0, Math.round((until - now) / SECOND_MS));
}
