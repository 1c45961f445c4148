import type { PriceSeries } from '@/lib/prices/history/priceSeries';

export interface ChartLine extends PriceSeries {
  name: string;
  /** None while the chain is off. */
  color: string | undefined;
}
