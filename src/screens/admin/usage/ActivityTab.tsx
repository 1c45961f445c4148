/*
 * Loads the usage activity of a period and lays it out as a funnel, daily bars, rankings, areas
 * and a table of recent events. ActivityTab deals with the error and the loading state, and Report
 * receives a complete reply. Report's main work is to turn differently shaped tallies into the one
 * row shape that Ranking draws.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useFormat } from '@/lib/admin/formats';
import type { PeriodRange } from '@/lib/admin/periods';
import { useActivity } from '@/lib/admin/usage/activity';
import { eventLabel, platformLabel } from '@/lib/admin/usage/labels';
import type { ActivityReport, SearchTally, Tally } from '@/lib/admin/usage/wire';
import { space } from '@/ui/theme/tokens';
import { Columns } from '../kit/Columns';
import { ErrorNote } from '../kit/ErrorNote';
import { DayBars } from '../kit/figures/DayBars';
import { Loaded } from '../kit/Loaded';
import { Section } from '../kit/Section';
import { Areas } from './Areas';
import { Funnel } from './Funnel';
import { Latest } from './Latest';
import { Ranking } from './Ranking';

interface ActivityTabProps {
  period: PeriodRange;
}

export function ActivityTab({ period }: ActivityTabProps) {
  const { data, error } = useActivity(period);
  // An error takes precedence over data, so a report that is still held gives way to the note.
  if (error) return <ErrorNote error={error} />;
  return (
    <Loaded reply={data} height={320}>
      {(report) => <Report report={report} />}
    </Loaded>
  );
}

interface ReportProps {
  report: ActivityReport;
}

function Report({ report }: ReportProps) {
  const t = useT();
  const { count } = useFormat();
  const { days } = report;

  // Supplies the half of a ranking row that actions and searches share: n sets the bar length,
  // while right is the text with both the times and the people.
  const tallied = ({ n, people }: Tally) => ({ n, right: t.admTimesPeople(count(n), count(people)) });
  // Used for searches and misses alike. The query serves as the row's key, so it has to be unique
  // within each list.
  const searched = (search: SearchTally) => ({
    key: search.query,
    label: t.admQuoted(search.query),
    ...tallied(search),
  });
  // The name is split off so that what remains is just the tally.
  const actions = report.actions.map(({ name, ...tally }) => ({
    key: name,
    label: eventLabel(name, t),
    ...tallied(tally),
  }));
  // Platforms count devices, not times and people, so they bypass tallied and fill n and right
  // themselves.
  const platforms = report.platforms.map(({ platform, devices }) => ({
    key: platform,
    label: platformLabel(platform, t),
    n: devices,
    right: t.admActDevices(count(devices)),
  }));

  return (
    <View style={styles.report}>
      <Columns>
        <Funnel counts={report.funnel} />
        <Ranking title={t.admActPlatforms} rows={platforms} />
      </Columns>
      <Section title={t.admActDays}>
        <DayBars
          days={days}
          value={(index) => days[index]?.visitors ?? 0}
          format={count}
          summary={t.admActInPeriod(count(report.totals.visitors))}
        />
      </Section>
      <Columns>
        <Ranking title={t.admActActions} rows={actions} />
        <Areas screens={report.screens} />
      </Columns>
      <Columns>
        <Ranking title={t.admActSearches} rows={report.searches.map(searched)} />
        <Ranking title={t.admMisses} rows={report.misses.map(searched)} />
      </Columns>
      <Latest events={report.recent} />
    </View>
  );
}

const styles = StyleSheet.create({
  report: { gap: space.xl },
});
