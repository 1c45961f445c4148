/*
 * Shows one reading in a dialog: when, whose and of what kind, its time, cost and models, its
 * media, and what was sent and answered. The parent owns the open reading and clears it to close
 * the dialog. From here the parent can also be asked to narrow its list to the reading's person.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useDates, useFormat } from '@/lib/admin/formats';
import { analysisMediaUrl } from '@/lib/admin/readings/api';
import type { PersonFilter } from '@/lib/admin/readings/filters';
import { kindName } from '@/lib/admin/readings/kinds';
import { answered, isClip } from '@/lib/admin/readings/sides';
import type { AiReading } from '@/lib/admin/readings/wire';
import { useLastWhile } from '@/lib/values/useLastWhile';
import { cookieMedia } from '@/platform/links/cookieMedia';
import { Button } from '@/ui/controls/Button';
import { Dialog } from '@/ui/dialog/Dialog';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { sans, space } from '@/ui/theme/tokens';
import { AdminPhoto } from '../kit/AdminPhoto';
import { Pill } from '../kit/Pill';
import { ReadingSides } from './ReadingSides';
import { useSeconds } from './useSeconds';

const PHOTO_SIZE = 240;
/** A title does not scroll, and a transcript or an unusable answer can fill the screen. */
const TITLE_LENGTH = 60;

interface ReadingDialogProps {
  /** Null while the dialog is closed. */
  reading: AiReading | null;
  onClose: () => void;
  onOnlyPerson: (person: PersonFilter) => void;
}

export function ReadingDialog({ reading, onClose, onOnlyPerson }: ReadingDialogProps) {
  const t = useT();
  // Visibility follows the reading itself and the content follows this value, so the content need
  // not disappear together with the reading.
  const shown = useLastWhile(reading, reading !== null);
  // There is nothing to draw before a first reading is opened.
  if (!shown) return null;

  const whole = answered(shown).title ?? kindName(t, shown.kind);
  // A title of 75 characters is cut to its first 60, and spaces left at the cut are removed before
  // the ellipsis. One of exactly 60 stays whole.
  const title = whole.length > TITLE_LENGTH ? `${whole.slice(0, TITLE_LENGTH).trimEnd()}…` : whole;
  return (
    <Dialog size="sheet" roomy visible={reading !== null} title={title} onClose={onClose}>
      <ScrollView style={styles.scroller} contentContainerStyle={styles.body}>
        <Reading reading={shown} onOnlyPerson={onOnlyPerson} />
      </ScrollView>
    </Dialog>
  );
}

interface ReadingProps extends Pick<ReadingDialogProps, 'onOnlyPerson'> {
  reading: AiReading;
}

function Reading({ reading, onOnlyPerson }: ReadingProps) {
  const t = useT();
  const { time } = useDates();
  const { usd } = useFormat();
  const seconds = useSeconds();
  const { at, userId, kind, ok, ms, cost, models, media } = reading;
  // A reading without a name gets the wording for a deleted person. The button that narrows the
  // list depends on the user id instead, as the filter cannot be built without one.
  const name = reading.name ?? t.admDeletedPerson;

  // Empty parts are dropped before joining, so a reading without models ends after its cost, with
  // no separator left hanging.
  return (
    <>
      <View>
        <View style={styles.head}>
          <Text style={sans(15, 'bold')}>{time(at)}</Text>
          <Text style={styles.name}>{name}</Text>
          <Pill label={kindName(t, kind)} />
          {ok ? null : <Pill label={t.admFailed} tone="bad" />}
        </View>
        <Muted>{[seconds(ms), usd(cost), models.join(', ')].filter(Boolean).join(' · ')}</Muted>
      </View>
      {media ? <Media reading={reading} /> : null}
      <ReadingSides reading={reading} />
      {userId ? (
        <Button
          label={t.admOnlyThisPerson}
          variant="secondary"
          size="sm"
          onPress={() => onOnlyPerson({ id: userId, name })}
          style={styles.onlyPerson}
        />
      ) : null}
    </>
  );
}

function Media({ reading }: Pick<ReadingProps, 'reading'>) {
  const t = useT();
  const url = analysisMediaUrl(reading.id);
  const label = kindName(t, reading.kind);
  // A photo gets its own viewer. A clip needs the player from cookieMedia, and where the platform
  // provides none, a note takes its place.
  if (!isClip(reading)) return <AdminPhoto url={url} label={label} size={PHOTO_SIZE} opens />;
  return cookieMedia ? <cookieMedia.ClipPlayer address={url} label={label} /> : <Muted>{t.admMediaWebOnly}</Muted>;
}

/**
 * The scroller's negative margin and the body's padding are equal and cancel out, so the content
 * stays in line with the rest. Change them together.
 */
const styles = StyleSheet.create({
  // The scroller reaches past its content, or it would clip a focus ring.
  scroller: { margin: -space.xxs },
  body: { gap: space.md, padding: space.xxs },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.xs },
  name: { ...sans(15), flexShrink: 1 },
  onlyPerson: { alignSelf: 'flex-start' },
});
