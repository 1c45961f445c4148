/*
 * Joins the filters, the quality panel, the table of readings and the dialog for a single one. The
 * filters and both replies, list and summary, come from one hook, and the choices here feed back
 * into it. This component itself remembers just whether the panel is open and which reading is
 * opened.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useFormat } from '@/lib/admin/formats';
import type { PeriodRange } from '@/lib/admin/periods';
import type { PersonFilter } from '@/lib/admin/readings/filters';
import type { AiReading, ReadingOutcome } from '@/lib/admin/readings/wire';
import { available } from '@/lib/admin/unavailable';
import { Chip } from '@/ui/controls/Chip';
import { Muted } from '@/ui/text/Muted';
import { space } from '@/ui/theme/tokens';
import { Disclosure } from '../kit/Disclosure';
import { ErrorNote } from '../kit/ErrorNote';
import { Loaded } from '../kit/Loaded';
import { Pager } from '../kit/table/Pager';
import { AiQuality } from './AiQuality';
import { KindChoice, OutcomeChoice } from './ReadingChoices';
import { ReadingDialog } from './ReadingDialog';
import { ReadingsTable } from './ReadingsTable';
import { useReadings } from './useReadings';

interface AnalysesTabProps {
  period: PeriodRange;
  startWith?: ReadingOutcome;
}

export function AnalysesTab({ period, startWith = 'all' }: AnalysesTabProps) {
  const t = useT();
  const { count } = useFormat();
  const { filters, reply, error, summary, filterBy, showEveryone, turnTo } = useReadings(period, startWith);
  const [panelOpen, setPanelOpen] = useState(false);
  const [opened, setOpened] = useState<AiReading | null>(null);
  // Without a summary, or with one of zero readings, both the toggle and the panel are left out.
  // The open state is kept meanwhile, so an open panel comes back once there are readings again.
  const hasPanel = summary !== undefined && summary.outcomes.readings > 0;

  // Called from the panel, which closes so that the failed readings move up into view.
  function showFailed() {
    filterBy({ outcome: 'failed' });
    setPanelOpen(false);
  }

  // Called from the dialog, which closes to show the list narrowed to that person.
  function showOnly(person: PersonFilter) {
    filterBy({ person });
    setOpened(null);
  }

  // The kind counts come from the list's reply, while the outcome counts come from the summary, so
  // the two can arrive at different times. The person chip appears just while that filter is set,
  // and pressing it lifts the filter. Since hasPanel is a constant built from the summary check,
  // TypeScript knows the summary is defined where the panel receives it.
  return (
    <View style={styles.tab}>
      <OutcomeChoice summary={summary} value={filters.outcome} onChange={(outcome) => filterBy({ outcome })} />
      <View style={styles.filters}>
        {hasPanel ? (
          <Disclosure label={t.admQualityTech} open={panelOpen} onToggle={() => setPanelOpen(!panelOpen)} />
        ) : null}
        <KindChoice counts={available(reply)?.kinds} value={filters.kind} onChange={(kind) => filterBy({ kind })} />
        {filters.person ? (
          <Chip selected label={`${t.admOnlyPerson(filters.person.name)} · ${t.admEveryone}`} onPress={showEveryone} />
        ) : null}
      </View>
      {summary?.limited ? <Muted>{t.admSumLimited(count(summary.total))}</Muted> : null}
      {hasPanel && panelOpen ? <AiQuality data={summary} onFailed={showFailed} /> : null}

      <ErrorNote error={error} />
      <Loaded reply={reply} height={320}>
        {({ analyses, page, pageSize, total }) => (
          <>
            <ReadingsTable readings={analyses} onOpen={setOpened} />
            <Pager page={page} pageSize={pageSize} total={total} onPage={turnTo} />
          </>
        )}
      </Loaded>
      <ReadingDialog reading={opened} onClose={() => setOpened(null)} onOnlyPerson={showOnly} />
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { gap: space.md },
  filters: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.sm,
  },
});
