/*
 * Draws the photo and barcode tabs under the camera. The selected mode belongs to the parent: a
 * press only reports the mode through onChange, and the tab that isn't selected is dimmed.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { cameraColors } from '@/ui/camera/cameraColors';
import { Touchable } from '@/ui/controls/Touchable';
import { CapsText } from '@/ui/text/CapsText';
import { sans, space } from '@/ui/theme/tokens';
import { CAMERA_MODES, type CameraMode } from './useCameraMode';

/**
 * Text keys by mode. A mode added to CAMERA_MODES needs an entry here too, as both the visible
 * name and the accessibility label are looked up through it.
 */
const NAMES = { photo: 'modePhoto', barcode: 'modeBarcode' } as const;

interface CameraModeSwitchProps {
  mode: CameraMode;
  /**
   * Also called when the selected tab is pressed; the choose function of useCameraMode ignores a
   * mode that is already current.
   */
  onChange: (mode: CameraMode) => void;
}

export function CameraModeSwitch({ mode, onChange }: CameraModeSwitchProps) {
  const t = useT();
  return (
    <View role="tablist" aria-label={t.cameraModes} style={styles.row}>
      {CAMERA_MODES.map((each) => (
        <Touchable
          key={each}
          role="tab"
          aria-label={t[NAMES[each]]}
          aria-selected={each === mode}
          onPress={() => onChange(each)}
          style={styles.tab}
          testID={`camera-mode-${each}`}
        >
          <CapsText style={[styles.name, each !== mode && styles.other]}>{t[NAMES[each]]}</CapsText>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  tab: { minHeight: 44, justifyContent: 'center', paddingHorizontal: space.sm },
  name: { ...sans(14, 'bold'), letterSpacing: 1.4, color: cameraColors.text },
  other: { opacity: 0.55 },
});
