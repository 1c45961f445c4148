import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/i18n/useT';
import { useSettings } from '@/state/settings';
import { Banner } from '@/ui/notices/Banner';
import { space } from '@/ui/theme/tokens';

/** Above every screen, since a setting can be changed on almost any. It stays until the settings are stored. */
export function UnsavedNotice() {
  const t = useT();
  const { top } = useSafeAreaInsets();
  if (!useSettings.useIsUnsaved()) return null;
  return (
    <View style={[styles.notice, { marginTop: top }]}>
      <Banner tone="danger" action={{ label: t.retry, onPress: useSettings.saveAgain }}>
        {t.changesNotStored}
      </Banner>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { padding: space.xs },
});
