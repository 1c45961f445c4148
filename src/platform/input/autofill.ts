import { Platform } from 'react-native';

/** Props for a text input. React Native's name for this hint means nothing to a browser, and is passed on as it is. */
export const BIRTH_YEAR_AUTOFILL: object = { autoComplete: Platform.OS === 'web' ? 'bday-year' : 'birthdate-year' };
