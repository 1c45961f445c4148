/*
 * Shows one basket line: a summary that opens the product, a stepper for the quantity, and below
 * them any limits on substitutes. The price comes from the basket's computed answers, while the
 * limits are read from the line itself. Undoing a limit goes through the basket store, and the
 * result comes back as a changed line prop.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { offersAt } from '@/lib/prices/basket/chains';
import { useBasket } from '@/lib/prices/basket/useBasket';
import type { BasketChains } from '@/lib/prices/compare/basketChains';
import { priceAt } from '@/lib/prices/compare/compareBasket';
import { dotted } from '@/lib/values/text/dotted';
import type { BasketLine } from '@/state/stored/savedBasket';
import { TextButton } from '@/ui/controls/TextButton';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, rule, space } from '@/ui/theme/tokens';
import { openProduct } from '../../kit/openProduct';
import { QtyStepper } from '../../kit/QtyStepper';
import { useWording } from '../../kit/useWording';
import { ROW_GAP, shared } from '../basketStyles';
import { LineSummary } from './LineSummary';

/**
 * Shared with BasketLoading, so that the placeholders take up the same room as the photos.
 */
export const LINE_PHOTO = 48;

interface LineRowProps {
  line: BasketLine;
  basket: BasketChains;
}

export function LineRow({ line, basket: { shelf, chosen, comparison, answers } }: LineRowProps) {
  const { money, chainName } = useWording(shelf);
  // Undefined if the shelf doesn't list the product. The link is then disabled and the substitute
  // rule hidden, but the stepper stays, so the line's quantity can still be changed.
  const row = shelf.rows.get(line.id);

  /** At the chain that has everything or, without one, wherever it is cheapest. */
  function priceText(): string | null {
    // One chain for all lines if same exists, otherwise the split's pick for this line. It is
    // undefined if there is no split or it has no pick for the line.
    const chainId = answers.same?.retailer ?? comparison.split?.picks.get(line.id);
    // Only offers of the chosen chains count, so even a known chain can yield no price.
    const price = row && chainId ? priceAt(offersAt(row.p, chosen), chainId) : undefined;
    // Null makes LineSummary say that the product isn't sold at the chosen chains.
    if (!chainId || price === undefined) return null;
    // The chain is named only when it can vary from line to line. With same it would repeat one
    // name on every row.
    return dotted(money(price), answers.same ? null : chainName(chainId));
  }

  return (
    <View style={styles.line}>
      <View style={shared.row}>
        <Touchable
          role="link"
          disabled={!row}
          onPress={() => openProduct(shelf, line.id)}
          style={[shared.row, shared.fill]}
        >
          <LineSummary shelf={shelf} id={line.id} price={priceText()} photo={LINE_PHOTO} />
        </Touchable>
        <QtyStepper id={line.id} compact />
      </View>
      {row ? <SubstituteRule line={line} /> : null}
    </View>
  );
}

/** What the user has ruled out for the line, and the way to take it back. */
function SubstituteRule({ line: { id, exact, refused } }: Pick<LineRowProps, 'line'>) {
  const t = useT();
  // Only the actions are taken from the store, so reading it without subscribing is enough. What
  // is shown comes from the line prop.
  const { setExact, unrefuse } = useBasket.getState();
  // Tested before the refusals: if a line has both, only this checkbox shows. It appears only when
  // ticked, so pressing it can do nothing but untick.
  if (exact) {
    return (
      <Touchable
        role="checkbox"
        aria-checked
        accessibilityHint={t.basketExactHint}
        onPress={() => setExact(id, false)}
        hitSlop={8}
        style={[shared.inline, styles.rule]}
      >
        <Icon name="checkbox" size={16} color={colors.olive} />
        <Text style={[shared.detail, shared.accent]}>{t.basketExact}</Text>
      </Touchable>
    );
  }
  // Expects the field to be absent when nothing was refused, since an empty array would pass and
  // show a count of zero.
  if (!refused) return null;
  return (
    <View style={[shared.inline, styles.rule]}>
      <Text style={shared.detail}>{t.basketRefused(refused.length)}</Text>
      <TextButton
        label={t.basketRefusedUndo}
        accessibilityHint={t.basketRefusedUndoHint}
        size={13}
        onPress={() => unrefuse(id)}
      />
    </View>
  );
}

/**
 * The rule is indented by 48 + 10 = 58, past the photo and the row's gap, to sit under the
 * product's name.
 */
const styles = StyleSheet.create({
  line: { ...rule, gap: space.xxs, paddingBottom: space.sm },
  rule: { alignSelf: 'flex-start', flexWrap: 'wrap', columnGap: space.xs, marginLeft: LINE_PHOTO + ROW_GAP },
});
