/*
 * Clears the current basket, worded as closing when it is a saved one and as emptying when it
 * isn't. Both cases run the same clear(). Only the icon and the labels differ, with a short text
 * to see and a fuller one for screen readers.
 */
import { StyleSheet } from 'react-native';
import { useT } from '@/i18n/useT';
import { useBasket } from '@/lib/prices/basket/useBasket';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, sans, space } from '@/ui/theme/tokens';

/** A saved basket is only closed: its saved copy keeps the lines. */
export function EmptyBasketButton() {
  const t = useT();
  // Selects a boolean and not the id, as moving from one saved basket to another changes nothing
  // here.
  const saved = useBasket(({ activeId }) => activeId !== null);
  return (
    <Touchable
      aria-label={saved ? t.basketClose : t.basketClear}
      onPress={() => useBasket.getState().clear()}
      hitSlop={10}
      style={styles.button}
    >
      <Icon name={saved ? 'close' : 'trash-outline'} size={15} color={colors.muted} />
      <Text style={styles.label}>{saved ? t.basketCloseShort : t.basketEmptyShort}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: space.xxs },
  label: { ...sans(14, 'semibold'), color: colors.muted },
});
