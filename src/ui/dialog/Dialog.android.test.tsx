/*
 * Renders the dialog on a simulated phone under fake timers and follows it from entrance to exit:
 * when it asks its owner to close, when it reports that it is gone, how a drag ends and how it
 * clears the keyboard. The tests change `visible` by rerendering the same tree, move the clock
 * with `passTime`, and read the settled styles from the views around the panel. Both callbacks are
 * shared by the tests, so their calls are cleared after each one.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { Modal, StyleSheet } from 'react-native';
import { hideKeyboard, passTime, renderOnPhone, showKeyboard } from '../testing/phone';
import { Dialog } from './Dialog';

// Jest's stand-in for the native driver ends every animation at once.
jest.mock('@/platform/device/animation', () => ({ NATIVE_DRIVER: false }));
jest.useFakeTimers();

const onClose = jest.fn();
const onClosed = jest.fn();
afterEach(() => jest.clearAllMocks());

function sheet(visible: boolean) {
  return <Dialog visible={visible} size="sheet" title="Filters" onClose={onClose} onClosed={onClosed} testID="sheet" />;
}

/** The nearest view around the panel whose style sets that property. */
function viewSetting(property: 'transform' | 'paddingBottom') {
  let view = screen.getByTestId('sheet').parent;
  // Only host views, whose `type` is a string, are read: a component such as `Animated.View` holds
  // the same style with its animated values still unresolved.
  while (view && !(typeof view.type === 'string' && property in StyleSheet.flatten([view.props.style]))) {
    view = view.parent;
  }
  return view;
}

/**
 * Holds just what `PanResponder` reads to work out travel and speed. The previous position is 0,
 * so a move to `y` counts as a travel of `y`.
 */
function touchAt(y: number, time: number) {
  const touch = { touchActive: true, currentPageX: 0, previousPageX: 0, currentPageY: y, previousPageY: 0 };
  return {
    nativeEvent: { touches: [{}] },
    touchHistory: {
      touchBank: [{ ...touch, currentTimeStamp: time }],
      numberActiveTouches: 1,
      indexOfSingleActiveTouch: 0,
      mostRecentTimeStamp: time,
    },
  };
}

/**
 * A single move makes the speed simply `travel / ms`: 30 points in 30 ms is 1 point per ms, above
 * the flick speed of 0.8. A drag of 20 in 10 ms is faster still, but falls short of the 24 points
 * that a flick needs.
 */
function dragHead(travel: number, ms: number) {
  const head = screen.getByTestId('sheet-head').props;
  act(() => {
    head.onResponderGrant(touchAt(0, 0));
    head.onResponderMove(touchAt(travel, ms));
    head.onResponderRelease(touchAt(travel, ms));
  });
}

test('stays through its exit without taking touches, then goes and reports it once', async () => {
  await renderOnPhone(sheet(false));
  screen.rerender(sheet(true));
  await passTime(1000);
  screen.rerender(sheet(false));

  // Looked up straight after the rerender, the button is still mounted, because the layer stays
  // for the 160 ms of its exit.
  await userEvent.press(screen.getByLabelText('Close'));
  expect(onClose).not.toHaveBeenCalled();

  await passTime(1000);
  expect(screen.queryByTestId('sheet')).toBeNull();
  expect(onClosed).toHaveBeenCalledTimes(1);
});

test('reopened during its exit, it keeps its layer, enters afresh and reports no close', async () => {
  await renderOnPhone(sheet(true));
  await passTime(1000);
  // A remount would put another instance here, so comparing it later shows whether the layer was
  // kept.
  const layer = screen.UNSAFE_getByType(Modal).instance;

  screen.rerender(sheet(false));
  // 100 ms falls inside the 160 ms exit, so `shown` is still true when the dialog is opened again.
  await passTime(100);
  screen.rerender(sheet(true));
  expect(viewSetting('transform')).toHaveStyle({ opacity: 0, transform: [{ translateY: 28 }, { scale: 1 }] });

  await passTime(2000);
  expect(viewSetting('transform')).toHaveStyle({ opacity: 1 });
  expect(screen.UNSAFE_getByType(Modal).instance === layer).toBe(true);
  // The new entrance cuts the exit short, and its end callback sets `shown` to false. As `visible`
  // is true by then, `Dialog` sets it back while rendering, and the effect that reports a close
  // never sees the change.
  expect(onClosed).not.toHaveBeenCalled();
});

test('unmounted during its exit, it reports no close', async () => {
  await renderOnPhone(sheet(true));
  screen.rerender(sheet(false));
  screen.unmount();
  await passTime(1000);
  // The report comes from the body of an effect on `shown`, which an unmount does not run.
  expect(onClosed).not.toHaveBeenCalled();
});

test('the backdrop and the back action only ask the owner, and the content asks nothing', async () => {
  await renderOnPhone(sheet(true));
  await userEvent.press(screen.getByTestId('sheet'));
  expect(onClose).not.toHaveBeenCalled();

  await userEvent.press(screen.getByLabelText('Close'));
  // Android hands a Back press to the modal in front through this prop.
  screen.UNSAFE_getByType(Modal).props.onRequestClose();
  await passTime(1000);
  expect(onClose).toHaveBeenCalledTimes(2);
  expect(screen.getByTestId('sheet')).toBeOnTheScreen();
});

test.each([
  { travel: 95, ms: 1000, closes: 1 },
  { travel: 80, ms: 1000, closes: 0 },
  { travel: 30, ms: 30, closes: 1 },
  { travel: 20, ms: 10, closes: 0 },
  { travel: -200, ms: 30, closes: 0 },
])('a drag of $travel points in $ms ms asks to close $closes time(s)', async ({ travel, ms, closes }) => {
  await renderOnPhone(sheet(true));
  dragHead(travel, ms);
  expect(onClose).toHaveBeenCalledTimes(closes);

  // This owner never hides the sheet, so it must come back to its place either way.
  await passTime(3000);
  expect(viewSetting('transform')).toHaveStyle({ transform: [{ translateY: 0 }, { scale: 1 }] });
});

test.each(['sheet', 'card'] as const)('a %s stands above the keyboard and the bar beneath it', async (size) => {
  await renderOnPhone(<Dialog visible size={size} onClose={onClose} testID="sheet" />);
  showKeyboard(300);
  // The keyboard covers 300 and stands on the bottom inset of 34, so the two add up. Once it is
  // hidden, the inset alone remains.
  expect(viewSetting('paddingBottom')).toHaveStyle({ paddingBottom: 334 });
  hideKeyboard();
  expect(viewSetting('paddingBottom')).toHaveStyle({ paddingBottom: 34 });
});

test('in a wide window a sheet keeps its title but cannot be dragged', async () => {
  await renderOnPhone(sheet(true), 900);
  expect(screen.getByText('Filters')).toBeOnTheScreen();
  expect(screen.queryByTestId('sheet-head')).toBeNull();
});
