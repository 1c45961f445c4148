import { counted } from '../../grammar';

const en = {
  goalTitle: 'Your goal',

  goalInDays: (days: number) => {
    if (days >= 180) return '6 months';
    return days >= 90 ? '3 months' : `${days} days`;
  },
  goalSayNowArrival: (date: string) => ` and would get there around ${date}`,
  goalCheerStory: (from: string, to: string, unit: string, weeks: number) =>
    `From ${from} to ${to} ${unit} in ${counted(weeks, 'week', 'weeks')}.`,
};

const el: typeof en = {
  goalTitle: 'Ο στόχος σου',

  goalInDays: (days) => {
    if (days >= 180) return '6 μήνες';
    return days >= 90 ? '3 μήνες' : `${days} μέρες`;
  },
  goalSayNowArrival: (date) => ` και φτάνεις γύρω στις ${date}`,
  goalCheerStory: (from, to, unit, weeks) =>
    `Από ${from} σε ${to} ${unit} σε ${counted(weeks, 'εβδομάδα', 'εβδομάδες')}.`,
};

/** The goal screen and how the goal is going. */
export const goal = { en, el };
