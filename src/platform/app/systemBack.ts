import { Platform } from 'react-native';

/** The phone's back gesture closes the app on a screen with nothing beneath it. A browser has its own history. */
export const SYSTEM_BACK_LEAVES_APP = Platform.OS !== 'web';
