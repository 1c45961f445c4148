/*
 * Puts a goal line into words in the reader's language and units. The function sentence switches
 * on the line's kind and passes the two wordy cases, behind and paced, to helpers that join
 * several phrases. The function fatSentence separately words the row about body fat. Both take the
 * effort, which may be null, and let it replace the usual phrasing when it shows a limit such as
 * the calorie floor or a clash between the goals. Weekly changes too small to be written are
 * worded without their number.
 */
import type { UiLocale } from '@/i18n/locale';
import { formatDecimal } from '@/i18n/numbers';
import type { StringTable } from '@/i18n/strings';
import { formatLocalDateDayMonth } from '@/lib/time/format';
import { type LocalDate, localDateOf, shiftLocalDate } from '@/lib/time/localDate';
import type { Units } from '@/state/stored/profile';
import { fatOutOfReach, type GoalEffort, muscleBeyondScale } from '../effort/effort';
import type { FatGoal, FatProgress } from '../progress/fatProgress';
import { formatWeight, weightAndUnit } from '../units';
import type { BehindLine, GoalLine, PacedLine } from './goalLine';

/** A smaller weekly change would be written as 0. */
const STEADY_KG_A_WEEK = 0.05;

/** The reader's language and units, and the goal that the sentences speak of. */
export interface Telling {
  t: StringTable;
  locale: UiLocale;
  units: Units;
  goalKg: number;
  targetDate: LocalDate | null;
}

/**
 * Null when the goal has no date, so callers need a wording without a day.
 */
function targetDay({ targetDate, locale }: Telling): string | null {
  return targetDate && formatLocalDateDayMonth(targetDate, locale);
}

/**
 * Counts from the current day at the time of the call, so the same number of days names a later
 * date tomorrow.
 */
function dayIn(days: number, { locale }: Telling): string {
  return formatLocalDateDayMonth(shiftLocalDate(localDateOf(), days), locale);
}

function behindSentence(
  { kg, neededKg, gaining, tooFast }: BehindLine,
  effort: GoalEffort | null,
  telling: Telling,
): string {
  const { t, units } = telling;
  const behind = t.goalSayBehind(...weightAndUnit(kg, units));
  const day = targetDay(telling);
  // Without a day, or with a needed change such as 0.04 kg that would read as 0, only the lag is
  // told.
  if (neededKg === null || neededKg < STEADY_KG_A_WEEK || !day) return behind;
  // With the calorie floor among the reasons, the floor is explained and no weekly change is asked
  // for.
  if (effort?.reasons.some(({ kind }) => kind === 'floor')) return `${behind} ${t.effortFloor}`;

  const needs = gaining ? t.goalSayNeedsGain : t.goalSayNeeds;
  const needsTooMuch = gaining ? t.goalSayTooFastGain : t.goalSayTooFast;
  // The needed change is already without a sign, so the direction has to come from the choice of
  // phrase.
  const sayNeeds = tooFast ? needsTooMuch : needs;
  return `${behind} ${sayNeeds(...weightAndUnit(neededKg, units), day)}`;
}

function trendClause({ weeklyKg, arrivalDays }: PacedLine, telling: Telling): string {
  const { t, units } = telling;
  // The sign is dropped for this test only: -0.03 counts as flat, while -0.4 goes on to be told as
  // a loss of 0.4.
  if (Math.abs(weeklyKg) < STEADY_KG_A_WEEK) return t.goalSayNowFlat;
  const sayTrend = weeklyKg < 0 ? t.goalSayNowLosing : t.goalSayNowGaining;
  const trend = sayTrend(...weightAndUnit(Math.abs(weeklyKg), units));
  // Joined without a space, so the arrival phrase has to bring its own separator. The full stop is
  // left to pacedSentence.
  return arrivalDays === null ? trend : trend + t.goalSayNowArrival(dayIn(arrivalDays, telling));
}

