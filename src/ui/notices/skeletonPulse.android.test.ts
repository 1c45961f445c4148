/*
 * Checks when the shared loop starts and stops, with a fake loop whose calls can be counted. The
 * member count lives in the module and outlasts a test, so each test must leave as often as it
 * joins.
 */
import { AccessibilityInfo, Animated } from 'react-native';
import { joinPulse } from './skeletonPulse';

const loop = { start: jest.fn(), stop: jest.fn(), reset: jest.fn() };
jest.spyOn(Animated, 'loop').mockReturnValue(loop);
const reducedMotion = jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValue(false);
// Clears the counted calls but keeps the mocked return values.
afterEach(() => jest.clearAllMocks());

/**
 * A timer fires after the pending promise callbacks, so `start` has its answer by then.
 */
const systemAnswers = () => new Promise((resolve) => setTimeout(resolve));

test('skeletons that come and go share one loop, which ends with the last of them', async () => {
  // Leaves a first `start` pending when the next join begins a second. Both find members on
  // resuming, and only the check for an existing loop keeps it at one.
  joinPulse()();
  const [leaveFirst, leaveSecond] = [joinPulse(), joinPulse()];
  await systemAnswers();
  expect(loop.start).toHaveBeenCalledTimes(1);

  leaveFirst();
  expect(loop.stop).not.toHaveBeenCalled();
  leaveSecond();
  expect(loop.stop).toHaveBeenCalledTimes(1);
});

test('a skeleton that is gone before the system answers leaves no loop running', async () => {
  joinPulse()();
  await systemAnswers();
  expect(loop.start).not.toHaveBeenCalled();
});

test('nothing pulses under reduced motion', async () => {
  reducedMotion.mockResolvedValueOnce(true);
  const leave = joinPulse();
  await systemAnswers();
  expect(loop.start).not.toHaveBeenCalled();
  leave();
});
