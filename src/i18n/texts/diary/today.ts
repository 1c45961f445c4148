import { counted } from '../../grammar';

const SLOTS_EN = new Map(Object.entries({ breakfast: 'Breakfast', lunch: 'Lunch', dinner: 'Dinner', snack: 'Snack' }));
const SLOTS_EL = new Map(
  Object.entries({ breakfast: 'Πρωινό', lunch: 'Μεσημεριανό', dinner: 'Βραδινό', snack: 'Σνακ' }),
);

const en = {
  meal: 'Meal',
  slot: (slot: string) => SLOTS_EN.get(slot) ?? 'Meal',
  mealsCount: (count: number) => counted(count, 'meal', 'meals'),
  identifying: 'Identifying…',
  guessingMeal: 'Guessing food and portion…',
};

const el: typeof en = {
  meal: 'Γεύμα',
  slot: (slot) => SLOTS_EL.get(slot) ?? 'Γεύμα',
  mealsCount: (count) => counted(count, 'γεύμα', 'γεύματα'),
  identifying: 'Αναγνώριση…',
  guessingMeal: 'Μαντεύει τροφή και μερίδα…',
};

/** The Today screen and its meal cards. */
export const today = { en, el };