function planSentence({ gaining, usualKg }: PacedLine, effort: GoalEffort | null, { t, units }: Telling): string {
  // An effort wins even when its weekly change is null, which means that there is no deficit to
  // speak of. The usual change serves only when there is no effort at all.
  const weeklyKg = effort ? effort.weeklyKg : usualKg;
  if (weeklyKg === null) return t.goalNoDeficit;
  // The calorie floor can leave a target just below what the body burns.
  if (effort?.weeks && weeklyKg < STEADY_KG_A_WEEK) {
    // Tells the whole way and its weeks instead, for a change of 0.03 kg a week would appear as
    // none.
    return t.effortLeadSlow(...weightAndUnit(effort.kgToGo, units), effort.weeks);
  }
  const sayPlan = gaining ? t.goalSayPlanGain : t.goalSayPlan;
  return sayPlan(...weightAndUnit(weeklyKg, units));
}

function pacedSentence(line: PacedLine, effort: GoalEffort | null, telling: Telling): string {
  // The plan comes as a full sentence and the trend as a clause, hence the stop added after the
  // second alone.
  const said = `${planSentence(line, effort, telling)} ${trendClause(line, telling)}.`;
  return line.tooFast ? `${said} ${telling.t.goalSayGainFast}` : said;
}

export function sentence(line: GoalLine, reachedText: string, effort: GoalEffort | null, telling: Telling): string {
  const { t, units, goalKg } = telling;
  const day = targetDay(telling);
  switch (line.kind) {
    case 'reached':
      return reachedText;
    case 'fatLeft':
      return t.goalSayFatLeft(...weightAndUnit(goalKg, units), formatDecimal(line.fromPct), formatDecimal(line.toPct));
    case 'fatUnknown':
      return t.goalSayFatUnknown(formatDecimal(line.toPct));
    case 'dateGone':
      return t.goalSayGone;
    case 'started':
      return day ? t.goalSayStartedBy(day) : t.goalSayStarted;
    case 'dated':
      return day ? t.goalSayDated(day) : t.planNoPace;
    case 'behind':
      return behindSentence(line, effort, telling);
    case 'ahead': {
      const ahead = t.goalSayAhead(...weightAndUnit(line.kg, units));
      // Without a forecast of the arrival, the lead is told by itself.
      return line.arrivalDays === null ? ahead : `${ahead} ${t.goalSayArrival(dayIn(line.arrivalDays, telling))}`;
    }
    case 'onTrack':
      return day ? t.goalSayOnTrack(day) : t.planNoPace;
    case 'paced':
      return pacedSentence(line, effort, telling);
    case 'noPace':
      return t.planNoPace;
  }
}

function whatFatGoalTakes({ leftKg }: FatProgress, effort: GoalEffort | null, telling: Telling): string {
  const { t, units, goalKg } = telling;
  const clash = fatOutOfReach(effort);
  // A clash is told before anything else: the lean mass and the fat share that would be kept show
  // why the two goals do not fit together, so the fat left to lose is not mentioned.
  if (clash) {
    return t.goalFatRowClash(...weightAndUnit(goalKg, units), formatWeight(clash.leanKg, units), clash.fatPctKept);
  }

  // Reached only without a clash. If muscle has to be built as well, its amount and a range of
  // months replace the fat that is left.
  const muscle = muscleBeyondScale(effort);
  if (!muscle) return t.goalFatRowLeft(...weightAndUnit(leftKg, units));
  return t.goalFatRowMuscle(...weightAndUnit(muscle.leanKg, units), t.aboutMonths(muscle.monthsSoon, muscle.months));
}

/** About the body-fat goal, while the goal weight is still ahead. */
export function fatSentence({ goalPct, progress }: FatGoal, effort: GoalEffort | null, telling: Telling): string {
  const { t } = telling;
  const goal = formatDecimal(goalPct);
  // Without a measurement there is no current share to start from, so only the goal is named.
  if (!progress) return t.goalFatRowUnknown(goal);
  if (progress.reached) return t.goalFatRowReached(goal);
  return `${t.goalFatRowTo(formatDecimal(progress.currentPct), goal)} ${whatFatGoalTakes(progress, effort, telling)}`;
}
