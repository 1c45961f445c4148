const GREEK_DAY = new Intl.DateTimeFormat('en-CA', { timeZone: 'Europe/Athens' });

export function fromNow(ms: number): Date {
  return new Date(Date.now() + ms);
}

/** The service's days are those of Greece, wherever it runs: "yyyy-MM-dd". */
export function today(): string {
  return GREEK_DAY.format(new Date());
}
