/*
 * Sums up a day's intake: a ring for calories with a caption below it, and a row for each macro.
 * Nullable `targets` switches the whole card between two forms. With targets, the ring fills, the
 * caption gives the balance and the rows get bars; without them, the ring stays empty and only the
 * amounts eaten are shown. The skeleton shares the card's styles, ring size and rows, so the
 * layout holds still when the data arrives.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatKcal } from '@/i18n/amounts';
import type { StringTable } from '@/i18n/strings';
import { useT } from '@/i18n/useT';
import { type DailyTargets, remainingMacros } from '@/lib/body/targets/dailyTargets';
import type { Macros } from '@/lib/catalog/macros';
import { Skeleton } from '../../notices/Skeleton';
import { Card } from '../../page/Card';
import { Text } from '../../text/Text';
import { colors, radius, sans, serif, space, tabular } from '../../theme/tokens';
import { EnergyRing, RING_SIZE } from './EnergyRing';
import { MacroRow } from './MacroRow';

/**
 * `field` has to name the same macro in both `Macros` and `DailyTargets`, as one lookup serves
 * both. The delays add to the 300 ms that `useFill` waits before a first fill, so the bars start
 * at 450, 550 and 650 ms, after the ring.
 */
const ROWS = [
  { name: 'protein', field: 'proteinG', delayMs: 150 },
  { name: 'carbs', field: 'carbG', delayMs: 250 },
  { name: 'fat', field: 'fatG', delayMs: 350 },
] as const;

const ONE_FITTED_LINE = { numberOfLines: 1, adjustsFontSizeToFit: true };
/**
 * Serves as the caption's line height and as the skeleton's blank space below the ring, which have
 * to match or the card would jump on loading.
 */
const CAPTION_HEIGHT = 18;

interface MacroSummaryProps {
  macros: Macros;
  targets: DailyTargets | null;
  /** For a day that is over: the unused calories are "left over", not "left". */
  past?: boolean;
  /** Stands under the ring when there are no targets. */
  kicker?: string;
  footer?: ReactNode;
}

/**
 * The sign picks the word and is then dropped from the number: -300 reads "300 kcal over". Zero
 * counts as within the target, so it reads "0 kcal left", or "left over" for a past day.
 */
function balanceText(t: StringTable, kcalLeft: number, past: boolean): string {
  const within = past ? t.summaryUnder : t.summaryLeft;
  return `${formatKcal(Math.abs(kcalLeft))} ${t.kcalUnit} ${kcalLeft < 0 ? t.summaryOver : within}`;
}

/**
 * The ring's fraction is calories over target, with the divisor held to at least 1 so that a zero
 * target cannot divide by zero. 1500 of 2000 gives 0.75; 2300 gives 1.15, which `useFill` clamps
 * to a full ring, leaving the colour and caption to tell that the target is passed.
 */
export function MacroSummary({ macros, targets, past = false, kicker, footer }: MacroSummaryProps) {
  const t = useT();
  // Null without targets, which also sends the caption to `kicker` or its default.
  const remaining = targets && remainingMacros(macros, targets);
  // Clay begins with the first calorie over, without the tolerance that `MacroRow` allows for
  // grams.
  const accent = remaining && remaining.kcal < 0 ? colors.clay : colors.olive;

  return (
    <Card style={styles.card} testID="day-summary">
      <View style={styles.body}>
        <View style={styles.energy}>
          <EnergyRing fraction={targets ? macros.kcal / Math.max(1, targets.kcal) : 0} color={accent}>
            <Text {...ONE_FITTED_LINE} style={styles.eaten}>
              {formatKcal(macros.kcal)}
            </Text>
            <Text style={styles.unit}>{targets ? t.summaryEatenInRing : t.kcalUnit}</Text>
          </EnergyRing>
          {remaining ? (
            <Text {...ONE_FITTED_LINE} style={[styles.caption, { color: accent }]} testID="day-summary-left">
              {balanceText(t, remaining.kcal, past)}
            </Text>
          ) : (
            <Text style={styles.caption}>{kicker ?? t.summaryEaten}</Text>
          )}
        </View>
        <View style={styles.macros}>
          {ROWS.map(({ name, field, delayMs }) => (
            <MacroRow key={name} name={t[name]} grams={macros[field]} targetG={targets?.[field]} delayMs={delayMs} />
          ))}
        </View>
      </View>
      {footer ? <View style={styles.footer}>{footer}</View> : null}
    </Card>
  );
}

export function MacroSummarySkeleton() {
  return (
    <Card style={styles.card} testID="day-summary-loading">
      <View style={styles.body}>
        <View style={styles.energy}>
          <Skeleton width={RING_SIZE} height={RING_SIZE} style={styles.round} />
          <View style={{ height: CAPTION_HEIGHT }} />
        </View>
        <View style={styles.macros}>
          {ROWS.map(({ name }) => (
            <Skeleton key={name} height={28} />
          ))}
        </View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 14, paddingHorizontal: space.md },
  body: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  energy: { width: RING_SIZE + 8, alignItems: 'center', gap: space.xs },
  eaten: { ...serif(30), ...tabular, letterSpacing: -1, lineHeight: 34 },
  unit: { ...sans(13), color: colors.muted },
  caption: { ...sans(13, 'bold'), lineHeight: CAPTION_HEIGHT, color: colors.muted },
  macros: { flex: 1, gap: 16 },
  footer: { paddingTop: 14, borderTopWidth: 1, borderTopColor: colors.line },
  round: { borderRadius: radius.pill },
});
