/*
 * Draws a round button with only an icon, and shows its label as a tip above it while it is
 * hovered or focused. Hover touches only the tip, while focus is also reported to the parent,
 * which can then keep a row's actions in view. A busy or disabled button is dimmed and shows no
 * tip.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon, type IconName } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, space, touches } from '@/ui/theme/tokens';

/**
 * The tip uses it too: its lower edge sits at 32 + 2 = 34 from the button's foot, which leaves a
 * gap of 2 above the button.
 */
const SIZE = 32;

export interface IconActionProps {
  icon: IconName;
  label: string;
  onPress: () => void;
  onFocus?: (focused: boolean) => void;
  danger?: boolean;
  busy?: boolean;
  disabled?: boolean;
}

export function IconAction({ icon, label, onPress, onFocus, danger, busy, disabled }: IconActionProps) {
  // Hover and focus share this one flag, so the latest event decides.
  const [tipShown, showTip] = useState(false);
  const inactive = busy || disabled;

  // `onBlur` must come through here as well, or the parent would go on believing that the button
  // has focus.
  function reportFocus(focused: boolean) {
    showTip(focused);
    onFocus?.(focused);
  }

  return (
    <View>
      <Touchable
        aria-label={label}
        aria-busy={busy}
        disabled={inactive}
        onPress={() => onPress()}
        onFocus={() => reportFocus(true)}
        onBlur={() => reportFocus(false)}
        onHoverIn={() => showTip(true)}
        onHoverOut={() => showTip(false)}
        style={[styles.button, inactive && styles.inactive]}
      >
        <Icon name={icon} size={19} color={danger ? colors.danger : colors.inkSoft} />
      </Touchable>
      {tipShown && !inactive ? (
        <View aria-hidden style={[styles.tipPlace, touches.none]}>
          <Text numberOfLines={1} style={styles.tip}>
            {label}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  button: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center', borderRadius: radius.pill },
  inactive: { opacity: 0.4 },
  // Actions stand at the end of their row, so the tip grows to the left.
  tipPlace: { position: 'absolute', right: 0, bottom: SIZE + 2, width: 260, alignItems: 'flex-end' },
  tip: {
    ...sans(12, 'semibold'),
    paddingHorizontal: space.xs,
    paddingVertical: space.xxs,
    borderRadius: radius.xs,
    backgroundColor: colors.ink,
    color: colors.paper,
  },
});
