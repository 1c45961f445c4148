/*
 * Shows a wrapping row of marks for a food: its quality score, a plain-language note, an organic
 * badge and a tag for what the user avoids. Each mark depends on its own condition, so the row can
 * hold any mix of them. Pressing the score calls onExplain, which leaves the explanation to the
 * caller.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import type { Food } from '@/lib/catalog/food';
import { hasEstimatedValues } from '@/lib/catalog/foodMarks';
import { foodAvoided } from '@/lib/catalog/quality/profile';
import type { Quality } from '@/lib/catalog/quality/records';
import { isOrganicName } from '@/lib/prices/traits';
import { useSettings } from '@/state/settings';
import { QualityPill } from '@/ui/food/quality/QualityPill';
import { space } from '@/ui/theme/tokens';
import { OrganicBadge } from '../../kit/TraitBadges';
import { Note } from '../Note';
import { Tag } from '../Tag';

interface ScoreRowProps {
  food: Food;
  /** Null for what isn't food, and while the values are being looked up. */
  quality: Quality | null;
  onExplain: () => void;
}

/** The food's score, and what else it should be known for at a glance. */
export function ScoreRow({ food, quality, onExplain }: ScoreRowProps) {
  const t = useT();
  const avoid = useSettings((settings) => settings.avoid);
  // The avoid list is not checked for things that aren't food, and the empty array lets the code
  // below treat both cases alike.
  const avoided = food.nonFood ? [] : foodAvoided(food, avoid);
  const organic = isOrganicName(food.nameEl, food.nameEn);
  // Without this an empty row would still take up a gap in the parent. The plain note needs no
  // check of its own, because it comes from quality.
  if (!quality && !organic && avoided.length === 0) return null;

  return (
    <View style={styles.row}>
      {quality ? (
        <QualityPill quality={quality} withLabel estimate={hasEstimatedValues(food)} onPress={onExplain} />
      ) : null}
      {quality?.plain === undefined ? null : <Note>{t.productPlain(quality.plain)}</Note>}
      {organic ? <OrganicBadge /> : null}
      {avoided.length > 0 ? <Tag>{t.productHas(avoided.map((key) => t.avoidHas[key]).join(', '))}</Tag> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.xs },
});
