/*
 * Gives the camera page its text and buttons: how to aim while there is no miss, otherwise the
 * miss and a way to scan again. Typing is offered in both cases. The sheet holds no state; its
 * buttons change the shared scanner, and the next render follows.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/i18n/useT';
import { CameraLink } from '@/ui/camera/CameraLink';
import { CameraNote } from '@/ui/camera/CameraNote';
import { cameraColumn } from '@/ui/camera/CameraPage';
import { Button } from '@/ui/controls/Button';
import { colors, radius, space } from '@/ui/theme/tokens';
import { MissNotice } from './MissNotice';
import type { Scanner } from './useScanner';

interface ScanSheetProps {
  scanner: Scanner;
  teachButton: ReactNode;
  footer: ReactNode;
}

/** Lies over the foot of the viewfinder. */
export function ScanSheet({ scanner: { miss, scanAgain, startTyping }, teachButton, footer }: ScanSheetProps) {
  const t = useT();
  // Compared with null exactly, so a caller without a teach button must pass null, not undefined.
  // When teaching is possible, it takes the leading colour and scanning again becomes the
  // secondary choice.
  const teachable = teachButton !== null;
  return (
    <View style={[styles.sheet, { paddingBottom: useSafeAreaInsets().bottom + 16 }]}>
      {miss ? <MissNotice miss={miss} teachable={teachable} /> : <CameraNote>{t.scanAim}</CameraNote>}
      {teachButton}
      {miss ? (
        <Button
          label={t.scanAgain}
          variant={teachable ? 'secondary' : 'clay'}
          onPress={scanAgain}
          testID="scan-again"
        />
      ) : null}
      <CameraLink icon="keypad-outline" label={t.scanTypeInstead} onPress={startTyping} testID="scan-type" />
      {footer}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    ...cameraColumn,
    marginTop: 'auto',
    gap: space.xs,
    paddingTop: space.md,
    borderTopLeftRadius: radius.lg,
    borderTopRightRadius: radius.lg,
    backgroundColor: colors.captureBg,
  },
});
