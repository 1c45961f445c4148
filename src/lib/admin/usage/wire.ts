/** How often something was recorded, and of how many signed-in people. */
export interface Tally {
  n: number;
  people: number;
}

export interface ScreenViews extends Tally {
  path: string;
  /** Whether visitors who were not signed in viewed it too. */
  guests: boolean;
}

export interface SearchTally extends Tally {
  query: string;
}

export interface RecentEvent {
  at: string;
  /** Their name; null for a visitor. */
  person: string | null;
  name: string;
  props: Record<string, string | number | boolean | null>;
}

export interface FunnelCounts {
  /** Devices, signed in or not. */
  visitors: number;
  people: number;
  logged: number;
  returned: number;
}

export interface ActivityReport {
  funnel: FunnelCounts;
  platforms: { platform: string; devices: number }[];
  days: { day: string; visitors: number }[];
  totals: { visitors: number };
  actions: (Tally & { name: string })[];
  screens: ScreenViews[];
  searches: SearchTally[];
  /** Searches that found nothing. */
  misses: SearchTally[];
  recent: RecentEvent[];
}
