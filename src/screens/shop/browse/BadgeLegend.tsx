/*
 * Explains the badges of the price list in a dialog behind a small help button. The dialog's open
 * state lives here, and each line in it pairs a sample badge with its meaning. The samples are
 * fixed texts that stand for no product.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { Button } from '@/ui/controls/Button';
import { Touchable } from '@/ui/controls/Touchable';
import { Dialog } from '@/ui/dialog/Dialog';
import { Icon } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, serif, space } from '@/ui/theme/tokens';
import { SavingTag } from '../kit/SavingTag';

export function BadgeLegend() {
  const t = useT();
  const [open, setOpen] = useState(false);
  const close = () => setOpen(false);

  // The button is 24 wide and high, and the slop of 8 on each side widens the area that reacts to
  // 40. The button holds only an icon, so the label is what a screen reader has to announce.
  return (
    <>
      <Touchable aria-label={t.badgeLegendTitle} onPress={() => setOpen(true)} hitSlop={8} style={styles.button}>
        <Icon name="help-circle-outline" size={19} color={colors.muted} />
      </Touchable>
      <Dialog visible={open} onClose={close} title={t.badgeLegendTitle}>
        <LegendLine meaning={t.badgeLegendScore}>
          <Text style={styles.score}>65</Text>
        </LegendLine>
        <LegendLine meaning={t.badgeLegendEstimate}>
          <Text style={styles.score}>≈ 65</Text>
        </LegendLine>
        <LegendLine meaning={t.badgeLegendOffer}>
          <SavingTag>−29%</SavingTag>
        </LegendLine>
        <Button label={t.close} variant="secondary" onPress={close} />
      </Dialog>
    </>
  );
}

interface LegendLineProps {
  meaning: string;
  children: ReactNode;
}

/**
 * Takes the sample as children, because the badges differ in kind: two are styled texts and one is
 * a tag component.
 */
function LegendLine({ meaning, children }: LegendLineProps) {
  return (
    <View style={styles.line}>
      <View style={styles.sample}>{children}</View>
      <Text style={styles.meaning}>{meaning}</Text>
    </View>
  );
}

/**
 * The fixed width of `sample` makes the meanings start at the same place, however wide each badge
 * is. `flex: 1` on `meaning` lets long text wrap in the space that is left. `score` is styled
 * here, so this copy has to be kept in step by hand if the list's own badge changes.
 */
const styles = StyleSheet.create({
  button: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  line: { flexDirection: 'row', gap: space.xs },
  sample: { width: 56, alignItems: 'flex-start' },
  score: {
    ...serif(14, 'bold'),
    paddingHorizontal: space.xs,
    paddingVertical: 2,
    borderRadius: radius.pill,
    color: colors.olive,
    backgroundColor: colors.oliveSoft,
  },
  meaning: { ...sans(14), flex: 1, lineHeight: 20, color: colors.muted },
});
