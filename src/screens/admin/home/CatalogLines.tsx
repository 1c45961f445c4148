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
  const label = catalog.problems?.length ? t.admCatalog : t.admCatalogFine;

  return (
    <View>
      <Disclosure strong label={label} open={open} onToggle={() => setOpen(!open)} />
      {open ? <Facts catalog={catalog} /> : null}
    </View>
  );
}

function Facts({ catalog: { prices, shelf, photos, labels, barcodes } }: CatalogLinesProps) {
  const t = useT();
  const { count } = useFormat();
  const { day, ago } = useDates();
  const { lastNight } = labels;

  const pricesLine = prices.latestDay
    ? t.admCatalogPrices(day(prices.latestDay), t.admCatalogBehind(prices.behindDays ?? 0))
    : t.admCatalogNoPrices;
  const newestPhoto = photos.newest ? `${day(photos.newest)} (${ago(photos.newest)})` : t.admCatalogPhotosNone;
  const nightLine = lastNight
    ? t.admCatalogLastNight(count(lastNight.asked), count(lastNight.found), count(lastNight.refreshed))
    : t.admCatalogNoNight;

  return (
    <>
      <NoteRow icon="pricetag-outline" label={pricesLine} />
      <NoteRow
        icon="storefront-outline"
        label={t.admCatalogShelf(count(shelf.active), count(shelf.seenLatest), count(shelf.newWeek), count(shelf.gone))}
      />
      <NoteRow icon="image-outline" label={t.admCatalogPhotos(count(photos.without), newestPhoto)} />
      <NoteRow
        icon="nutrition-outline"
        label={t.admCatalogLabels(count(labels.matched), count(labels.none), count(labels.never))}
      />
      <NoteRow icon="moon-outline" label={nightLine} />
      {barcodes.queued ? <NoteRow icon="scan-outline" label={t.admCatalogQueue(barcodes.queued)} /> : null}
    </>
  );
}
