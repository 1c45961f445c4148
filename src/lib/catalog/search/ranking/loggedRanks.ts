export interface LoggedFoodRank {
  count: number;
  lastLoggedAt: string;
}

/** How often and how lately each food was logged, by food id. */
export type LoggedFoods = ReadonlyMap<string, LoggedFoodRank>;

/** A logged food before one never logged; then the later, then the more often logged. */
export function compareLogged(a: LoggedFoodRank | undefined, b: LoggedFoodRank | undefined): number {
  if (!a || !b) return Number(Boolean(b)) - Number(Boolean(a));
  if (a.lastLoggedAt === b.lastLoggedAt) return b.count - a.count;
  return a.lastLoggedAt > b.lastLoggedAt ? -1 : 1;
}
