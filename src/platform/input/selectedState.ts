import { Platform } from 'react-native';

/** Tells a screen reader whether a button is the chosen one. In a browser a button is "pressed", never "selected". */
export function selectedState(selected: boolean) {
  return Platform.OS === 'web' ? { 'aria-pressed': selected } : { 'aria-selected': selected };
}

/** The same for a link to the page that is shown. */
export function currentState(current: boolean) {
  return Platform.OS === 'web' ? { 'aria-current': current && 'page' } : { 'aria-selected': current };
}
