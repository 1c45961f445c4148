/*
 * Lets a row be swiped open to delete it, with `openRow` shared by the mounted rows so that
 * dragging one closes another. Settling records or forgets the row, and so does leaving the screen
 * forget it.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { type RowSwipe, rowSwipe } from '@/ui/swipe/rowSwipe';
import { SwipeToDelete } from '@/ui/swipe/SwipeToDelete';

/** The one row that is open, or on its way there. */
let openRow: RowSwipe | null = null;

export function closeMealRow(): void {
  openRow?.close();
}

/**
 * The check matters when an old row settles late: closing A must not wipe out B, which has opened
 * since.
 */
function forget(row: RowSwipe): void {
  if (openRow === row) openRow = null;
}

interface MealSwipeRowProps {
  children: ReactNode;
  onDelete: () => void;
}

export function MealSwipeRow({ children, onDelete }: MealSwipeRowProps) {
  const [dragged, setDragged] = useState(false);
  const [isOpen, setIsOpen] = useState(false);
  const [swipe] = useState(() =>
    rowSwipe({
      followsRight: true,
      onDragStart(row) {
        if (openRow !== row) closeMealRow();
        setDragged(true);
      },
      onSettle(row, open) {
        if (open) openRow = row;
        else forget(row);
        setIsOpen(open);
      },
    }),
  );
  // A deleted row would otherwise stay in `openRow` after it is gone.
  useEffect(() => () => forget(swipe), [swipe]);

  return (
    <SwipeToDelete swipe={swipe} onDelete={onDelete} pointerOnly withButton={dragged}>
      <View style={styles.front}>{children}</View>
      {isOpen ? <Pressable aria-hidden tabIndex={-1} onPress={swipe.close} style={StyleSheet.absoluteFill} /> : null}
    </SwipeToDelete>
  );
}

const styles = StyleSheet.create({
  front: { paddingHorizontal: 14 },
});
