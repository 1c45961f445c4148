/*
 * Puts a chain's price history into one short line with an icon. The wording and the tone come
 * from historyNote, and the tone then picks the icon and the colour that icon and text share.
 */
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '@/i18n/useT';
import type { PriceFacts } from '@/lib/prices/history/priceFacts';
import { historyNote } from '@/lib/prices/product/historyNote';
import { Icon } from '@/ui/icon/Icon';
import { colors, space } from '@/ui/theme/tokens';
import { Note } from '../Note';

/**
 * Needs an entry for each tone historyNote can return, since the result is destructured without a
 * check.
 */
const TONES = {
  good: { icon: 'checkmark-circle', color: colors.olive },
  warning: { icon: 'alert-circle', color: colors.warning },
  plain: { icon: 'arrow-down', color: colors.muted },
} as const;

interface PriceHistoryLineProps {
  facts: PriceFacts;
  /** The chain's price today. */
  price: number;
}

export function PriceHistoryLine({ facts, price }: PriceHistoryLineProps) {
  const note = historyNote(facts, price, useUiLocale());
  // Not every price has something worth saying, and then the row shows no line.
  if (!note) return null;

  const { icon, color } = TONES[note.tone];
  return (
    <View style={styles.line}>
      <Icon name={icon} size={13} color={color} style={styles.icon} />
      <Note style={[styles.text, { color }]}>{note.text}</Note>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: space.xxs },
  icon: { marginTop: 3 },
  text: { flex: 1 },
});
