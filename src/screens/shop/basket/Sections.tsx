/*
 * Lays the basket out as titled regions, in one column or two depending on useWideLayout. Section
 * frames a single region, and Sections decides where the three groups of them go.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useWideLayout } from '@/ui/page/useWideLayout';
import { Text } from '@/ui/text/Text';
import { serif } from '@/ui/theme/tokens';
import { shared } from './basketStyles';

export const SECTION_GAP = 24;

interface SectionProps {
  title: string;
  /**
   * Sets the heading in size 18 instead of 22, for a section that ranks below its neighbours.
   */
  minor?: boolean;
  actions?: ReactNode;
  children: ReactNode;
}

export function Section({ title, minor, actions, children }: SectionProps) {
  return (
    <View role="region" aria-label={title} style={shared.stack}>
      <View style={shared.row}>
        <Text role="heading" style={[serif(minor ? 18 : 22), shared.fill]}>
          {title}
        </Text>
        {actions}
      </View>
      {children}
    </View>
  );
}

type SectionsProps = Record<'where' | 'products' | 'others', ReactNode>;

/** The products stand between the answers and the other chains or, with room for it, beside both. */
export function Sections({ where, products, others }: SectionsProps) {
  // Crossing this boundary moves the products to another parent, so React mounts them anew and
  // their local state is lost. The other two slots keep their places and their state.
  const wide = useWideLayout();
  return (
    <View style={wide && styles.columns}>
      <View style={[styles.main, wide && shared.fill]}>
        {where}
        {wide ? null : products}
        {others}
      </View>
      {wide ? <View style={styles.side}>{products}</View> : null}
    </View>
  );
}

/**
 * The cap on the side column matters below about 833 of width: at 800 it takes 384 instead of 400,
 * which with the gap of 32 leaves 384 for the main column.
 */
const styles = StyleSheet.create({
  columns: { flexDirection: 'row', alignItems: 'flex-start', gap: 32 },
  main: { gap: SECTION_GAP },
  side: { width: 400, maxWidth: '48%' },
});
