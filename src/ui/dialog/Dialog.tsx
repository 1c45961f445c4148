import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useKeyboardCover } from '../keyboard/useKeyboardCover';
import { type DialogContentProps, DialogLayer } from './DialogLayer';

interface DialogProps extends DialogContentProps {
  /** Called once the exit has ended and the modal layer is gone: the moment to open another dialog or a camera. */
  onClosed?: () => void;
}

/** The app's one modal surface: a centred card or a sheet. Content that may outgrow it goes in a `ScrollView`. */
export function Dialog({ onClosed, ...content }: DialogProps) {
  // `shown` outlasts `visible` by the length of the exit. Reopened during it, the dialog is never left unshown.
  const [shown, setShown] = useState(content.visible);
  if (content.visible && !shown) setShown(true);

  const keyboardCover = useKeyboardCover();
  const wasShown = useRef(false);
  const reportClosed = useEffectEvent(() => onClosed?.());

  useEffect(() => {
    if (wasShown.current && !shown) reportClosed();
    wasShown.current = shown;
  }, [shown]);

  if (!shown) return null;
  return <DialogLayer {...content} keyboardCover={keyboardCover} onExited={() => setShown(false)} />;
}
