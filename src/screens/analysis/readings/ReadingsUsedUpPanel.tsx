import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { readingsBackText } from '@/lib/analysis/allowance/readingsBackText';
import { LogWayList } from '@/ui/food/logWays/LogWayList';
import { Icon } from '@/ui/icon/Icon';
import { centredColumn } from '@/ui/page/columns';
import { Body } from '@/ui/text/Body';
import { Headline } from '@/ui/text/Headline';
import { colors, radius, space } from '@/ui/theme/tokens';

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
      <View style={styles.mark}>
        <Icon name="moon-outline" size={26} color={colors.olive} />
      </View>
      <Headline role="heading">{t.readingsUsedUpTitle}</Headline>
      <Body style={styles.body}>{`${readingsBackText(t, until)} ${t.readingsUsedUpBody}`}</Body>
      <LogWayList ways={['scan', 'search']} onPick={onPick} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { ...centredColumn(520), gap: space.sm },
  mark: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    backgroundColor: colors.oliveSoft,
  },
  body: { marginBottom: space.xxs },
});
