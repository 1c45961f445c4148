/*
 * Orders the setup steps and tells from the profile which are answered and where to open.
 */
import type { Profile } from '@/state/stored/profile';

export const SETUP_STEPS = ['you', 'today', 'goal'] as const;

export type SetupStep = (typeof SETUP_STEPS)[number];

const IS_ANSWERED: Record<SetupStep, (profile: Profile) => boolean> = {
  // Sex has no null; "unspecified" is its unanswered value.
  you: ({ sex, heightCm, birthYear }) => sex !== 'unspecified' && heightCm !== null && birthYear !== null,
  today: ({ currentWeightKg }) => currentWeightKg !== null,
  // Someone without a goal keeps their weight.
  goal: () => true,
};

export function isAnswered(step: SetupStep, profile: Profile): boolean {
  return IS_ANSWERED[step](profile);
}

export function openingStep(profile: Profile): SetupStep {
  // The first gap wins, even if later steps are filled in. With none left, setup opens on the
  // goal.
  return SETUP_STEPS.find((step) => !isAnswered(step, profile)) ?? 'goal';
}
