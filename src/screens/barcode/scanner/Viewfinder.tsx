/*
 * Shows the live camera with the aiming frame on top and passes each read to the scanner. A lookup
 * in progress or a miss pauses reading. Veils cover the picture until the camera is live and again
 * during a lookup.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/i18n/useT';
import { BarcodeCamera } from '@/platform/camera/BarcodeCamera';
import { reticleFor } from '@/platform/camera/barcodes/geometry';
import { CAMERA_BAR_CLEARANCE } from '@/ui/camera/CameraBar';
import { CameraVeil } from '@/ui/camera/CameraVeil';
import { Icon } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { LIGHT } from '@/ui/theme/palettes';
import { radius, sans, space } from '@/ui/theme/tokens';
import { Reticle } from './Reticle';
import type { Scanner } from './useScanner';

interface ViewfinderProps {
  scanner: Scanner;
}

/**
 * Here `found` means that a code was read, not that its product is known: the tint and the badge
 * appear while the lookup is still running.
 */
export function Viewfinder({ scanner: { camera, lookingUp, miss, read } }: ViewfinderProps) {
  const t = useT();
  const insets = useSafeAreaInsets();
  // Zero until the first layout. The frame is computed from the measured view, so it is not drawn
  // before then.
  const [size, setSize] = useState({ width: 0, height: 0 });
  // A miss keeps the camera paused until `scanAgain` or newly typed digits clear it.
  const paused = lookingUp || miss !== null;
  const isLive = camera.stage === 'live';

  return (
    <View style={StyleSheet.absoluteFill} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      <BarcodeCamera {...camera.viewProps} paused={paused} onRead={read} />
      {size.width > 0 ? <Reticle box={reticleFor(size)} found={lookingUp} sweeping={isLive && !paused} /> : null}
      {isLive ? null : <CameraVeil label={t.scanStarting} />}
      {isLive && lookingUp ? (
        <>
          <CameraVeil label={t.scanLookingUp} />
          <View style={[styles.badge, { top: insets.top + CAMERA_BAR_CLEARANCE }]}>
            <Icon name="checkmark" size={18} color={LIGHT.oliveDark} />
            <Text style={styles.found}>{t.scanFound}</Text>
          </View>
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xxs,
    paddingHorizontal: space.sm,
    paddingVertical: 6,
    borderRadius: radius.pill,
    backgroundColor: LIGHT.sage,
  },
  found: { ...sans(15, 'bold'), color: LIGHT.oliveDark },
});
