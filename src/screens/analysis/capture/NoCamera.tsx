/*
 * Fills the photo mode when there is no usable camera. It explains the reason, offers either a
 * retry or the system's settings, and keeps the photo library available. It takes the same props
 * as the live camera, so the mode switch and the notes stay in place, and a photo picked here goes
 * through the same intake.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/i18n/useT';
import { CameraLink } from '@/ui/camera/CameraLink';
import { CameraNote } from '@/ui/camera/CameraNote';
import { CameraPage, cameraColumn } from '@/ui/camera/CameraPage';
import { cameraColors } from '@/ui/camera/cameraColors';
import { Button } from '@/ui/controls/Button';
import { Icon } from '@/ui/icon/Icon';
import { Banner } from '@/ui/notices/Banner';
import { Title } from '@/ui/text/Title';
import { radius, space } from '@/ui/theme/tokens';
import type { PhotoViewProps } from './photoView';

/**
 * Text keys for each kind of trouble; the kind is used directly as the index, so the names have to
 * match those of the camera's trouble value.
 */
const TROUBLE_TEXTS = { declined: 'cameraAskAgainNote', blocked: 'cameraDenied', failed: 'cameraOpenFail' } as const;

/** Stands in for a camera that is not allowed or did not start, with the library as the way out. */
export function NoCamera({ camera: { trouble, restart, access }, intake, note, footer, onClose }: PhotoViewProps) {
  const t = useT();
  const insets = useSafeAreaInsets();

  // Trouble decides both the text and the button. With 'failed' the page shows cameraOpenFail and
  // a button that calls restart. Without trouble the page is reached because access is blocked, so
  // it shows the general text and a button that opens the settings, as asking again would not help
  // there.
  return (
    <CameraPage style={{ paddingTop: insets.top + space.xs, paddingBottom: insets.bottom + 16 }}>
      <View style={styles.close}>
        <CameraLink icon="close" label={t.close} onPress={onClose} />
      </View>
      <ScrollView contentContainerStyle={styles.body}>
        <View style={styles.mark}>
          <Icon name="camera-outline" size={38} color={cameraColors.text} />
        </View>
        <Title role="heading" style={styles.title}>
          {t.oneShutter}
        </Title>
        <CameraNote>{trouble ? t[TROUBLE_TEXTS[trouble]] : t.captureNativeBody}</CameraNote>
        {note}
        {trouble ? (
          <Button label={t.scanRetry} variant="clay" onPress={restart} />
        ) : (
          <Button label={t.openSettings} variant="clay" onPress={access.openSettings} />
        )}
        {intake.error ? <Banner tone="danger">{intake.error}</Banner> : null}
        <Button
          label={t.library}
          icon="images-outline"
          variant="secondary"
          disabled={intake.busy}
          onPress={intake.pickFromLibrary}
          testID="capture-library"
        />
      </ScrollView>
      {footer}
    </CameraPage>
  );
}

/**
 * The body grows to the full height and centers its content, yet can still scroll when the text,
 * the banner and the buttons need more room than a small screen has.
 */
const styles = StyleSheet.create({
  close: { alignSelf: 'flex-start', marginLeft: 16 },
  body: { ...cameraColumn, flexGrow: 1, justifyContent: 'center', gap: space.md, paddingVertical: space.md },
  mark: {
    width: 84,
    height: 84,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    backgroundColor: cameraColors.control,
  },
  title: { textAlign: 'center', color: cameraColors.text },
});
