import { useUndo } from '@/state/undo';
import { UndoBar, type UndoBarPlacement } from './UndoBar';

/** Shows the app's one current offer wherever a screen mounts it. */
export function UndoOffer(placement: UndoBarPlacement) {
  const offer = useUndo((store) => store.offer);
  if (!offer) return null;

  // The step may have made an offer of its own, as a retry does that fails at once.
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
      onUndo={offer.undo}
      onDone={finish}
      testID="undo-offer"
    />
  );
}
