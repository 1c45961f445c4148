/*
 * Shows how the readings went in two columns: the failures, grouped by error text, and a table of
 * figures for each model. Both come from the summary passed in. Pressing a failure is reported to
 * the parent, which decides what to show next.
 */
import { StyleSheet } from 'react-native';
import { useT } from '@/i18n/useT';
import { useFormat } from '@/lib/admin/formats';
import { kindName } from '@/lib/admin/readings/kinds';
import type { ModelFigures, ReadingsSummary } from '@/lib/admin/readings/wire';
import type { TableColumn, TableSort } from '@/lib/admin/table';
import { unique } from '@/lib/values/lists';
import { Touchable } from '@/ui/controls/Touchable';
import { Text } from '@/ui/text/Text';
import { colors, sans, space } from '@/ui/theme/tokens';
import { Columns } from '../kit/Columns';
import { Empty } from '../kit/Empty';
import { ShareRow } from '../kit/figures/ShareRow';
import { Section } from '../kit/Section';
import { DataTable } from '../kit/table/DataTable';
import { useSeconds } from './useSeconds';

/**
 * The key has to match one of the column keys below.
 */
const BUSIEST_FIRST: TableSort = { key: 'readings', dir: 'desc' };
/**
 * Spread first into the figure columns, so that a column can override a part of it, as the failed
 * one does with its width.
 */
const FIGURE = { align: 'right', minWidth: 70 } as const;

interface AiQualityProps {
  data: ReadingsSummary;
  onFailed: () => void;
}

export function AiQuality({ data: { failures, models }, onFailed }: AiQualityProps) {
  const t = useT();
  const { count } = useFormat();
  const columns = useModelColumns();
  // Bars are measured against the most frequent failure: 8 and 2 give shares of 1 and 0.25. The 1
  // keeps the divisor above zero.
  const most = Math.max(1, ...failures.map(({ n }) => n));

  // Kinds that share a name are listed once in a failure's label. The press passes no error along,
  // so it cannot narrow the list to that one failure.
  return (
    <Columns>
      <Section title={t.admSumFailures}>
        {failures.length === 0 ? <Empty>{t.admNoData}</Empty> : null}
        {failures.map(({ error, kinds, n }) => (
          <Touchable key={error} onPress={() => onFailed()} style={styles.failure}>
            <ShareRow
              label={unique(kinds.map((kind) => kindName(t, kind))).join(', ')}
              share={n / most}
              right={count(n)}
            />
            <Text numberOfLines={2} style={styles.error}>
              {error}
            </Text>
          </Touchable>
        ))}
      </Section>
      <Section title={t.admSumModels}>
        <DataTable columns={columns} rows={models} rowKey={({ model }) => model} defaultSort={BUSIEST_FIRST} />
      </Section>
    </Columns>
  );
}

function useModelColumns(): TableColumn<ModelFigures>[] {
  const { admCol } = useT();
  const { count, percent, usd } = useFormat();
  const seconds = useSeconds();

  return [
    {
      key: 'model',
      label: admCol.model,
      flex: 2,
      render: ({ model }) => model,
      sortValue: ({ model }) => model,
      first: 'asc',
    },
    { ...FIGURE, key: 'readings', label: admCol.readings, render: ({ n }) => count(n), sortValue: ({ n }) => n },
    {
      ...FIGURE,
      key: 'failed',
      label: admCol.failed,
      minWidth: 80,
      // The cell shows the count and its share of the readings, but sorting goes by the count: 5
      // failed of 500 rank above 3 of 4.
      render: ({ failed, n }) => `${count(failed)} · ${percent(failed, n)}`,
      sortValue: ({ failed }) => failed,
    },
    {
      ...FIGURE,
      key: 'time',
      label: admCol.time,
      priority: 2,
      // A dash stands in when there is no duration to show; sorting still uses the raw
      // milliseconds.
      render: ({ ms }) => seconds(ms) ?? '—',
      sortValue: ({ ms }) => ms,
    },
    { ...FIGURE, key: 'cost', label: admCol.cost, render: ({ cost }) => usd(cost), sortValue: ({ cost }) => cost },
  ];
}

const styles = StyleSheet.create({
  failure: { gap: space.xxs },
  error: { ...sans(13), color: colors.muted },
});
