import { counted, plural } from '../../grammar';

const en = {
  avgShort: 'avg',
  daysLoggedLabel: (count: number) => plural(count, 'day logged', 'days logged'),
  yearAvgDays: (average: string, count: number) => `${average} avg · ${counted(count, 'day', 'days')}`,
};

const el: typeof en = {
  avgShort: 'μ.ό.',
  daysLoggedLabel: (count) => plural(count, 'μέρα με καταγραφή', 'μέρες με καταγραφή'),
  yearAvgDays: (average, count) => `${average} μ.ό. · ${counted(count, 'μέρα', 'μέρες')}`,
};

/** The Log screen. */
export const log = { en, el };
