/*
 * Lists the saved baskets in a dialog where they can be named, opened and deleted, and from which
 * a new basket can be started or the typical household visited. The changes go through the basket
 * store, whose save, open and start calls report whether they were accepted. `finish` turns that
 * report into either a closed dialog and a next step, or a dialog that stays open and may explain
 * the refusal.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useBasket } from '@/lib/prices/basket/useBasket';
import { useDraftName } from '@/lib/prices/basket/useDraftName';
import type { Shelf } from '@/lib/prices/shelf/shelf';
import { MAX_BASKETS } from '@/state/stored/savedBasket';
import { Button } from '@/ui/controls/Button';
import { Dialog } from '@/ui/dialog/Dialog';
import { Banner } from '@/ui/notices/Banner';
import { SectionLabel } from '@/ui/text/SectionLabel';
import { space } from '@/ui/theme/tokens';
import { SampleLine } from '../../kit/SampleLine';
import { shared } from '../basketStyles';
import { NameForm } from './NameForm';
import { SavedRow } from './SavedRow';
import { TypicalRow } from './TypicalRow';

interface BasketsProps {
  shelf: Shelf | undefined;
  onClose: () => void;
  /** After a saved basket was picked. */
  onOpened?: () => void;
  onTypical: () => void;
}

interface BasketsDialogProps extends BasketsProps {
  visible: boolean;
}

export function BasketsDialog({ visible, ...props }: BasketsDialogProps) {
  const t = useT();
  return (
    <Dialog visible={visible} onClose={props.onClose} title={t.basketsTitle}>
      <Baskets {...props} />
    </Dialog>
  );
}

/** Mounted only while the dialog shows: it opens afresh each time, and nothing is priced while it is closed. */
function Baskets({ shelf, onClose, onOpened, onTypical }: BasketsProps) {
  const t = useT();
  const draftName = useDraftName();
  const { lines, saved, activeId, saveAs, open, startNew, remove } = useBasket();
  // Holds one id and not a flag for each row, so pressing the bin of a second basket puts the
  // first one's bin back.
  const [deleting, setDeleting] = useState<string | null>(null);
  const [refused, setRefused] = useState(false);

  // A refusal keeps the dialog open and skips `next`. Otherwise the dialog closes before `next`
  // runs, so a change of page does not start with the dialog still asked to show.
  function finish(accepted: boolean, next?: () => void) {
    setRefused(!accepted);
    if (!accepted) return;
    onClose();
    next?.();
  }

  // `activeId` is still the value from this render, before `saveAs` ran, so it tells a rename from
  // a first save. A rename leaves the dialog open, while a first save closes it or shows why it
  // was refused.
  function save(name: string) {
    const accepted = saveAs(name);
    if (!activeId) finish(accepted);
  }

  // The banner needs both a refusal and a full list, so it goes away once a deletion makes room.
  // The form is keyed by the active basket, which makes it start again with the right name when
  // another one becomes active. Picking the basket that is already active skips `open` and counts
  // as accepted, so it simply closes the dialog and moves on.
  return (
    <>
      <SampleLine of={shelf?.catalog} />
      {refused && saved.length >= MAX_BASKETS ? <Banner tone="danger">{t.basketsFull(MAX_BASKETS)}</Banner> : null}
      <ScrollView style={styles.scroll} contentContainerStyle={styles.blocks} keyboardShouldPersistTaps="handled">
        {lines.length > 0 || activeId ? <NameForm key={activeId} onSave={save} /> : null}
        {saved.length > 0 ? (
          <View style={shared.stack}>
            <SectionLabel>{t.basketsSaved}</SectionLabel>
            {saved.map((basket) => (
              <SavedRow
                key={basket.id}
                basket={basket}
                shelf={shelf}
                deleting={deleting === basket.id}
                onOpen={() => finish(basket.id === activeId || open(basket.id, draftName), onOpened)}
                onBin={() => setDeleting(basket.id)}
                onDelete={() => remove(basket.id)}
              />
            ))}
          </View>
        ) : null}
        <TypicalRow shelf={shelf} onPress={() => finish(true, onTypical)} />
      </ScrollView>
      {lines.length > 0 ? (
        <Button label={t.basketsNew} variant="secondary" icon="add" onPress={() => finish(startNew(draftName))} />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  scroll: { maxHeight: 420 },
  blocks: { gap: space.md },
});
