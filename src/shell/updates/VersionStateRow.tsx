/*
 * Draws a version state as a settings row without a chevron. The busy flag is taken out of the
 * props and becomes a trailing spinner.
 */
import { ActivityIndicator } from 'react-native';
import { SettingsRow } from '@/ui/rows/SettingsRow';
import { colors } from '@/ui/theme/tokens';
import type { VersionState } from './useVersionStates';

interface VersionStateRowProps extends VersionState {
  onPress?: () => void;
}

export function VersionStateRow({ busy, ...row }: VersionStateRowProps) {
  const spinner = busy ? <ActivityIndicator aria-hidden color={colors.olive} /> : null;
  return <SettingsRow {...row} chevron={false} trailing={spinner} />;
}
