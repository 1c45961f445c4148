/*
 * Sums up the state of the catalogue in one toggle line and lists the facts behind it when opened.
 * The toggle's label comes from the import and the count of gone links, while `Facts` reads the
 * remaining parts of the same object.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useDates, useFormat } from '@/lib/admin/formats';
import type { CatalogHealth } from '@/lib/admin/home/wire';
import { Disclosure } from '../kit/Disclosure';
import { NoteRow } from '../kit/NoteRow';

interface CatalogLinesProps {
  catalog: CatalogHealth;
}

export function CatalogLines({ catalog }: CatalogLinesProps) {
  const t = useT();
  const [open, setOpen] = useState(false);
  const { imported, goneLinks } = catalog;
  // An import that is on time but has 2 gone links gets `admCatalog`; with 0 it gets
  // `admCatalogFine`. Without any import this value is passed over below in favour of
  // `admCatalogSample`.
  const state = imported?.isLate || goneLinks > 0 ? t.admCatalog : t.admCatalogFine;

  return (
    <View>
      <Disclosure strong label={imported ? state : t.admCatalogSample} open={open} onToggle={() => setOpen(!open)} />
      {open ? <Facts catalog={catalog} /> : null}
    </View>
  );
}

function Facts({ catalog: { imported, photos, labels } }: CatalogLinesProps) {
  const t = useT();
  const { count } = useFormat();
  const { day, ago } = useDates();
  const shelf = imported?.shelf;
  // `photos` can be there without a `newest` day, and the fallback text then takes the place of
  // the date.
  const newestPhoto = photos?.newest ? `${day(photos.newest)} (${ago(photos.newest)})` : t.admCatalogPhotosNone;

  // Each line but the last depends on its part being present; `labels` is read without a check, so
  // it must be there.
  return (
    <>
      {imported && (
        <NoteRow
          icon="pricetag-outline"
          label={t.admCatalogPrices(day(imported.latestDay), t.admCatalogBehind(imported.behindDays))}
        />
      )}
      {shelf && (
        <NoteRow
          icon="storefront-outline"
          label={t.admCatalogShelf(
            count(shelf.active),
            count(shelf.seenLatest),
            count(shelf.newWeek),
            count(shelf.gone),
          )}
        />
      )}
      {photos && <NoteRow icon="image-outline" label={t.admCatalogPhotos(count(photos.without), newestPhoto)} />}
      <NoteRow icon="nutrition-outline" label={t.admCatalogLabels(count(labels.real), count(labels.lacking))} />
    </>
  );
}
