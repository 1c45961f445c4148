/*
 * A heading that folds its content away and starts out folded. The open state lives here, so a
 * parent can neither read nor set it.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Touchable } from '@/ui/controls/Touchable';
import { FoldChevron } from '@/ui/icon/FoldChevron';
import { Text } from '@/ui/text/Text';
import { type } from '@/ui/theme/tokens';
import { shared } from './basketStyles';

interface DisclosureProps {
  label: string;
  /**
   * Mounted only while open, so any state kept inside is lost on folding and starts afresh on the
   * next opening.
   */
  children: ReactNode;
}

export function Disclosure({ label, children }: DisclosureProps) {
  const [open, setOpen] = useState(false);
  return (
    <>
      <Touchable aria-expanded={open} onPress={() => setOpen(!open)} style={[shared.row, styles.head]}>
        <Text style={[type.label, shared.fill]}>{label}</Text>
        <FoldChevron open={open} size={16} />
      </Touchable>
      {open ? children : null}
    </>
  );
}

const styles = StyleSheet.create({
  head: { minHeight: 44 },
});
