/*
 * Sets what was sent for a barcode beside the product that the proposal names, so that the two can
 * be compared. Both halves read from the same proposal, and each copes with the parts that it may
 * lack, such as photos, a label or a shelf listing.
 */
import { useT } from '@/i18n/useT';
import { useFormat } from '@/lib/admin/formats';
import { photoSays } from '@/lib/admin/review/evidence';
import { baseLink } from '@/lib/admin/review/proposal';
import type { AdminProposal } from '@/lib/admin/review/wire';
import { Photos } from './Photos';
import { Note, ProductName, SideBySide, Titled } from './parts';
import { ShelfProduct } from './ShelfProduct';

interface LinkEvidenceProps {
  proposal: AdminProposal;
}

export function LinkEvidence({ proposal }: LinkEvidenceProps) {
  return <SideBySide first={<Sent proposal={proposal} />} second={<Product proposal={proposal} />} />;
}

function Sent({ proposal }: LinkEvidenceProps) {
  const t = useT();
  const format = useFormat();
  const { code, photos, label } = proposal;
  // A missing or zero size gives null, so "0 g/ml" is never written.
  const size = label?.size ? `${format.count(label.size)} g/ml` : null;

  return (
    <Titled title={t.admPropSent}>
      {photos.length > 0 ? <Photos proposal={proposal} /> : <Note>{t.admPropChecks.noPhoto}</Note>}
      {label && <Note>{photoSays(label, [label.brand, size], t)}</Note>}
      <Note>{`${t.admPropScanned}: ${code}`}</Note>
    </Titled>
  );
}

function Product({ proposal }: LinkEvidenceProps) {
  const t = useT();
  const { status, target, name, shelf } = proposal;
  const link = baseLink(proposal);
  // Once it is decided, the link that it was set against may no longer be the one that opens.
  const linkLead = status === 'pending' ? t.admPropOpensNow : t.admLabelBefore;

  // A shelf listing is drawn in full. A target without one shows its name, or the target itself if
  // the name is empty, with a note. With neither, only the earlier link remains, if there is one.
  return (
    <Titled title={target ? t.admPropProduct : t.admPropNotThis}>
      {shelf && <ShelfProduct shelf={shelf} />}
      {!shelf && target ? (
        <>
          <ProductName>{name || target}</ProductName>
          <Note>{t.admPropNotShelf(target)}</Note>
        </>
      ) : null}
      {link && <Note>{`${linkLead}: ${link.name || link.target}`}</Note>}
    </Titled>
  );
}
