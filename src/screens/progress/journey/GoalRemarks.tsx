/*
 * Writes out the remarks under the figure of a goal card: the one on weight, and below it the one
 * on body fat if there is one.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import type { CardFace, Remark } from '@/lib/body/journey/cardFace';
import { Kicker } from '@/ui/text/Kicker';
import { Text } from '@/ui/text/Text';
import { colors, rule, sans, space, weights } from '@/ui/theme/tokens';

type GoalRemarksProps = Pick<CardFace, 'remark' | 'fatRemark'>;

/** One remark stands alone; two get a heading each. */
export function GoalRemarks({ remark, fatRemark }: GoalRemarksProps) {
  const t = useT();
  // Without a second remark there is nothing to tell apart, so the heading and the ruled line are
  // both left out.
  if (!fatRemark) return <RemarkText {...remark} />;
  return (
    <>
      <View style={[styles.row, styles.ruled]}>
        <Kicker>{t.goalRowWeight}</Kicker>
        <RemarkText {...remark} />
      </View>
      <View style={styles.row}>
        <Kicker>{t.goalRowFat}</Kicker>
        <RemarkText {...fatRemark} />
      </View>
    </>
  );
}

/**
 * A warning keeps the size and line height of the plain text; its style comes second in the list,
 * so its colour wins.
 */
function RemarkText({ text, warning }: Remark) {
  return <Text style={[styles.text, warning && styles.warning]}>{text}</Text>;
}

const styles = StyleSheet.create({
  row: { gap: 2 },
  ruled: { ...rule, paddingBottom: space.sm },
  text: { ...sans(16), lineHeight: 23, color: colors.inkSoft },
  warning: { color: colors.warning, fontWeight: weights.semibold },
});
