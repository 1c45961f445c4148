import { useT } from '@/i18n/useT';
import { useProposals } from '@/lib/barcode/proposals/useProposals';
import { useAccount } from '@/state/account';
import { Note, NoteLink } from '../Note';
import { openLabel, scanFor } from '../productLinks';

interface ShelfTableLinkProps {
  /** The shelf product's external id. */
  target: string;
  /** Its barcode, when that is known. */
  code: string | null;
  /** The product has a table of its own, which is to be corrected. */
  fix?: boolean;
}

/** Lets a signed-in user send a shelf product's nutrition table, unless one of theirs is waiting already. */
export function ShelfTableLink({ target, code, fix }: ShelfTableLinkProps) {
  const t = useT();
  const signedIn = useAccount(({ user }) => user !== null);
  const waiting = useProposals(({ sent }) => sent[target]?.kind === 'shelf');

  function open() {
    if (fix) openLabel({ target, fix: '1', ...(code && { code }) });
    else if (code) openLabel({ target, code });
    else scanFor(target);
  }

  if (!signedIn) return null;
  if (waiting) return <Note>{fix ? t.shelfFixWaiting : t.shelfTableWaiting}</Note>;
  return <NoteLink label={fix ? t.productFixNumbers : t.shelfPhotographTable} onPress={open} />;
}
