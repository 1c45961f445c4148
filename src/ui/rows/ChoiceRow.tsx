/*
 * Draws a row that shows the current choice and unfolds into a segmented control. The parent owns
 * both the value and the open state: pressing the row only asks for a toggle, and the new state
 * comes back through the props.
 */
import { View } from 'react-native';
import { type Option, Segmented } from '../controls/Segmented';
import { Touchable } from '../controls/Touchable';
import { FoldChevron } from '../icon/FoldChevron';
import type { IconName } from '../icon/Icon';
import { RowContent } from './RowContent';
import { rowStyles } from './rowStyles';

interface ChoiceRowProps<Value extends string> {
  icon: IconName;
  label: string;
  value: Value;
  options: readonly Option<Value>[];
  onChange: (value: Value) => void;
  open: boolean;
  onToggle: () => void;
  /** The first row of its group has no rule above it. */
  first?: boolean;
  testID?: string;
}

export function ChoiceRow<Value extends string>(props: ChoiceRowProps<Value>) {
  const { icon, label, value, options, onChange, open, onToggle, first, testID } = props;
  // A value that matches none of the options becomes an empty string, for which `RowContent` draws
  // no text.
  const current = options.find((option) => option.value === value)?.label ?? '';

  // The control is there only while the row is open, so this toggle asks for it to fold. The value
  // is reported first.
  function choose(chosen: Value) {
    onChange(chosen);
    onToggle();
  }

  return (
    <View style={!first && rowStyles.ruled}>
      <Touchable
        aria-label={`${label}, ${current}`}
        aria-expanded={open}
        onPress={onToggle}
        style={rowStyles.row}
        testID={testID}
      >
        <RowContent icon={icon} label={label} value={current} inline />
        <FoldChevron open={open} />
      </Touchable>
      {open ? (
        <View style={rowStyles.unfolded}>
          <Segmented label={label} options={options} value={value} onChange={choose} />
        </View>
      ) : null}
    </View>
  );
}
