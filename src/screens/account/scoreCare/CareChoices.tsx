/*
 * Shows a titled group of chips that can be checked independently of each other. It keeps no
 * state: the chosen keys come in, a press reports its key, and the caller stores the change and
 * passes the new list back. The tone sets the look of a checked chip.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { SectionLabel } from '@/ui/text/SectionLabel';
import { Text } from '@/ui/text/Text';
import { colors, radius, raised, sans, space } from '@/ui/theme/tokens';

const TONES = {
  care: { icon: 'checkmark', fill: colors.oliveFill },
  avoid: { icon: 'close', fill: colors.clayFill },
} as const;

/**
 * Key ties the props together: labels must cover each key, and onToggle takes the same type, so a
 * group of care keys can't be given the handler for avoided ones.
 */
interface CareChoicesProps<Key extends string> {
  title: string;
  tone: keyof typeof TONES;
  keys: readonly Key[];
  labels: Record<Key, string>;
  /**
   * May hold keys of another group, as both care groups get the same list. Those have no chip here
   * and are ignored.
   */
  chosen: readonly Key[];
  onToggle: (key: Key) => void;
}

export function CareChoices<Key extends string>({
  title,
  tone,
  keys,
  labels,
  chosen,
  onToggle,
}: CareChoicesProps<Key>) {
  const { icon, fill } = TONES[tone];
  return (
    <View role="group" aria-label={title} style={styles.section}>
      <SectionLabel>{title}</SectionLabel>
      <View style={styles.chips}>
        {keys.map((key) => {
          // Drives the state for screen readers as well as the fill, the icon and the text colour,
          // so being checked isn't shown by colour alone.
          const checked = chosen.includes(key);
          return (
            <Touchable
              key={key}
              role="checkbox"
              aria-checked={checked}
              aria-label={labels[key]}
              onPress={() => onToggle(key)}
              style={[styles.chip, checked && { backgroundColor: fill, borderColor: fill }]}
            >
              {checked ? <Icon name={icon} size={16} color={colors.onAccent} /> : null}
              <Text style={[styles.label, checked && styles.checkedLabel]}>{labels[key]}</Text>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

/**
 * raised is spread first, so that the chip's own values win over it. A checked chip grows by its
 * icon and the gap, 16 + 6 = 22, and later chips may wrap.
 */
const styles = StyleSheet.create({
  section: { gap: space.sm },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space.xs },
  chip: {
    ...raised,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 44,
    paddingHorizontal: 16,
    borderRadius: radius.pill,
    borderColor: colors.lineStrong,
  },
  label: sans(15, 'semibold'),
  checkedLabel: { color: colors.onAccent },
});
