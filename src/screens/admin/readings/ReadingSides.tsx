/*
 * Sets the words that were sent beside the answer that came back, each under its own small
 * heading. The texts are pulled out of the reading by helpers, and the lines of the answer are
 * joined with those read from its table. The two sides share one frame, and the answer has its own
 * view for title, lines, note and energy.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { isVoiceKind } from '@/lib/admin/readings/kinds';
import { type AnsweredSide, answered, sent, tableRead } from '@/lib/admin/readings/sides';
import type { AiReading } from '@/lib/admin/readings/wire';
import { CapsText } from '@/ui/text/CapsText';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { colors, sans, space, type } from '@/ui/theme/tokens';

interface ReadingSidesProps {
  reading: AiReading;
}

/** What was sent, beside what the model made of it. */
export function ReadingSides({ reading }: ReadingSidesProps) {
  const t = useT();
  const { kind, media, error } = reading;
  const words = sent(reading);
  const answer = answered(reading);
  const lines = [...answer.lines, ...tableRead(reading, t)];
  // The sent side is dropped just when there is media and no words, as with a bare photo. With
  // neither, it stays and shows a dash. An error takes the place of the whole answer.
  return (
    <View style={styles.sides}>
      {words || !media ? (
        <Side title={t.admSent}>
          {words ? <Text style={styles.words}>{t.admQuoted(words)}</Text> : <Muted>—</Muted>}
        </Side>
      ) : null}
      <Side title={isVoiceKind(kind) ? t.admHeard : t.admAnswered}>
        {error ? <Text style={styles.error}>{error}</Text> : <SideView {...answer} lines={lines} />}
      </Side>
    </View>
  );
}

/**
 * The title serves both as the visible heading and as the group's name for screen readers.
 */
function Side({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View role="group" aria-label={title} style={styles.side}>
      <CapsText style={type.kicker}>{title}</CapsText>
      {children}
    </View>
  );
}

function SideView({ title, lines, note, kcal }: AnsweredSide) {
  if (!title && !note && lines.length === 0) return <Muted>—</Muted>;
  // Lines are keyed by position because names may repeat. Energy is rounded, so 412.6 shows as "≈
  // 413 kcal", and a missing or zero value is left out.
  return (
    <>
      {title ? <Text style={sans(15, 'bold')}>{title}</Text> : null}
      {[...lines.entries()].map(([position, { name, detail }]) => (
        <Text key={position} style={sans(15)}>
          {name} <Text style={styles.detail}>{detail}</Text>
        </Text>
      ))}
      {note ? <Muted>{note}</Muted> : null}
      {kcal ? <Text style={sans(15, 'semibold')}>{`≈ ${Math.round(kcal)} kcal`}</Text> : null}
    </>
  );
}

/**
 * Each side asks for a width of 220 and grows from there; when two do not fit in the row, the
 * second wraps below the first.
 */
const styles = StyleSheet.create({
  sides: { flexDirection: 'row', flexWrap: 'wrap', gap: space.md },
  side: { flexGrow: 1, flexShrink: 1, flexBasis: 220, gap: space.xxs },
  words: { ...sans(15), fontStyle: 'italic' },
  error: { ...sans(15), color: colors.danger },
  detail: { color: colors.muted },
});
