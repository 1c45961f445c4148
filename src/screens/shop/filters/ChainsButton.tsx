/*
 * Shows the current choice of chains on a pill that opens a dialog for changing it. The button
 * keeps just whether the dialog is open. The choice itself is shared through the chain hooks, so a
 * box ticked in the dialog also changes the pill's text.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useT } from '@/i18n/useT';
import { useChainChoice } from '@/lib/prices/basket/useChosenChains';
import { chainsLabel, shortChainsLabel } from '@/lib/prices/browse/filterLabels';
import { useRetailers } from '@/lib/prices/shelf/useRetailers';
import { Button } from '@/ui/controls/Button';
import { Dialog } from '@/ui/dialog/Dialog';
import { Muted } from '@/ui/text/Muted';
import { ChainChecks } from './ChainChecks';
import { MenuPill } from './MenuPill';

interface ChainsButtonProps {
  /**
   * Shortens the visible text only; the label keeps the full wording.
   */
  compact?: boolean;
}

export function ChainsButton({ compact }: ChainsButtonProps) {
  const t = useT();
  const [open, setOpen] = useState(false);
  const chosen = useChainChoice();
  // Counts the known chains, not the chosen ones; the label texts are made from both.
  const all = Object.keys(useRetailers()).length;
  const label = t.chainsButton(chainsLabel(t, chosen, all));

  return (
    <>
      <MenuPill
        icon="storefront-outline"
        text={compact ? shortChainsLabel(t, chosen, all) : label}
        label={label}
        highlighted={chosen.length > 0}
        onPress={() => setOpen(true)}
      />
      <ChainPickerDialog visible={open} onClose={() => setOpen(false)} />
    </>
  );
}

interface ChainPickerDialogProps {
  visible: boolean;
  onClose: () => void;
}

/**
 * The button at the bottom merely closes, as any other way of closing does. Each tick has been
 * saved by then, so there is nothing to confirm or to undo.
 */
function ChainPickerDialog({ visible, onClose }: ChainPickerDialogProps) {
  const t = useT();
  return (
    <Dialog visible={visible} onClose={onClose} title={t.chainsTitle}>
      <Muted>{t.chainsHint}</Muted>
      <ScrollView>
        <ChainChecks />
      </ScrollView>
      <Button label={t.chainsDone} onPress={onClose} />
    </Dialog>
  );
}
