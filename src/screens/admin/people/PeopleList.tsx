/*
 * Puts together the list of people with its search, status filter, sorting and paging, plus the
 * dialog to add someone and the open invites. `usePeopleFilters` holds what was chosen, and
 * `usePeople` loads the matching people for the period. The table and the pager only report
 * presses, which change the filters and so lead to a new reply.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { usePeople } from '@/lib/admin/people/queries';
import { PEOPLE_SORTS, PEOPLE_STATUSES } from '@/lib/admin/people/wire';
import type { PeriodRange } from '@/lib/admin/periods';
import type { TableSort } from '@/lib/admin/table';
import { isOneOf } from '@/lib/values/lists';
import { Button } from '@/ui/controls/Button';
import { Field } from '@/ui/controls/Field';
import { space } from '@/ui/theme/tokens';
import { ErrorNote } from '../kit/ErrorNote';
import { Loaded } from '../kit/Loaded';
import { Segmented } from '../kit/Segmented';
import { Pager } from '../kit/table/Pager';
import { AddDialog } from './AddDialog';
import { OpenInvites } from './OpenInvites';
import { PeopleTable } from './PeopleTable';
import { usePeopleFilters } from './usePeopleFilters';

interface PeopleListProps {
  period: PeriodRange;
  onOpen: (id: string) => void;
}

export function PeopleList({ period, onOpen }: PeopleListProps) {
  const t = useT();
  // The dialog stays mounted and only turns invisible, so it can finish closing and reset its
  // form.
  const [adding, setAdding] = useState(false);
  // `typed` is the text in the search field, kept apart from the `filters` that the query uses.
  // Typing goes through `search`, every other control through `change`.
  const { typed, filters, search, change } = usePeopleFilters();
  const { data, error } = usePeople(period, filters);

  // A table's sort can name any column, so a key that is not among `PEOPLE_SORTS` is dropped. A
  // known key such as 'cost' with 'desc' becomes `{ sort: 'cost', dir: 'desc' }`.
  function sortBy({ key, dir }: TableSort): void {
    if (isOneOf(PEOPLE_SORTS, key)) change({ sort: key, dir });
  }

  // What remains of the reply without `people` is the paging, which goes to `Pager` as it is.
  return (
    <View style={styles.list}>
      <View style={styles.toolbar}>
        <View style={styles.search}>
          <Field
            label={t.admSearchPeople}
            labelHidden
            value={typed}
            onChangeText={search}
            autoCapitalize="none"
            autoCorrect={false}
          />
        </View>
        <Button label={t.admAdd} size="sm" onPress={() => setAdding(true)} />
      </View>
      <AddDialog visible={adding} onClose={() => setAdding(false)} />
      <OpenInvites />

      <Segmented
        quiet
        label={t.admCol.status}
        options={PEOPLE_STATUSES.map((key) => ({ key, label: t.admStatuses[key] }))}
        value={filters.status}
        onChange={(status) => change({ status })}
      />
      <ErrorNote error={error} />
      <Loaded reply={data} height={260}>
        {({ people, ...paging }) => (
          <>
            <PeopleTable
              people={people}
              sort={{ key: filters.sort, dir: filters.dir }}
              onSort={sortBy}
              onOpen={onOpen}
            />
            <Pager {...paging} onPage={(page) => change({ page })} />
          </>
        )}
      </Loaded>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: space.md },
  toolbar: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.sm },
  search: { flex: 1, minWidth: 220 },
});
