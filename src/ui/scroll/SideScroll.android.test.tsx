/*
 * Drives a strip through hand-made layout, content size and scroll events, then checks which
 * arrows it offers and where they lead. The strip hides its arrows until its metrics show that
 * something lies beyond an edge, so the helper sends all three events first.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScrollView, View } from 'react-native';
import { renderOnPhone } from '../testing/phone';
import { SideScroll } from './SideScroll';

async function renderStrip(content: number, x: number) {
  await renderOnPhone(
    <SideScroll arrows testID="strip">
      <View />
    </SideScroll>,
  );
  const strip = screen.getByTestId('strip');
  fireEvent(strip, 'layout', { nativeEvent: { layout: { width: 300 } } });
  fireEvent(strip, 'contentSizeChange', content, 40);
  fireEvent.scroll(strip, { nativeEvent: { contentOffset: { x } } });
  await act(async () => {});
}

// With a width of 300 and a tolerance of 2, an offset of 2 still counts as the start, and 598 +
// 300 = 898 already counts as the end of 900.
test.each([
  { content: 200, x: 0, arrows: [] },
  { content: 900, x: 2, arrows: ['strip-right'] },
  { content: 900, x: 3, arrows: ['strip-left', 'strip-right'] },
  { content: 900, x: 598, arrows: ['strip-left'] },
])('$content points of content scrolled by $x offer $arrows', async ({ content, x, arrows }) => {
  await renderStrip(content, x);
  expect(screen.queryAllByRole('button').map((arrow) => arrow.props.testID)).toEqual(arrows);
});

test('an arrow moves the strip by most of its width, but never before its start', async () => {
  await renderStrip(900, 100);
  fireEvent.press(screen.getByLabelText('Show the ones before'));
  fireEvent.press(screen.getByLabelText('Show more'));
  // No scroll event follows the first press, so both count from 100: a step is 0.8 × 300 = 240,
  // giving -140, held at 0, and 340.
  expect(jest.mocked(ScrollView.prototype.scrollTo).mock.calls).toEqual([
    [{ x: 0, animated: true }],
    [{ x: 340, animated: true }],
  ]);
});
