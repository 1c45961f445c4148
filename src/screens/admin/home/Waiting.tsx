/*
 * Turns the service summary into rows of notes. waitingNotes settles which notes there are and
 * their order, and LOOKS gives each kind its icon, tone and destination. A note with a detail
 * unfolds in place, while the others lead to their target through `onOpen`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useFormat } from '@/lib/admin/formats';
import { type WaitingNote, waitingNotes } from '@/lib/admin/home/waitingNotes';
import type { ServiceSummary } from '@/lib/admin/home/wire';
import type { WaitingItem } from '@/lib/admin/place';
import type { IconName } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, sans } from '@/ui/theme/tokens';
import { NoteRow } from '../kit/NoteRow';
import { Section } from '../kit/Section';

/**
 * The Record type stops a new kind of note from compiling until it has a look here. A kind without
 * `target`, such as `limits`, gives a row that cannot be pressed.
 */
const LOOKS: Record<WaitingNote['kind'], { icon: IconName; tone?: 'alert'; target?: WaitingItem }> = {
  nothing: { icon: 'checkmark-circle-outline' },
  proposals: { icon: 'barcode-outline', tone: 'alert', target: 'proposals' },
  auto: { icon: 'checkmark-done-outline', target: 'auto' },
  failures: { icon: 'alert-circle-outline', tone: 'alert', target: 'failures' },
  limits: { icon: 'speedometer-outline' },
  prices: { icon: 'pricetag-outline', tone: 'alert' },
  gone: { icon: 'barcode-outline', tone: 'alert', target: 'gone' },
  unreadable: { icon: 'alert-circle-outline', tone: 'alert' },
};

interface WaitingProps {
  data: ServiceSummary;
  onOpen?: (target: WaitingItem) => void;
}

export function Waiting({ data, onOpen }: WaitingProps) {
  const t = useT();
  const { count } = useFormat();

  return (
    <Section title={t.admHomeWaiting}>
      <View>
        {waitingNotes(data, { t, count }).map(({ kind, label, detail }) => {
          // The detail is tested before the kind, so a note that has one gets the `unreadable`
          // look whatever its kind. Labels serve as keys and must differ within the list.
          if (detail) return <FailureLine key={label} label={label} detail={detail} />;
          const { target, ...look } = LOOKS[kind];
          // Without a target or without `onOpen` this is undefined, and NoteRow then draws a plain
          // row.
          return <NoteRow key={label} label={label} {...look} onPress={target && onOpen && (() => onOpen(target))} />;
        })}
      </View>
    </Section>
  );
}

interface FailureLineProps {
  label: string;
  detail: string;
}

function FailureLine({ label, detail }: FailureLineProps) {
  const [open, setOpen] = useState(false);
  return (
    <View>
      <NoteRow label={label} {...LOOKS.unreadable} onPress={() => setOpen(!open)} />
      {open ? (
        <Text selectable style={styles.detail}>
          {detail}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  detail: { ...sans(13), marginLeft: 28, color: colors.muted },
});
