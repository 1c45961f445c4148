/*
 * Lays out the panel for an empty result: a round picture, a title, an optional explanation and
 * whatever actions the caller passes as children. It holds no state and decides nothing about why
 * there are no hits. The status role lets assistive technology announce it when it appears.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/ui/icon/Icon';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { colors, radius, raised, space, type } from '@/ui/theme/tokens';

interface NoHitsProps {
  /**
   * Left out, it falls back to the basket.
   */
  icon?: IconName;
  title: string;
  body?: string;
  /** What can be done about it. */
  children?: ReactNode;
}

export function NoHits({ icon = 'basket-outline', title, body, children }: NoHitsProps) {
  return (
    <View role="status" style={styles.panel}>
      <View style={[styles.round, styles.art]}>
        <Icon name={icon} size={42} color={colors.oliveMid} />
        <View style={[styles.round, styles.magnifier]}>
          <Icon name="search" size={17} color={colors.olive} />
        </View>
      </View>
      <Text numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      {body ? <Muted style={styles.body}>{body}</Muted> : null}
      {children}
    </View>
  );
}

/**
 * The magnifier is a circle of 34 laid over the lower right of the 96 circle, hanging 2 over the
 * edges of its box. Being absolutely positioned, it doesn't push the main icon off centre.
 */
const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: space.sm, paddingVertical: space.xl },
  round: { alignItems: 'center', justifyContent: 'center', borderRadius: radius.pill },
  art: { width: 96, height: 96, backgroundColor: colors.oliveSoft },
  magnifier: { ...raised, position: 'absolute', right: -2, bottom: -2, width: 34, height: 34 },
  title: { ...type.headline, maxWidth: '100%', textAlign: 'center' },
  body: { maxWidth: 320, textAlign: 'center' },
});
