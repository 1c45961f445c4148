/*
 * Shows sample foods side by side, each with the score it would get under the given cares, so that
 * the effect of a choice can be seen in numbers. Every entry of `CARE_EXAMPLES` goes through
 * `foodQuality`, and the band that comes back with the score picks the colours of its pill. No
 * score is kept: all of them are worked out again on each render, so a new `care` list shows at
 * once.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import type { CareKey } from '@/lib/catalog/quality/care';
import { foodQuality } from '@/lib/catalog/quality/foodQuality';
import { CARE_EXAMPLES } from '@/lib/catalog/quality/tables/careExamples';
import { BAND_COLORS } from '@/ui/food/quality/bandColors';
import { Group } from '@/ui/page/Group';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, serif, space, tabular } from '@/ui/theme/tokens';

interface CareExamplesProps {
  care: readonly CareKey[];
}

export function CareExamples({ care }: CareExamplesProps) {
  const t = useT();
  return (
    <Group style={styles.strip}>
      {CARE_EXAMPLES.map(({ key, food }) => {
        // The list becomes a set for `foodQuality`, so a care named twice counts once. An empty
        // list gives an empty set.
        const { score, band } = foodQuality(food, new Set(care));
        const { ground, text } = BAND_COLORS[band];
        return (
          <View key={key} accessible style={styles.tile} testID={`care-example-${key}`}>
            <Text numberOfLines={1} style={styles.name}>
              {t.careExample[key]}
            </Text>
            <View style={[styles.pill, { backgroundColor: ground }]}>
              <Text style={[styles.score, { color: text }]}>{score}</Text>
            </View>
          </View>
        );
      })}
    </Group>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', gap: space.xs, paddingHorizontal: space.sm },
  // Each tile starts from the width of its name: in equal quarters the long names would be cut on a phone.
  tile: { flexGrow: 1, flexShrink: 1, alignItems: 'center', gap: space.xs },
  name: { ...sans(12, 'semibold'), color: colors.inkSoft },
  pill: { minWidth: 48, alignItems: 'center', paddingVertical: space.xxs, borderRadius: radius.pill },
  score: { ...serif(19, 'bold'), ...tabular },
});
