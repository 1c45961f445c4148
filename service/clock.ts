import { DAY_MS, HOUR_MS } from '@/lib/time/instant';

export const TIME_ZONE = 'Europe/Athens';

const GREEK_DAY = new Intl.DateTimeFormat('en-CA', { timeZone: TIME_ZONE });

export function fromNow(ms: number): Date {
  return new Date(Date.now() + ms);
}

/** The service's days are those of Greece, wherever it runs: "yyyy-MM-dd". */
export function today(): string {
  return GREEK_DAY.format(new Date());
}

/** When today ends in Greece, which is three hours ahead of UTC in summer and two in winter. */
export function nextMidnight(): Date {
  const day = today();
  const inSummer = Date.parse(day) + DAY_MS - 3 * HOUR_MS;
  return new Date(GREEK_DAY.format(inSummer) === day ? inSummer + HOUR_MS : inSummer);
}
