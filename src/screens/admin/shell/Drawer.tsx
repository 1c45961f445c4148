/*
 * Shows its children in a panel at the side, over a veil that covers the screen. It has no open
 * state: it is open as long as it is mounted, so the parent must take it away when onClose is
 * called.
 */
import type { ReactNode } from 'react';
import { Modal, Pressable, StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useCloseOnBack } from '@/ui/dialog/useCloseOnBack';
import { VEIL_COLOR } from '@/ui/theme/tokens';

interface DrawerProps {
  onClose: () => void;
  children: ReactNode;
}

export function Drawer({ onClose, children }: DrawerProps) {
  const t = useT();
  // Listens for as long as the drawer is mounted, alongside the close request of the Modal itself.
  useCloseOnBack(true, onClose);
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent aria-label={t.admMenu} onRequestClose={onClose}>
      <View style={styles.stage}>
        <View style={styles.panel}>{children}</View>
        <Pressable role="button" aria-label={t.admCloseMenu} onPress={onClose} style={styles.backdrop} />
      </View>
    </Modal>
  );
}

/**
 * The backdrop takes the width the panel leaves, so on a screen 390 wide a strip of 126 remains to
 * press for closing.
 */
const styles = StyleSheet.create({
  stage: { flex: 1, flexDirection: 'row', backgroundColor: VEIL_COLOR },
  panel: { width: 264 },
  backdrop: { flex: 1, cursor: 'auto' },
});
