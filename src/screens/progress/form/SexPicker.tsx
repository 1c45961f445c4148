/*
 * Lets the user pick one of two options and keeps the choice straight in the settings: a press
 * writes it, and the changed store redraws the boxes. With no local copy, the picker also follows
 * a change made elsewhere.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useSettings } from '@/state/settings';
import { Icon } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, space } from '@/ui/theme/tokens';
import { RadioBox } from './RadioBox';

/** Each is also the name of its text and of its icon. */
const OPTIONS = ['female', 'male'] as const;

/**
 * While the stored value is neither option, no box is checked. Pressing the chosen box writes the
 * same value again; nothing here clears it.
 */
export function SexPicker() {
  const t = useT();
  const chosen = useSettings((settings) => settings.sex);
  const setSettings = useSettings((settings) => settings.setSettings);

  return (
    <View role="radiogroup" style={styles.options}>
      {OPTIONS.map((sex) => (
        <RadioBox key={sex} on={sex === chosen} onPress={() => setSettings({ sex })} style={styles.option}>
          <Icon name={sex} size={20} color={sex === chosen ? colors.oliveDark : colors.muted} />
          <Text style={styles.label}>{t[sex]}</Text>
        </RadioBox>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  options: { flexDirection: 'row', gap: space.sm },
  option: { flex: 1, justifyContent: 'center', gap: space.xs, minHeight: 54, borderRadius: radius.sm },
  label: sans(16, 'bold'),
});
