const en = {
  goalTitle: 'Your goal',
};

const el: typeof en = {
  goalTitle: 'Ο στόχος σου',
};

/** The goal screen and how the goal is going. */
export const goal = { en, el };
