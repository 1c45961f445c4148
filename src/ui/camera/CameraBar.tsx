/*
 * Lays a close button, a middle slot and a torch switch in one row over the camera's picture. The
 * row is positioned absolutely, so it takes no room from the page, and content that must stay
 * clear of it has to start lower by the exported clearance. It holds no state: the torch's value
 * and its toggle come in from the owner.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/i18n/useT';
import { space } from '../theme/tokens';
import { CAMERA_BUTTON_SIZE, CameraButton } from './CameraButton';
import type { Torch } from './useCamera';

/** How far below the safe area a page's own content may begin. */
export const CAMERA_BAR_CLEARANCE = space.xs + 64;

interface CameraBarProps {
  closeLabel: string;
  onClose: () => void;
  /**
   * Null or left out, no switch is drawn and an empty space takes its place.
   */
  torch?: Torch | null;
  /** The title or hint, centred between the buttons. */
  children?: ReactNode;
}

/** Lies over the top of a `CameraPage`. */
export function CameraBar({ closeLabel, onClose, torch, children }: CameraBarProps) {
  const t = useT();
  return (
    <View style={[styles.bar, { top: useSafeAreaInsets().top + space.xs }]}>
      <CameraButton icon="close" label={closeLabel} onPress={onClose} testID="camera-close" />
      <View style={styles.middle}>{children}</View>
      {torch ? (
        <CameraButton
          role="switch"
          aria-checked={torch.on}
          icon={torch.on ? 'flash' : 'flash-off'}
          label={t.scanTorch}
          lit={torch.on}
          onPress={torch.toggle}
          testID="camera-torch"
        />
      ) : (
        <View style={styles.noTorch} />
      )}
    </View>
  );
}

/**
 * `noTorch` is as wide as a button, so the middle stays centred between equal sides when there is
 * no torch.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 16, right: 16, flexDirection: 'row', alignItems: 'center', gap: space.xs },
  middle: { flex: 1, alignItems: 'center' },
  noTorch: { width: CAMERA_BUTTON_SIZE },
});
