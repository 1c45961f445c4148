/*
 * Shows a failure in a danger banner, as the text that explainFailure makes of it, with any
 * details behind a toggle. A falsy error draws nothing, so a caller can pass its error state
 * without testing it first.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { explainFailure } from '@/lib/admin/errorWords';
import { Touchable } from '@/ui/controls/Touchable';
import { Banner } from '@/ui/notices/Banner';
import { Text } from '@/ui/text/Text';
import { colors, sans, space, weights } from '@/ui/theme/tokens';

interface ErrorNoteProps {
  /** An error, a text or nothing. */
  error: unknown;
}

export function ErrorNote({ error }: ErrorNoteProps) {
  const t = useT();
  const [open, setOpen] = useState(false);
  // This return must stay below the hooks, because React needs the same hooks on each render, with
  // or without an error.
  if (!error) return null;

  // Details can be missing, and then both the toggle and the block under it are left out.
  const { text, details } = explainFailure(error, t);
  return (
    <Banner tone="danger">
      <View style={styles.line}>
        <Text style={styles.text}>{text}</Text>
        {details ? (
          <Touchable aria-expanded={open} hitSlop={10} onPress={() => setOpen(!open)}>
            <Text style={[styles.text, styles.link]}>{open ? t.admHideDetails : t.admDetails}</Text>
          </Touchable>
        ) : null}
      </View>
      {open && details ? (
        <Text selectable style={styles.details}>
          {details}
        </Text>
      ) : null}
    </Banner>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.xxs },
  text: { ...sans(15), flexShrink: 1, lineHeight: 21 },
  link: { fontWeight: weights.bold, textDecorationLine: 'underline' },
  details: { ...sans(13), marginTop: space.xxs, color: colors.inkSoft },
});
