import { StyleSheet, View, type ViewProps } from 'react-native';
import { layout, touches } from '../theme/tokens';
import { centredColumn } from './columns';

interface ColumnOverlayProps extends ViewProps {
  maxWidth?: number;
}

/** Floats its children over the page, in line with its column. The caller's style says at what height. */
export function ColumnOverlay({ maxWidth = layout.column, style, children, ...rest }: ColumnOverlayProps) {
  return (
    <View {...rest} style={[styles.layer, touches.childrenOnly, style]}>
      <View style={[centredColumn(maxWidth), touches.childrenOnly]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 0, right: 0 },
});
