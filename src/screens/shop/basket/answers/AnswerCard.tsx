/*
 * Frames one answer to the question of where to buy: a kicker, then a name and price, then
 * whatever details the caller nests. Without an answer the name row is left out, and the children
 * can say why.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Kicker } from '@/ui/text/Kicker';
import { Text } from '@/ui/text/Text';
import { colors, radius, serif, space, tabular } from '@/ui/theme/tokens';
import { shared } from '../basketStyles';

interface AnswerCardProps {
  /**
   * Also the accessible name of the group, so it should tell the cards apart when heard without
   * the rest.
   */
  kicker: string;
  /** Where to buy, and the total there. */
  answer: { name: string; price: string } | null;
  /**
   * Colours both the border and the price, to lift one card above the others.
   */
  accent?: boolean;
  children?: ReactNode;
}

export function AnswerCard({ kicker, answer, accent, children }: AnswerCardProps) {
  return (
    <View role="group" aria-label={kicker} style={[shared.card, styles.card, accent && styles.accent]}>
      <Kicker>{kicker}</Kicker>
      {answer ? (
        <View style={shared.row}>
          <Text numberOfLines={2} style={[serif(21), shared.fill]}>
            {answer.name}
          </Text>
          <Text style={[serif(23), tabular, accent && shared.accent]}>{answer.price}</Text>
        </View>
      ) : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: space.md, borderRadius: radius.md },
  accent: { borderColor: colors.oliveMid },
});
