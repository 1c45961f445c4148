/*
 * Floats two buttons over the day, one that opens the log sheet and one that starts a photo.
 * Whether the sheet is open is the only state here; whether the buttons are lifted is decided by
 * the parent.
 */
import { useState } from 'react';
import { type PressableStateCallbackType, StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { Touchable } from '@/ui/controls/Touchable';
import { PhotoIntakeTrigger } from '@/ui/food/logWays/PhotoIntakeTrigger';
import { Icon } from '@/ui/icon/Icon';
import { colors, radius, raised, shadows, space, touches } from '@/ui/theme/tokens';
import { LogSheet } from './LogSheet';

/**
 * Replaces the usual bottom distance while the buttons are lifted; it is not added to it.
 */
const ABOVE_UNDO_BAR = 82;

interface LogButtonsProps {
  /** Makes room for the undo bar. */
  lifted: boolean;
}

/**
 * Both buttons set `pressedOpacity` to 1, so the press shows through scale alone: at 0.94 a button
 * of 60 is drawn at 56.4. A transform leaves the layout as it is, so the other button does not
 * move.
 */
function plusStyle({ pressed }: PressableStateCallbackType) {
  return [styles.button, styles.plus, pressed && styles.pressed];
}

function cameraStyle({ pressed }: PressableStateCallbackType) {
  return [styles.button, styles.camera, pressed && styles.pressed];
}

/** The floating buttons of a day that has meals, and the sheet that "+" opens. */
export function LogButtons({ lifted }: LogButtonsProps) {
  const t = useT();
  const [sheetOpen, setSheetOpen] = useState(false);

  // The sheet is mounted only while it is open, so it starts afresh each time. It has to call
  // `onClosed` when it is done, or it stays mounted. The row around the buttons passes touches on
  // to what lies beneath, so meals between and beside the buttons can still be pressed.
  return (
    <>
      <View style={[styles.buttons, touches.childrenOnly, lifted && { bottom: ABOVE_UNDO_BAR }]}>
        <Touchable
          aria-label={t.logSheetTitle}
          onPress={() => setSheetOpen(true)}
          pressedOpacity={1}
          style={plusStyle}
          testID="add-food-today"
        >
          <Icon name="add" size={30} color={colors.oliveDark} />
        </Touchable>
        <PhotoIntakeTrigger
          accessibilityLabel={t.openCamera}
          pressedOpacity={1}
          style={cameraStyle}
          testID="photo-camera-today"
        >
          <Icon name="camera" size={28} color={colors.onAccent} />
        </PhotoIntakeTrigger>
      </View>
      {sheetOpen ? <LogSheet onClosed={() => setSheetOpen(false)} /> : null}
    </>
  );
}

/**
 * `pressed` holds nothing but the transform, so it can be laid over either button without changing
 * its colours or shadow.
 */
const styles = StyleSheet.create({
  buttons: { position: 'absolute', right: space.md, bottom: space.md, flexDirection: 'row', gap: space.sm },
  button: { width: 60, height: 60, alignItems: 'center', justifyContent: 'center', borderRadius: radius.pill },
  plus: { ...raised, ...shadows.lift, borderColor: colors.lineStrong },
  camera: { ...shadows.fab, backgroundColor: colors.clayFill },
  pressed: { transform: [{ scale: 0.94 }] },
});
