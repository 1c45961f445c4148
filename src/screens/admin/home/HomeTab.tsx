/*
 * Switches between the summary, usage and cost views of one period. Only the chosen view is
 * mounted, so leaving it drops its local state, such as the opened rates in the cost view.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import type { PeriodRange } from '@/lib/admin/periods';
import type { WaitingItem } from '@/lib/admin/place';
import { space } from '@/ui/theme/tokens';
import { CostTab } from '../cost/CostTab';
import { Segmented } from '../kit/Segmented';
import { ActivityTab } from '../usage/ActivityTab';
import { Summary } from './Summary';

/**
 * The keys index `t.admHomeViews`. A new entry also needs its own branch in the render below, or
 * choosing it leaves the space under the switch empty.
 */
const VIEWS = ['summary', 'usage', 'cost'] as const;

interface HomeTabProps {
  period: PeriodRange;
  onOpenPerson: (id: string) => void;
  onOpen: (target: WaitingItem) => void;
}

export function HomeTab({ period, onOpenPerson, onOpen }: HomeTabProps) {
  const t = useT();
  const [view, setView] = useState<(typeof VIEWS)[number]>('summary');
  const options = VIEWS.map((key) => ({ key, label: t.admHomeViews[key] }));

  return (
    <View style={styles.tab}>
      <Segmented small options={options} value={view} onChange={setView} />
      {view === 'summary' ? <Summary period={period} onOpen={onOpen} /> : null}
      {view === 'usage' ? <ActivityTab period={period} /> : null}
      {view === 'cost' ? <CostTab period={period} onOpenPerson={onOpenPerson} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { gap: space.lg },
});
