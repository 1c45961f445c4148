/**
 * Gives the goal heading and words a span of days: 89 becomes "89 days", 120 "3 months", 200 "6
 * months".
 */
const en = {
  goalTitle: 'Your goal',

  goalInDays: (days: number) => {
    // Tested first, since 200 would also pass the check for 90.
    if (days >= 180) return '6 months';
    return days >= 90 ? '3 months' : `${days} days`;
  },
};

const el: typeof en = {
  goalTitle: 'Ο στόχος σου',

  goalInDays: (days) => {
    if (days >= 180) return '6 μήνες';
    return days >= 90 ? '3 μήνες' : `${days} μέρες`;
  },
};

/** The goal screen. */
export const goal = { en, el };
