/*
 * Lists the barcode links that count as gone and lets the admin point each to another target or
 * remove it. The column hook gets two callbacks: one tells whether a row is busy, the other
 * settles it. Both go through one admin action, which also supplies the error that is shown.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { AFFECTED_BY_REVIEW, removeGoneLink, repointLink, useGoneLinks } from '@/lib/admin/review/api';
import type { GoneLink } from '@/lib/admin/review/wire';
import { space } from '@/ui/theme/tokens';
import { ErrorNote } from '../kit/ErrorNote';
import { Loaded } from '../kit/Loaded';
import { DataTable } from '../kit/table/DataTable';
import { useAdminAction } from '../kit/useAdminAction';
import { useGoneColumns } from './useGoneColumns';

interface BarcodesTabProps {
  /** The switch between the lists. */
  lead: ReactNode;
}

/**
 * Serves as row key and as busy key, so a row finds its own running action. With the target in it,
 * one code with two targets gives two keys.
 */
function keyOf({ code, target }: GoneLink): string {
  return `gone:${code}:${target}`;
}

export function BarcodesTab({ lead }: BarcodesTabProps) {
  const t = useT();
  const { data, error } = useGoneLinks();
  const action = useAdminAction(...AFFECTED_BY_REVIEW);

  const columns = useGoneColumns({
    isBusy: (link) => action.busy === keyOf(link),
    // A target repoints the link; none, or an empty one, removes it. The promise is not awaited,
    // as the outcome is read from `action`.
    settleGone: (link, to) => void action.run(keyOf(link), () => (to ? repointLink(link, to) : removeGoneLink(link))),
  });

  // An error of the action hides one of the list read, so a single note is shown.
  return (
    <View style={styles.tab}>
      {lead}
      <ErrorNote error={action.error ?? error} />
      <Loaded reply={data} height={200}>
        {({ gone }) => (
          <DataTable
            columns={columns}
            rows={gone}
            rowKey={keyOf}
            defaultSort={{ key: 'lastSeen', dir: 'asc' }}
            empty={t.admNoGoneLinks}
          />
        )}
      </Loaded>
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { gap: space.md },
});
