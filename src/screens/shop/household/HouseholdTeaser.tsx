/*
 * Shows a household card on another shop page, in one of two forms. Before a household is chosen
 * it asks a question with one button per preset; afterwards it becomes a link that lists the
 * leading chains with their totals and bars. Both forms share the same heading and read the
 * household from the same hook, so a preset press moves the card on without a callback. It renders
 * nothing when there is neither a question to ask nor a ranked chain to show.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useT, useUiLocale } from '@/i18n/useT';
import { HOUSEHOLD_PRESETS, householdName } from '@/lib/household/presets';
import { useHousehold } from '@/lib/household/useHousehold';
import type { Shelf } from '@/lib/prices/shelf/shelf';
import { Button } from '@/ui/controls/Button';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { Kicker } from '@/ui/text/Kicker';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { colors, radius, raised, sans, serif, space, tabular, weights } from '@/ui/theme/tokens';
import { shopRoutes } from '../kit/shopRoutes';
import { useWording } from '../kit/useWording';
import { ShareBar } from './ShareBar';
import { useShownSimulation } from './useShownSimulation';

/**
 * Limits the rows, not the comparison: each bar is still measured against the full ranking, so the
 * dearest chain sets the scale even when it is not listed.
 */
const CHAINS_SHOWN = 3;

interface HouseholdTeaserProps {
  /**
   * May be undefined, in which case the question is held back too.
   */
  shelf: Shelf | undefined;
  inApp: boolean;
}

/** Asks which household is like the user's, and from then on shows where its basket costs least. */
export function HouseholdTeaser({ shelf, inApp }: HouseholdTeaserProps) {
  const { t, locale, money, chainName } = useWording(shelf);
  const { household, chosen } = useHousehold();
  // Withholding the shelf until a household is chosen keeps the simulation from working on a
  // basket the user has not picked.
  const { sim } = useShownSimulation(chosen ? shelf : undefined);
  // Stands below the hooks because React needs the same hooks to run in the same order on each
  // render.
  if (shelf && !chosen) return <Question />;
  // The first ranked chain is presented as the cheapest. Rows are compared with it by reference,
  // which works because they come from the same array.
  const best = sim?.ranked[0];
  if (!sim || !best) return null;

  // Partial chains are not listed but do count towards the second figure in the footer: 4 ranked
  // and 2 partial chains give 4 and 6.
  const { ranked, partial } = sim;
  // Used in the visible line and in the link's spoken label, which sums up the card as household,
  // chain and total.
  const name = householdName(household, t, locale);
  return (
    <Touchable
      role="link"
      aria-label={`${t.householdTitle}, ${name}. ${t.householdCheapest(chainName(best.retailer), money(best.estimated))}`}
      onPress={() => router.push(shopRoutes(inApp).household)}
      style={styles.card}
    >
      <Head />
      <Muted numberOfLines={1}>{`${name} · ${t.householdPeriod(household.days)}`}</Muted>
      {ranked.slice(0, CHAINS_SHOWN).map((chain) => (
        <View key={chain.retailer} style={styles.chain}>
          <View style={styles.line}>
            <Text numberOfLines={1} style={[styles.name, chain === best && styles.best]}>
              {chainName(chain.retailer)}
            </Text>
            <Text style={[styles.total, chain === best && styles.best]}>{money(chain.estimated)}</Text>
          </View>
          <ShareBar chain={chain} ranked={ranked} />
        </View>
      ))}
      <View style={styles.line}>
        <Text style={styles.more}>{t.householdTeaserMore(ranked.length, ranked.length + partial.length)}</Text>
        <Icon name="chevron-forward" size={16} color={colors.olive} />
      </View>
    </Touchable>
  );
}

function Head() {
  const t = useT();
  return (
    <View style={styles.line}>
      <Icon name="basket-outline" size={16} color={colors.oliveMid} />
      <Kicker>{t.householdTitle}</Kicker>
    </View>
  );
}

/**
 * Offers the presets by their names in the user's language.
 */
function Question() {
  const t = useT();
  const locale = useUiLocale();
  // Stores the preset's household whole, whereas the picker's preset buttons apply just the fields
  // returned by presetFields.
  const { setHousehold } = useHousehold();
  return (
    <View style={styles.card}>
      <Head />
      <Text style={styles.question}>{t.householdAsk}</Text>
      <Muted>{t.householdAskHint}</Muted>
      <View style={styles.presets}>
        {HOUSEHOLD_PRESETS.map((preset) => (
          <Button
            key={preset.id}
            label={preset[locale]}
            variant="secondary"
            size="sm"
            onPress={() => setHousehold(preset.household)}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...raised, alignSelf: 'stretch', gap: space.xs, padding: space.md, borderRadius: radius.md },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  question: { ...serif(19), lineHeight: 25 },
  presets: { flexDirection: 'row', flexWrap: 'wrap', gap: space.xs },
  chain: { gap: space.xxs },
  name: { ...sans(15), flex: 1 },
  total: { ...sans(15), ...tabular },
  best: { fontWeight: weights.bold, color: colors.olive },
  more: { ...sans(14, 'semibold'), flexShrink: 1, color: colors.olive },
});
