/*
 * Builds two cost tables, one row per person and one per model, from shared column makers. Each
 * maker is typed by the field it reads, which lets one column fit different row types. `render`
 * gives what is shown and `sortValue` the raw value, so the order doesn't depend on formatting.
 */
import { StyleSheet } from 'react-native';
import { useT } from '@/i18n/useT';
import type { ModelSpending, PersonSpending, Spending } from '@/lib/admin/cost/wire';
import { type NumberFormats, useFormat } from '@/lib/admin/formats';
import type { TableColumn, TableSort } from '@/lib/admin/table';
import { weights } from '@/ui/theme/tokens';
import { CellContent } from '../kit/table/Cell';
import { DataTable } from '../kit/table/DataTable';

/**
 * The key has to match the one in `costColumn`, which both tables include.
 */
const DEAREST_FIRST: TableSort = { key: 'cost', dir: 'desc' };
/**
 * The order here is the order of the columns. Each entry must be a numeric field of
 * `ModelSpending` and also a key of `admCol`.
 */
const MODEL_COUNTS = ['calls', 'input', 'audio', 'output'] as const;

function nameColumn<Key extends string>(key: Key, label: string): TableColumn<Record<Key, string>> {
  return { key, label, flex: 2, render: (row) => row[key], sortValue: (row) => row[key], first: 'asc' };
}

/**
 * Sorts on the number and not on the formatted text, where "10" would come before "9".
 */
function countColumn<Key extends string>(
  key: Key,
  label: string,
  { count }: NumberFormats,
): TableColumn<Record<Key, number>> {
  return { key, label, align: 'right', render: (row) => count(row[key]), sortValue: (row) => row[key] };
}

function costColumn(label: string, { usd }: NumberFormats): TableColumn<Spending> {
  return {
    key: 'cost',
    label,
    align: 'right',
    render: ({ cost }) => <CellContent style={styles.cost}>{usd(cost)}</CellContent>,
    sortValue: ({ cost }) => cost,
  };
}

interface TopPeopleProps {
  people: PersonSpending[];
  onOpenPerson: (id: string) => void;
}

export function TopPeople({ people, onOpenPerson }: TopPeopleProps) {
  const { admCol } = useT();
  const format = useFormat();
  const columns: TableColumn<PersonSpending>[] = [
    nameColumn('name', admCol.name),
    countColumn('calls', admCol.calls, format),
    costColumn(admCol.cost, format),
  ];
  // Rows are keyed by id, because two people can share a name.
  return (
    <DataTable
      columns={columns}
      rows={people}
      rowKey={({ id }) => id}
      onRow={({ id }) => onOpenPerson(id)}
      defaultSort={DEAREST_FIRST}
    />
  );
}

interface ModelCostsProps {
  models: ModelSpending[];
}

export function ModelCosts({ models }: ModelCostsProps) {
  const { admCol } = useT();
  const format = useFormat();
  const columns: TableColumn<ModelSpending>[] = [
    nameColumn('model', admCol.model),
    ...MODEL_COUNTS.map((key) => countColumn(key, admCol[key], format)),
    costColumn(admCol.cost, format),
  ];
  // The model name is the row key here, so it must occur once in `models`.
  return <DataTable columns={columns} rows={models} rowKey={({ model }) => model} defaultSort={DEAREST_FIRST} />;
}

const styles = StyleSheet.create({
  cost: { fontWeight: weights.bold },
});
