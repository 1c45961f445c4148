/*
 * Decides what the capture route shows: the used-up page, the barcode scanner, the live camera or
 * its replacement. Camera, intake and mode are all held here and handed down, so the two photo
 * views are interchangeable and take the same props. The swipe handlers sit on the surrounding
 * view and therefore work over the scanner as well as the photo views.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useReadingAllowance } from '@/lib/analysis/allowance/useReadingAllowance';
import { gestures } from '@/platform/input/gestures';
import { BarcodeScanner } from '@/screens/barcode/scanner/BarcodeScanner';
import { useScanRoutes } from '@/screens/barcode/useScanRoutes';
import { useGoBack } from '@/shell/navigation/useGoBack';
import { CameraVeil } from '@/ui/camera/CameraVeil';
import { useCamera } from '@/ui/camera/useCamera';
import { ReadingNote } from '../readings/ReadingNote';
import { CameraModeSwitch } from './CameraModeSwitch';
import { LiveCamera } from './LiveCamera';
import { NoCamera } from './NoCamera';
import { UsedUpPage } from './UsedUpPage';
import { useCameraMode } from './useCameraMode';
import { usePhotoIntake } from './usePhotoIntake';

/** One shutter logs a meal: nothing is confirmed. */
export function CaptureScreen() {
  const t = useT();
  const goBack = useGoBack();
  const scanRoutes = useScanRoutes();
  const { usedUp, usedUpUntil, lastOne, noModel } = useReadingAllowance();
  const { mode, choose, swipe } = useCameraMode();
  // With the readings used up the camera is passed false, and the user isn't asked for permission
  // in vain.
  const camera = useCamera(!usedUp);
  // Kept above the photo views, so a busy state or an error survives a change from one view to the
  // other.
  const intake = usePhotoIntake();

  // Applies to photo mode alone, so someone in barcode mode keeps the scanner. It has to come
  // after the hooks, which must run on every render.
  if (mode === 'photo' && usedUp && usedUpUntil) return <UsedUpPage until={usedUpUntil} onClose={goBack} />;

  const modeSwitch = <CameraModeSwitch mode={mode} onChange={choose} />;
  // Access that is still undecided stays with LiveCamera, which mounts the camera only once it is
  // granted.
  const PhotoView = camera.trouble || camera.access.status === 'blocked' ? NoCamera : LiveCamera;

  return (
    <View {...swipe} style={[styles.screen, gestures.sideDragSurface]}>
      {mode === 'barcode' ? (
        <BarcodeScanner {...scanRoutes} footer={modeSwitch} />
      ) : (
        <PhotoView
          camera={camera}
          intake={intake}
          note={lastOne || noModel ? <ReadingNote dark text={noModel ? t.noReaderCamera : t.readingsLastOne} /> : null}
          footer={modeSwitch}
          onClose={goBack}
        />
      )}
      {intake.busy ? <CameraVeil label={t.logging} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
});
