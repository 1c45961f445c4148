import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { useT } from '@/i18n/useT';
import { getRepository } from '@/lib/diary/store/openRepository';
import { Dialog } from '@/ui/dialog/Dialog';
import { LogWayList } from '@/ui/food/logWays/LogWayList';

interface LogSheetProps {
  onClosed: () => void;
}

/** Opens as it mounts. A pick skips the exit: a dialog that is still leaving would keep the focus from the next screen. */
export function LogSheet({ onClosed }: LogSheetProps) {
  const t = useT();
  const [visible, setVisible] = useState(true);
  // Whichever way is picked needs the foods, which are then under way while it opens.
  useEffect(
    () =>
      void getRepository()
        .ensureCatalog()
        .catch(() => {}),
    [],
  );
  return (
    <Dialog
      visible={visible}
      onClose={() => setVisible(false)}
      onClosed={onClosed}
      size="sheet"
      title={t.logSheetTitle}
      testID="log-sheet"
    >
      <ScrollView>
        <LogWayList onPick={onClosed} />
      </ScrollView>
    </Dialog>
  );
}
