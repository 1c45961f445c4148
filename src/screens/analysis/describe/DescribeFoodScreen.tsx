/*
 * Decides what the describe page shows from the reading allowance and the text written so far. The
 * used-up panel and the composer are chosen separately, so both can be on the page at once.
 */
import { useState } from 'react';
import { useT } from '@/i18n/useT';
import { composerStays } from '@/lib/analysis/allowance/readings';
import { useReadingAllowance } from '@/lib/analysis/allowance/useReadingAllowance';
import { FormPage } from '@/ui/page/FormPage';
import { Muted } from '@/ui/text/Muted';
import { ReadingNote } from '../readings/ReadingNote';
import { ReadingsUsedUpPanel } from '../readings/ReadingsUsedUpPanel';
import { Composer } from './Composer';

export function DescribeFoodScreen() {
  const t = useT();
  const { usedUp, usedUpUntil, lastOne, noModel } = useReadingAllowance();
  // Held here and not in the composer, because `composerStays` needs it: with the readings used
  // up, a started description keeps its field, and clearing it removes the field.
  const [text, setText] = useState('');

  return (
    <FormPage>
      {usedUp && usedUpUntil ? <ReadingsUsedUpPanel until={usedUpUntil} /> : null}
      {composerStays(usedUp, text) ? (
        <>
          <Muted>{noModel ? t.noReaderDescribe : t.describeFoodBody}</Muted>
          {lastOne ? <ReadingNote text={t.readingsLastOne} /> : null}
          <Composer text={text} onChange={setText} />
        </>
      ) : null}
    </FormPage>
  );
}
