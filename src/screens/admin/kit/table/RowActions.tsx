/*
 * Draws the actions of a table row as icons, or behind one More button that opens a sheet when the
 * row is stacked and has more than two. Both ways lead to `start`, which runs an action at once or
 * first opens its question. The row says through `RowContext` whether it is hovered, stacked or
 * always shows its actions; otherwise they are hidden until something needs them.
 */
import { useContext, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { Touchable } from '@/ui/controls/Touchable';
import { ConfirmDialog } from '@/ui/dialog/ConfirmDialog';
import { Dialog } from '@/ui/dialog/Dialog';
import { Icon } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, sans, space } from '@/ui/theme/tokens';
import { IconAction, type IconActionProps } from './IconAction';
import { RowContext } from './TableRow';

const MOST_STACKED_ICONS = 2;

/**
 * `onFocus` is left out because the row's actions use it themselves to stay visible.
 */
export interface RowAction extends Omit<IconActionProps, 'onFocus'> {
  key: string;
  /** What to ask before it runs. */
  confirm?: { title: string; body: string };
}

interface RowActionsProps {
  actions: readonly RowAction[];
}

export function RowActions({ actions }: RowActionsProps) {
  const t = useT();
  const { hovered, always, stacked } = useContext(RowContext);
  const [focused, setFocused] = useState(false);
  // One state for both dialogs, so the sheet and the question are never open together.
  const [open, setOpen] = useState<'sheet' | 'question' | null>(null);
  // It outlasts its question, which keeps its words while it fades.
  const [asked, setAsked] = useState<RowAction | null>(null);
  // Holds the choice from the press until the sheet has closed, when `onClosed` starts it. A
  // question therefore opens only once the sheet is gone.
  const chosenInSheet = useRef<RowAction | null>(null);

  function start(action: RowAction) {
    if (!action.confirm) return action.onPress();
    setAsked(action);
    setOpen('question');
  }

  // Null means that the sheet was dismissed. It also wipes an earlier choice, which would
  // otherwise run again on this close.
  function closeSheet(chosen: RowAction | null) {
    chosenInSheet.current = chosen;
    setOpen(null);
  }

  // A second press while the question fades finds `open` null and does not run the action twice.
  function confirm() {
    setOpen(null);
    if (open === 'question') asked?.onPress();
  }

  // Hidden actions are only transparent, so they keep their place and can still take focus, which
  // brings them into view. An open dialog keeps them shown too.
  return (
    <View style={[styles.actions, !(always || hovered || focused || open) && styles.hidden]}>
      {stacked && actions.length > MOST_STACKED_ICONS ? (
        <IconAction
          icon="ellipsis-horizontal"
          label={t.admMore}
          onPress={() => setOpen('sheet')}
          onFocus={setFocused}
        />
      ) : (
        actions.map((action) => {
          // `confirm` is no prop of the button, and the `onPress` set after the spread replaces
          // the action's own, which would skip the question.
          const { key, confirm: _, ...button } = action;
          return <IconAction key={key} {...button} onPress={() => start(action)} onFocus={setFocused} />;
        })
      )}
      {/* A press inside a dialog bubbles up the tree it is rendered in. This keeps it from the row. */}
      <Pressable accessible={false} tabIndex={-1}>
        <Dialog
          size="sheet"
          title={t.admMore}
          visible={open === 'sheet'}
          onClose={() => closeSheet(null)}
          onClosed={() => chosenInSheet.current && start(chosenInSheet.current)}
        >
          <View>
            {actions.map((action) => (
              <SheetAction key={action.key} action={action} onPress={() => closeSheet(action)} />
            ))}
          </View>
        </Dialog>
        <ConfirmDialog
          visible={open === 'question'}
          title={asked?.confirm?.title ?? ''}
          body={asked?.confirm?.body}
          confirmLabel={asked?.label}
          onCancel={() => setOpen(null)}
          onConfirm={confirm}
        />
      </Pressable>
    </View>
  );
}

interface SheetActionProps {
  action: RowAction;
  onPress: () => void;
}

function SheetAction({ action: { icon, label, danger, busy, disabled }, onPress }: SheetActionProps) {
  const color = danger ? colors.danger : colors.ink;
  const inactive = busy || disabled;
  return (
    <Touchable aria-busy={busy} disabled={inactive} onPress={onPress} style={[styles.row, inactive && styles.inactive]}>
      <Icon name={icon} size={20} color={color} />
      <Text style={[styles.label, { color }]}>{label}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', alignItems: 'center' },
  hidden: { opacity: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm, minHeight: 48 },
  inactive: { opacity: 0.4 },
  label: { ...sans(16, 'semibold'), flexShrink: 1 },
});
