/**
 * Holds the English and Greek names for nearby days, periods, month navigation and the weekday
 * headings of a calendar.
 */
const en = {
  today: 'Today',
  yesterday: 'Yesterday',
  tomorrow: 'Tomorrow',
  week: 'Week',
  month: 'Month',
  year: 'Year',

  pickADay: 'Pick a day',
  jumpToToday: 'Jump to today',
  previousMonth: 'Previous month',
  nextMonth: 'Next month',

  weekdayMon: 'M',
  weekdayTue: 'T',
  weekdayWed: 'W',
  weekdayThu: 'T',
  weekdayFri: 'F',
  weekdaySat: 'S',
  weekdaySun: 'S',
};

/**
 * Weekday initials repeat in both languages: Greek has Τ for Tuesday and Wednesday, and Π for
 * Thursday and Friday. Identify a day by its key, not its letter.
 */
const el: typeof en = {
  today: 'Σήμερα',
  yesterday: 'Χθες',
  tomorrow: 'Αύριο',
  week: 'Εβδομάδα',
  month: 'Μήνας',
  year: 'Έτος',

  pickADay: 'Διάλεξε μέρα',
  jumpToToday: 'Σήμερα',
  previousMonth: 'Προηγούμενος μήνας',
  nextMonth: 'Επόμενος μήνας',

  weekdayMon: 'Δ',
  weekdayTue: 'Τ',
  weekdayWed: 'Τ',
  weekdayThu: 'Π',
  weekdayFri: 'Π',
  weekdaySat: 'Σ',
  weekdaySun: 'Κ',
};

/** Days, periods and the month calendar. */
export const calendar = { en, el };
