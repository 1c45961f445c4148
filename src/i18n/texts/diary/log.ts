/*
 * Words the Log screen, with its averages, its moves between periods and its empty state. The
 * period names come from the calendar texts: the Greek side uses them as lookup keys, so the label
 * that the caller passes must be the very string held there. Taking the keys from that table keeps
 * the lookup right when a label is reworded.
 */
import { counted, plural } from '../../grammar';
import { calendar } from '../app/calendar';

/** By the period's label, since the demonstrative has to agree with it. */
const THIS_PERIOD_EL = new Map([
  [calendar.el.week, 'αυτή την εβδομάδα'],
  [calendar.el.month, 'αυτόν τον μήνα'],
  [calendar.el.year, 'αυτό το έτος'],
]);

const en = {
  avgShort: 'avg',
  // Gives the helper whole phrases, not just the noun, because in other languages more than one
  // word may change with the count.
  daysLoggedLabel: (count: number) => plural(count, 'day logged', 'days logged'),
  yearAvgDays: (average: string, count: number) => `${average} avg · ${counted(count, 'day', 'days')}`,

  logTitle: 'Log',
  previousPeriod: 'Previous period',
  nextPeriod: 'Next period',
  periodLoadError: 'Couldn’t load this period.',
  thisWeek: 'This week',
  darkerDays: 'Days with a stronger colour have more kcal. Tap any day to open it.',
  noMeals: 'No meals',
  // English "this" does not inflect, so the period's label can go straight into the sentence.
  noMealsThis: (period: string) =>
    `No meals this ${period}. Photographing a plate always logs it on today. Tap a day to open that diary page.`,
  logSeeTrends: 'Averages and trends in Progress',
};

const el: typeof en = {
  avgShort: 'μ.ό.',
  daysLoggedLabel: (count) => plural(count, 'μέρα με καταγραφή', 'μέρες με καταγραφή'),
  yearAvgDays: (average, count) => `${average} μ.ό. · ${counted(count, 'μέρα', 'μέρες')}`,

  logTitle: 'Ημερολόγιο',
  previousPeriod: 'Προηγούμενη περίοδος',
  nextPeriod: 'Επόμενη περίοδος',
  periodLoadError: 'Αυτή η περίοδος δεν φορτώθηκε.',
  thisWeek: 'Αυτή η εβδομάδα',
  darkerDays: 'Οι μέρες με πιο έντονο χρώμα έχουν περισσότερες θερμίδες. Πάτα μια μέρα για να την ανοίξεις.',
  noMeals: 'Κανένα γεύμα',
  // The label for a week finds "αυτή την εβδομάδα". A label not in the map, even one that differs
  // only in a capital letter, falls back to the neuter "αυτό το" before the label as given.
  noMealsThis: (period) =>
    `Κανένα γεύμα ${THIS_PERIOD_EL.get(period) ?? `αυτό το ${period}`}. Η φωτογραφία ενός πιάτου καταγράφεται πάντα στη σημερινή μέρα. Πάτα μια μέρα για να ανοίξεις τη σελίδα της.`,
  logSeeTrends: 'Μέσοι όροι και τάσεις στην «Πορεία»',
};

/** The Log screen. */
export const log = { en, el };
