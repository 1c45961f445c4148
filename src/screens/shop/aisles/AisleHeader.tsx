/*
 * Offers a side-scrolling row of chips that narrow an aisle to chosen shelves. The choice itself
 * belongs to the parent: a press works out a new list and hands it to `onShelves`, and the chips
 * are drawn from the list that comes back. The order of that list matters, as its last entry is
 * the chip to scroll into view.
 */
import { type LayoutChangeEvent, StyleSheet } from 'react-native';
import { useT, useUiLocale } from '@/i18n/useT';
import type { SectionIndex } from '@/lib/prices/aisles/sectionIndex';
import { shelfChips } from '@/lib/prices/aisles/shelfChips';
import type { SectionId } from '@/lib/prices/aisles/tables/sections';
import { Touchable } from '@/ui/controls/Touchable';
import { useWideLayout } from '@/ui/page/useWideLayout';
import { SideScroll } from '@/ui/scroll/SideScroll';
import { Text } from '@/ui/text/Text';
import { colors, radius, raised, sans, space } from '@/ui/theme/tokens';
import { SHOP_PADDING } from '../kit/measures';
import { useChipInView } from './useChipInView';

interface AisleHeaderProps {
  section: SectionId;
  index: SectionIndex;
  /**
   * The chosen kinds, with the latest at the end. An empty list stands for the whole aisle and
   * lights up the first chip.
   */
  shelves: readonly string[];
  onShelves: (shelves: string[]) => void;
}

/** The chips that narrow an aisle down to some of its shelves. */
export function AisleHeader({ section, index, shelves, onShelves }: AisleHeaderProps) {
  const t = useT();
  const wide = useWideLayout();
  const chips = shelfChips(index, section, t, useUiLocale());
  // With nothing chosen `at(-1)` is undefined, and the strip stays where it is.
  const { strip, measureChip } = useChipInView(shelves.at(-1));
  // A lone shelf offers no choice. The check has to stand after the hooks, which must run in the
  // same order on every render.
  if (chips.length < 2) return null;

  function toggle(kind: string) {
    // With a and b chosen, pressing a gives [b], and pressing c gives [a, b, c]. Either way a new
    // array is made and the prop is left as it is.
    onShelves(shelves.includes(kind) ? shelves.filter((chosen) => chosen !== kind) : [...shelves, kind]);
  }

  return (
    <SideScroll {...strip} wheel arrows={wide} style={styles.strip} contentContainerStyle={styles.chips}>
      <ShelfChip
        label={`${t.browseAll} ${index.foods.get(section)?.length ?? 0}`}
        on={shelves.length === 0}
        onPress={() => onShelves([])}
      />
      {chips.map(({ kind, label }) => (
        <ShelfChip
          key={kind}
          label={label}
          on={shelves.includes(kind)}
          onPress={() => toggle(kind)}
          onLayout={(event) => measureChip(kind, event)}
        />
      ))}
    </SideScroll>
  );
}

interface ShelfChipProps {
  label: string;
  on: boolean;
  onPress: () => void;
  /**
   * Left out for the chip that clears the choice, since it is never the one to be scrolled to.
   */
  onLayout?: (event: LayoutChangeEvent) => void;
}

function ShelfChip({ label, on, ...events }: ShelfChipProps) {
  return (
    <Touchable {...events} selected={on} style={[styles.chip, on && styles.chipOn]}>
      <Text numberOfLines={1} style={[styles.label, on && styles.labelOn]}>
        {label}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  strip: { marginHorizontal: -SHOP_PADDING },
  chips: { gap: space.xs, paddingHorizontal: SHOP_PADDING },
  chip: { ...raised, minHeight: 36, justifyContent: 'center', paddingHorizontal: 14, borderRadius: radius.pill },
  chipOn: { borderColor: colors.oliveFill, backgroundColor: colors.oliveFill },
  label: { ...sans(14, 'semibold'), color: colors.inkSoft },
  labelOn: { color: colors.onAccent },
});
