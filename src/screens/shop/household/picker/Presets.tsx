/*
 * Shows the household presets as a radio group, either stacked in a side column or in a strip that
 * scrolls sideways. A press applies the preset's fields to the shared household, and the parent
 * passes back which preset now matches. In the strip, the buttons report their positions as they
 * are laid out, and an effect uses them to bring the matching one into view.
 */
import { useEffect, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { useT, useUiLocale } from '@/i18n/useT';
import { HOUSEHOLD_PRESETS, type HouseholdPreset, presetFields } from '@/lib/household/presets';
import { useHousehold } from '@/lib/household/useHousehold';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { SideScroll } from '@/ui/scroll/SideScroll';
import { Text } from '@/ui/text/Text';
import { colors, radius, raised, sans, space } from '@/ui/theme/tokens';
import { SHOP_PADDING } from '../../kit/measures';

interface PresetsProps {
  /**
   * Null when the household fits no preset; then no button is checked and the strip stays where it
   * is.
   */
  matching: HouseholdPreset | null;
  side: boolean;
}

export function Presets({ matching, side }: PresetsProps) {
  const t = useT();
  const locale = useUiLocale();
  const { change } = useHousehold();
  // Held in state rather than in a ref, so that attaching the scroll view causes a render and lets
  // the effect run with it.
  const [scroller, setScroller] = useState<ScrollView | null>(null);
  // Left edges by preset id. Layout events can arrive close together, so each one merges into the
  // latest state instead of a captured copy that would drop the others.
  const [lefts, setLefts] = useState<Record<string, number>>({});

  const matchingLeft = matching ? lefts[matching.id] : undefined;
  // Waits for both the scroll view and the matching button's position, whichever comes last.
  // Stopping short by the padding keeps the button off the screen edge: with a padding of 16, a
  // left edge of 200 scrolls to 184, and one of 16 to 0. Depending on the number alone means other
  // buttons' layouts do not scroll the strip.
  useEffect(() => {
    if (matchingLeft !== undefined)
      scroller?.scrollTo({ x: Math.max(0, matchingLeft - SHOP_PADDING), animated: false });
  }, [scroller, matchingLeft]);

  const buttons = HOUSEHOLD_PRESETS.map((preset) => {
    const { adults, children, babies } = preset.household;
    // Compares by reference, so matching has to be an entry of HOUSEHOLD_PRESETS itself and not an
    // equal copy.
    const selected = preset === matching;
    return (
      <Touchable
        key={preset.id}
        role="radio"
        aria-checked={selected}
        onPress={() => change(presetFields(preset.household))}
        onLayout={({ nativeEvent: { layout } }) => setLefts((known) => ({ ...known, [preset.id]: layout.x }))}
        style={[styles.preset, selected && styles.selected]}
      >
        <View style={styles.words}>
          <Text numberOfLines={1} style={[styles.name, selected && styles.onSelected]}>
            {preset[locale]}
          </Text>
          <Text numberOfLines={1} style={[styles.people, selected && styles.onSelected]}>
            {t.householdPeople(adults, children, babies)}
          </Text>
        </View>
        {side && selected ? <Icon name="checkmark" size={20} color={colors.onAccent} /> : null}
      </Touchable>
    );
  });

  return (
    <View role="radiogroup" aria-label={t.householdWho} style={styles.list}>
      {side ? (
        buttons
      ) : (
        <SideScroll scrollRef={setScroller} style={styles.strip} contentContainerStyle={styles.stripContent}>
          {buttons}
        </SideScroll>
      )}
    </View>
  );
}

/**
 * The strip's negative margin cancels the page padding so that buttons can scroll to the edges,
 * and the content's own padding lines the first one up with the page again.
 */
const styles = StyleSheet.create({
  list: { gap: space.xs },
  strip: { marginHorizontal: -SHOP_PADDING },
  stripContent: { gap: space.xs, paddingHorizontal: SHOP_PADDING },
  preset: {
    ...raised,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 14,
    paddingVertical: space.xs,
    borderRadius: radius.sm,
  },
  selected: { backgroundColor: colors.oliveFill, borderColor: colors.oliveFill },
  words: { flexGrow: 1, flexShrink: 1 },
  name: sans(15, 'semibold'),
  people: { ...sans(13), color: colors.muted },
  onSelected: { color: colors.onAccent },
});
