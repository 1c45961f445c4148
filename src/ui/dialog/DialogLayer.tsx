/*
 * Draws the modal window with its margins, panel and backdrop, and joins the hooks that move it,
 * drag it and answer Back. The motion hook hands out the `drag` value and the drag hook writes to
 * it, so both move the panel through one style. A press on the backdrop, a Back press and a
 * dismissing drag all end in `onClose`, which changes nothing here. The exit starts when the owner
 * turns `visible` false, and `onExited` follows it.
 */
import { type ReactNode, useEffect } from 'react';
import { Animated, Modal, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/i18n/useT';
import { gestures } from '@/platform/input/gestures';
import { keyboard } from '@/platform/input/keyboard';
import { Touchable } from '../controls/Touchable';
import { Card } from '../page/Card';
import { centredColumn } from '../page/columns';
import { useWideLayout } from '../page/useWideLayout';
import { space, touches, VEIL_COLOR } from '../theme/tokens';
import { DialogTitle } from './DialogTitle';
import { SheetHead } from './SheetHead';
import { useCloseOnBack } from './useCloseOnBack';
import { type DialogSize, useDialogMotion } from './useDialogMotion';
import { useSheetDrag } from './useSheetDrag';

const SHEET_MAX_SHARE = 0.88;
const MIN_MARGIN = 16;
const CARD_SIDE = 22;
const SHEET_SIDE = 14;

export interface DialogContentProps {
  visible: boolean;
  /** Only asks: the dialog stays until its owner sets `visible` to false. */
  onClose: () => void;
  title?: string;
  children?: ReactNode;
  size?: DialogSize;
  /** A wider sheet. */
  roomy?: boolean;
  testID?: string;
}

interface DialogLayerProps extends DialogContentProps {
  keyboardCover: number;
  onExited: () => void;
}

/** A dialog from the start of its entrance to the end of its exit. */
export function DialogLayer(props: DialogLayerProps) {
  const { visible, onClose, title, children, size = 'card', roomy, testID, keyboardCover, onExited } = props;
  const t = useT();
  const insets = useSafeAreaInsets();
  // In a window 800 high, a sheet may grow to 704.
  const maxHeight = useWindowDimensions().height * SHEET_MAX_SHARE;
  const wide = useWideLayout();
  const { opacity, drag, panelStyle } = useDialogMotion(visible, size, onExited);
  const { dragHandlers, measurePanel } = useSheetDrag(drag, visible, onClose);
  useCloseOnBack(visible, onClose);
  // The function itself is the effect, so a function it returns runs as the clean-up. The empty
  // list ties the lock to the life of the layer, exit included.
  useEffect(gestures.lockBackgroundScroll, []);

  const sheet = size === 'sheet';
  // In a wide window a sheet is centred like a card and gets no head, so nothing there uses the
  // drag handlers.
  const docked = sheet && !wide;
  const side = sheet ? SHEET_SIDE : CARD_SIDE;
  const underKeyboard = keyboard.standsOnInset ? insets.bottom : 0;
  // An inset replaces the minimum margin and is not added to it: a bottom inset of 34 gives 34,
  // and none gives 16. The side insets do add up with the side margin.
  const margins = {
    paddingTop: Math.max(insets.top, MIN_MARGIN),
    paddingBottom: keyboardCover > 0 ? keyboardCover + underKeyboard : Math.max(insets.bottom, MIN_MARGIN),
    paddingLeft: insets.left + side,
    paddingRight: insets.right + side,
  };
  // A card has no `maxHeight` and can only shrink to the room that the margins leave.
  const bounds = sheet ? [roomy ? styles.roomySheet : styles.sheet, { maxHeight }] : styles.card;

  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent aria-label={title} onRequestClose={onClose}>
      <View style={[styles.stage, margins, docked && styles.dock, !visible && touches.none]}>
        {/* The panel comes before the backdrop, so that focus starts on it and not on "Close". */}
        <Animated.View style={[styles.frame, bounds, panelStyle]} onLayout={measurePanel}>
          <Card tabIndex={-1} style={styles.panel} testID={testID}>
            {docked ? (
              <SheetHead title={title} dragHandlers={dragHandlers} testID={testID && `${testID}-head`} />
            ) : (
              <DialogTitle title={title} />
            )}
            {children}
          </Card>
        </Animated.View>
        <Animated.View style={[StyleSheet.absoluteFill, styles.veil, { opacity }]}>
          <Touchable aria-label={t.close} onPress={onClose} pressedOpacity={1} style={styles.backdrop} />
        </Animated.View>
      </View>
    </Modal>
  );
}

/**
 * `frame` needs its `zIndex`: the backdrop comes later in the tree and would otherwise lie over
 * the panel and take its touches.
 */
const styles = StyleSheet.create({
  stage: { flex: 1, justifyContent: 'center' },
  dock: { justifyContent: 'flex-end' },
  frame: { flexShrink: 1, zIndex: 1 },
  card: centredColumn(400),
  sheet: centredColumn(560),
  roomySheet: centredColumn(780),
  panel: { flexShrink: 1, gap: space.sm },
  veil: { backgroundColor: VEIL_COLOR },
  backdrop: { flex: 1, cursor: 'auto' },
});
