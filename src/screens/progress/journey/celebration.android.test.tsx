/*
 * Checks when the confetti and the haptic feedback of a reached goal start, stop and stay away,
 * through the real card and settings store. Focus and haptics are mocked, and time moves only when
 * a test passes it. The tests change the focus or the props, render again, and then look at the
 * overlay, the stored key and the number of feedback calls.
 */
import { act, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { goalProgress } from '@/lib/body/progress/goalProgress';
import { successFeedback } from '@/platform/device/haptics';
import { useSettings } from '@/state/settings';
import { passTime, renderOnPhone } from '@/ui/testing/phone';
import { GoalReachedCard } from './GoalReachedCard';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with "mock". The value is read on each call, so a change shows at the next render.
 */
let mockFocused = true;
jest.mock('expo-router', () => ({ useIsFocused: () => mockFocused }));
jest.mock('@/platform/device/haptics');
jest.useFakeTimers();

function card({ startKg = 80, startDate = '2026-01-05', quiet = false } = {}) {
  // The weight of 72.4 is just past the goal of 72.5, so the defaults describe a loss from 80 that
  // has reached its goal.
  const progress = goalProgress([{ date: '2026-03-01', value: 72.4 }], 72.5, null, startKg, startDate, '2026-03-01');
  if (!progress) throw new Error('No progress');
  return <GoalReachedCard progress={progress} fatReached={false} quiet={quiet} onNewGoal={() => {}} />;
}

/**
 * The overlay may be hidden from accessibility, and the query would then miss it without this
 * option.
 */
const confetti = () => screen.queryByTestId('confetti', { includeHiddenElements: true });

/**
 * Nothing is laid out in a test, so the overlay is told its size by hand.
 */
async function layOutConfetti(): Promise<void> {
  const layout = { x: 0, y: 0, width: 350, height: 240 };
  const overlay = screen.getByTestId('confetti', { includeHiddenElements: true });
  await act(async () => overlay.props.onLayout({ nativeEvent: { layout } }));
}

// The store outlives each test, so a key left by one would silence the next.
beforeEach(() => {
  jest.clearAllMocks();
  mockFocused = true;
  useSettings.setState({ celebratedGoal: null, settingsUpdatedAt: null });
});

test('plays once for a goal, leaves no stamp, and plays again for the next goal', async () => {
  await renderOnPhone(card());
  await layOutConfetti();
  expect(confetti()?.children).toHaveLength(28);
  await passTime(2500);
  expect(confetti()).toBeNull();
  expect(useSettings.getState()).toMatchObject({ celebratedGoal: '72.5|2026-01-05', settingsUpdatedAt: null });

  // A fresh mount has lost its own state, so only the stored key can keep the feedback at one
  // call.
  await renderOnPhone(card());
  expect(successFeedback).toHaveBeenCalledTimes(1);

  // The start date is part of the key, so the same target weight begun on another day counts as a
  // new goal.
  screen.rerender(card({ startDate: '2026-02-01' }));
  expect(confetti()).not.toBeNull();
});

test('waits for the focus and for the end of quiet, and skips a goal that took no effort', async () => {
  mockFocused = false;
  await renderOnPhone(card());
  mockFocused = true;
  screen.rerender(card({ quiet: true }));
  // From 72.6 to a goal of 72.5 is only 0.1 kg, which earns no confetti.
  screen.rerender(card({ startKg: 72.6 }));
  expect(useSettings.getState().celebratedGoal).toBeNull();

  screen.rerender(card());
  expect(successFeedback).toHaveBeenCalledTimes(1);
});

test('does not go on after the screen was left', async () => {
  await renderOnPhone(card());
  // The loop assigns the shared variable itself, so the card renders once without focus and once
  // with it again.
  for (mockFocused of [false, true]) screen.rerender(card());
  expect(confetti()).toBeNull();
});

test('ends at once when motion is reduced', async () => {
  jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValueOnce(true);
  await renderOnPhone(card());
  await layOutConfetti();

  expect(confetti()).toBeNull();
  // Reduced motion cuts the confetti short but leaves the haptic feedback.
  expect(successFeedback).toHaveBeenCalledTimes(1);
});
