/*
 * Turns a household into the amounts it needs for its period. Each table row passes two separate
 * questions: whether a variant suits what the household avoids, and how much its members use. A
 * row that fails either is left out of the list. The reckoning of a single need runs through the
 * same two steps, so its amount agrees with the list.
 */
import { sumBy } from '@/lib/values/lists';
import { roundTo } from '@/lib/values/numbers';
import type { Count, Diet, Household } from '@/state/stored/household';
import type { HouseholdNeed, Member, Need, NeedGroup, NeedRow } from './need';
import { NEED_ROWS } from './tables/needRows';

/**
 * A group not named here keeps factor 1. Fish is never scaled: `buys` drops it for the diet
 * `none`, and other diets leave it as it is.
 */
const DIET_FACTORS: Record<Diet, Partial<Record<NeedGroup, number>>> = {
  none: { meat: 0, meatless: 1.5 },
  little: { meat: 0.5, meatless: 1.25 },
  usual: {},
  lots: { meat: 1.6, meatless: 0.8 },
};

const MEMBERS: readonly [Member, Count][] = [
  ['adult', 'adults'],
  ['child', 'children'],
  ['baby', 'babies'],
  ['cat', 'cats'],
  ['dog', 'dogs'],
];

/** How a need's amount comes about. */
export interface NeedReckoning {
  shares: { who: Member; count: number; perWeek: number }[];
  /**
   * Zero when no member of the household uses the need.
   */
  home: number;
  factor: number;
  days: number;
  unit: Need['unit'];
  amount: number;
}

export function peopleIn({ adults, children, babies }: Household): number {
  return adults + children + babies;
}

function asNeedFor(row: NeedRow, household: Household): Need | null {
  const { group, perWeek, lactoseFree, glutenFree, ...need } = row;
  // `undefined` means that nothing has to change, while null means that no variant exists, so the
  // two must stay distinct.
  const withoutLactose = household.lactoseFree ? lactoseFree : undefined;
  const withoutGluten = household.glutenFree ? glutenFree : undefined;
  if (withoutLactose === null || withoutGluten === null) return null;
  // Later spreads win: where both variants set a field, the gluten-free one counts.
  return { ...need, ...withoutLactose, ...withoutGluten };
}

function buys(household: Household, group: NeedGroup): boolean {
  if (group === 'meat' || group === 'fish') return household.diet !== 'none';
  // These group names are also the household's own switches.
  if (group === 'house' || group === 'water' || group === 'care' || group === 'formula') return household[group];
  return true;
}

function reckon({ group, perWeek, unit }: NeedRow, household: Household): NeedReckoning | null {
  if (!buys(household, group)) return null;

  const shares = MEMBERS.map(([who, count]) => ({ who, count: household[count], perWeek: perWeek[who] ?? 0 })).filter(
    (share) => share.count > 0 && share.perWeek > 0,
  );
  const ofMembers = sumBy(shares, (share) => share.count * share.perWeek);
  // The home's share comes on top of the members' use and never stands alone; a home with only
  // pets gets none.
  const home = peopleIn(household) > 0 && ofMembers > 0 ? (perWeek.home ?? 0) : 0;
  const factor = DIET_FACTORS[household.diet][group] ?? 1;
  const { days } = household;
  // Keep this order of operations: several amounts land on a half, where floating-point error decides the rounding.
  const raw = ((ofMembers + home) * factor * days) / 7;
  // Pieces are whole and other units have two decimals: 3 pieces a week for 30 days are 12.86, so
  // 13.
  const amount = roundTo(raw, unit === 'pcs' ? 0 : 2);
  return { shares, home, factor, days, unit, amount };
}

export function householdNeeds(household: Household): HouseholdNeed[] {
  return NEED_ROWS.flatMap((row) => {
    const need = asNeedFor(row, household);
    const amount = reckon(row, household)?.amount;
    // Zero counts as no need, also when rounding made it: 0.4 of a piece is dropped.
    return need && amount ? { ...need, amount, ...(household.brands && { brands: true }) } : [];
  });
}

export function needReckoning(household: Household, needId: string): NeedReckoning | null {
  const row = NEED_ROWS.find(({ id }) => id === needId);
  return row && asNeedFor(row, household) ? reckon(row, household) : null;
}

/** The needs that have no variant for what the household avoids. */
export function householdGoesWithout(household: Household): Pick<Need, 'id' | 'el' | 'en'>[] {
  return NEED_ROWS.filter((row) => !asNeedFor(row, household)).map(({ id, el, en }) => ({ id, el, en }));
}
