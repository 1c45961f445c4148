/*
 * Draws a row that can be pressed if it is given `onPress`, and a plain one otherwise. Both forms
 * put the same content into the same frame.
 */
import { View } from 'react-native';
import { Touchable } from '../controls/Touchable';
import { Icon } from '../icon/Icon';
import { colors } from '../theme/tokens';
import { RowContent, type RowContentProps } from './RowContent';
import { rowStyles } from './rowStyles';

interface SettingsRowProps extends RowContentProps {
  onPress?: () => void;
  /**
   * Has no effect without `onPress`.
   */
  chevron?: boolean;
  /** The first row of its group has no rule above it. */
  first?: boolean;
  testID?: string;
}

export function SettingsRow({ onPress, chevron = true, first, testID, ...content }: SettingsRowProps) {
  // The row is read out as one item, so its label joins both texts: "Language" with the value
  // "English" becomes "Language, English".
  const frame = {
    'aria-label': content.value ? `${content.label}, ${content.value}` : content.label,
    style: [rowStyles.row, !first && rowStyles.ruled],
    testID,
  };

  if (!onPress) {
    return (
      <View {...frame} accessible role="group">
        <RowContent {...content} />
      </View>
    );
  }
  return (
    <Touchable {...frame} onPress={onPress}>
      <RowContent {...content} />
      {chevron ? <Icon name="chevron-forward" size={18} color={colors.muted} /> : null}
    </Touchable>
  );
}
