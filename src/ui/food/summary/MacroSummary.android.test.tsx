/*
 * Checks the wording and colour of the calorie balance on both sides of the target, and the plain
 * view without targets.
 */
import { screen } from '@testing-library/react-native';
import { renderOnPhone } from '../../testing/phone';
import { colors } from '../../theme/tokens';
import { MacroSummary } from './MacroSummary';

jest.useFakeTimers();
// Stands in for the focus hook that `useFill` calls, so the summary renders without a screen
// around it.
jest.mock('../../page/useWhileFocused', () => ({ useWhileFocused: () => {} }));

/**
 * The balance compares the calories eaten with `kcal`, here 2000.
 */
const TARGETS = { kcal: 2000, proteinG: 100, carbG: 250, fatG: 60, bmr: 1500, tdee: 2000, estimatedMaintenance: 2000 };

const eaten = (kcal: number) => ({ kcal, proteinG: 40, carbG: 8.25, fatG: 0 });

// Exactly 2000 still counts as within the target: nothing is left, yet the colour stays olive.
test.each([
  [1500, false, '500 kcal left', colors.olive],
  [1500, true, '500 kcal left over', colors.olive],
  [2000, false, '0 kcal left', colors.olive],
  [2300, true, '300 kcal over', colors.clay],
])('%d kcal against 2000 (past: %s) reads "%s"', async (kcal, past, text, color) => {
  await renderOnPhone(<MacroSummary macros={eaten(kcal)} targets={TARGETS} past={past} />);
  expect(screen.getByText(text)).toHaveStyle({ color });
});

// The texts are joined without spaces. No macro shows a "/target" part, and 8.25 g is rounded to
// 8.3.
test('without targets it shows only what was eaten', async () => {
  await renderOnPhone(<MacroSummary macros={eaten(640)} targets={null} />);
  expect(screen.getByTestId('day-summary')).toHaveTextContent('640kcalEatenProtein40 gCarbs8.3 gFat0 g');
});
