/*
 * Turns each launch phase short of booted into a screen: a danger notice with Retry, a notice for
 * a tab that gave way, a waiting notice, or a splash picture. It keeps no state of its own: boot
 * reports the phase, and useBoot supplies both the phase and what the button does.
 */
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { Button } from '@/ui/controls/Button';
import { SPLASH } from '@/ui/theme/splash';
import { colors, themed } from '@/ui/theme/tokens';
import { BootNotice } from './BootNotice';
import type { BootState } from './boot';

const SPLASH_ICON = require('../../../assets/splash-icon.png');

interface BootViewProps {
  state: Exclude<BootState, { phase: 'booted' }>;
  onRetry: () => void;
}

/** What stands in the app's place until the diary is open. */
export function BootView({ state, onRetry }: BootViewProps) {
  const t = useT();

  // Both phases look alike, but the retry from useBoot differs: it boots again after a failure and
  // restarts the app after a stall.
  if (state.phase === 'failed' || state.phase === 'stalled') {
    return (
      <BootNotice danger icon="alert-circle-outline" title={t.diaryFailed} body={t.couldNotOpenDiary}>
        <Button label={t.retry} onPress={onRetry} />
      </BootNotice>
    );
  }
  if (state.phase === 'gaveWay') {
    return (
      <BootNotice icon="browsers-outline" title={t.gaveWayTitle} body={t.gaveWayBody}>
        <Button label={t.gaveWayReturn} onPress={onRetry} />
      </BootNotice>
    );
  }
  // No button here: initDatabase is still pending, and if it gets through, the booted phase
  // replaces this notice.
  if (state.phase === 'openElsewhere') {
    return (
      <BootNotice icon="browsers-outline" title={t.openElsewhereTitle} body={t.openElsewhereBody}>
        <ActivityIndicator aria-hidden color={colors.olive} />
      </BootNotice>
    );
  }
  return (
    <View role="progressbar" aria-label={t.openingDiary} style={styles.splash}>
      <Image source={SPLASH_ICON} resizeMode="contain" style={styles.splashIcon} />
    </View>
  );
}

const styles = StyleSheet.create({
  splash: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: themed(SPLASH.backgroundColor, colors.paper),
  },
  splashIcon: { width: SPLASH.imageWidth, height: SPLASH.imageWidth },
});
