/*
 * Offers a reset of the plan behind a confirmation dialog. Pressing the link first ends any edit
 * in progress and then opens the dialog. Confirming closes it, resets and reports back through
 * `onDone`, while cancelling only closes it.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useT } from '@/i18n/useT';
import { resetPlan } from '@/lib/body/form/resetPlan';
import { keyboard } from '@/platform/input/keyboard';
import { TextButton } from '@/ui/controls/TextButton';
import { ConfirmDialog } from '@/ui/dialog/ConfirmDialog';
import { colors } from '@/ui/theme/tokens';

interface PlanResetLinkProps {
  onDone: () => void;
}

export function PlanResetLink({ onDone }: PlanResetLinkProps) {
  const t = useT();
  const [asking, setAsking] = useState(false);

  function ask() {
    // An edit that ended only after the reset would write its number back.
    keyboard.dismiss();
    setAsking(true);
  }

  // The reset is called before `onDone`, since the caller may leave the page there.
  function confirm() {
    setAsking(false);
    resetPlan();
    onDone();
  }

  return (
    <>
      <TextButton label={t.planResetAction} color={colors.muted} onPress={ask} style={styles.link} />
      <ConfirmDialog
        visible={asking}
        title={t.planResetTitle}
        body={t.planResetBody}
        confirmLabel={t.planResetConfirm}
        onCancel={() => setAsking(false)}
        onConfirm={confirm}
      />
    </>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'center' },
});
