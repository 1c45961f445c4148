import { keyboard } from '@/platform/input/keyboard';
import { isOverlayOpen } from '@/ui/dialog/useCloseOnBack';

let onTabs = false;

/** Call while the tabs are in front, and the returned function when they no longer are. */
export function noteTabsInFront(): () => void {
  onTabs = true;
  return () => {
    onTabs = false;
  };
}

/** Whether a restart would lose nothing. Any screen over the tabs may hold a draft, and the sign-in a sent code. */
export function isAtRest(): boolean {
  return onTabs && !isOverlayOpen() && !keyboard.isTyping();
}
