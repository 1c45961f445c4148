/*
 * Draws the top strip of a docked sheet, with a grabber above the title. The drag handlers sit on
 * the view around both, so a drag can start on either.
 */
import { type GestureResponderHandlers, StyleSheet, View } from 'react-native';
import { gestures } from '@/platform/input/gestures';
import { CARD_PADDING } from '../page/Card';
import { colors, radius, space } from '../theme/tokens';
import { DialogTitle } from './DialogTitle';

interface SheetHeadProps {
  title?: string;
  dragHandlers: GestureResponderHandlers;
  testID?: string;
}

export function SheetHead({ title, dragHandlers, testID }: SheetHeadProps) {
  return (
    <View {...dragHandlers} style={[styles.head, gestures.dragSurface]} testID={testID}>
      <View style={styles.grabber} />
      <DialogTitle title={title} />
    </View>
  );
}

/**
 * Without a title, the padding of 10 and the grabber's 5 make only 15, so `minHeight` keeps the
 * strip 24 high for a finger.
 */
const styles = StyleSheet.create({
  // It reaches over the panel's padding, so that the whole top edge can be grabbed.
  head: {
    gap: space.sm,
    minHeight: 24,
    marginTop: -CARD_PADDING,
    marginHorizontal: -CARD_PADDING,
    paddingTop: 10,
    paddingHorizontal: CARD_PADDING,
  },
  grabber: { width: 38, height: 5, alignSelf: 'center', borderRadius: radius.pill, backgroundColor: colors.line },
});
