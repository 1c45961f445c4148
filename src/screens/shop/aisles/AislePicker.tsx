/*
 * Shows the aisles in a sheet, below a button that leads to the home view. Both ways out close the
 * sheet first and then report to the parent, which holds the visibility.
 */
import { ScrollView } from 'react-native';
import { useT } from '@/i18n/useT';
import { aisleCounts } from '@/lib/prices/aisles/lastAisles';
import type { SectionIndex } from '@/lib/prices/aisles/sectionIndex';
import type { SectionId } from '@/lib/prices/aisles/tables/sections';
import { Button } from '@/ui/controls/Button';
import { Dialog } from '@/ui/dialog/Dialog';
import { AisleStrip } from './AisleStrip';

interface AislePickerProps {
  visible: boolean;
  index: SectionIndex;
  onOpen: (aisle: SectionId) => void;
  onHome: () => void;
  onClose: () => void;
}

export function AislePicker({ visible, index, onOpen, onHome, onClose }: AislePickerProps) {
  const t = useT();

  function goHome() {
    onClose();
    onHome();
  }

  // Calls `onClose` itself, so the parent's `onOpen` needn't hide the sheet. By the time the
  // parent hears of the aisle, it has already been told to close.
  function pick(aisle: SectionId) {
    onClose();
    onOpen(aisle);
  }

  return (
    <Dialog visible={visible} onClose={onClose} title={t.browseTitle} size="sheet" roomy>
      <Button label={t.browseHome} variant="secondary" onPress={goHome} />
      <ScrollView>
        <AisleStrip counts={aisleCounts(index)} onOpen={pick} low />
      </ScrollView>
    </Dialog>
  );
}
