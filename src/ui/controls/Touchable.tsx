import type { ReactNode, Ref } from 'react';
import { type Insets, Pressable, type PressableProps, StyleSheet, View } from 'react-native';
import { gestures } from '@/platform/input/gestures';
import { selectedState } from '@/platform/input/selectedState';

export interface TouchableProps extends Omit<PressableProps, 'children'> {
  ref?: Ref<View>;
  children?: ReactNode;
  pressedOpacity?: number;
  /** For a button that can be the chosen one. A radio or a checkbox takes `aria-checked` instead. */
  selected?: boolean;
}

/** The base of every pressable: a button unless `role` says otherwise, dimmed while it is pressed. */
export function Touchable({ pressedOpacity = 0.6, selected, hitSlop, style, children, ...rest }: TouchableProps) {
  return (
    <Pressable
      role="button"
      {...(selected !== undefined && selectedState(selected))}
      {...rest}
      {...gestures.ignoreStrayTap(rest)}
      hitSlop={hitSlop}
      style={(state) => [
        typeof style === 'function' ? style(state) : style,
        state.pressed && { opacity: pressedOpacity },
      ]}
    >
      {hitSlop && gestures.ignoresHitSlop ? <View style={[styles.slop, reachOf(hitSlop)]} /> : null}
      {children}
    </Pressable>
  );
}

function reachOf(slop: Insets | number): Insets {
  if (typeof slop === 'number') return { top: -slop, right: -slop, bottom: -slop, left: -slop };
  const { top = 0, right = 0, bottom = 0, left = 0 } = slop;
  return { top: -top, right: -right, bottom: -bottom, left: -left };
}

const styles = StyleSheet.create({
  slop: { position: 'absolute' },
});
