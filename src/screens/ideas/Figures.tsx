/*
 * Shows a plate's energy, its line of macros and, where known, a sentence on what is left of the
 * day. `unit` and `macrosLine` arrive as finished text; only the energy is formatted here.
 */
import { StyleSheet, View } from 'react-native';
import { formatKcal } from '@/i18n/amounts';
import { useT } from '@/i18n/useT';
import type { Macros } from '@/lib/catalog/macros';
import { leftAfterText } from '@/lib/ideas/words';
import { Body } from '@/ui/text/Body';
import { Muted } from '@/ui/text/Muted';
import { Numeral } from '@/ui/text/Numeral';
import { space } from '@/ui/theme/tokens';

interface FiguresProps {
  macros: Macros;
  unit: string;
  macrosLine: string;
  /**
   * Null leaves the sentence out. Zeros do not, since an object is truthy.
   */
  remaining: Macros | null;
}

/** What a plate holds, and what it would leave of the day. */
export function Figures({ macros, unit, macrosLine, remaining }: FiguresProps) {
  const t = useT();
  return (
    <View style={styles.figures}>
      <View style={styles.energy}>
        <Numeral testID="plate-kcal">{formatKcal(macros.kcal)}</Numeral>
        <Muted>{unit}</Muted>
      </View>
      <Muted>{macrosLine}</Muted>
      {remaining ? <Body>{leftAfterText(t, remaining, macros)}</Body> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  figures: { gap: space.xxs },
  energy: { flexDirection: 'row', alignItems: 'baseline', gap: space.xs },
});
