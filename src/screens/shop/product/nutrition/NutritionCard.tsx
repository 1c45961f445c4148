/*
 * Shows a food's nutrition values in a card, fed by one label look-up. While the look-up runs,
 * skeleton lines replace the reasons, notes and table, and the fix link is held back, so nobody
 * corrects numbers that may be about to change. Once it ends, the same lookup object is spread
 * into LabelNotes, and its food fills the table. The barcode and the credit don't wait for the
 * look-up.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { measureOfFood } from '@/lib/amounts/measure';
import type { LabelLookup } from '@/lib/barcode/label/useLabelLookup';
import { barcodeOf } from '@/lib/catalog/packs/foodPrices';
import { isGoodReason, type QualityReason } from '@/lib/catalog/quality/records';
import { OffCredit } from '@/ui/food/OffCredit';
import { Loading } from '@/ui/notices/Loading';
import { Skeleton } from '@/ui/notices/Skeleton';
import { Card } from '@/ui/page/Card';
import { Headline } from '@/ui/text/Headline';
import { Muted } from '@/ui/text/Muted';
import { space } from '@/ui/theme/tokens';
import { Note } from '../Note';
import { Tag } from '../Tag';
import { FixLink } from './FixLink';
import { LabelNotes } from './LabelNotes';
import { NutritionTable } from './NutritionTable';

/**
 * Only the number of entries matters; the values serve as React keys.
 */
const PLACEHOLDER_LINES = [1, 2, 3, 4];

interface NutritionCardProps {
  lookup: LabelLookup;
  reasons: readonly QualityReason[];
}

export function NutritionCard({ lookup, reasons }: NutritionCardProps) {
  const t = useT();
  const { food, label, code } = lookup;
  const looking = label.status === 'looking';
  // The heading says "per 100 ml" just for foods measured in ml that aren't airy. An airy food
  // gets the general wording even when its unit is ml.
  const { unit, airy } = measureOfFood(food);
  const barcode = barcodeOf(food);

  return (
    <Card style={styles.card} testID="nutrition">
      <View style={styles.head}>
        <Headline role="heading">{t.productNutrition}</Headline>
        <Muted>{unit === 'ml' && !airy ? t.productPer100ml : t.productPer100}</Muted>
      </View>
      {looking ? (
        <Loading label={t.labelLooking} style={styles.card}>
          {PLACEHOLDER_LINES.map((line) => (
            <Skeleton key={line} height={28} />
          ))}
        </Loading>
      ) : (
        <>
          <ReasonTags reasons={reasons} />
          <LabelNotes {...lookup} />
          <NutritionTable food={food} />
        </>
      )}
      {barcode ? <Note selectable>{t.productBarcode(barcode)}</Note> : null}
      {looking ? null : <FixLink food={food} code={code} />}
      <OffCredit foods={[food]} />
    </Card>
  );
}

/**
 * Returns null for an empty list, so the card's gap isn't spent on an empty row. The reasons
 * double as React keys and must not repeat.
 */
function ReasonTags({ reasons }: Pick<NutritionCardProps, 'reasons'>) {
  const t = useT();
  if (reasons.length === 0) return null;
  return (
    <View style={styles.tags}>
      {reasons.map((reason) => (
        <Tag key={reason} good={isGoodReason(reason)}>
          {t.qualityReason[reason]}
        </Tag>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: space.sm },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', justifyContent: 'space-between' },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
});
