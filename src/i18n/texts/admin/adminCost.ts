/*
 * Holds the console's texts about AI spending in English and Greek, exported as one pair for the
 * merged string tables. The Greek object takes its type from the English one, so a missing key
 * fails to compile and its functions get their parameter types from there.
 */
import { counted } from '../../grammar';

const en = {
  admKpiCost: 'Gemini cost',
  admKpiToday: 'Today',
  admKpiMonth: 'This month',
  admKpiCalls: 'Gemini calls',
  admKpiFailures: (count: number) => `${count} failed`,
  admKpiPerPerson: 'Cost per active person',

  admChartCost: 'Cost per day',
  admChartCalls: 'Gemini calls per day',
  admByKind: 'By use',
  admTopPeople: 'Highest cost',
  admByModel: 'By model',

  admRatesShow: 'Rates used for the estimate',
  admRatesHide: 'Hide rates',
  admRatesNote: 'US$ per million tokens: input / audio / output.',
};

const el: typeof en = {
  admKpiCost: 'Κόστος Gemini',
  admKpiToday: 'Σήμερα',
  admKpiMonth: 'Αυτόν τον μήνα',
  admKpiCalls: 'Κλήσεις Gemini',
  // The Greek verb changes with the number, where "failed" doesn't: 1 gives "1 απέτυχε", 3 gives
  // "3 απέτυχαν".
  admKpiFailures: (count) => counted(count, 'απέτυχε', 'απέτυχαν'),
  admKpiPerPerson: 'Κόστος ανά ενεργό άτομο',

  admChartCost: 'Κόστος ανά μέρα',
  admChartCalls: 'Κλήσεις Gemini ανά μέρα',
  admByKind: 'Ανά χρήση',
  admTopPeople: 'Υψηλότερο κόστος',
  admByModel: 'Ανά μοντέλο',

  admRatesShow: 'Χρεώσεις για την εκτίμηση',
  admRatesHide: 'Κρύψε τις χρεώσεις',
  admRatesNote: 'US$ ανά εκατομμύριο tokens: είσοδος / ήχος / έξοδος.',
};

/** What the calls to the AI cost. */
export const adminCost = { en, el };
