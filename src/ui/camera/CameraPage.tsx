import { StatusBar } from 'expo-status-bar';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { centredColumn } from '../page/columns';
import { colors } from '../theme/tokens';

/** Keeps a camera's controls together in a wide window. */
export const cameraColumn = { ...centredColumn(480), paddingHorizontal: 20 };

/** The dark, full-screen ground of a camera, and of the pages that stand in for one. */
export function CameraPage({ style, children, ...rest }: ViewProps) {
  return (
    <View {...rest} style={[styles.page, style]}>
      <StatusBar style="light" />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.captureBg },
});
