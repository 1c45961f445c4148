/*
 * Turns recorded events, screens and platforms into text for the operator. An unknown screen,
 * platform or property key is shown as it was sent, while an unknown event gets a general label.
 */
import type { StringTable } from '@/i18n/strings';
import { ownValue } from '@/lib/values/records';
import { listedKindName } from '../readings/kinds';
import type { RecentEvent } from './wire';

// Names, paths and keys are whatever a client sent, so every table is read by own key only.

/** Ids tell a reader nothing. */
const HIDDEN_PROPS = ['mealId', 'foodId'];

export function eventLabel(name: string, t: StringTable): string {
  return ownValue(t.admActEvents, name) ?? t.admEventOther;
}

export function screenLabel(path: string, t: StringTable): string {
  return ownValue(t.admActScreenNames, path) ?? path;
}

export function platformLabel(platform: string, t: StringTable): string {
  return ownValue(t.admActPlatformNames, platform) ?? platform;
}

/**
 * A "kind" is looked up among the listed kinds and stays unquoted even if unknown; other text is
 * quoted.
 */
function valueText(key: string, value: string | number | boolean, t: StringTable): string {
  if (typeof value === 'boolean') return value ? t.admYes : t.admNo;
  if (typeof value === 'number') return String(value);
  return key === 'kind' ? (listedKindName(t, value) ?? value) : t.admQuoted(value);
}

export function propsLine(props: RecentEvent['props'], t: StringTable): string {
  return Object.entries(props)
    .flatMap(([key, value]) => {
      // Zero and false pass, since "results 0" is worth reading; an empty array makes flatMap drop
      // the entry.
      if (value === null || value === '' || HIDDEN_PROPS.includes(key)) return [];
      return `${ownValue(t.admEventProps, key) ?? key} ${valueText(key, value, t)}`;
    })
    .join(' · ');
}
