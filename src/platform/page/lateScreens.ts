import { Platform } from 'react-native';

/**
 * On the phone, a screen that was drawn ahead gets the navigation's focus before it is attached to the window.
 * Until its transition has ended, a field on it can't raise the keyboard.
 */
export const SCREENS_ATTACH_LATE = Platform.OS !== 'web';
