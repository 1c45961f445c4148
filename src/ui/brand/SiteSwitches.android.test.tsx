/*
 * Renders the switches as on a phone and presses the language button, checking both the new label
 * and the saved state.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { useSettings } from '@/state/settings';
import { renderOnPhone } from '../testing/phone';
import { SiteSwitches } from './SiteSwitches';

test('the phone offers only the other language, and switching leaves the settings unstamped', async () => {
  await useSettings.loaded;
  useSettings.setState({ uiLocale: 'en' });
  await renderOnPhone(<SiteSwitches />);

  fireEvent.press(screen.getByRole('button', { name: 'Ελληνικά' }));
  // getByRole throws when several buttons match, so this also proves that the theme switch drew
  // nothing.
  expect(screen.getByRole('button')).toHaveAccessibleName('English');
  expect(useSettings.getState()).toMatchObject({ uiLocale: 'el', settingsUpdatedAt: null });
});
