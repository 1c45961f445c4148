/*
 * Checks the way from the measured width of a `Screen` to the margins of a `PageScroll` inside it.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { renderOnPhone } from '../testing/phone';
import { PageScroll } from './PageScroll';
import { Screen } from './Screen';

// At 1600 the gutter is (1600 - 1320) / 2 = 140, and the inset of 22 makes 162; the content keeps
// 1320 - 44 = 1276. At 1321 half a point rounds down to 0, so nothing is stretched. Beside a panel
// the right margin is 22 + 384 = 406.
test.each([
  { width: 1600, margins: { marginLeft: -162, marginRight: -162 }, content: { maxWidth: 1276 } },
  { width: 1321, margins: {}, content: {} },
  { width: 1600, immersive: true, margins: {}, content: {} },
  { width: 800, beside: 384, margins: { marginLeft: -22, marginRight: -406 }, content: { marginRight: 406 } },
])('a scroller reaches over the gutters: %j', async ({ width, immersive, beside, margins, content }) => {
  await renderOnPhone(
    <Screen immersive={immersive} testID="screen">
      <PageScroll inset={22} beside={beside} testID="scroller" />
    </Screen>,
    width,
  );
  // The test renderer does no layout, so the gutter stays 0 until this event.
  fireEvent(screen.getByTestId('screen'), 'layout', { nativeEvent: { layout: { width } } });

  const { style, contentContainerStyle } = screen.getByTestId('scroller').props;
  expect(StyleSheet.flatten(style)).toEqual(margins);
  expect(StyleSheet.flatten(contentContainerStyle)).toMatchObject(content);
});
