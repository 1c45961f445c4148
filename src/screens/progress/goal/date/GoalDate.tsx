/*
 * Lets the user say when the goal should be reached: by a chip for a fixed span, by no date, or by
 * a day from the calendar. The date lives in the settings. HorizonChips and the picker both write
 * it through setGoalDate, and this section redraws from the stored value. Only whether the
 * calendar is open is kept here.
 */
import { useState } from 'react';
import { useT, useUiLocale } from '@/i18n/useT';
import { allowedGoalDate, earliestGoalDate, gentlePaceText, horizonOf, setGoalDate } from '@/lib/body/goal/goalDate';
import type { GoalMath } from '@/lib/body/targets/goalMath';
import { formatLocalDateDayMonth, formatLocalDateLong } from '@/lib/time/format';
import type { LocalDate } from '@/lib/time/localDate';
import { useSettings } from '@/state/settings';
import { DayPicker } from '@/ui/calendar/DayPicker';
import { Chip } from '@/ui/controls/Chip';
import { Group } from '@/ui/page/Group';
import { Muted } from '@/ui/text/Muted';
import { PlanSection } from '../../form/PlanSection';
import { HorizonChips } from './HorizonChips';

const NO_MARKS = new Set<LocalDate>();

interface GoalDateProps {
  math: GoalMath | null;
  today: LocalDate;
}

export function GoalDate({ math, today }: GoalDateProps) {
  const t = useT();
  const locale = useUiLocale();
  const date = useSettings((settings) => settings.goalTargetDate);
  const [picking, setPicking] = useState(false);

  // Null when there is no date or when a span chip already stands for it. The line under the chips
  // then gives the full date or the gentle pace; a custom date is written on its own chip instead.
  const customDate = horizonOf(date, today) === null ? date : null;

  // The picked day passes through allowedGoalDate before it is stored. With no date yet, the
  // calendar opens on the earliest one.
  return (
    <PlanSection icon="calendar-outline" title={t.goalWhen}>
      <Group>
        <HorizonChips today={today}>
          <Chip
            label={customDate ? formatLocalDateDayMonth(customDate, locale) : t.goalDateChip}
            selected={customDate !== null}
            onPress={() => setPicking(true)}
          />
        </HorizonChips>
        {customDate ? null : (
          <Muted>{date ? formatLocalDateLong(date, locale) : gentlePaceText(math, today, locale)}</Muted>
        )}
      </Group>
      <DayPicker
        noToday
        visible={picking}
        title={t.goalPickDate}
        selected={date ?? earliestGoalDate(today)}
        marked={NO_MARKS}
        onSelect={(picked) => setGoalDate(allowedGoalDate(picked, today), today)}
        onClose={() => setPicking(false)}
      />
    </PlanSection>
  );
}
