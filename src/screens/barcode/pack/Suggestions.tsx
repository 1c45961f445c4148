/*
 * Lists the products that may match a photographed pack and lets the user choose one, or go to the
 * label page or the search list instead. An empty list is a normal case with its own wording.
 */
import { useT } from '@/i18n/useT';
import type { PackChoice } from '@/lib/barcode/proposals/links/readPack';
import { Button } from '@/ui/controls/Button';
import { Touchable } from '@/ui/controls/Touchable';
import { Body } from '@/ui/text/Body';
import { Choices } from '../Choices';
import { ProductRow } from './ProductRow';
import type { Pack } from './usePack';

interface SuggestionsProps {
  choices: readonly PackChoice[];
  pack: Pack;
}

export function Suggestions({ choices, pack: { busy, choose, toLabel, toList } }: SuggestionsProps) {
  const t = useT();
  // Without suggestions the label button becomes the primary one and changes its text, since there
  // is nothing above it to choose.
  const found = choices.length > 0;
  // Busy disables the rows and both buttons alike, so no second way out can be taken while a
  // choice is being logged. The index goes along with the choice for usage tracking.
  return (
    <>
      <Body>{found ? t.packPick : t.packNone}</Body>
      <Choices>
        {choices.map((choice, at) => (
          <Touchable key={choice.food.id} disabled={busy} onPress={() => choose(choice, at)} testID="pack-choice">
            <ProductRow food={choice.food} note={choice.sameSize ? null : t.packOtherSize} />
          </Touchable>
        ))}
        <Button
          label={found ? t.packNoneOfThese : t.packToTable}
          icon="camera"
          variant={found ? 'secondary' : 'primary'}
          disabled={busy}
          onPress={toLabel}
        />
        <Button label={t.scanPickProduct} variant="ghost" disabled={busy} onPress={toList} />
      </Choices>
    </>
  );
}
