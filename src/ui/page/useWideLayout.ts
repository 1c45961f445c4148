/*
 * Tells whether the window reaches the desktop width, and redraws its caller on resizing.
 */
import { useWindowDimensions } from 'react-native';
import { layout } from '../theme/tokens';

export function useWideLayout(): boolean {
  return useWindowDimensions().width >= layout.desktop;
}
