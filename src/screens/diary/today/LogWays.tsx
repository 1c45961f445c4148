/*
 * Stacks a heading, a muted line, the photo card and the list of ways in one panel. `isToday`
 * changes only the two texts. The ways are the same on a past day, and nothing here tells them
 * which day is meant.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { LogWayList } from '@/ui/food/logWays/LogWayList';
import { Headline } from '@/ui/text/Headline';
import { Muted } from '@/ui/text/Muted';
import { space } from '@/ui/theme/tokens';
import { PhotoWay } from './PhotoWay';

interface LogWaysProps {
  isToday: boolean;
}

/** What a day without meals shows in their place. */
export function LogWays({ isToday }: LogWaysProps) {
  const t = useT();
  return (
    <View style={styles.panel} testID="log-ways">
      <View style={styles.texts}>
        <Headline role="heading" aria-level={2}>
          {isToday ? t.logWaysTitle : t.logWaysPastTitle}
        </Headline>
        <Muted>{isToday ? t.logWaysBody : t.logWaysPastBody}</Muted>
      </View>
      <PhotoWay />
      <LogWayList />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: space.sm },
  texts: { gap: 2, paddingHorizontal: space.xxs },
});
