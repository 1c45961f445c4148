export type AdminSection = 'home' | 'people' | 'analyses' | 'review' | 'settings';

/** What the home tab can point at: failed readings, or a list of the review tab. */
export type WaitingItem = 'failures' | 'proposals' | 'auto' | 'gone';

/** Where in the console an admin is. A start with a new `counter` opens its tab afresh. */
export interface Place {
  section: AdminSection;
  /** Shown in place of the list of people. */
  personId: string | null;
  reviewStart: { list: 'pending' | 'auto' | 'gone'; counter: number };
  analysesStart: { outcome: 'all' | 'failed'; counter: number };
}

export const FIRST_PLACE: Place = {
  section: 'home',
  personId: null,
  reviewStart: { list: 'pending', counter: 0 },
  analysesStart: { outcome: 'all', counter: 0 },
};

/** Leaving a section closes its person, and drops the filter that the home tab gave it. */
export function toSection(place: Place, section: AdminSection): Place {
  const { outcome, counter } = place.analysesStart;
  const keepsFilter = section === 'analyses' || outcome === 'all';
  return {
    ...place,
    section,
    personId: section === 'people' ? place.personId : null,
    analysesStart: keepsFilter ? place.analysesStart : { outcome: 'all', counter: counter + 1 },
  };
}

/** With null, the list of people. */
export function toPerson(place: Place, personId: string | null): Place {
  return { ...place, section: 'people', personId };
}

export function toWaiting(place: Place, item: WaitingItem): Place {
  if (item === 'failures') {
    return {
      ...place,
      section: 'analyses',
      analysesStart: { outcome: 'failed', counter: place.analysesStart.counter + 1 },
    };
  }
  const list = item === 'proposals' ? 'pending' : item;
  return { ...place, section: 'review', reviewStart: { list, counter: place.reviewStart.counter + 1 } };
}
