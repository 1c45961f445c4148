/**
 * Names the usage events and gives their properties the form in which they are queued and sent.
 * Callers may pass properties that have no value; `cleanProps` copies the rest into a new object,
 * so an event does not change with the caller's.
 */
export type EventName =
  | 'screen'
  | 'app_open'
  | 'analysis'
  | 'meal_foods'
  | 'meal_add_foods'
  | 'meal_delete'
  | 'meal_restore'
  | 'meal_revise'
  | 'meal_amend'
  | 'search'
  | 'search_pick'
  | 'voice'
  | 'barcode'
  | 'barcode_link_sent'
  | 'barcode_link_failed'
  | 'label_read'
  | 'label_saved'
  | 'shelf_label_saved'
  | 'pack_read'
  | 'pack_pick'
  | 'pack_offer';

type PropValue = string | number | boolean;

export type EventProps = Record<string, PropValue | null | undefined>;

export interface UsageEvent {
  name: EventName;
  at: string;
  props: Record<string, PropValue>;
}

const MAX_TEXT_LENGTH = 200;

export function cleanProps(props: EventProps): UsageEvent['props'] {
  const clean: UsageEvent['props'] = {};
  for (const [name, value] of Object.entries(props)) {
    // Compared one by one, because 0 and false are answers and have to stay.
    if (value === undefined || value === null || value === '') continue;
    clean[name] = typeof value === 'string' ? value.slice(0, MAX_TEXT_LENGTH) : value;
  }
  return clean;
}
