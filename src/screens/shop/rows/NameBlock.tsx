/*
 * Draws a product's name as a link to the product, with brand and pack below it as far as
 * `subLine` allows.
 */
import { StyleSheet } from 'react-native';
import { useT } from '@/i18n/useT';
import { dotted } from '@/lib/values/text/dotted';
import { Touchable } from '@/ui/controls/Touchable';
import { Text } from '@/ui/text/Text';
import { colors, sans } from '@/ui/theme/tokens';
import type { ProductProps } from './shownProduct';

interface NameBlockProps extends ProductProps {
  /**
   * Font size of the name. The line height follows at 4 more, so 17 gives 21.
   */
  size: number;
  /** How much room brand and pack get below the name. */
  subLine: 'none' | 'oneLine' | 'whole';
}

export function NameBlock({ product: { name, brand, pack, onOpen }, size, subLine }: NameBlockProps) {
  const t = useT();
  // False for `none`, and otherwise whatever `dotted` makes of the two. If that is empty, the
  // second line is left out altogether, so no gap remains below the name.
  const sub = subLine !== 'none' && dotted(brand, pack);
  return (
    <Touchable role="link" accessibilityHint={t.shopOpenProduct} onPress={onOpen} style={styles.block}>
      <Text numberOfLines={2} style={[sans(size, 'semibold'), { lineHeight: size + 4 }]}>
        {name}
      </Text>
      {sub ? (
        <Text numberOfLines={subLine === 'oneLine' ? 1 : undefined} style={styles.sub}>
          {sub}
        </Text>
      ) : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  block: { flexShrink: 1, gap: 2 },
  sub: { ...sans(13), color: colors.muted },
});
