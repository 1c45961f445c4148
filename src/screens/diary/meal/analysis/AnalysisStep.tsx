/*
 * Draws one line of the reading's step list, with a spinner for the active step, a tick for a done
 * one and an empty ring for one to come.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, sans, weights } from '@/ui/theme/tokens';

/**
 * The same 20 points as the small spinner, so the label does not shift when the mark changes.
 */
const MARK_SIZE = 20;

interface AnalysisStepProps {
  label: string;
  done: boolean;
  active: boolean;
}

/**
 * Being active wins over being done, both for the mark and for the text, where the active style
 * comes last. The caller never sets both.
 */
export function AnalysisStep({ label, done, active }: AnalysisStepProps) {
  return (
    <View style={styles.row}>
      {active ? (
        <ActivityIndicator aria-hidden size="small" color={colors.olive} />
      ) : (
        <Icon
          name={done ? 'checkmark-circle' : 'ellipse-outline'}
          size={MARK_SIZE}
          color={done ? colors.olive : colors.lineStrong}
        />
      )}
      <Text numberOfLines={1} style={[styles.label, done && styles.done, active && styles.active]}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  label: { ...sans(15), flex: 1, color: colors.muted },
  done: { color: colors.inkSoft },
  active: { fontWeight: weights.bold, color: colors.ink },
});
