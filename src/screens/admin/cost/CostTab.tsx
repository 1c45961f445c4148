/*
 * Fetches the cost overview for a period and lays out its parts, from the headline figures down to
 * the models and their rates. One request feeds all the blocks, so they describe the same reply.
 * `onOpenPerson` is merely handed on to the table of people.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useCostOverview } from '@/lib/admin/cost/api';
import type { PeriodRange } from '@/lib/admin/periods';
import { space } from '@/ui/theme/tokens';
import { Columns } from '../kit/Columns';
import { ErrorNote } from '../kit/ErrorNote';
import { Loaded } from '../kit/Loaded';
import { Section } from '../kit/Section';
import { CostByDay, CostByKind, CostFigures } from './CostFigures';
import { ModelCosts, TopPeople } from './CostTables';
import { Rates } from './Rates';

interface CostTabProps {
  period: PeriodRange;
  onOpenPerson: (id: string) => void;
}

export function CostTab({ period, onOpenPerson }: CostTabProps) {
  const t = useT();
  const { data, error } = useCostOverview(period);

  // The error is tested before the data, so a failure replaces the whole view even if `data` is
  // present.
  if (error) return <ErrorNote error={error} />;
  // The child is a function so that the reply isn't taken apart until `Loaded` calls it.
  return (
    <Loaded reply={data} height={320}>
      {({ totals, days, kinds, top, models, prices }) => (
        <View style={styles.view}>
          <CostFigures totals={totals} />
          <CostByDay days={days} />
          <Columns>
            <Section title={t.admByKind}>
              <CostByKind kinds={kinds} />
            </Section>
            <Section title={t.admTopPeople}>
              <TopPeople people={top} onOpenPerson={onOpenPerson} />
            </Section>
          </Columns>
          <Section title={t.admByModel}>
            <ModelCosts models={models} />
            <Rates prices={prices} />
          </Section>
        </View>
      )}
    </Loaded>
  );
}

const styles = StyleSheet.create({
  view: { gap: space.lg },
});
