/*
 * Draws a card that explains a quality score: a heading row with the score and, once unfolded, a
 * row per step, the total and a disclaimer. Whether the card is open is held by the parent, while
 * whether the longer explanation shows is held here. `stepsWithReasons` turns the quality into
 * steps, and `StepRow` draws each of them.
 */
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { stepsWithReasons } from '@/lib/catalog/quality/foodQuality';
import type { Quality } from '@/lib/catalog/quality/records';
import { TextButton } from '@/ui/controls/TextButton';
import { Touchable } from '@/ui/controls/Touchable';
import { FoldChevron } from '@/ui/icon/FoldChevron';
import { Card } from '@/ui/page/Card';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { colors, sans, serif, space } from '@/ui/theme/tokens';
import { Note } from '../Note';
import { StepRow } from './StepRow';

interface ScoreBreakdownProps {
  /**
   * Goes to the outer view, so that the parent can measure where the breakdown lies.
   */
  ref: Ref<View>;
  quality: Quality;
  open: boolean;
  /**
   * Gets the state to change to, not the present one: a press while `open` is false passes true.
   */
  onToggle: (open: boolean) => void;
}

export function ScoreBreakdown({ ref, quality, open, onToggle }: ScoreBreakdownProps) {
  const t = useT();
  // Outlives folding the card, as the state belongs to this component and not to the folded part:
  // an explanation left open is open again on unfolding.
  const [explained, setExplained] = useState(false);
  // One element used twice, in the heading and in the total row, so both show the same figure.
  const score = (
    <Text style={serif(20)}>
      {quality.score}
      <Text style={styles.outOf}>{t.productOutOf}</Text>
    </Text>
  );

  // `collapsable={false}` keeps Android from flattening the outer view away, without which the ref
  // could not be measured.
  return (
    <View ref={ref} collapsable={false} testID="score-breakdown">
      <Card style={styles.card}>
        <Touchable aria-expanded={open} onPress={() => onToggle(!open)} hitSlop={12} style={styles.row}>
          <Text style={styles.title}>{t.productHow}</Text>
          {score}
          <FoldChevron open={open} color={colors.olive} />
        </Touchable>
        {open ? (
          <>
            {stepsWithReasons(quality).map((step) => (
              <StepRow key={step.key} step={step} />
            ))}
            <View style={[styles.row, styles.total]}>
              <Text style={styles.totalLabel}>{t.productTotal}</Text>
              {score}
            </View>
            <TextButton
              label={t.qualityHowAll}
              aria-expanded={explained}
              onPress={() => setExplained(!explained)}
              style={styles.explain}
            />
            {explained ? <Muted>{t.qualityHow}</Muted> : null}
            <Note>{t.qualityDisclaimer}</Note>
          </>
        ) : null}
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: space.sm },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  title: { ...serif(19), flex: 1 },
  outOf: { ...sans(14), color: colors.muted },
  total: { paddingTop: space.sm, borderTopWidth: 1, borderTopColor: colors.lineStrong },
  totalLabel: { ...sans(16, 'bold'), flex: 1 },
  explain: { alignSelf: 'flex-start' },
});
