/*
 * Shows which rows of a paged list are on screen, between buttons for the previous and the next
 * page. It holds no page itself: a press asks the parent for a page number, and the new range
 * comes back as props.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import type { Paging } from '@/lib/admin/paging';
import { Text } from '@/ui/text/Text';
import { colors, sans, space, tabular } from '@/ui/theme/tokens';
import { QuietButton } from '../QuietButton';

interface PagerProps extends Paging {
  onPage: (page: number) => void;
}

export function Pager({ page, pageSize, total, onPage }: PagerProps) {
  const t = useT();
  if (total <= pageSize) return null;

  // Pages count from 1. With 45 rows, 20 to a page, page 3 reads 41 to min(45, 60) = 45, and Next
  // is disabled.
  const to = Math.min(total, page * pageSize);
  return (
    <View style={styles.pager}>
      <QuietButton label={t.admPrev} disabled={page <= 1} onPress={() => onPage(page - 1)} />
      <Text style={styles.range}>{t.admPageOf((page - 1) * pageSize + 1, to, total)}</Text>
      <QuietButton label={t.admNext} disabled={to >= total} onPress={() => onPage(page + 1)} />
    </View>
  );
}

const styles = StyleSheet.create({
  pager: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: space.sm },
  range: { ...sans(14), ...tabular, flexShrink: 1, textAlign: 'center', color: colors.muted },
});
