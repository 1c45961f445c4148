/*
 * Gives styles for a column that fills its parent up to a maximum width and is centred beyond it.
 */
import type { ViewStyle } from 'react-native';
import { layout } from '../theme/tokens';

export function centredColumn(maxWidth: number) {
  return { width: '100%', maxWidth, alignSelf: 'center' } satisfies ViewStyle;
}

export const columnStyle = centredColumn(layout.column);

export const detailColumnStyle = centredColumn(layout.detail);
