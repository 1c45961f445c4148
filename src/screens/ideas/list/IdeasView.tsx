/*
 * Shows the suggested combos as cards, or a retry notice, placeholders or an empty message when
 * there are none to show. Pressing a card puts the combo and today's remaining figures in the idea
 * store and then goes to the idea page.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import type { Combo } from '@/lib/ideas/combos/combo';
import { useCombos } from '@/lib/ideas/combos/useCombos';
import { useIdea } from '@/lib/ideas/combos/useIdea';
import { Banner } from '@/ui/notices/Banner';
import { RetryBanner } from '@/ui/notices/RetryBanner';
import { Skeleton } from '@/ui/notices/Skeleton';
import { Muted } from '@/ui/text/Muted';
import { ComboCard } from './ComboCard';

export function IdeasView() {
  const t = useT();
  const { combos, remaining, hasMetrics, historyFailed, retryHistory } = useCombos();

  function open(combo: Combo) {
    // This has to come before the push: the idea screen reads the store once, on mount, and shows
    // its missing page if no combo is there.
    useIdea.getState().open(combo, remaining);
    router.push('/idea');
  }

  // Checked first, so a failed history offers a retry instead of endless placeholders.
  if (historyFailed) {
    return <RetryBanner message={t.historyLoadError} onRetry={retryHistory} />;
  }

  // Only absent combos mean waiting; an empty array is truthy and goes on to the "none" text
  // below.
  if (!combos) {
    return (
      <View style={styles.column}>
        <Skeleton height={24} />
        <Skeleton height={110} />
        <Skeleton height={110} />
      </View>
    );
  }

  return (
    <View style={styles.column}>
      {hasMetrics ? null : (
        <Banner tone="warning" action={{ label: t.openSettings, onPress: () => router.push('/settings') }}>
          {t.addMetricsForFilter}
        </Banner>
      )}
      {combos.length === 0 ? <Muted>{t.combosNone}</Muted> : null}
      {combos.map((combo) => (
        <ComboCard key={combo.id} combo={combo} onPress={() => open(combo)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 10 },
});
