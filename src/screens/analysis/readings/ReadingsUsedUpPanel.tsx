import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { readingsBackText } from '@/lib/analysis/allowance/readingsBackText';
import { RoundMark } from '@/ui/figures/RoundMark';
import { LogWayList } from '@/ui/food/logWays/LogWayList';
import { centredColumn } from '@/ui/page/columns';
import { Body } from '@/ui/text/Body';
import { Headline } from '@/ui/text/Headline';
import { space } from '@/ui/theme/tokens';

interface ReadingsUsedUpPanelProps {
  until: string;
  /** Called before another way opens, for a caller that has to close itself. */
  onPick?: () => void;
}

/** Stands in for a new reading, with the ways to log that need none. It belongs on paper, not on the camera's ground. */
export function ReadingsUsedUpPanel({ until, onPick }: ReadingsUsedUpPanelProps) {
  const t = useT();
  return (
    <View style={styles.panel}>
      <RoundMark icon="moon-outline" size={56} tone="quiet" />
      <Headline role="heading">{t.readingsUsedUpTitle}</Headline>
      <Body style={styles.body}>{`${readingsBackText(t, until)} ${t.readingsUsedUpBody}`}</Body>
      <LogWayList ways={['scan', 'search']} onPick={onPick} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { ...centredColumn(520), gap: space.sm },
  body: { marginBottom: space.xxs },
});
