import { StyleSheet, View } from 'react-native';
import { Text } from '../text/Text';
import { colors, radius, sans } from '../theme/tokens';

export const NUMBER_MARK_SIZE = 32;

interface NumberMarkProps {
  number: number;
  /** Rings the step that is to be done next. */
  next?: boolean;
}

/** The number of a step, in a circle. */
export function NumberMark({ number, next }: NumberMarkProps) {
  return (
    <View style={[styles.mark, next && styles.next]}>
      <Text style={styles.number}>{number}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  mark: {
    width: NUMBER_MARK_SIZE,
    height: NUMBER_MARK_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    backgroundColor: colors.oliveSoft,
  },
  next: { borderWidth: 2, borderColor: colors.olive },
  number: { ...sans(15, 'bold'), color: colors.oliveDark },
});
