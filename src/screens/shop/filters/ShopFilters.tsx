/*
 * Puts one filter button on a shop page, together with the dialog it opens. The product filters
 * belong to the caller and pass straight through to the dialog, while the chain choice is read
 * from a hook; filterLabels turns both into the wording and the count shown on the button. The
 * only state held here is whether the dialog is open.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useT } from '@/i18n/useT';
import { useChainChoice } from '@/lib/prices/basket/useChosenChains';
import { filterLabels } from '@/lib/prices/browse/filterLabels';
import type { Filters } from '@/lib/prices/browse/filters';
import { useRetailers } from '@/lib/prices/shelf/useRetailers';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans } from '@/ui/theme/tokens';
import { FiltersDialog } from './FiltersDialog';
import { MenuPill } from './MenuPill';

interface ShopFiltersProps {
  filters: Filters;
  onChange: (filters: Filters) => void;
  /**
   * Swaps the worded pill for a bare icon with a small count badge.
   */
  compact?: boolean;
}

/** The chains, which hold for the whole shop, and the caller's own product filters. */
export function ShopFilters({ compact, ...dialog }: ShopFiltersProps) {
  const t = useT();
  const [open, setOpen] = useState(false);
  const chosen = useChainChoice();
  const all = Object.keys(useRetailers()).length;
  // The count decides the highlight in both layouts: at 0 the icon is soft and has no badge, at 2
  // it is olive and the compact badge reads 2. The compact button has no visible words, so it
  // relies on the spoken label.
  const { summary, spoken, count } = filterLabels(t, dialog.filters, chosen, all);
  const show = () => setOpen(true);

  return (
    <>
      {compact ? (
        <Touchable aria-label={spoken} onPress={show} hitSlop={6} style={styles.button}>
          <Icon name="options-outline" size={22} color={count > 0 ? colors.olive : colors.inkSoft} />
          {count > 0 ? <Text style={styles.count}>{count}</Text> : null}
        </Touchable>
      ) : (
        <MenuPill
          icon="options-outline"
          text={summary}
          label={spoken}
          highlighted={count > 0}
          maxWidth={240}
          onPress={show}
        />
      )}
      <FiltersDialog {...dialog} visible={open} onClose={() => setOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  button: { width: 34, height: 34, alignItems: 'center', justifyContent: 'center' },
  count: {
    ...sans(11, 'bold'),
    position: 'absolute',
    top: -1,
    right: -1,
    minWidth: 16,
    borderRadius: radius.pill,
    lineHeight: 16,
    textAlign: 'center',
    color: colors.onAccent,
    backgroundColor: colors.oliveFill,
  },
});
