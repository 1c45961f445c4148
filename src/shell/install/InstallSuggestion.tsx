/*
 * Offers the home screen on a card with two buttons, or confirms an install in a banner.
 * shouldSuggestInstall decides from the shared install store, hasMeals and the present time
 * whether anything appears, and the texts then follow the route. Dismissing writes to the same
 * store, which redraws this component and hides it.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { Button } from '@/ui/controls/Button';
import { Banner } from '@/ui/notices/Banner';
import { Group } from '@/ui/page/Group';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { sans, space } from '@/ui/theme/tokens';
import { AppMark } from '../AppMark';
import { shouldSuggestInstall } from './nudge';
import { useInstall } from './useInstall';
import { useInstallAction } from './useInstallAction';

interface InstallSuggestionProps {
  hasMeals: boolean;
}

/** Suggests the home screen to someone who uses the app in a phone's browser. Draws nothing for anybody else. */
export function InstallSuggestion({ hasMeals }: InstallSuggestionProps) {
  const t = useT();
  const { route, mobile, nudge, justInstalled, dismiss } = useInstall();
  const { install, sheet } = useInstallAction();

  // The same test guards the confirmation: after an accepted prompt on Android the route turns to
  // 'android-menu', which still passes, so the banner can show.
  if (!shouldSuggestInstall({ route, mobile, nudge, hasMeals, now: Date.now() })) return null;
  // OK counts as a dismissal, just as the card's first button does. That is what takes the banner
  // away, since the quiet period starts at once.
  if (justInstalled) return <Banner action={{ label: t.ok, onPress: dismiss }}>{t.installDone}</Banner>;

  return (
    <Group>
      <View style={styles.pitch}>
        <AppMark size={44} />
        <View style={styles.texts}>
          <Text style={sans(17, 'bold')}>{t.installTitle}</Text>
          <Muted>{route === 'in-app' ? t.installBodyInApp : t.installBody}</Muted>
        </View>
      </View>
      <View style={styles.actions}>
        <Button size="sm" variant="ghost" label={t.installNotNow} onPress={dismiss} />
        <Button size="sm" label={route === 'prompt' ? t.installAction : t.installHow} onPress={install} />
      </View>
      {sheet}
    </Group>
  );
}

const styles = StyleSheet.create({
  pitch: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  texts: { flex: 1 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: space.xs },
});
