/*
 * Lays out a page with the app's mark, a title, optional lines of text and the form passed as
 * `children`. The page scrolls when the content is taller than the window. The close button stands
 * outside the centred column, so showing or hiding it moves nothing else.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/i18n/useT';
import { AppMark } from '@/shell/AppMark';
import { IconButton } from '@/ui/controls/IconButton';
import { centredColumn } from '@/ui/page/columns';
import { PageScroll } from '@/ui/page/PageScroll';
import { Screen } from '@/ui/page/Screen';
import { Body } from '@/ui/text/Body';
import { Muted } from '@/ui/text/Muted';
import { Title } from '@/ui/text/Title';
import { space } from '@/ui/theme/tokens';

/**
 * At most a centred column of 440, with 24 kept free at each side. It is exported, so a change
 * here also reaches whatever imports it.
 */
export const entryColumn = { ...centredColumn(440), paddingHorizontal: 24 };

interface EntryPageProps {
  title: string;
  tagline?: string;
  prompt?: string;
  note?: string;
  /**
   * Without this handler the page has no close button.
   */
  onClose?: () => void;
  children: ReactNode;
}

/** The page of the ways in: a short form under the app's mark, in the middle of the window. */
export function EntryPage({ title, tagline, prompt, note, onClose, children }: EntryPageProps) {
  const t = useT();
  const insets = useSafeAreaInsets();
  // The safe area is added to the page's own spacing: with a top inset of 40 the content starts at
  // 40 plus `space.lg`. The close button has to add the inset itself, because absolute placement
  // ignores this padding.
  const padding = { paddingTop: insets.top + space.lg, paddingBottom: insets.bottom + space.xxl };

  return (
    <Screen immersive>
      <PageScroll contentContainerStyle={[styles.page, padding]} keyboardShouldPersistTaps="handled">
        {onClose ? (
          <View style={[styles.close, { top: insets.top + space.sm }]}>
            <IconButton name="close" accessibilityLabel={t.back} onPress={onClose} />
          </View>
        ) : null}
        <View style={styles.column}>
          <View style={styles.heading}>
            <AppMark size={84} style={styles.mark} />
            <Title role="heading" style={styles.centred}>
              {title}
            </Title>
            {tagline ? <Muted style={styles.centred}>{tagline}</Muted> : null}
          </View>
          {prompt ? <Body style={styles.centred}>{prompt}</Body> : null}
          {note ? <Muted style={styles.centred}>{note}</Muted> : null}
          {children}
        </View>
      </PageScroll>
    </Screen>
  );
}

/**
 * `flexGrow` stretches the content to at least the height of the window. Without it,
 * `justifyContent` would have no spare room to centre the column in.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center' },
  close: { position: 'absolute', left: space.md, zIndex: 1 },
  column: { ...entryColumn, gap: space.md },
  heading: { alignItems: 'center', gap: space.xs },
  mark: { marginBottom: space.sm },
  centred: { textAlign: 'center' },
});
