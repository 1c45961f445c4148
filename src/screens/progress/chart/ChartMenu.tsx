/*
 * Shows the current choice as a button that opens a sheet of radio options. The parent owns the
 * value: a press hands the picked option to onChange and closes the sheet, and the new label
 * appears once the parent passes the new value back. Only whether the sheet is open is kept here.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { Option } from '@/ui/controls/Segmented';
import { Touchable } from '@/ui/controls/Touchable';
import { Dialog } from '@/ui/dialog/Dialog';
import { Icon } from '@/ui/icon/Icon';
import { rowStyles } from '@/ui/rows/rowStyles';
import { Text } from '@/ui/text/Text';
import { colors, sans, space, weights } from '@/ui/theme/tokens';

/**
 * Generic over the option, so a caller's extra fields survive the round trip. FoodProgress relies
 * on this: it stores the picked period whole and reads its anchor and period later.
 */
interface ChartMenuProps<Choice extends Option<string>> {
  title: string;
  value: Choice['value'];
  options: readonly Choice[];
  onChange: (choice: Choice) => void;
  /** For the menu that names what the chart shows. */
  strong?: boolean;
}

export function ChartMenu<Choice extends Option<string>>({
  title,
  value,
  options,
  onChange,
  strong,
}: ChartMenuProps<Choice>) {
  const [open, setOpen] = useState(false);
  // A value that matches no option gives an empty label, not an error.
  const current = options.find((option) => option.value === value)?.label ?? '';
  const label = (
    <Text numberOfLines={1} style={strong ? styles.strong : styles.quiet}>
      {current}
    </Text>
  );
  // With no option or a single one there is nothing to choose, so plain text replaces the button.
  // The state hook has to stay above this return to run on every render.
  if (options.length < 2) return label;

  function choose(choice: Choice) {
    onChange(choice);
    setOpen(false);
  }

  return (
    <>
      <Touchable aria-label={`${title}: ${current}`} onPress={() => setOpen(true)} style={styles.button}>
        {label}
        <Icon name="chevron-down" size={16} color={colors.muted} />
      </Touchable>
      <Dialog visible={open} onClose={() => setOpen(false)} title={title} size="sheet">
        <ScrollView role="radiogroup" aria-label={title}>
          {options.map((option, index) => {
            // Compared by value, not by object identity, because callers may build new option
            // objects on each render.
            const chosen = option.value === value;
            return (
              <Touchable
                key={option.value}
                role="radio"
                aria-label={option.label}
                aria-checked={chosen}
                onPress={() => choose(option)}
                style={[styles.option, index > 0 && rowStyles.ruled]}
              >
                <Text style={[styles.optionLabel, chosen && styles.chosen]}>{option.label}</Text>
                {chosen ? <Icon name="checkmark" size={20} color={colors.olive} /> : null}
              </Touchable>
            );
          })}
        </ScrollView>
      </Dialog>
    </>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: space.xxs, minHeight: 44 },
  strong: { ...sans(18, 'bold'), flexShrink: 1 },
  quiet: { ...sans(15, 'semibold'), flexShrink: 1, color: colors.inkSoft },
  option: { flexDirection: 'row', alignItems: 'center', minHeight: 50 },
  optionLabel: { ...sans(17), flex: 1 },
  chosen: { fontWeight: weights.bold },
});
