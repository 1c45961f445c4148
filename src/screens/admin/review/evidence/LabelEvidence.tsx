/*
 * Sets the proposed names and nutrient table beside the photos and ingredients that came with a
 * label proposal. The table compares the proposed pack with the one it was based on, and without a
 * proposed pack nothing is drawn.
 */
import { useT } from '@/i18n/useT';
import { baseTable, sourceHeading } from '@/lib/admin/review/proposal';
import type { AdminProposal } from '@/lib/admin/review/wire';
import { unique } from '@/lib/values/lists';
import { dotted } from '@/lib/values/text/dotted';
import { Photos } from './Photos';
import { Note, SideBySide, Titled } from './parts';
import { Table } from './Table';

interface LabelEvidenceProps {
  proposal: AdminProposal;
}

export function LabelEvidence({ proposal }: LabelEvidenceProps) {
  const t = useT();
  const { pack, baseSource, label } = proposal;
  if (!pack) return null;

  // Two equal names are written once, as `unique` drops the repeat.
  const values = (
    <>
      {/* The sender chose these texts, and the title has room for only one name. */}
      <Titled title={t.admPropShownAs}>
        <Note>{dotted(...unique([pack.nameEl, pack.nameEn]), pack.brand)}</Note>
      </Titled>
      <Table now={pack} before={baseTable(proposal)} beforeTitle={sourceHeading(baseSource, t)} />
    </>
  );
  // Missing or empty ingredients leave out the whole block, so no heading stands without text.
  const sent = (
    <>
      <Photos proposal={proposal} />
      {label?.ingredients ? (
        <Titled title={t.admIngredients}>
          <Note>{label.ingredients}</Note>
        </Titled>
      ) : null}
    </>
  );
  return <SideBySide first={values} second={sent} />;
}
