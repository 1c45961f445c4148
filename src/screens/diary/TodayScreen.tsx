import { DayPage } from './today/DayPage';
import { useOpenedDay } from './today/turning/useOpenedDay';
import { useTabDay } from './today/turning/useTabDay';
import { usePreparedSearch } from './today/usePreparedSearch';

interface TodayScreenProps {
  /** "tab" is the Today tab, "day" a day that was opened from the Log. */
  mode?: 'tab' | 'day';
}

/** The diary's page for one day. */
export function TodayScreen({ mode = 'tab' }: TodayScreenProps) {
  return mode === 'tab' ? <TodayTab /> : <OpenedDay />;
}

function TodayTab() {
  usePreparedSearch();
  return <DayPage turning={useTabDay()} inTab />;
}

function OpenedDay() {
  return <DayPage turning={useOpenedDay()} inTab={false} />;
}
