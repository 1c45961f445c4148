/*
 * Builds the columns of a table of gone links, where a row can be settled in two ways: by moving
 * it to its suggested replacement or by removing it. The hook keeps no state of its own. The
 * caller supplies the busy test and the settling function, and both go only to the last column,
 * which spreads them into the buttons of the row. Where the shown text differs from the raw value,
 * the column sorts by the raw value.
 */
import { StyleSheet } from 'react-native';
import { useT } from '@/i18n/useT';
import { useDates, useFormat } from '@/lib/admin/formats';
import type { GoneLink } from '@/lib/admin/review/wire';
import type { TableColumn } from '@/lib/admin/table';
import { Text } from '@/ui/text/Text';
import { colors, sans, tabular } from '@/ui/theme/tokens';
import { QuietButton } from '../kit/QuietButton';
import { RowActions } from '../kit/table/RowActions';
import { RowButtons } from './RowButtons';

interface Settling {
  /**
   * One answer serves both remedies of a row: it marks the suggestion button as busy and disables
   * removal.
   */
  isBusy: (link: GoneLink) => boolean;
  /** Without a target it removes the link. */
  settleGone: (link: GoneLink, to?: string) => void;
}

/**
 * An empty name falls through to the target just as a missing one does, because || skips both. The
 * product column renders and sorts with this same function, so the order matches what is read.
 */
function productOf({ name, target }: GoneLink): string {
  return name || target;
}

export function useGoneColumns(settling: Settling): TableColumn<GoneLink>[] {
  const t = useT();
  const dates = useDates();
  const format = useFormat();

  return [
    {
      key: 'code',
      label: t.admCol.code,
      width: 140,
      render: ({ code }) => <Text style={styles.code}>{code}</Text>,
      text: ({ code }) => code,
      sortValue: ({ code }) => code,
      first: 'asc',
    },
    {
      key: 'product',
      label: t.admCol.product,
      flex: 2,
      role: 'title',
      render: productOf,
      sortValue: productOf,
      first: 'asc',
    },
    {
      key: 'lastSeen',
      label: t.admCol.lastOnShelf,
      priority: 2,
      // Only the shown text falls back to the "unknown" label. The sort value stays the raw
      // lastSeen, so the wording of the label has no say in the order.
      render: ({ lastSeen }) => (lastSeen ? dates.day(lastSeen) : t.admLinkUnknown),
      sortValue: ({ lastSeen }) => lastSeen,
      first: 'asc',
    },
    {
      key: 'links',
      label: t.admCol.links,
      width: 70,
      align: 'right',
      priority: 3,
      render: ({ links }) => format.count(links),
      sortValue: ({ links }) => links,
    },
    {
      key: 'replacement',
      label: t.admCol.replacement,
      flex: 2,
      role: 'value',
      render: (link) => <Suggestion link={link} />,
      // Gives undefined for a link without a suggestion, and leaves out the size note that
      // Suggestion may add to the name.
      sortValue: ({ suggestion }) => suggestion?.name,
      first: 'asc',
    },
    {
      key: 'actions',
      label: '',
      width: 150,
      align: 'right',
      actions: true,
      render: (link) => <Remedies link={link} {...settling} />,
    },
  ];
}

interface SuggestionProps {
  link: GoneLink;
}

/** Never cut short: one press makes it everyone's product. */
function Suggestion({ link: { suggestion } }: SuggestionProps) {
  const t = useT();
  if (!suggestion) return <Text style={[styles.suggestion, styles.none]}>{t.admReplacementNone}</Text>;
  const { name, sameSize } = suggestion;
  // A suggestion named "Oat drink" shows as just that when the size matches, and otherwise with
  // the translated size note in brackets behind it.
  return <Text style={styles.suggestion}>{sameSize ? name : `${name} (${t.admLinkOtherSize})`}</Text>;
}

function Remedies({ link, isBusy, settleGone }: SuggestionProps & Settling) {
  const t = useT();
  const { code, suggestion } = link;
  const busy = isBusy(link);

  return (
    <RowButtons>
      {suggestion && (
        <QuietButton label={t.admLinkUseSuggestion} busy={busy} onPress={() => settleGone(link, suggestion.target)} />
      )}
      <RowActions
        actions={[
          {
            key: 'remove',
            icon: 'trash-outline',
            label: t.admRemove,
            danger: true,
            disabled: busy,
            confirm: { title: t.admRemove, body: t.admGoneRemoveBody(code) },
            // Leaving out the second argument is what makes this a removal. The suggestion button
            // calls the same function with suggestion.target.
            onPress: () => settleGone(link),
          },
        ]}
      />
    </RowButtons>
  );
}

const styles = StyleSheet.create({
  code: { ...sans(14, 'bold'), ...tabular },
  suggestion: { ...sans(14), flexShrink: 1 },
  none: { color: colors.muted },
});
