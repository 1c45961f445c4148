/*
 * Shows a banner whose action opens the plan setup on top of the current screen.
 */
import { router } from 'expo-router';
import { useT } from '@/i18n/useT';
import { Banner } from '@/ui/notices/Banner';

export function TargetPrompt() {
  const t = useT();
  const action = { label: t.targetPromptAction, onPress: () => router.push('/plan-setup') };
  return <Banner action={action}>{t.targetPromptBody}</Banner>;
}
