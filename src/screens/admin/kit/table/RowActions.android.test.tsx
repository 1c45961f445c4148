/*
 * Drives the actions of a stacked row through the More sheet by pressing buttons by name. Three
 * actions are given because two would still be drawn as icons.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { passTime, renderOnPhone } from '@/ui/testing/phone';
import { RowActions } from './RowActions';
import { TableRow } from './TableRow';

jest.useFakeTimers();

/**
 * The fake second lets a closing sheet finish, since the chosen action starts only after that.
 */
async function press(name: string): Promise<void> {
  fireEvent.press(screen.getByRole('button', { name }));
  await passTime(1000);
}

test('in the More sheet a busy action cannot be pressed, and one that asks runs only when confirmed', async () => {
  const [reset, remove] = [jest.fn(), jest.fn()];
  const confirm = { title: 'Sure?', body: 'It is for good.' };
  await renderOnPhone(
    <TableRow always stacked>
      <RowActions
        actions={[
          { key: 'reset', icon: 'key-outline', label: 'Reset', onPress: reset, busy: true },
          { key: 'edit', icon: 'create-outline', label: 'Edit', onPress: jest.fn() },
          { key: 'remove', icon: 'trash-outline', label: 'Remove', onPress: remove, confirm },
        ]}
      />
    </TableRow>,
  );

  // Reset is busy, so its press leaves the sheet open for Remove.
  for (const name of ['More', 'Reset', 'Remove', 'Cancel']) await press(name);
  expect(reset).not.toHaveBeenCalled();
  expect(remove).not.toHaveBeenCalled();

  // The first Remove is the sheet's entry, the second the button that confirms, which bears the
  // same label.
  for (const name of ['More', 'Remove', 'Remove']) await press(name);
  expect(remove).toHaveBeenCalledTimes(1);
});
