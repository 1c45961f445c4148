/*
 * Shows the top of a person's report: the name with its pills and the creation day on the left,
 * the money spent and the number of calls on the right. Both totals are summed here from the
 * report's days, so they cover the days the report holds and nothing else.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useDates, useFormat } from '@/lib/admin/formats';
import type { PersonReport } from '@/lib/admin/people/wire';
import { sumBy } from '@/lib/values/lists';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { serif, space, tabular } from '@/ui/theme/tokens';
import { PersonPills } from '../PersonPills';

interface PersonHeadProps {
  report: PersonReport;
}

export function PersonHead({ report: { person, days } }: PersonHeadProps) {
  const t = useT();
  const dates = useDates();
  const { count, usd } = useFormat();
  // The sum is taken over raw numbers and formatted afterwards: days costing 0.20 and 0.05 give
  // 0.25. A report without days gives 0.
  const cost = sumBy(days, (day) => day.cost);
  const calls = sumBy(days, (day) => day.calls);

  return (
    <View style={styles.head}>
      <View style={styles.who}>
        <View style={styles.nameLine}>
          <Text role="heading" aria-level={2} style={styles.name}>
            {person.name}
          </Text>
          <PersonPills person={person} />
        </View>
        <Muted>{t.admCreated(dates.day(person.createdAt))}</Muted>
      </View>
      <View style={styles.spent}>
        <Text style={styles.cost}>{usd(cost)}</Text>
        <Muted>{t.admCallsMade(count(calls))}</Muted>
      </View>
    </View>
  );
}

/**
 * The left column may get narrower than its content, so a long name wraps instead of pushing the
 * cost aside.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', gap: space.md },
  who: { flex: 1, minWidth: 0 },
  nameLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: space.xs, rowGap: space.xxs },
  name: { ...serif(26), flexShrink: 1 },
  spent: { alignItems: 'flex-end' },
  cost: { ...serif(26), ...tabular },
});
