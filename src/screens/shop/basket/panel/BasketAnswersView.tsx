/*
 * Lays out up to three ways to buy the basket as a stack of cards, from totals that were worked
 * out before they arrive here. The `same` slot is always filled: without an answer its card says
 * so, using the count of priced lines. The `similar` and `twoShops` cards are left out when their
 * answer is missing. Whichever total is lowest gets the highlighted look.
 */
import { StyleSheet, View } from 'react-native';
import type { BasketChains } from '@/lib/prices/compare/basketChains';
import { Kicker } from '@/ui/text/Kicker';
import { Text } from '@/ui/text/Text';
import { space } from '@/ui/theme/tokens';
import { useWording } from '../../kit/useWording';
import { shared } from '../basketStyles';

interface BasketAnswersViewProps {
  basket: BasketChains;
}

export function BasketAnswersView({ basket: { shelf, comparison, answers } }: BasketAnswersViewProps) {
  const { t, money, chainName, pairName, pairDetail } = useWording(shelf);
  const { same, similar, twoShops } = answers;
  // A missing answer counts as Infinity, so it cannot win. Totals of 20, 18 and none give 18,
  // which marks the second card alone. The minimum is one of the compared numbers itself, so the
  // strict comparisons below are exact, and two cards with an equal lowest total are both marked.
  const least = Math.min(...[same, similar, twoShops].map((answer) => answer?.total ?? Infinity));

  return (
    <View style={styles.list}>
      {same ? (
        <Answer name={chainName(same.retailer)} price={money(same.total)} best={same.total === least} />
      ) : (
        <Answer detail={t.answerSameNone(comparison.priced)} />
      )}
      {similar ? (
        <Answer
          kicker={t.answerSimilar}
          name={chainName(similar.retailer)}
          price={t.basketAbout(money(similar.total))}
          detail={t.answerSimilarCount(similar.substitutes)}
          best={similar.total === least}
        />
      ) : null}
      {twoShops ? (
        <Answer
          kicker={t.answerTwo}
          name={pairName(twoShops)}
          price={money(twoShops.total)}
          detail={pairDetail(twoShops)}
          best={twoShops.total === least}
        />
      ) : null}
    </View>
  );
}

interface AnswerProps {
  kicker?: string;
  name?: string;
  price?: string;
  detail?: string;
  best?: boolean;
}

/**
 * Each part appears only if its text is there. The price sits inside the name's row, so a price
 * passed without a name would not show.
 */
function Answer({ kicker, name, price, detail, best }: AnswerProps) {
  return (
    <View style={[shared.card, styles.answer, best && shared.marked]}>
      {kicker ? <Kicker>{kicker}</Kicker> : null}
      {name ? (
        <View style={shared.row}>
          <Text numberOfLines={2} style={[shared.name, shared.fill, best && shared.accent]}>
            {name}
          </Text>
          <Text style={[shared.price, best && shared.accent]}>{price}</Text>
        </View>
      ) : null}
      {detail ? <Text style={shared.detail}>{detail}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 6 },
  answer: { gap: 2, padding: space.sm },
});
