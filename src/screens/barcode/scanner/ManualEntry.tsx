/*
 * Lets the user type a code when the camera is unavailable or unwanted. Digits go up to the
 * scanner through `changeDigits`, and the form derives from them whether they can be looked up and
 * which notice to show. `WayToCamera` adds the way back that fits the camera's present state, if
 * there is one.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/i18n/useT';
import { hasValidCheckDigit } from '@/lib/barcode/barcode';
import { CAMERA_BAR_CLEARANCE } from '@/ui/camera/CameraBar';
import { CameraLink } from '@/ui/camera/CameraLink';
import { CameraNote } from '@/ui/camera/CameraNote';
import { cameraColumn } from '@/ui/camera/CameraPage';
import type { Camera } from '@/ui/camera/useCamera';
import { Button } from '@/ui/controls/Button';
import { Banner } from '@/ui/notices/Banner';
import { space } from '@/ui/theme/tokens';
import { DigitLabel } from './DigitLabel';
import { MissNotice } from './MissNotice';
import { FULL_CODE_DIGITS, type Scanner } from './useScanner';

const FEWEST_DIGITS = 8;

/**
 * The values are keys of the string table, not texts: `notice` looks them up in the current
 * language.
 */
const TROUBLE_TEXTS = {
  declined: 'scanCameraAskAgain',
  blocked: 'scanCameraBlocked',
  failed: 'scanReaderFailed',
} as const;

function hintOf({ camera, typing }: Scanner) {
  if (camera.trouble) return TROUBLE_TEXTS[camera.trouble];
  return typing ? 'scanDigitsHint' : 'scanCameraNeeded';
}

interface WayToCameraProps {
  camera: Camera;
  onBack: () => void;
}

/**
 * The order of the checks matters. A blocked camera gets no button, trouble gets a retry, and
 * granted access without trouble means the user came here by choice and needs only a link back.
 * What remains is access that can still be asked for.
 */
function WayToCamera({ camera: { trouble, access, restart }, onBack }: WayToCameraProps) {
  const t = useT();
  if (trouble === 'blocked' || access.status === 'blocked') return null;
  if (trouble) {
    const retry = () => {
      restart();
      // `restart` alone would not be enough: if `typing` were still set, `pageOf` would keep this
      // form up.
      onBack();
    };
    return <Button label={t.scanRetry} variant="secondary" onPress={retry} testID="scan-retry" />;
  }
  if (access.status === 'granted') {
    return <CameraLink icon="camera-outline" label={t.scanBackToCamera} onPress={onBack} testID="scan-camera" />;
  }
  return <Button label={t.scanAllowCamera} variant="secondary" onPress={access.ask} testID="scan-allow" />;
}

interface ManualEntryProps {
  scanner: Scanner;
  teachButton: ReactNode;
  footer: ReactNode;
}

export function ManualEntry({ scanner, teachButton, footer }: ManualEntryProps) {
  const t = useT();
  const insets = useSafeAreaInsets();
  const { camera, digits, typing, miss, lookingUp, lookUpDigits } = scanner;
  // The check digit is tested only from 13 digits on. A code of 8 to 12 digits may be looked up
  // untested, since it could be short by nature or merely unfinished; 13 digits with a wrong check
  // digit remove the look-up button and disable submitting.
  const digitsWrong = digits.length >= FULL_CODE_DIGITS && !hasValidCheckDigit(digits);
  const canLookUp = digits.length >= FEWEST_DIGITS && !digitsWrong;

  // One notice at a time: wrong digits come before a miss, and a miss before the general hint.
  function notice() {
    if (digitsWrong) return <Banner tone="danger">{t.scanDigitsWrong}</Banner>;
    if (miss) return <MissNotice miss={miss} teachable={teachButton !== null} />;
    return <CameraNote>{t[hintOf(scanner)]}</CameraNote>;
  }

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      style={{ marginTop: insets.top + CAMERA_BAR_CLEARANCE }}
      contentContainerStyle={[styles.page, { paddingBottom: insets.bottom + 16 }]}
    >
      <DigitLabel
        digits={digits}
        autoFocus={typing || camera.trouble !== null}
        onChange={scanner.changeDigits}
        onSubmit={canLookUp ? lookUpDigits : undefined}
      />
      {notice()}
      {teachButton}
      {canLookUp ? (
        <Button
          label={t.scanLookUp}
          variant={teachButton ? 'secondary' : 'clay'}
          loading={lookingUp}
          onPress={lookUpDigits}
          testID="scan-look-up"
        />
      ) : null}
      <WayToCamera camera={camera} onBack={scanner.scanAgain} />
      <View style={styles.foot}>{footer}</View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { ...cameraColumn, flexGrow: 1, gap: space.sm },
  foot: { marginTop: 'auto' },
});
