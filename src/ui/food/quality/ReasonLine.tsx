/*
 * Shows one reason for a score as a round mark beside a sentence. `isGoodReason` alone decides
 * between the plus and the minus look, and the reason itself is the key to its translated text.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { isGoodReason, type QualityReason } from '@/lib/catalog/quality/records';
import { Icon } from '../../icon/Icon';
import { Text } from '../../text/Text';
import { colors, radius, sans } from '../../theme/tokens';

/**
 * `as const` keeps the icon names literal, so that they still fit the `name` that `Icon` accepts.
 */
const PLUS = { icon: 'add', ground: colors.oliveSoft, color: colors.olive } as const;
const MINUS = { icon: 'remove', ground: colors.claySoft, color: colors.clayDeep } as const;

interface ReasonLineProps {
  reason: QualityReason;
}

export function ReasonLine({ reason }: ReasonLineProps) {
  const t = useT();
  // "highSodium", for instance, is looked up as "Salty." whichever mark it gets.
  const { icon, ground, color } = isGoodReason(reason) ? PLUS : MINUS;
  return (
    <View style={styles.line}>
      <View style={[styles.mark, { backgroundColor: ground }]}>
        <Icon name={icon} size={16} color={color} />
      </View>
      <Text style={styles.text}>{t.qualityReasonLong[reason]}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 10 },
  mark: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center', borderRadius: radius.pill },
  text: { ...sans(15), flex: 1, paddingTop: 1, lineHeight: 21, color: colors.inkSoft },
});
