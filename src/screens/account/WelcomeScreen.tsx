/*
 * Greets people who aren't signed in and leads them to the sign-in page, or to the prices unless
 * this is the installed web app. The spacing and the size of the mark come from a small table
 * picked by window height, while the width decides on the top padding and the site switches.
 * Nothing is stored here; the page follows the window and the language.
 */
import { router } from 'expo-router';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/i18n/useT';
import { AppMark } from '@/shell/AppMark';
import { isInstalledWebApp } from '@/shell/install/appShell';
import { SiteSwitches } from '@/ui/brand/SiteSwitches';
import { Wordmark } from '@/ui/brand/Wordmark';
import { Button } from '@/ui/controls/Button';
import { Group } from '@/ui/page/Group';
import { PageScroll } from '@/ui/page/PageScroll';
import { Screen } from '@/ui/page/Screen';
import { SettingsRow } from '@/ui/rows/SettingsRow';
import { Body } from '@/ui/text/Body';
import { Muted } from '@/ui/text/Muted';
import { colors, layout, space } from '@/ui/theme/tokens';
import { entryColumn } from './signIn/EntryPage';
import { WelcomePoint } from './welcome/WelcomePoint';

/**
 * For windows lower than 720, the least that ROOMIER asks for. Has no minHeight, as it is the
 * fallback.
 */
const TIGHT = { top: 20, wideTop: 20, bottom: 16, gap: 20, mark: 76 };

/** The first that the window is high enough for. */
const ROOMIER = [
  { minHeight: 840, top: 32, wideTop: 64, bottom: 32, gap: 36, mark: 108 },
  { minHeight: 720, top: 24, wideTop: 32, bottom: 24, gap: 26, mark: 92 },
];

export function WelcomeScreen() {
  const t = useT();
  const insets = useSafeAreaInsets();
  // Follows a resize or a rotation, so the sizes below are picked anew.
  const { width, height } = useWindowDimensions();
  // Wide windows show the site switches, which are placed absolutely and take no room in the
  // column.
  const wide = width >= layout.phone;
  // find stops at the first match, so ROOMIER must run from high to low; with 720 first, the entry
  // for 840 would never be used. A height of 800 misses 840 but reaches 720 and gets a mark of 92,
  // while 700 reaches neither and gets 76.
  const { top, wideTop, bottom, gap, mark } = ROOMIER.find(({ minHeight }) => height >= minHeight) ?? TIGHT;
  // The safe area comes on top of the table's values: a wide window 900 high with a top inset of
  // 24 gets 24 + 64 = 88 above.
  const padding = { paddingTop: insets.top + (wide ? wideTop : top), paddingBottom: insets.bottom + bottom };

  return (
    <Screen immersive>
      <PageScroll contentContainerStyle={[styles.page, padding]}>
        {wide ? <SiteSwitches style={[styles.switches, { top: insets.top + 20 }]} /> : null}
        <View style={[entryColumn, { gap }]}>
          <View style={styles.brand}>
            <AppMark size={mark} />
            <Wordmark size={40} color={colors.ink} header />
            <Body style={[styles.centred, styles.tagline]}>{t.welcomeTagline}</Body>
          </View>
          <View style={styles.block}>
            <WelcomePoint icon="camera-outline" text={t.welcomePointPhoto} />
            <WelcomePoint icon="basket-outline" text={t.welcomePointCatalog} />
            <WelcomePoint icon="trending-up-outline" text={t.welcomePointProgress} />
          </View>
          <View style={styles.block}>
            <Button label={t.signIn} onPress={() => router.push('/sign-in')} />
            <Muted style={styles.centred}>{t.welcomeInvite}</Muted>
          </View>
          {isInstalledWebApp() ? null : (
            <Group flush>
              <SettingsRow
                first
                icon="pricetags-outline"
                label={t.welcomePrices}
                value={t.welcomePricesHint}
                onPress={() => router.push('/prices')}
              />
            </Group>
          )}
        </View>
      </PageScroll>
    </Screen>
  );
}

/**
 * flexGrow lets short content fill the window and be centred, while taller content can still
 * scroll. The switches come before the column in the tree, so they need the zIndex to stay above
 * it.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center' },
  switches: { position: 'absolute', right: space.lg, zIndex: 1 },
  brand: { alignItems: 'center', gap: space.sm },
  tagline: { maxWidth: 300 },
  block: { gap: space.sm },
  centred: { textAlign: 'center' },
});
