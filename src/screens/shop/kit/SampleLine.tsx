import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { useT } from '@/i18n/useT';
import type { ShelfCatalog } from '@/lib/catalog/shelf/records';
import { Text } from '@/ui/text/Text';
import { colors, sans, space } from '@/ui/theme/tokens';
import { SHOP_PADDING } from './measures';

interface SampleLineProps {
  /** The catalog, or one product's prices from it. */
  of: Pick<ShelfCatalog, 'sample'> | null | undefined;
  /** Stands under a shop screen's header, outside what scrolls. */
  pinned?: boolean;
  style?: StyleProp<TextStyle>;
}

/** Belongs wherever a price shows, in sight without scrolling: the sample's chains are real and its prices are not. */
export function SampleLine({ of, pinned, style }: SampleLineProps) {
  const t = useT();
  return of?.sample ? <Text style={[styles.line, pinned && styles.pinned, style]}>{t.samplePrices}</Text> : null;
}

const styles = StyleSheet.create({
  line: { ...sans(13), color: colors.muted },
  pinned: { paddingHorizontal: SHOP_PADDING, paddingVertical: space.xxs },
});
