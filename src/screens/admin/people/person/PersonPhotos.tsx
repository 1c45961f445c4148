/*
 * Shows one person's photos as a grid of tiles, page by page, and enlarges a pressed tile in a
 * dialog. The page number feeds the query, and the pager sets it. The pressed photo is separate
 * state: it opens the dialog, and clearing it closes the dialog. Tiles and dialog share one
 * caption component, so both describe a photo in the same words.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useDates, useFormat } from '@/lib/admin/formats';
import { personPhotoUrl, photoHeading } from '@/lib/admin/people/photos';
import { usePersonPhotos } from '@/lib/admin/people/queries';
import type { PersonPhoto } from '@/lib/admin/people/wire';
import { isUnavailable } from '@/lib/admin/unavailable';
import { useLastWhile } from '@/lib/values/useLastWhile';
import { Touchable } from '@/ui/controls/Touchable';
import { Dialog } from '@/ui/dialog/Dialog';
import { Text } from '@/ui/text/Text';
import { colors, sans, space } from '@/ui/theme/tokens';
import { AdminPhoto } from '../../kit/AdminPhoto';
import { Empty } from '../../kit/Empty';
import { ErrorNote } from '../../kit/ErrorNote';
import { Loaded } from '../../kit/Loaded';
import { Section } from '../../kit/Section';
import { Pager } from '../../kit/table/Pager';

/**
 * Used for both the photo and the tile around it, so that a caption wraps at the photo's edge.
 */
const TILE = 132;

interface PersonPhotosProps {
  userId: string;
}

export function PersonPhotos({ userId }: PersonPhotosProps) {
  const t = useT();
  const { count } = useFormat();
  const [page, setPage] = useState(1);
  const [enlarged, setEnlarged] = useState<PersonPhoto | null>(null);
  // The dialog takes its visibility from enlarged but its content from shown, so the content need
  // not vanish at the moment enlarged becomes null.
  const shown = useLastWhile(enlarged, enlarged !== null);
  const { data, error } = usePersonPhotos(userId, page);
  // An unavailable reply hides the whole section, heading included. This return must stay below
  // the hooks, since React needs the same hooks in the same order on each render.
  if (isUnavailable(data)) return null;

  // The total joins the heading once it is known and above zero: 12 photos add "· 12", while a
  // missing reply or a total of 0 leaves the bare heading.
  return (
    <Section title={data?.total ? `${t.admPhotos} · ${count(data.total)}` : t.admPhotos}>
      <ErrorNote error={error} />
      <Loaded reply={data} height={140}>
        {({ photos, ...paging }) => (
          <>
            {photos.length === 0 ? <Empty>{t.admNoPhotos}</Empty> : null}
            <View style={styles.grid}>
              {photos.map((photo) => (
                <Touchable
                  key={`${photo.kind}-${photo.id}-${photo.n}`}
                  aria-label={photo.name || undefined}
                  onPress={() => setEnlarged(photo)}
                  style={styles.tile}
                >
                  <AdminPhoto url={personPhotoUrl(userId, photo)} size={TILE} />
                  <PhotoCaption photo={photo} />
                </Touchable>
              ))}
            </View>
            <Pager {...paging} onPage={setPage} />
          </>
        )}
      </Loaded>

      {shown ? (
        <Dialog visible={enlarged !== null} onClose={() => setEnlarged(null)}>
          <ScrollView contentContainerStyle={styles.large}>
            <AdminPhoto
              url={personPhotoUrl(userId, shown)}
              label={shown.name ?? ''}
              fit="contain"
              style={styles.whole}
            />
            <PhotoCaption photo={shown} />
          </ScrollView>
        </Dialog>
      ) : null}
    </Section>
  );
}

function PhotoCaption({ photo }: { photo: PersonPhoto }) {
  const t = useT();
  const dates = useDates();
  // An empty name counts as none here and gives way to the code. With neither, the second line is
  // left out.
  const subject = photo.name || photo.code;
  return (
    <View>
      <Text numberOfLines={1} style={styles.heading}>
        {photoHeading(photo, t, dates)}
      </Text>
      {subject ? (
        <Text numberOfLines={2} style={styles.subject}>
          {subject}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
  tile: { width: TILE, gap: space.xxs },
  large: { gap: space.xs },
  whole: { height: 420, backgroundColor: 'transparent' },
  heading: { ...sans(12), color: colors.muted },
  subject: sans(13, 'semibold'),
});
