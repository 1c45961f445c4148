/*
 * Prints what a household would buy at one chain, section by section, with a subtotal for each.
 * breakdownOf groups the chain, the needs and the simulation into sections; Breakdown draws a head
 * and pressable lines for them, and NeedLine draws a line in one of two forms, with a picked
 * product or with an estimate. A press goes back up through onWhy with the line's need, and no
 * state is kept here.
 */
import { StyleSheet, View } from 'react-native';
import { type BreakdownLine, breakdownOf } from '@/lib/household/breakdown';
import { amountLabel, type HouseholdNeed, needName } from '@/lib/household/need';
import type { BasketSimulation, SimulatedChain } from '@/lib/household/simulateBasket';
import { rowName } from '@/lib/prices/shelf/names';
import type { Shelf } from '@/lib/prices/shelf/shelf';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { Kicker } from '@/ui/text/Kicker';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, space, tabular } from '@/ui/theme/tokens';
import { useWording } from '../../kit/useWording';
import { ShelfPhoto } from '../../rows/ShelfPhoto';
import { OfferMark } from '../OfferMark';
import { PickLine } from '../PickLine';

/**
 * Shared by the photo and the blank that takes its place, so that titles start at the same spot in
 * both kinds of line.
 */
const PHOTO = 40;
const NO_BREAK_SPACE = '\u00A0';

interface BreakdownProps {
  shelf: Shelf;
  chain: SimulatedChain;
  needs: readonly HouseholdNeed[];
  sim: BasketSimulation;
  onWhy: (need: HouseholdNeed) => void;
}

export function Breakdown({ shelf, chain, needs, sim, onWhy }: BreakdownProps) {
  const { t, money } = useWording(shelf);
  // The result is a bare array without a view around it, so the sections need their keys and the
  // parent decides the space between them.
  return breakdownOf(chain, needs, sim).map(({ section, lines, subtotal }) => (
    <View key={section} style={styles.section}>
      <View style={styles.head}>
        <Kicker>{t.householdSection[section]}</Kicker>
        <Text style={styles.subtotal}>{money(subtotal)}</Text>
      </View>
      {lines.map((line) => (
        <Touchable key={line.need.id} accessibilityHint={t.householdWhyHint} onPress={() => onWhy(line.need)}>
          <NeedLine line={line} shelf={shelf} />
        </Touchable>
      ))}
    </View>
  ));
}

interface NeedLineProps {
  line: BreakdownLine;
  shelf: Shelf;
}

function NeedLine({ line: { need, pick, cost }, shelf }: NeedLineProps) {
  const { t, locale, money, unitPrice } = useWording(shelf);
  // The label's first space becomes a no-break space, so that the text on both sides of it stays
  // on one line. The two spaces in front are outside the replacement and can still break.
  const title = (
    <>
      {needName(need, locale)}
      <Text style={styles.amount}>{`  ${amountLabel(t, need.amount, need.unit).replace(' ', NO_BREAK_SPACE)}`}</Text>
    </>
  );

  if (!pick) {
    const blank = (
      <View style={styles.blank}>
        <Icon name="help" size={18} color={colors.muted} />
      </View>
    );
    // Compared with null rather than tested for truth, so that a cost of 0 still prints as an
    // amount and a dash stands for null alone.
    const estimate = cost === null ? '—' : t.basketAbout(money(cost));
    return (
      <PickLine
        picture={blank}
        title={title}
        detail={t.householdEstimated}
        detailLines={2}
        cost={estimate}
        tone="quiet"
      />
    );
  }
  return (
    <PickLine
      picture={<ShelfPhoto shelf={shelf} id={pick.row.id} size={PHOTO} />}
      title={title}
      detail={rowName(pick.row, locale)}
      cost={money(pick.cost)}
      unitPrice={
        <>
          {pick.offer ? <OfferMark /> : null} {unitPrice(pick.perUnit, need.unit)}
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  section: { gap: space.xxs, padding: space.sm },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  subtotal: { ...sans(13, 'bold'), ...tabular, color: colors.oliveMid },
  amount: { ...sans(14), color: colors.muted },
  blank: {
    width: PHOTO,
    height: PHOTO,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.sm,
    backgroundColor: colors.paperSunken,
  },
});
