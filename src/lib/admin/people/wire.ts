import type { UiLocale } from '@/i18n/locale';
import type { KindSpending, Spending } from '../cost/wire';
import type { Paging } from '../paging';

export const PEOPLE_STATUSES = ['all', 'active', 'inactive', 'trusted'] as const;
export type PeopleStatus = (typeof PEOPLE_STATUSES)[number];

export const PEOPLE_SORTS = ['name', 'lastSeen', 'created', 'activeDays', 'calls', 'cost'] as const;
export type PeopleSort = (typeof PEOPLE_SORTS)[number];

export interface PeopleFilters {
  /** Part of a name or an address. */
  q: string;
  status: PeopleStatus;
  sort: PeopleSort;
  dir: 'asc' | 'desc';
  page: number;
}

export interface PersonFacts {
  id: string;
  name: string;
  email: string;
  trusted: boolean;
  inactive: boolean;
  createdAt: string;
}

/** The figures are the period's. */
export interface PersonRow extends PersonFacts, Spending {
  lastSeen: string | null;
  activeDays: number;
}

export interface PeoplePage extends Paging {
  people: PersonRow[];
}

export interface RecentCall {
  at: string;
  kind: string;
  ok: boolean;
  cost: number;
}

export interface PersonReport {
  person: PersonFacts;
  days: (Spending & { day: string; opens: number })[];
  kinds: KindSpending[];
  /** By status, the barcode links that they have ever proposed. */
  proposals: Record<string, number>;
  recent: RecentCall[];
}

export interface PersonPhoto {
  kind: 'meal' | 'label';
  /** Of the meal, or of the proposal. */
  id: string;
  /** Which of a proposal's photos it is. */
  n: number;
  /** When it was uploaded. */
  at: string;
  /** These two are a meal's, once that has arrived too. */
  day: string | null;
  slot: string | null;
  name: string | null;
  code: string | null;
}

export interface PersonPhotosPage extends Paging {
  photos: PersonPhoto[];
}

export interface OpenInvite {
  email: string;
  lang: UiLocale;
  createdAt: string;
  expiresAt: string;
}
