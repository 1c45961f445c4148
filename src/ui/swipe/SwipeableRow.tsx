/*
 * Joins one swipe movement to the delete button it uncovers, in a raised frame. The movement is
 * created per mounted row and handed down, so no row knows of another.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { longPressProps } from '../controls/longPressProps';
import { radius, raised } from '../theme/tokens';
import { rowSwipe } from './rowSwipe';
import { SwipeToDelete } from './SwipeToDelete';

interface SwipeableRowProps {
  children: ReactNode;
  onDelete: () => void;
  onLongPress?: () => void;
  deleteLabel?: string;
}

/** A framed row with a delete button behind it. Rows open and close independently of one another. */
export function SwipeableRow({ children, onDelete, onLongPress, deleteLabel }: SwipeableRowProps) {
  // React calls `rowSwipe` without arguments, on the first render only. A new movement at each
  // render would forget whether the row is open.
  const [swipe] = useState(rowSwipe);
  return (
    <SwipeToDelete swipe={swipe} onDelete={onDelete} deleteLabel={deleteLabel} style={styles.frame}>
      <Pressable accessible={false} tabIndex={-1} {...longPressProps(onLongPress)} style={styles.content}>
        {children}
      </Pressable>
    </SwipeToDelete>
  );
}

const styles = StyleSheet.create({
  frame: { ...raised, borderRadius: radius.md },
  content: { cursor: 'auto' },
});
