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
}

export interface CatalogHealth {
  /** Null for the sample, whose products and prices nobody brings up to date. */
  imported: {
    latestDay: string;
    behindDays: number;
    isLate: boolean;
    shelf: { active: number; seenLatest: number; newWeek: number; gone: number };
  } | null;
  /** Null when the service has no folder of photos. */
  photos: { without: number; newest?: string } | null;
  /** How many foods have the values of their own label, and how many lack them. */
  labels: { real: number; lacking: number };
  goneLinks: number;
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
