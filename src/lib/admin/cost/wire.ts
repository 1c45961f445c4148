// Money is in US dollars, and days are those of Greece.

export interface Spending {
  calls: number;
  cost: number;
}

export interface CostTotals extends Spending {
  /** These two do not depend on the period. */
  todayCost: number;
  monthCost: number;
  failures: number;
  /** Who used the app in the period, with the AI or without. */
  people: number;
}

export interface DaySpending extends Spending {
  day: string;
}

export interface KindSpending extends Spending {
  kind: string;
}

export interface PersonSpending extends Spending {
  id: string;
  name: string;
}

/** A figure for each sort of token. */
export interface PerTokenSort {
  input: number;
  audio: number;
  output: number;
}

export interface ModelSpending extends Spending, PerTokenSort {
  model: string;
}

export interface CostOverview {
  totals: CostTotals;
  days: DaySpending[];
  kinds: KindSpending[];
  top: PersonSpending[];
  models: ModelSpending[];
  /** By model, the price of a million tokens. */
  prices: Record<string, PerTokenSort>;
}
