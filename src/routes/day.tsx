/*
 * Uses the screen of the first tab again, in its 'day' mode.
 */
import { TodayScreen } from '@/screens/diary/TodayScreen';

export default function DayRoute() {
  return <TodayScreen mode="day" />;
}
