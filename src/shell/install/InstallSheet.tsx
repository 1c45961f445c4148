/*
 * Shows the numbered steps for putting the app on the home screen by hand. It looks up the route
 * in INSTALL_STEPS, whose entries hold text keys, and translates them as it draws. Apple's routes
 * get a closing note whose wording depends on whether someone is signed in. The parent owns the
 * visibility: the dialog and its button only call onClose.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useAccount } from '@/state/account';
import { Button } from '@/ui/controls/Button';
import { Dialog } from '@/ui/dialog/Dialog';
import { Icon } from '@/ui/icon/Icon';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, space } from '@/ui/theme/tokens';
import type { RouteByHand } from './route';
import { INSTALL_STEPS } from './tables/steps';

interface InstallSheetProps {
  /**
   * Narrower than InstallRoute, since 'prompt', 'installed' and 'none' have no steps to look up.
   */
  route: RouteByHand;
  visible: boolean;
  onClose: () => void;
}

export function InstallSheet({ route, visible, onClose }: InstallSheetProps) {
  const t = useT();
  // The selector yields a boolean, so a change within the account that leaves someone signed in
  // doesn't redraw the sheet.
  const signedIn = useAccount((account) => account.user !== null);
  // On Apple's devices the home-screen app shares no storage with the browser.
  const startsEmpty = route === 'ios-safari' || route === 'ios-browser';

  return (
    <Dialog size="sheet" title={t.installSheetTitle} visible={visible} onClose={onClose}>
      <ScrollView contentContainerStyle={styles.steps}>
        {INSTALL_STEPS[route].map(({ icon, title, hint }, index) => (
          <View key={title} style={styles.step}>
            <Text style={styles.number}>{index + 1}</Text>
            <View style={styles.texts}>
              <Text style={styles.title}>{t[title]}</Text>
              {hint ? <Muted>{t[hint]}</Muted> : null}
            </View>
            <Icon name={icon} size={24} color={colors.olive} style={styles.icon} />
          </View>
        ))}
        {startsEmpty ? <Muted>{signedIn ? t.installNoteSignedIn : t.installNoteSignedOut}</Muted> : null}
      </ScrollView>
      <Button label={t.done} onPress={onClose} />
    </Dialog>
  );
}

/**
 * Serves as both least width and line height, so a single digit sits in a circle; a wider number
 * would stretch it to a pill.
 */
const NUMBER_SIZE = 28;

const styles = StyleSheet.create({
  steps: { gap: space.md, paddingVertical: space.xxs },
  step: { flexDirection: 'row', alignItems: 'flex-start', gap: space.sm },
  number: {
    ...sans(15, 'bold'),
    minWidth: NUMBER_SIZE,
    lineHeight: NUMBER_SIZE,
    textAlign: 'center',
    color: colors.oliveDark,
    borderRadius: radius.pill,
    backgroundColor: colors.oliveSoft,
  },
  texts: { flex: 1, paddingTop: 2 },
  title: { ...sans(17, 'bold'), lineHeight: 24 },
  icon: { marginTop: 2 },
});
