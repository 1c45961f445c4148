/*
 * Draws one chain of the ranking as a pressable row with its rank, name, total, share bar and a
 * note. Whether the chain is partial is not passed in but follows from its place in the ranked
 * list, and that decides which total is shown, whether the bar appears and what noteOf writes. The
 * parent owns the open state; the row merely reflects it.
 */
import { StyleSheet, View } from 'react-native';
import type { StringTable } from '@/i18n/strings';
import type { SimulatedChain } from '@/lib/household/simulateBasket';
import type { Shelf } from '@/lib/prices/shelf/shelf';
import { Touchable } from '@/ui/controls/Touchable';
import { FoldChevron } from '@/ui/icon/FoldChevron';
import { Text } from '@/ui/text/Text';
import { colors, sans, space, tabular, weights } from '@/ui/theme/tokens';
import { useWording } from '../../kit/useWording';
import { ShareBar } from '../ShareBar';

interface RankingRowProps {
  shelf: Shelf;
  chain: SimulatedChain;
  /** A chain that is not among them carries too little to compare. */
  ranked: readonly SimulatedChain[];
  open: boolean;
  onPress: () => void;
}

/**
 * A partial chain tells how much it covers: 12 picks and 8 missing give 12 of 20. Otherwise the
 * note counts the estimated needs, or says that all were found when none is missing.
 */
function noteOf({ picks, missing }: SimulatedChain, partial: boolean, t: StringTable): string {
  if (partial) return t.householdCoverage(picks.length, picks.length + missing.length);
  return missing.length > 0 ? t.householdEstimatedCount(missing.length) : t.basketAll(picks.length);
}

export function RankingRow({ shelf, chain, ranked, open, onPress }: RankingRowProps) {
  const { t, money, chainName } = useWording(shelf);
  // Looked up by identity, so the chain must be the very object from the list and not a copy.
  // Index 2 gives rank 3; a chain that is absent gives -1 + 1 = 0, which marks it as partial.
  const rank = ranked.indexOf(chain) + 1;
  const partial = rank === 0;
  const stress = rank === 1 && styles.best;
  // The distance to the first chain, such as 52 - 48 = 4. It is 0 for the first chain itself and
  // for partial ones, which hides the comparison.
  const extra = !partial && ranked[0] ? chain.estimated - ranked[0].estimated : 0;

  return (
    <Touchable aria-expanded={open} accessibilityHint={t.basketBreakdownHint} onPress={onPress} style={styles.row}>
      <Text style={[styles.rank, stress]}>{partial ? '' : rank}</Text>
      <View style={styles.body}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={[styles.name, stress]}>
            {chainName(chain.retailer)}
          </Text>
          <Text style={[styles.total, stress, partial && styles.quiet]}>
            {money(partial ? chain.total : chain.estimated)}
          </Text>
        </View>
        {partial ? null : <ShareBar chain={chain} ranked={ranked} />}
        <View style={styles.line}>
          <Text style={[styles.note, !partial && chain.missing.length > 0 && styles.estimate]}>
            {noteOf(chain, partial, t)}
          </Text>
          {extra > 0 ? <Text style={styles.note}>{t.compareVsBest(money(extra))}</Text> : null}
        </View>
      </View>
      <FoldChevron open={open} />
    </Touchable>
  );
}

/**
 * The rank keeps its width when its text is empty, so names line up in both tables. In the style
 * arrays best comes after name and total, so its weight and colour win.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm, padding: space.sm },
  rank: { ...sans(15, 'semibold'), ...tabular, width: 18, textAlign: 'center', color: colors.muted },
  body: { flex: 1, gap: space.xxs },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: space.xs },
  name: { ...sans(16, 'semibold'), flexShrink: 1 },
  total: { ...sans(16, 'semibold'), ...tabular },
  best: { fontWeight: weights.bold, color: colors.olive },
  quiet: { color: colors.muted },
  note: { ...sans(13), color: colors.muted },
  estimate: { color: colors.warning },
});
