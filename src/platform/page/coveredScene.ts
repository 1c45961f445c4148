import { Platform, type ViewStyle } from 'react-native';

/** For a tab that another one covers. In a browser its buttons would otherwise stay within the keyboard's reach. */
export const coveredScene: ViewStyle | undefined = Platform.OS === 'web' ? { visibility: 'hidden' } : undefined;
