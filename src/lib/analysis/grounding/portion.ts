/*
 * Decides which share of the food in frame the user ate: the model's own figure when it is usable,
 * else a fixed guess by serving context.
 */
import type { PortionSource, ServingContext } from '@/lib/meal/records';
import type { VisionAnswer } from '../reply';

export interface PortionGuess {
  /** The share of what is in frame that the user ate. */
  portion: number;
  source: PortionSource;
  /** Stored with the meal and never shown, so it is not translated. */
  rationale: string;
}

const ALL_YOURS: PortionGuess = {
  portion: 1,
  source: 'model_guess',
  rationale: 'Looks like a personal plate or handheld — assumed all yours.',
};

/**
 * The record type demands an entry for every context. Three of them share one object, so a caller
 * must not change what it gets.
 */
const GUESSES: Record<ServingContext | 'unclear', PortionGuess> = {
  personal_plate: ALL_YOURS,
  handheld: ALL_YOURS,
  packaged: ALL_YOURS,
  shared_platter: { portion: 0.5, source: 'greek_prior', rationale: 'Shared platter — guessed half.' },
  meze_table: {
    portion: 0.25,
    source: 'greek_prior',
    rationale: 'Meze table — guessed a quarter of what is in frame.',
  },
  unclear: { portion: 1, source: 'assumed_full', rationale: 'Unclear plate — assumed a personal portion.' },
};

export function guessUserPortion(context?: ServingContext): PortionGuess {
  return GUESSES[context ?? 'unclear'];
}

/**
 * A missing share counts as 0 and falls back like one out of range: on a shared platter 0.3 is
 * kept, while 1.5 becomes 0.5.
 */
export function portionFromRaw(answer: VisionAnswer): PortionGuess {
  const { suggestedUserPortion: portion = 0, portionRationale, servingContext } = answer;
  if (portion <= 0 || portion > 1) return guessUserPortion(servingContext);
  return { portion, source: 'model_guess', rationale: portionRationale || 'Model guess from the photo.' };
}
