/*
 * Arranges the found products into groups: the rows at the chosen chains, split into leading and
 * other matches, and the rows sold elsewhere. The full row list is first cut to the number drawn
 * so far, then split. The group from elsewhere goes above the rest, or below it behind a link that
 * the shared search state remembers as opened.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { filterListHeading } from '@/lib/prices/browse/filterLabels';
import { elsewherePlace } from '@/lib/prices/browse/results';
import { Touchable } from '@/ui/controls/Touchable';
import { useGrowingList } from '@/ui/rows/useGrowingList';
import { CapsText } from '@/ui/text/CapsText';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { colors, sans, space, type, weights } from '@/ui/theme/tokens';
import { BadgeLegend } from '../BadgeLegend';
import { ProductGrid, type ProductList } from './ProductGrid';

interface ResultsProps {
  list: ProductList;
  /** Stands between the list's heading and its rows. */
  children?: ReactNode;
}

export function Results({ list, children }: ResultsProps) {
  const t = useT();
  const { results, request, listKey, searching, elsewhereOpen, openElsewhere } = list.found;
  const { kind, total, first, hidden, elsewhere, near } = results;
  // Limits how many rows are mounted at once. The key ties that number to one list, and growth is
  // paused while a search is running.
  const drawn = useGrowingList({
    key: listKey,
    total: results.rows.length,
    screenful: list.layout.screenful,
    paused: searching,
  });
  const rows = results.rows.slice(0, drawn);
  // Held back during a search, so that the group from elsewhere doesn't show for results about to
  // be replaced.
  const place = searching ? null : elsewherePlace(results);
  // With first at 3 and 20 rows drawn, 3 rows lead, then comes the heading and 17 follow. With
  // first at 0 all drawn rows lead, and the second grid and its heading disappear. If first is 30
  // and only 20 are drawn, the heading waits until the list has grown past 30.
  const leading = first > 0 ? first : rows.length;

  return (
    <>
      {kind === 'filtered' ? (
        <Heading text={filterListHeading(t, request.filters, total)}>
          <BadgeLegend />
        </Heading>
      ) : null}
      {children}

      {place === 'above' ? (
        <>
          <Text style={sans(15, 'semibold')}>{t.shopOnlyElsewhere}</Text>
          <ProductGrid list={list} rows={elsewhere} elsewhere />
          {near ? <Heading text={t.shopSimilarHere} /> : null}
        </>
      ) : null}

      <ProductGrid list={list} rows={rows.slice(0, leading)} />
      {leading < rows.length ? <Heading text={t.shopOtherMatches} /> : null}
      <ProductGrid list={list} rows={rows.slice(leading)} />

      {place === 'below' && !elsewhereOpen ? (
        <Touchable onPress={openElsewhere} style={styles.more}>
          <Muted style={styles.moreText}>
            {t.shopNotAtChains(hidden)} <Text style={styles.link}>{t.shopShowElsewhere(hidden)}</Text>
          </Muted>
        </Touchable>
      ) : null}
      {place === 'below' && elsewhereOpen ? (
        <>
          <Heading text={t.shopElsewhere} />
          <ProductGrid list={list} rows={elsewhere} elsewhere />
        </>
      ) : null}
    </>
  );
}

interface HeadingProps {
  text: string;
  children?: ReactNode;
}

/**
 * The text may shrink, so a long heading wraps instead of pushing the badge legend out of the row.
 */
function Heading({ text, children }: HeadingProps) {
  return (
    <View style={styles.heading}>
      <CapsText role="heading" aria-level={2} style={styles.headingText}>
        {text}
      </CapsText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: space.xxs, marginTop: space.xs },
  headingText: { ...type.kicker, flexShrink: 1, letterSpacing: 1 },
  more: { paddingVertical: space.xs },
  moreText: { textAlign: 'center' },
  link: { fontWeight: weights.bold, color: colors.olive },
});
