/*
 * Shows a centred message and a retry button where shop data could not be loaded. It fetches
 * nothing itself: the caller passes `onRetry`, and the alert role lets a screen reader announce
 * the message when it appears.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { Button } from '@/ui/controls/Button';
import { Muted } from '@/ui/text/Muted';
import { space } from '@/ui/theme/tokens';

interface ShelfUnavailableProps {
  onRetry: () => void;
}

export function ShelfUnavailable({ onRetry }: ShelfUnavailableProps) {
  const t = useT();
  return (
    <View style={styles.failure}>
      <Muted role="alert" style={styles.message}>
        {t.shopUnavailable}
      </Muted>
      <Button label={t.shopRetry} variant="secondary" onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  failure: { alignItems: 'center', gap: space.md, paddingVertical: space.xl },
  message: { maxWidth: 320, textAlign: 'center' },
});
