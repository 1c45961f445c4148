/*
 * Presents the answer that allows similar products: the chain, its approximate total, the saving
 * and the exchanges behind it. The ranked chain is looked up first and handed to alternativeDiff,
 * whose lines are then split by kind. Swaps are listed one by one through Swap, and lines of kind
 * same are gathered in SameProducts.
 */
import { StyleSheet, View } from 'react-native';
import { toCents, toEuros } from '@/lib/prices/cents';
import { alternativeDiff } from '@/lib/prices/compare/alternativeDiff';
import type { BasketChains } from '@/lib/prices/compare/basketChains';
import { isCovered } from '@/lib/prices/compare/fillGaps';
import { Icon } from '@/ui/icon/Icon';
import { Kicker } from '@/ui/text/Kicker';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, space } from '@/ui/theme/tokens';
import { useWording } from '../../kit/useWording';
import { shared } from '../basketStyles';
import { AnswerCard } from './AnswerCard';
import { SameProducts } from './SameProducts';
import { Swap } from './Swap';

interface SimilarCardProps {
  basket: BasketChains;
}

export function SimilarCard({ basket: { lines, shelf, chosen, ranked, answers } }: SimilarCardProps) {
  const { t, money, chainName } = useWording(shelf);
  const { same, similar } = answers;
  // The answer only names a retailer, while alternativeDiff needs the full ranked entry, so the
  // two are matched here.
  const chain = ranked.find(({ retailer }) => retailer === similar?.retailer);
  // With no similar answer to show, the remark about it appears only if at least one ranked chain
  // passes isCovered. Otherwise the card leaves no trace.
  if (!similar || !chain) return ranked.some(isCovered) ? <Muted>{t.compareNoCheaperSimilar}</Muted> : null;

  const name = chainName(similar.retailer);
  // Without a chain that has everything the diff gets null in place of a retailer to compare with.
  // The saving badge is left out then too, for want of a total to measure against.
  const diff = alternativeDiff(lines, shelf.rows, chosen, same?.retailer ?? null, chain);
  const swaps = diff.lines.filter(({ kind }) => kind === 'swap');
  const kept = diff.lines.filter(({ kind }) => kind === 'same');

  // Needs a total above zero, because the percentage divides by it.
  function savingOn(total: number, cheaper: number): string {
    // From 40 to 34 euros the difference is 600 cents, and 600 × 100 / 4000 gives 15 percent.
    const cents = toCents(total - cheaper);
    return t.compareSaving(money(toEuros(cents)), Math.round((cents * 100) / toCents(total)));
  }

  return (
    <AnswerCard kicker={t.answerSimilar} answer={{ name, price: t.basketAbout(money(similar.total)) }} accent>
      {same ? (
        <View style={[shared.inline, styles.saving]}>
          <Icon name="trending-down" size={15} color={colors.onAccent} />
          <Text style={styles.savingText}>{savingOn(same.total, similar.total)}</Text>
        </View>
      ) : null}
      <Kicker style={styles.swaps}>{t.compareSwaps(swaps.length)}</Kicker>
      {swaps.map(({ substitute, ...line }) => {
        // Narrows the type: a DiffLine may come without a substitute, but Swap requires one.
        if (!substitute) return null;
        // Each suggestion has a button of its own, so that a double tap doesn't refuse the next one too.
        return <Swap key={`${line.id} ${substitute.row.id}`} line={line} substitute={substitute} shelf={shelf} />;
      })}
      <SameProducts lines={kept} total={diff.same} chain={name} shelf={shelf} />
    </AnswerCard>
  );
}

const styles = StyleSheet.create({
  saving: {
    alignSelf: 'flex-start',
    paddingHorizontal: 10,
    paddingVertical: space.xxs,
    borderRadius: radius.pill,
    backgroundColor: colors.oliveFill,
  },
  savingText: { ...sans(13, 'bold'), color: colors.onAccent },
  swaps: { marginTop: space.xs, color: colors.muted },
});
