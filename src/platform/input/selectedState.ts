import { Platform } from 'react-native';

/** Tells a screen reader whether a button is the chosen one. In a browser a button is "pressed", never "selected". */
export function selectedState(selected: boolean) {
  return Platform.OS === 'web' ? { 'aria-pressed': selected } : { 'aria-selected': selected };
}
