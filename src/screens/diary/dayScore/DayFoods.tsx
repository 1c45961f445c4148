/*
 * Lists the foods behind a day's quality score, each with its own score, its share of the day and
 * its kcal. The card passes the day's score to every row, and the row compares it with the food's
 * score to choose an up arrow, a down arrow or none. Nothing is sorted here, so rows keep the
 * order of the quality data.
 */
import { StyleSheet, View } from 'react-native';
import { formatKcal } from '@/i18n/amounts';
import { useT } from '@/i18n/useT';
import { bandOf } from '@/lib/catalog/quality/records';
import type { FoodShare, WeighedQuality } from '@/lib/meal/mealQuality';
import { dotted } from '@/lib/values/text/dotted';
import { Meter } from '@/ui/figures/Meter';
import { QualityPill } from '@/ui/food/quality/QualityPill';
import { Icon } from '@/ui/icon/Icon';
import { Card } from '@/ui/page/Card';
import { Headline } from '@/ui/text/Headline';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { colors, sans, space } from '@/ui/theme/tokens';

/**
 * Also the width of the blank that replaces the arrow, so the texts and meters of all rows line
 * up.
 */
const ARROW_SIZE = 18;
/**
 * The label is a key into the string table, not the text itself; "as const" keeps it narrow enough
 * to index the table.
 */
const RAISED = { icon: 'arrow-up', color: colors.olive, label: 'dayScoreUp' } as const;
const LOWERED = { icon: 'arrow-down', color: colors.clay, label: 'dayScoreDown' } as const;

interface DayFoodsProps {
  quality: WeighedQuality;
}

/**
 * Rows are keyed by label, so labels must be unique within one day.
 */
export function DayFoods({ quality }: DayFoodsProps) {
  const t = useT();
  return (
    <Card style={styles.card}>
      <Headline role="heading" aria-level={2}>
        {t.dayScoreFoods}
      </Headline>
      <Muted style={styles.how}>{t.dayScoreHow}</Muted>
      <View role="list">
        {quality.foods.map((food) => (
          <FoodRow key={food.label} food={food} dayScore={quality.score} />
        ))}
      </View>
    </Card>
  );
}

interface FoodRowProps {
  food: FoodShare;
  dayScore: number;
}

function FoodRow({ food: { label, score, share, kcal }, dayScore }: FoodRowProps) {
  const t = useT();
  // At least 1, so that a tiny share is not shown as nothing: 0.004 rounds to 0 and becomes 1,
  // while 0.256 becomes 26 and fills the meter to 0.26.
  const percent = Math.max(1, Math.round(share * 100));
  // For a day score of 65, a food at 80 gets the up arrow and one at 50 the down arrow. An equal
  // score lands on LOWERED too, but the row then draws the blank instead.
  const pull = score > dayScore ? RAISED : LOWERED;
  return (
    <View role="listitem" style={styles.row}>
      <QualityPill quality={{ score, band: bandOf(score), reasons: [] }} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={sans(16, 'semibold')}>
          {label}
        </Text>
        <Meter value={percent / 100} height={4} color={colors.oliveMid} />
        <Text style={styles.share}>{dotted(t.dayScoreShare(percent), `${formatKcal(kcal)} ${t.kcalUnit}`)}</Text>
      </View>
      {score === dayScore ? (
        <View style={styles.noArrow} />
      ) : (
        <View role="img" accessible aria-label={t[pull.label]}>
          <Icon name={pull.icon} size={ARROW_SIZE} color={pull.color} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingBottom: space.xs },
  how: { marginTop: space.xxs, marginBottom: space.sm },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    paddingVertical: space.sm,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
  },
  texts: { flex: 1, gap: space.xxs },
  share: { ...sans(13), color: colors.muted },
  noArrow: { width: ARROW_SIZE },
});
