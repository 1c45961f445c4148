/*
 * Offers to connect the platform's health app, and renders nothing when connecting isn't possible.
 * While a connection is being made the button shows as loading.
 */
import { useT } from '@/i18n/useT';
import { HealthGateway } from '@/lib/body/health/gateway';
import type { HealthConnection } from '@/lib/body/health/useHealthConnect';
import { Button } from '@/ui/controls/Button';

interface ConnectButtonProps {
  health: HealthConnection;
  variant: 'primary' | 'secondary';
}

export function ConnectButton({ health: { canConnect, connecting, connect }, variant }: ConnectButtonProps) {
  const t = useT();
  if (!canConnect) return null;
  return (
    <Button
      variant={variant}
      icon="heart-outline"
      label={t.healthConnectAction(HealthGateway.appName)}
      loading={connecting}
      onPress={connect}
    />
  );
}
