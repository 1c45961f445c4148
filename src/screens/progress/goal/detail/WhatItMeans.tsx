/*
 * Turns the goal into figures side by side: the weight still to go, the daily surplus or deficit,
 * and the daily target. Without math it falls back to MissingWeights, and a reached goal gets a
 * single sentence. Without targets the third figure is left out and TargetPrompt stands below the
 * others.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { formatKcal } from '@/i18n/amounts';
import { useT } from '@/i18n/useT';
import type { ProfileTargets } from '@/lib/body/targets/profileTargets';
import { formatWeightWithUnit } from '@/lib/body/units';
import { useSettings } from '@/state/settings';
import { Button } from '@/ui/controls/Button';
import { Stat } from '@/ui/figures/Stat';
import { Group } from '@/ui/page/Group';
import { Muted } from '@/ui/text/Muted';
import { colors, space } from '@/ui/theme/tokens';
import { Paragraph } from '../Paragraph';
import { TitledGroup } from '../TitledGroup';
import { TargetPrompt } from '../target/TargetPrompt';

/** The goal in daily numbers. */
export function WhatItMeans({ math, targets }: ProfileTargets) {
  const t = useT();
  const units = useSettings((settings) => settings.units);
  if (!math) return <MissingWeights />;
  if (math.direction === 'reached') {
    return (
      <Group>
        <Paragraph>{t.planGoalReached}</Paragraph>
      </Group>
    );
  }

  // A reached goal has to be dealt with before this point, because whatever is not a gain is
  // labelled as a deficit from here on.
  const gaining = math.direction === 'gain';
  // Label and value are chosen together, so that the one always matches the other, and are spread
  // into a single Stat.
  const gap = gaining
    ? { label: t.goalSurplus, value: formatKcal(math.appliedDailySurplus) }
    : { label: t.goalDeficit, value: formatKcal(math.appliedDailyDeficit) };
  return (
    <TitledGroup title={t.goalWhatItMeans}>
      <View style={styles.figures}>
        <View style={styles.withUnit}>
          <Stat label={t.toGoLabel} value={formatWeightWithUnit(math.kgToGo, units)} />
        </View>
        <View style={styles.rule} />
        <Stat {...gap} sub={t.kcalPerDay} />
        {targets ? (
          <>
            <View style={styles.rule} />
            <Stat label={t.planDailyTarget} value={formatKcal(targets.kcal)} sub={t.kcalUnit} />
          </>
        ) : null}
      </View>
      {gaining ? <Muted>{t.planGainNote}</Muted> : null}
      {targets ? null : <TargetPrompt />}
    </TitledGroup>
  );
}

/**
 * Shown when there is no math. The button to the person's details appears only while the current
 * weight is missing; with one stored, the line of text stands alone.
 */
function MissingWeights() {
  const t = useT();
  const hasWeight = useSettings((settings) => settings.currentWeightKg !== null);
  return (
    <Group>
      <Muted>{t.goalNeedsWeight}</Muted>
      {hasWeight ? null : (
        <Button label={t.aboutYou} variant="secondary" size="sm" onPress={() => router.push('/about-you')} />
      )}
    </Group>
  );
}

/**
 * The weight carries its unit inside the value, so its box has a flex share of its own, while the
 * other figures pass their unit as `sub`. The rules need no height, because a row stretches its
 * children by default.
 */
const styles = StyleSheet.create({
  figures: { flexDirection: 'row', gap: space.xs },
  withUnit: { flex: 1.4, flexDirection: 'row' },
  rule: { width: StyleSheet.hairlineWidth, backgroundColor: colors.line },
});
