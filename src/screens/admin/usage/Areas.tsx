/*
 * Groups screen views into areas and draws one bar per area, which unfolds to list the screens
 * behind it. The grouping is done by byArea; Areas then scales the bars against the largest area,
 * and each row keeps its own open state, so several can be open at once.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useFormat } from '@/lib/admin/formats';
import { type AreaTotal, byArea } from '@/lib/admin/usage/areas';
import { screenLabel } from '@/lib/admin/usage/labels';
import type { ScreenViews } from '@/lib/admin/usage/wire';
import { Touchable } from '@/ui/controls/Touchable';
import { FoldChevron } from '@/ui/icon/FoldChevron';
import { Text } from '@/ui/text/Text';
import { colors, sans, space } from '@/ui/theme/tokens';
import { Empty } from '../kit/Empty';
import { ShareRow } from '../kit/figures/ShareRow';
import { Section } from '../kit/Section';

interface AreasProps {
  screens: ScreenViews[];
}

export function Areas({ screens }: AreasProps) {
  const t = useT();
  const areas = byArea(screens);
  // The 1 guards two cases: with no areas Math.max would give -Infinity, and with only zero counts
  // the division would give NaN. Areas of 40 and 10 views get shares of 1 and 0.25.
  const largest = Math.max(1, ...areas.map(({ n }) => n));
  return (
    <Section title={t.admActAreas}>
      {areas.length === 0 ? <Empty>{t.admNoData}</Empty> : null}
      {areas.map((total) => (
        <AreaRow key={total.area} total={total} share={total.n / largest} />
      ))}
    </Section>
  );
}

interface AreaRowProps {
  total: AreaTotal;
  /**
   * Between 0 and 1, relative to the largest area and not to the total of all views.
   */
  share: number;
}

function AreaRow({ total: { area, n, guests, screens }, share }: AreaRowProps) {
  const t = useT();
  const { count } = useFormat();
  // Starts folded. The row is keyed by area, so it stays open when new figures arrive for the same
  // area.
  const [open, setOpen] = useState(false);
  const views = t.admActViews(count(n));

  return (
    <View style={styles.area}>
      <Touchable aria-expanded={open} onPress={() => setOpen(!open)} style={styles.row}>
        <View style={styles.share}>
          <ShareRow
            label={t.admActAreaNames[area]}
            share={share}
            right={guests ? `${views} ${t.admActWithGuests}` : views}
          />
        </View>
        <FoldChevron open={open} size={16} />
      </Touchable>
      {open ? (
        <Text style={styles.screens}>
          {screens.map((screen) => `${screenLabel(screen.path, t)} ${count(screen.n)}`).join(' · ')}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { gap: space.xxs },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  share: { flex: 1 },
  screens: { ...sans(13), color: colors.muted },
});
