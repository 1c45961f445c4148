/*
 * Shows a product's organic and vegan badges, then its score, then the reasons for it, as far as
 * the caller asks. `QualityLine` puts them on one line and leaves the score to `ProductScore`,
 * which is also used alone and opens the product on a press.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { QualityPill } from '@/ui/food/quality/QualityPill';
import { Text } from '@/ui/text/Text';
import { colors, sans, space } from '@/ui/theme/tokens';
import { OrganicBadge, VeganBadge } from '../kit/TraitBadges';
import type { ProductProps } from './shownProduct';

interface QualityLineProps extends ProductProps {
  /** How far it goes: each of these comes with those before it. */
  upTo: 'badges' | 'score' | 'reasons';
}

export function QualityLine({ product, upTo }: QualityLineProps) {
  const t = useT();
  const { organic, vegan, quality } = product;
  // The badges don't depend on a quality, but the score and the reasons do: without one, just the
  // badges are left.
  const scored = quality && upTo !== 'badges';
  // An empty view would still take up a gap in the parent's column, so nothing is returned
  // instead.
  if (!organic && !vegan && !scored) return null;

  // With reasons the line must not wrap: their text fills the width left over and is cut to one
  // line.
  return (
    <View style={[styles.line, upTo !== 'reasons' && styles.wrapping]}>
      {organic ? <OrganicBadge /> : null}
      {vegan ? <VeganBadge /> : null}
      {scored ? <ProductScore product={product} withLabel /> : null}
      {scored && upTo === 'reasons' ? (
        <Text numberOfLines={1} style={styles.reasons}>
          {quality.reasons.map((reason) => t.qualityReason[reason]).join(' · ')}
        </Text>
      ) : null}
    </View>
  );
}

interface ProductScoreProps extends ProductProps {
  withLabel?: boolean;
}

/**
 * A row whose `v` is `typical` has its score marked as an estimate.
 */
export function ProductScore({ product: { row, quality, onOpen }, withLabel }: ProductScoreProps) {
  return quality ? (
    <QualityPill quality={quality} withLabel={withLabel} estimate={row.v === 'typical'} onPress={onOpen} />
  ) : null;
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 6, rowGap: space.xxs },
  wrapping: { flexWrap: 'wrap' },
  reasons: { ...sans(13), flex: 1, color: colors.muted },
});
