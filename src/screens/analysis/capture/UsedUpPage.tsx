/*
 * Replaces the photo mode while the readings are used up, with a close link above a panel that is
 * given the end of the wait. Unlike the other capture pages it mounts no camera and offers no
 * library.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/i18n/useT';
import { CameraLink } from '@/ui/camera/CameraLink';
import { Screen } from '@/ui/page/Screen';
import { colors, space } from '@/ui/theme/tokens';
import { ReadingsUsedUpPanel } from '../readings/ReadingsUsedUpPanel';

interface UsedUpPageProps {
  /**
   * Passed on unchanged to the panel. The capture screen shows this page only when it has such a
   * time.
   */
  until: string;
  onClose: () => void;
}

export function UsedUpPage({ until, onClose }: UsedUpPageProps) {
  const t = useT();
  const insets = useSafeAreaInsets();
  return (
    <Screen immersive style={{ paddingTop: insets.top + space.xs }}>
      <View style={styles.close}>
        <CameraLink icon="close" label={t.close} color={colors.oliveDark} onPress={onClose} />
      </View>
      <ScrollView contentContainerStyle={[styles.body, { paddingBottom: insets.bottom + space.xl }]}>
        <ReadingsUsedUpPanel until={until} />
      </ScrollView>
    </Screen>
  );
}

/**
 * Growing to the full height centers the panel on a tall screen, while a longer one scrolls.
 */
const styles = StyleSheet.create({
  close: { alignSelf: 'flex-start', marginLeft: 16 },
  body: { flexGrow: 1, justifyContent: 'center', padding: 20 },
});
