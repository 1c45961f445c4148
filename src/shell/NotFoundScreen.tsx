/*
 * Tells the user that an address leads nowhere, offers the way to the start page, and hands the
 * address to `retryUnknownAddress`.
 */
import { router, usePathname } from 'expo-router';
import { useEffect, useState } from 'react';
import { useT } from '@/i18n/useT';
import { EmptyState } from '@/ui/notices/EmptyState';
import { PageScroll } from '@/ui/page/PageScroll';
import { Screen } from '@/ui/page/Screen';
import { usePagePad } from '@/ui/page/usePagePad';
import { space } from '@/ui/theme/tokens';
import { retryUnknownAddress } from './updates/retryUnknownAddress';

export function NotFoundScreen() {
  const t = useT();
  const pad = usePagePad(0, space.xl, { column: true });
  // Keeps the path of the first render. The hook's value can change on navigating away, and the
  // effect would then run for another address.
  const [path] = useState(usePathname());
  // `void` drops the call's result, since an effect may return nothing but a clean-up function.
  useEffect(() => void retryUnknownAddress(path), [path]);

  return (
    <Screen>
      <PageScroll contentContainerStyle={pad}>
        <EmptyState
          icon="map-outline"
          title={t.notFoundTitle}
          body={t.notFoundBody}
          action={{ label: t.goToToday, onPress: () => router.dismissTo('/') }}
        />
      </PageScroll>
    </Screen>
  );
}
