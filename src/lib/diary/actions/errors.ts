// The screens word a refusal by its reason; the messages are for the console.

export const MEAL_GONE = 'That meal is gone.';

/**
 * The keys are the reasons that `LogRefusedError` accepts, so a reason without a message doesn't
 * compile.
 */
const LOG_REFUSALS = {
  tooSoon: 'Wait a moment before logging another plate.',
  tooShort: 'Description too short',
};

/**
 * `tooShort` is also a log refusal, with other words; the error class tells the two apart.
 */
const REVISE_REFUSALS = {
  tooShort: 'Tell it a little more about what this is.',
  mealGone: MEAL_GONE,
  noPhoto: 'The original photo is not on this device.',
};

export class LogRefusedError extends Error {
  override readonly name = 'LogRefusedError';

  constructor(readonly reason: keyof typeof LOG_REFUSALS) {
    super(LOG_REFUSALS[reason]);
  }
}

export class ReviseError extends Error {
  override readonly name = 'ReviseError';

  constructor(readonly reason: keyof typeof REVISE_REFUSALS) {
    super(REVISE_REFUSALS[reason]);
  }
}

/**
 * Carries no reason, as it stands for a single cause.
 */
export class MoveMealError extends Error {
  override readonly name = 'MoveMealError';

  constructor() {
    super('The photo is not on this device.');
  }
}
