import { ActivityIndicator, StyleSheet } from 'react-native';
import { Loading } from '@/ui/notices/Loading';
import { colors } from '@/ui/theme/tokens';

/** Stands in for a screen whose script is on its way. `metro.config.js` puts it in place of the router's empty one. */
export function SuspenseFallback() {
  return (
    <Loading style={styles.page}>
      <ActivityIndicator aria-hidden color={colors.olive} />
    </Loading>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: colors.paper },
});
