import { Failure } from '../http/failure';

/** A long list asks for all its pictures at once. */
const MOST_WAITING = 256;

/** Waits for one of the subject's places. Gives the function that frees it. */
export type Lanes = (subject: string) => Promise<() => void>;

/** So many places for each subject, taken in the order of asking. They guard this process, and so are kept in it. */
export function lanes(places: number): Lanes {
  const busy = new Map<string, { taken: number; waiting: (() => void)[] }>();

  return async (subject) => {
    const lane = busy.get(subject) ?? { taken: 0, waiting: [] };
    busy.set(subject, lane);
    if (lane.waiting.length >= MOST_WAITING) throw new Failure(429, 'Too many requests at once');
    if (lane.taken < places) lane.taken++;
    else await new Promise<void>((resolve) => lane.waiting.push(resolve));

    return () => {
      const next = lane.waiting.shift();
      if (next) next();
      else if (--lane.taken === 0) busy.delete(subject);
    };
  };
}
