/*
 * Lays out the answer for a basket that has lines: the comparison, the products, the other chains
 * and the price history, and below them an offer to keep the basket and the source of the prices.
 * The comparison arrives ready in one object, which most parts receive whole. The main parts are
 * prepared as elements and handed to Sections, while the rest follow beneath it, each on a
 * condition of its own.
 */
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { useT, useUiLocale } from '@/i18n/useT';
import { useBasket } from '@/lib/prices/basket/useBasket';
import type { BasketChains } from '@/lib/prices/compare/basketChains';
import { priceDay } from '@/lib/prices/format';
import { chainBaskets } from '@/lib/prices/history/chainBaskets';
import { Button } from '@/ui/controls/Button';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/tokens';
import { BasketCompare } from './answers/BasketCompare';
import { BasketHistory } from './BasketHistory';
import { shared } from './basketStyles';
import { OtherChains } from './chains/OtherChains';
import { EmptyBasketButton } from './lines/EmptyBasketButton';
import { LineRow } from './lines/LineRow';
import { ShareLink } from './lines/ShareLink';
import { Section, Sections } from './Sections';

interface BasketResultsProps {
  basket: BasketChains;
  onAddMore: () => void;
  onKeep: () => void;
}

export function BasketResults({ basket, onAddMore, onKeep }: BasketResultsProps) {
  const t = useT();
  const locale = useUiLocale();
  // An active id means that the basket is already kept, and the offer to keep it goes away. As the
  // selector gives a boolean, changing from one kept basket to another doesn't cause a render
  // here.
  const saved = useBasket(({ activeId }) => activeId !== null);
  const { lines, shelf, ranked } = basket;
  // `sample` hides the line about the source at the bottom. Otherwise `version` is written out
  // there as the day of the prices.
  const { version, sample, source } = shelf.catalog;
  // Memoized so that BasketHistory gets the same array until the ranking, the lines or the shelf
  // change, and not a new one on every render.
  const baskets = useMemo(() => chainBaskets(ranked, lines, shelf.rows), [ranked, lines, shelf]);

  // Prepared in any case but used only if at least one chain is ranked. An unused element costs
  // little, as React doesn't render it.
  const where = (
    <Section title={t.basketWhere}>
      <BasketCompare basket={basket} />
    </Section>
  );
  const actions = (
    <>
      <ShareLink basket={basket} />
      <EmptyBasketButton />
    </>
  );
  // Each row gets the whole comparison along with its own line. The key is the line's id and not
  // its place, so removing a line doesn't pass its row's state on to the next one.
  const products = (
    <Section title={t.basketItems} actions={actions}>
      {lines.map((line) => (
        <LineRow key={line.id} line={line} basket={basket} />
      ))}
      <Button label={t.basketAddMore} variant="secondary" size="sm" icon="add" onPress={onAddMore} />
    </Section>
  );

  return (
    <>
      <Sections where={ranked.length > 0 ? where : null} products={products} others={<OtherChains basket={basket} />} />
      {baskets.length > 0 ? <BasketHistory baskets={baskets} shelf={shelf} /> : null}
      {saved ? null : (
        <Touchable onPress={onKeep} hitSlop={10} style={[shared.row, styles.keep]}>
          <Icon name="bookmark-outline" size={17} color={colors.olive} />
          <Text style={[shared.name, shared.accent, shared.shrink]}>{t.basketsKeep}</Text>
        </Touchable>
      )}
      {sample ? null : (
        <Text style={[shared.detail, styles.source]}>{t.basketSource(priceDay(version, locale), source)}</Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  keep: { alignSelf: 'center', maxWidth: '100%' },
  source: { textAlign: 'center' },
});
