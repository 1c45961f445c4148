/*
 * Words the question that is asked before a step while some work is still unsent. The step picks a
 * set of texts and a tone, the unsent work fills in the body, and visibility and both handlers
 * pass through to the dialog untouched.
 */
import { useT } from '@/i18n/useT';
import type { UnsentWork } from '@/lib/diary/sync/unsent';
import { ConfirmDialog } from '@/ui/dialog/ConfirmDialog';

/**
 * Holds names of strings, not the texts, because the language is known only at render. The const
 * assertion keeps them literal, so that t can be indexed with them.
 */
const STEPS = {
  signOut: { title: 'signOutUnsentTitle', outcome: 'signOutDeletes', confirm: 'signOutAnyway', tone: 'danger' },
  signIn: { title: 'signInUnsentTitle', outcome: 'signInDeletes', confirm: 'signInAnyway', tone: 'danger' },
  startAnew: { title: 'startAnewTitle', outcome: 'startAnewOrigin', confirm: 'signInAnyway', tone: 'danger' },
  export: { title: 'exportUnsentTitle', outcome: 'exportOmits', confirm: 'exportAnyway', tone: 'primary' },
} as const;

interface UnsentDialogProps {
  step: keyof typeof STEPS;
  visible: boolean;
  unsent: UnsentWork;
  onCancel: () => void;
  onConfirm: () => void;
}

/** Asks before a step that would lose, or leave out, what the cloud doesn't have yet. */
export function UnsentDialog({ step, unsent: { meals, settings }, ...dialog }: UnsentDialogProps) {
  const t = useT();
  const { title, outcome, confirm, tone } = STEPS[step];
  // The flag is true for exactly one meal and no settings. Two meals, or one meal with settings,
  // make it false.
  const body = `${t.onlyOnDevice(meals, settings)} ${t[outcome](meals === 1 && !settings)}`;
  const cancelLabel = step === 'startAnew' ? t.startAnewKeep : t.cancel;
  return (
    <ConfirmDialog
      {...dialog}
      title={t[title]}
      body={body}
      cancelLabel={cancelLabel}
      confirmLabel={t[confirm]}
      tone={tone}
    />
  );
}
