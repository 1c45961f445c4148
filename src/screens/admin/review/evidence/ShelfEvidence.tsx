/*
 * Shows the grounds for a shelf proposal: the proposed table against the earlier one, what was
 * sent, the shelf product and the other sizes in its family. The table and the sent material stand
 * side by side, with the rest below. Without a proposed pack nothing is drawn.
 */
import { useT } from '@/i18n/useT';
import { otherSizeLine, photoSays, quantityText } from '@/lib/admin/review/evidence';
import { baseTable, servedSource, sourceHeading, sourceText } from '@/lib/admin/review/proposal';
import type { AdminProposal } from '@/lib/admin/review/wire';
import { Photos } from './Photos';
import { Note, ProductName, SideBySide, Titled } from './parts';
import { ShelfProduct } from './ShelfProduct';
import { Table } from './Table';

interface ShelfEvidenceProps {
  proposal: AdminProposal;
}

export function ShelfEvidence({ proposal }: ShelfEvidenceProps) {
  const t = useT();
  // A missing family counts as an empty one and shows the note for none.
  const { pack, servedNow, family = [] } = proposal;
  if (!pack) return null;
  // The table served now goes first; the base table is used only where there is none.
  const before = servedNow?.pack ?? baseTable(proposal);

  return (
    <>
      <SideBySide
        first={<Table now={pack} before={before} beforeTitle={sourceHeading(servedSource(proposal), t)} />}
        second={<Sent proposal={proposal} />}
      />
      <Product proposal={proposal} />
      <Titled title={t.admPropFamily}>
        {family.length === 0 && <Note>{t.admPropFamilyNone}</Note>}
        {family.map((size) => (
          <Note key={size.id}>{otherSizeLine(size, t)}</Note>
        ))}
      </Titled>
    </>
  );
}

function Sent({ proposal }: ShelfEvidenceProps) {
  const t = useT();
  const { photos, checks, label, barcode } = proposal;
  // The label counts as read from a photo only if there is a photo and the values were not typed.
  // One photo with the check 'typed' gives null, and the line about what the photo says is left
  // out.
  const read = photos.length > 0 && !checks.includes('typed') ? label : null;

  // The note on photos that are not tied appears from the second photo on, as a single one has
  // nothing to be tied to.
  return (
    <Titled title={t.admPropSent}>
      {photos.length > 0 ? <Photos proposal={proposal} large /> : <Note>{t.admPropChecks.noPhoto}</Note>}
      {photos.length > 1 && <Note>{t.admPropNotTied}</Note>}
      {read && <Note>{photoSays(read, [read.brand, read.name, quantityText(read.quantity, read.unit)], t)}</Note>}
      <Note>{barcode ? `${t.admPropCarried}: ${barcode}` : t.admPropNoBarcode}</Note>
    </Titled>
  );
}

function Product({ proposal }: ShelfEvidenceProps) {
  const t = useT();
  const { shelf, name, code } = proposal;
  // Without a listing the name stands in, or the code if the name is empty. The source served now
  // is stated either way.
  return (
    <Titled title={t.admPropShelfProduct}>
      {shelf ? <ShelfProduct shelf={shelf} /> : <ProductName>{name || code}</ProductName>}
      <Note>{`${t.admPropServedNow}: ${sourceText(servedSource(proposal), t)}`}</Note>
    </Titled>
  );
}
