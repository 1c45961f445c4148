export interface PeriodTotals {
  /** Who used the app signed in. */
  people: number;
  newPeople: number;
  meals: number;
  /** Who logged a meal, and were back on a later day. */
  returned: number;
}

export interface TodaysLimits {
  /** How many people have used up their readings. */
  readingsReached?: number;
  signupsPaused?: boolean;
  /** While it is on, accounts younger than `youngDays` get no readings. */
  spendGuard?: boolean;
  youngDays?: number;
}

export interface CatalogHealth {
  /** "import", "photos", "links", or "step:" and the name of a nightly step that failed. */
  problems?: string[];
  night?: { steps: Record<string, { error?: string }> };
  /** Without `latestDay`, no prices were ever imported. */
  prices: { latestDay?: string; behindDays?: number };
  shelf: { active: number; seenLatest: number; newWeek: number; gone: number };
  photos: { without: number; newest?: string; waiting: number };
  labels: {
    matched: number;
    none: number;
    never: number;
    lastNight?: { asked: number; found: number; refreshed: number };
  };
  barcodes: { goneLinks: number; queued: number };
}

export interface ServiceSummary {
  totals: PeriodTotals;
  /** Of as many days just before the period. */
  before: PeriodTotals;
  /** In US dollars. */
  cost: { period: number; before: number };
  waiting: { proposals: number; auto: number; failuresToday: number };
  limits?: TodaysLimits;
  days: { day: string; people: number; meals: number }[];
  /** With `error`, the catalog could not be read. */
  freshness?: CatalogHealth | { error: string };
}
