/*
 * Shows the running camera with its hint, torch, shutter and library button. The camera state
 * comes from the parent, and the pictures go through the intake, whose taker ref is attached to
 * the mounted camera. Until access is granted the camera isn't mounted at all, and until the stage
 * is live a veil covers it and the shutter is disabled. The library button depends on neither.
 */
import { useEffect } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/i18n/useT';
import { PhotoCamera } from '@/platform/camera/PhotoCamera';
import { lightPressFeedback } from '@/platform/device/haptics';
import { CameraBar } from '@/ui/camera/CameraBar';
import { CameraButton } from '@/ui/camera/CameraButton';
import { CameraHint } from '@/ui/camera/CameraHint';
import { CameraPage, cameraColumn } from '@/ui/camera/CameraPage';
import { CameraVeil } from '@/ui/camera/CameraVeil';
import { cameraColors } from '@/ui/camera/cameraColors';
import { Shutter } from '@/ui/camera/Shutter';
import { timing } from '@/ui/motion/animate';
import { useAnimatedValue } from '@/ui/motion/useAnimatedValue';
import { Banner } from '@/ui/notices/Banner';
import { space, touches } from '@/ui/theme/tokens';
import type { PhotoViewProps } from './photoView';

/**
 * Counted from the moment the camera can shoot. The hint is gone after 3500 + 600 = 4100 ms.
 */
const HINT_STAYS_MS = 3500;
const HINT_FADES_MS = 600;
const FLASH_OPACITY = 0.85;
const FLASH_MS = 260;
/**
 * Also the width of the empty view on the other side of the shutter, which keeps the shutter in
 * the middle of the row. The two have to change together.
 */
const LIBRARY_SIZE = 52;

/**
 * Gives the opacity of the hint, which stays at 1 while the camera is starting and fades once it
 * can shoot, so a slow start doesn't use up the reading time.
 */
function useHintOpacity(canShoot: boolean): Animated.Value {
  const opacity = useAnimatedValue(1);
  useEffect(() => {
    if (!canShoot) return;
    // With isInteraction off, the long wait doesn't count as an interaction that holds back work
    // scheduled for when interactions are over.
    const fade = timing(opacity, 0, HINT_FADES_MS, { delay: HINT_STAYS_MS, isInteraction: false });
    fade.start();
    // Stops the fade on unmount, and also when the camera can no longer shoot.
    return () => fade.stop();
  }, [canShoot, opacity]);
  return opacity;
}

export function LiveCamera({ camera, intake, note, footer, onClose }: PhotoViewProps) {
  const t = useT();
  const insets = useSafeAreaInsets();
  const isGranted = camera.access.status === 'granted';
  // Both are needed: permission alone doesn't mean that the camera is delivering a picture yet.
  const canShoot = isGranted && camera.stage === 'live';
  const hintOpacity = useHintOpacity(canShoot);
  const flash = useAnimatedValue(0);
  const { taker, busy, error } = intake;

  // Gives the haptic and the flash before the picture is requested, so the press is answered at
  // once however long the shot takes.
  function shoot() {
    lightPressFeedback();
    // The flash jumps to 0.85 and then fades to 0 within 260 ms. Its layer takes no touches, so it
    // can lie over the camera all the time.
    flash.setValue(FLASH_OPACITY);
    timing(flash, 0, FLASH_MS).start();
    // Not awaited, because takePhoto catches a failure itself and reports it through busy and
    // error.
    void intake.takePhoto();
  }

  return (
    <CameraPage style={styles.page}>
      {isGranted ? <PhotoCamera ref={taker} {...camera.viewProps} /> : null}
      {isGranted && !canShoot ? <CameraVeil /> : null}
      <Animated.View style={[StyleSheet.absoluteFill, styles.flash, touches.none, { opacity: flash }]} />
      <CameraBar closeLabel={t.close} onClose={onClose} torch={camera.torch}>
        <Animated.View style={{ opacity: hintOpacity }}>
          <CameraHint>{t.plateHint}</CameraHint>
        </Animated.View>
      </CameraBar>
      {error ? (
        <View style={styles.error}>
          <Banner tone="danger">{error}</Banner>
        </View>
      ) : null}
      <View style={[styles.band, { paddingBottom: insets.bottom + 16 }]}>
        {note}
        <View style={styles.controls}>
          <CameraButton
            icon="images-outline"
            label={t.library}
            size={LIBRARY_SIZE}
            disabled={busy}
            onPress={intake.pickFromLibrary}
            testID="capture-library"
          />
          <Shutter label={busy ? t.logging : t.shutter} onPress={shoot} disabled={!canShoot} busy={busy} />
          <View style={styles.counterweight} />
        </View>
        {footer}
      </View>
    </CameraPage>
  );
}

const styles = StyleSheet.create({
  page: { justifyContent: 'flex-end', backgroundColor: cameraColors.black },
  flash: { backgroundColor: cameraColors.text },
  error: { ...cameraColumn, paddingBottom: space.sm },
  band: { gap: space.xs, paddingTop: space.md, backgroundColor: cameraColors.shade },
  controls: { ...cameraColumn, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-around' },
  counterweight: { width: LIBRARY_SIZE },
});
