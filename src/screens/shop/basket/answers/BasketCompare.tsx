/*
 * Stacks the basket's answers in a fixed order: the same products at one chain, similar products,
 * then two shops. The answers arrive computed in the basket, and only their wording is settled
 * here.
 */
import { View } from 'react-native';
import type { BasketChains } from '@/lib/prices/compare/basketChains';
import { Muted } from '@/ui/text/Muted';
import { useWording } from '../../kit/useWording';
import { shared } from '../basketStyles';
import { AnswerCard } from './AnswerCard';
import { SimilarCard } from './SimilarCard';

interface BasketCompareProps {
  basket: BasketChains;
}

export function BasketCompare({ basket }: BasketCompareProps) {
  const { t, money, chainName, pairName, pairDetail } = useWording(basket.shelf);
  // The two are treated differently when absent: without same its card stays and explains itself
  // with the number of priced lines, while without twoShops the whole card goes.
  const { same, twoShops } = basket.answers;
  return (
    <View style={shared.stack}>
      <AnswerCard kicker={t.answerSame} answer={same && { name: chainName(same.retailer), price: money(same.total) }}>
        {same ? null : <Muted>{t.answerSameNone(basket.comparison.priced)}</Muted>}
      </AnswerCard>
      <SimilarCard basket={basket} />
      {twoShops ? (
        <AnswerCard kicker={t.answerTwo} answer={{ name: pairName(twoShops), price: money(twoShops.total) }}>
          <Muted>{pairDetail(twoShops)}</Muted>
        </AnswerCard>
      ) : null}
    </View>
  );
}
