/*
 * Draws the heading of a page: a title with optional lines above and below it, and a free slot
 * beside them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Kicker } from '../text/Kicker';
import { Muted } from '../text/Muted';
import { Title } from '../text/Title';
import { layout, space } from '../theme/tokens';

interface PageHeaderProps {
  kicker?: string;
  title: string;
  subtitle?: string;
  trailing?: ReactNode;
}

export function PageHeader({ kicker, title, subtitle, trailing }: PageHeaderProps) {
  return (
    <View style={styles.header}>
      <View style={styles.texts}>
        {kicker ? <Kicker>{kicker}</Kicker> : null}
        <Title role="heading">{title}</Title>
        {subtitle ? <Muted style={styles.subtitle}>{subtitle}</Muted> : null}
      </View>
      {trailing}
    </View>
  );
}

/**
 * The texts fill the row, which pushes the trailing node to the far end, and a long title wraps
 * instead of displacing it. The node lines up with the top of the texts.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'flex-start', gap: space.sm, marginBottom: space.xxs },
  texts: { flex: 1, gap: 6 },
  subtitle: { maxWidth: layout.readable },
});
