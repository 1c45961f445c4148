/*
 * Draws one card that rates the effort of a goal: art, a level name, a four-step scale, explaining
 * paragraphs and tiles of what it needs. The level alone drives the scale and its colour, while
 * the wording comes from helpers that are given the effort, the goal and the display settings.
 * When the effort carries health risks the tiles are left out, so the card doesn't spell out how
 * to reach such a goal.
 */
import { StyleSheet, View } from 'react-native';
import { useT, useUiLocale } from '@/i18n/useT';
import { EFFORT_LEVELS, type GoalEffort, healthRisks } from '@/lib/body/effort/effort';
import { effortNeeds } from '@/lib/body/effort/words/needs';
import { effortParagraphs, levelName } from '@/lib/body/effort/words/sentences';
import type { LocalDate } from '@/lib/time/localDate';
import { useSettings } from '@/state/settings';
import { Group } from '@/ui/page/Group';
import { Headline } from '@/ui/text/Headline';
import { Muted } from '@/ui/text/Muted';
import { colors, radius, space } from '@/ui/theme/tokens';
import { Paragraph } from '../Paragraph';
import { ClimbArt } from './ClimbArt';
import { LEVEL_COLORS } from './levelColors';
import { Need } from './Need';

/** The levels beyond the last step fill them all. */
const STEPS = [0, 1, 2, 3];

interface GoalEffortCardProps {
  effort: GoalEffort;
  goalKg: number;
  goalFatPct: number | null;
  arrival: LocalDate | null;
}

/**
 * The paragraphs are keyed by their own text and the needs by their kind, so neither list may hold
 * the same one twice.
 */
export function GoalEffortCard({ effort, goalKg, goalFatPct, arrival }: GoalEffortCardProps) {
  const t = useT();
  const locale = useUiLocale();
  const units = useSettings((settings) => settings.units);
  const name = levelName(t, effort);
  // The scale counts on the order of EFFORT_LEVELS. A level at index 1 fills steps 0 and 1, two of
  // the four bars, and one at index 4 or 5 fills all four.
  const lastFilled = EFFORT_LEVELS.indexOf(effort.level);
  const filled = { backgroundColor: LEVEL_COLORS[effort.level].ink };

  return (
    <Group>
      <ClimbArt level={effort.level} />
      <Headline>{name}</Headline>
      <View accessible role="img" aria-label={t.effortScale(name)} style={styles.scale}>
        {STEPS.map((step) => (
          <View key={step} style={[styles.step, step <= lastFilled && filled]} />
        ))}
      </View>
      {effortParagraphs(t, effort, { goalKg, goalFatPct, units }).map((paragraph) => (
        <Paragraph key={paragraph}>{paragraph}</Paragraph>
      ))}
      {healthRisks(effort).length > 0 ? null : (
        <View style={styles.needs}>
          {effortNeeds(effort, arrival, locale).map((need) => (
            <Need key={need.kind} {...need} />
          ))}
        </View>
      )}
      <Muted style={styles.disclaimer}>{t.effortDisclaimer}</Muted>
    </Group>
  );
}

const styles = StyleSheet.create({
  scale: { flexDirection: 'row', gap: 6, marginBottom: space.xxs },
  step: { flex: 1, height: 6, borderRadius: radius.pill, backgroundColor: colors.line },
  needs: { flexDirection: 'row', flexWrap: 'wrap', gap: space.xs, marginTop: space.xxs },
  disclaimer: { fontSize: 13, lineHeight: 18 },
});
