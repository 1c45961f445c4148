import { Platform } from 'react-native';

/** Props for a text input. React Native for Web does not translate this hint, so a browser gets its own name for it. */
export const BIRTH_YEAR_AUTOFILL: object = { autoComplete: Platform.OS === 'web' ? 'bday-year' : 'birthdate-year' };
