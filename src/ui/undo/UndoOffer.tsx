import { useUndo } from '@/state/undo';
import { UndoBar, type UndoBarPlacement } from './UndoBar';

/** Shows the app's one current offer wherever a screen mounts it. Several may at once, one over the other. */
export function UndoOffer(placement: UndoBarPlacement) {
  const offer = useUndo((store) => store.offer);
  if (!offer) return null;

  // The action may have made a new offer, which must stay: a retry that fails at once does so.
  function finish() {
    const store = useUndo.getState();
    if (store.offer === offer) store.clear();
  }

  return (
    <UndoBar
      key={offer.id}
      {...placement}
      message={offer.message}
      action={offer.action}
      onUndo={useUndo.getState().take}
      taken={offer.taken}
      onDone={finish}
      testID="undo-offer"
    />
  );
}
