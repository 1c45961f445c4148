/*
 * Sums up one proposal in a card: what it concerns, its kind, code and date, and how it stands.
 * Shelf proposals are told apart because their code and barcode are separate values, while for the
 * others the code itself is shown as the barcode.
 */
import { StyleSheet, View } from 'react-native';
import { useT, useUiLocale } from '@/i18n/useT';
import { isReport, outcomeText } from '@/lib/barcode/proposals/outcomeText';
import type { MyProposal } from '@/lib/barcode/proposals/wire';
import { formatDateWithYear } from '@/lib/time/format';
import { dotted } from '@/lib/values/text/dotted';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { colors, radius, raised, sans, space } from '@/ui/theme/tokens';

/**
 * Every status other than pending and rejected gets the olive colour, including one that is added
 * later.
 */
function statusColor(status: string): string {
  if (status === 'pending') return colors.muted;
  return status === 'rejected' ? colors.clay : colors.oliveDark;
}

interface ProposalCardProps {
  proposal: MyProposal;
}

export function ProposalCard({ proposal }: ProposalCardProps) {
  const t = useT();
  const { kind, status, name, code, barcode, createdAt } = proposal;
  const isShelf = kind === 'shelf';
  // A report shows as such whatever its kind. The locale hook is called inside this list, which is
  // fine as long as it runs on each render: it must not move behind a condition or an early
  // return.
  const details = [
    t.proposalKinds[isReport(proposal) ? 'report' : kind],
    isShelf ? barcode : code,
    formatDateWithYear(createdAt, useUiLocale()),
  ];

  // An empty name falls back to the code, like a missing one. Only a pending proposal shows the
  // waiting text; otherwise outcomeText words the decision.
  return (
    <View style={styles.card} testID="my-proposal">
      <Text numberOfLines={2} style={styles.name}>
        {name || (isShelf ? code : t.labelBarcode(code))}
      </Text>
      <Muted>{dotted(...details)}</Muted>
      <Text style={[styles.status, { color: statusColor(status) }]}>
        {status === 'pending' ? t.proposalWaiting : outcomeText(proposal, t)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...raised, gap: space.xxs, padding: space.md, borderRadius: radius.md },
  name: sans(17, 'bold'),
  status: { ...sans(15, 'bold'), lineHeight: 21 },
});
