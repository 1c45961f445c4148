/*
 * Ends a label form with the last error, a note that depends on the purpose, and the button that
 * saves. The flow supplies the state and the save action.
 */
import type { TextKey } from '@/i18n/strings';
import { useT } from '@/i18n/useT';
import { canSend, checkOf } from '@/lib/barcode/label/flow/formView';
import type { LabelPurpose } from '@/lib/barcode/label/flow/purpose';
import { Button } from '@/ui/controls/Button';
import { Banner } from '@/ui/notices/Banner';
import { Muted } from '@/ui/text/Muted';
import type { StageProps } from './useLabelFlow';

/**
 * Only a new label has its own button text; the two shelf modes differ from the rest in their
 * note.
 */
const TEXTS = {
  new: { note: 'labelShared', send: 'labelSaveAndAdd' },
  edit: { note: 'labelShared', send: 'labelSave' },
  shelf: { note: 'shelfLabelShared', send: 'labelSave' },
  shelfFix: { note: 'shelfFixShared', send: 'labelSave' },
} satisfies Record<LabelPurpose['mode'], Record<string, TextKey>>;

export function SendControls({ flow: { state, save } }: StageProps) {
  const t = useT();
  const { note, send } = TEXTS[state.purpose.mode];
  // Warnings change the wording and replace even the text of the mode. Whether the button is
  // disabled is left to canSend.
  const label = checkOf(state).warnings.length > 0 ? t.labelSaveAnyway : t[send];
  return (
    <>
      {state.error ? <Banner tone="danger">{state.error}</Banner> : null}
      <Muted>{t[note]}</Muted>
      <Button label={label} loading={state.sending} disabled={!canSend(state)} onPress={save} />
    </>
  );
}
