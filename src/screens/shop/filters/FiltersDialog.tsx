/*
 * Lets a shopper pick chains and switch three product filters on or off. It keeps no state of its
 * own: the current filters arrive as a prop, and each press hands the caller a complete new object
 * through onChange, so a check changes once the caller passes that object back. Chain choice does
 * not travel through onChange. Changes go out on the press itself, and the button at the bottom
 * does nothing but close.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import type { Filters } from '@/lib/prices/browse/filters';
import { Button } from '@/ui/controls/Button';
import { Dialog } from '@/ui/dialog/Dialog';
import { CapsText } from '@/ui/text/CapsText';
import { Muted } from '@/ui/text/Muted';
import { space, type } from '@/ui/theme/tokens';
import { ChainChecks } from './ChainChecks';
import { CheckOption } from './CheckOption';

/**
 * The const assertion keeps name and label as literal types, which lets filters[name] and t[label]
 * type-check as known keys.
 */
const OPTIONS = [
  { name: 'offers', label: 'offersOnly', icon: 'pricetag-outline' },
  { name: 'organic', label: 'organicOnly', icon: 'leaf' },
  { name: 'vegan', label: 'veganOnly', icon: 'flower-outline' },
] as const;

interface FiltersDialogProps {
  visible: boolean;
  filters: Filters;
  onChange: (filters: Filters) => void;
  onClose: () => void;
}

export function FiltersDialog({ filters, onChange, ...dialog }: FiltersDialogProps) {
  const t = useT();
  return (
    <Dialog {...dialog} title={t.filtersTitle}>
      <ScrollView contentContainerStyle={styles.content}>
        <CapsText style={type.kicker}>{t.chainsTitle}</CapsText>
        <ChainChecks />
        <CapsText style={type.kicker}>{t.filtersProducts}</CapsText>
        <View style={styles.checks}>
          {OPTIONS.map(({ name, label, icon }) => (
            <CheckOption
              key={name}
              half
              label={t[label]}
              icon={icon}
              on={filters[name]}
              onPress={() => onChange({ ...filters, [name]: !filters[name] })}
            />
          ))}
        </View>
        {filters.vegan ? <Muted style={styles.hint}>{t.veganHint}</Muted> : null}
        {filters.offers ? <Muted style={styles.hint}>{t.offersHint}</Muted> : null}
      </ScrollView>
      <Button label={t.chainsDone} onPress={dialog.onClose} />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  content: { gap: space.xs },
  checks: { flexDirection: 'row', flexWrap: 'wrap' },
  hint: { fontSize: 13, lineHeight: 18 },
});
