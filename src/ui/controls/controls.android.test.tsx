import { screen, userEvent } from '@testing-library/react-native';
import { renderOnPhone } from '../testing/phone';
import { Button } from './Button';
import { Field } from './Field';

jest.useFakeTimers();

test('a loading button keeps its name but takes no second press', async () => {
  const onPress = jest.fn();
  await renderOnPhone(<Button label="Save" loading onPress={onPress} />);
  await userEvent.press(screen.getByRole('button', { name: 'Save', busy: true, disabled: true }));
  expect(onPress).not.toHaveBeenCalled();
});

test('a field is named by its hidden label, and its error replaces its hint', async () => {
  await renderOnPhone(<Field label="Weight" labelHidden hint="In kilograms" error="Too low" />);
  expect(screen.getByLabelText('Weight')).toHaveProp('placeholder', 'Weight');
  expect(screen.getByRole('alert')).toHaveTextContent('Too low');
  expect(screen.queryByText('In kilograms')).toBeNull();
});
