/*
 * Presents connecting to the health app as a task in a list, with a heart where other rows have a
 * number. The connection state is first turned into a plain Task, which TaskRow then draws.
 */
import { StyleSheet, View } from 'react-native';
import type { StringTable } from '@/i18n/strings';
import { useT } from '@/i18n/useT';
import { HealthGateway } from '@/lib/body/health/gateway';
import type { HealthConnection } from '@/lib/body/health/useHealthConnect';
import { NUMBER_MARK_SIZE } from '@/ui/figures/NumberMark';
import { RoundMark } from '@/ui/figures/RoundMark';
import { rowStyles } from '@/ui/rows/rowStyles';
import { space } from '@/ui/theme/tokens';
import { type Task, TaskRow } from '../start/TaskRow';

/**
 * Takes the string table as an argument and calls no hooks, so it can also be used outside a
 * component's render.
 */
export function connectTask({ connected, connecting, connect }: HealthConnection, t: StringTable): Task {
  return {
    title: t.healthConnectAction(HealthGateway.appName),
    hint: connecting ? t.healthConnecting : t.healthRowHint,
    done: connected,
    busy: connecting,
    onPress: connect,
  };
}

interface ConnectRowProps {
  health: HealthConnection;
}

export function ConnectRow({ health }: ConnectRowProps) {
  const t = useT();
  return (
    <View style={styles.ruled}>
      <TaskRow task={connectTask(health, t)} mark={<RoundMark icon="heart-outline" size={NUMBER_MARK_SIZE} />} />
    </View>
  );
}

/**
 * Takes the shared rule between rows and adds space, so the task doesn't touch the line.
 */
const styles = StyleSheet.create({
  ruled: { ...rowStyles.ruled, paddingTop: space.xs },
});
