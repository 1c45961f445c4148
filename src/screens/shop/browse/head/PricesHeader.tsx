/*
 * Puts the right heading on the prices screen and holds the aisle picker that opens from it.
 * Outside an aisle the header shows the general title, the caller's way back and the day of the
 * prices. Inside one it shows the aisle's name, leads out through leaveAisle, and a press on the
 * title opens the picker.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useT, useUiLocale } from '@/i18n/useT';
import type { SectionIndex } from '@/lib/prices/aisles/sectionIndex';
import { formatDateShort } from '@/lib/time/format';
import type { LocalDate } from '@/lib/time/localDate';
import { useWideLayout } from '@/ui/page/useWideLayout';
import { Text } from '@/ui/text/Text';
import { colors, sans } from '@/ui/theme/tokens';
import { AislePicker } from '../../aisles/AislePicker';
import { ShopHeader } from '../../kit/ShopHeader';
import type { ShopSelection } from '../state/useSelection';

interface PricesHeaderProps {
  selection: ShopSelection;
  index?: SectionIndex;
  /** The prices' day, where the list bar has no room for it. */
  day?: LocalDate;
  /** `back` and `up` are ignored in an aisle, whose header always leads out of it. */
  back: boolean;
  up?: () => void;
}

export function PricesHeader({ selection, index, day, back, up }: PricesHeaderProps) {
  const t = useT();
  const locale = useUiLocale();
  const wide = useWideLayout();
  const [picking, setPicking] = useState(false);
  const { aisle, openAisle, leaveAisle } = selection;

  // Stays undefined without a day, which leaves the header's actions empty.
  const updated = day && <Text style={styles.day}>{t.shopUpdatedOn(formatDateShort(day, locale))}</Text>;
  // The title gets its press handler only once the index is there, since the picker below isn't
  // rendered without it and a press would open nothing.
  const heading = aisle
    ? { title: t.sectionLabel[aisle], up: leaveAisle, onTitle: index && (() => setPicking(true)) }
    : { title: wide ? t.shopTitle : t.tabPrices, back, up, actions: updated };

  return (
    <>
      <ShopHeader {...heading} compact={!wide} />
      {index ? (
        <AislePicker
          visible={picking}
          index={index}
          onOpen={openAisle}
          onHome={leaveAisle}
          onClose={() => setPicking(false)}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  day: { ...sans(13), color: colors.muted },
});
