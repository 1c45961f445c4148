/*
 * Lists what the user has proposed, one card each. While there is neither data nor an error it
 * shows a skeleton; after that come the cards, a note for an empty list, or a warning.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useMyProposals } from '@/lib/barcode/proposals/myProposals';
import { Banner } from '@/ui/notices/Banner';
import { Loading } from '@/ui/notices/Loading';
import { Skeleton } from '@/ui/notices/Skeleton';
import { FormPage } from '@/ui/page/FormPage';
import { Muted } from '@/ui/text/Muted';
import { space } from '@/ui/theme/tokens';
import { ProposalCard } from './ProposalCard';

export function MyProposalsScreen() {
  const t = useT();
  const { data, isError } = useMyProposals();

  // The states are not exclusive: if data is there alongside an error, the warning stands above
  // the list. Without data the optional chain gives undefined, which is not 0, so the empty note
  // waits for a real, empty reply.
  return (
    <FormPage>
      <Muted>{t.myProposalsBody}</Muted>
      {isError ? <Banner tone="warning">{t.myProposalsFailed}</Banner> : null}
      {!data && !isError ? (
        <Loading>
          <Skeleton height={72} />
        </Loading>
      ) : null}
      {data?.proposals.length === 0 ? <Muted>{t.myProposalsEmpty}</Muted> : null}
      <View style={styles.list}>
        {data?.proposals.map((proposal) => (
          <ProposalCard key={proposal.id} proposal={proposal} />
        ))}
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  list: { gap: space.sm },
});
