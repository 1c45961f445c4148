/*
 * Invites the user to begin, either by connecting to health data or by typing a weight, which
 * opens the plan setup.
 */
import { router } from 'expo-router';
import { StyleSheet } from 'react-native';
import { useT } from '@/i18n/useT';
import type { HealthConnection } from '@/lib/body/health/useHealthConnect';
import { Button } from '@/ui/controls/Button';
import { Card } from '@/ui/page/Card';
import { Headline } from '@/ui/text/Headline';
import { Muted } from '@/ui/text/Muted';
import { space } from '@/ui/theme/tokens';
import { ConnectButton } from '../health/ConnectButton';

interface StartCardProps {
  health: HealthConnection;
}

/** In the chart's place while nothing has been measured. */
export function StartCard({ health }: StartCardProps) {
  const t = useT();
  // canConnect decides two things: the wording, and the rank of the weight button. That button is
  // secondary where connecting is on offer and primary otherwise.
  const { canConnect, connecting } = health;
  // Worked out before the connecting state is looked at. While a connection is under way, its own
  // text takes the place of either invitation.
  const invitation = canConnect ? t.startBodyHealth : t.startBody;

  return (
    <Card style={styles.card}>
      <Headline>{t.startTitle}</Headline>
      <Muted>{connecting ? t.healthConnecting : invitation}</Muted>
      <ConnectButton health={health} variant="primary" />
      <Button
        variant={canConnect ? 'secondary' : 'primary'}
        label={t.writeWeight}
        onPress={() => router.push('/plan-setup')}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: space.sm },
});
