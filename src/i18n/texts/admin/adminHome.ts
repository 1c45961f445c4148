/*
 * Words the console's home in both languages: what waits for the operator, activity and cost over
 * a period, and how fresh the shelf catalog is. Counts that are only displayed arrive as written
 * text, such as "1,200", and go through `countedText`; those that are compared or counted in days
 * arrive as numbers and go through `plural` or `counted`. Where a Greek verb or adjective must
 * agree with the count, the Greek function picks a form that its English twin doesn't need.
 */
import { counted, countedText, plural } from '../../grammar';

const en = {
  admHomeViews: { summary: 'Summary', usage: 'Usage', cost: 'Cost' },

  admHomeWaiting: 'Waiting for you',
  admNeedsNothing: 'Nothing needs you.',
  // Only the exact text "1" takes the singular, so the count must come without padding or a unit.
  admHomeProposals: (count: string) => `${countedText(count, 'proposal', 'proposals')} waiting for you`,
  admHomeAuto: (count: string) => `${count} applied automatically, not looked at yet`,
  admHomeFailures: (count: string) => `${countedText(count, 'AI failure', 'AI failures')} today`,
  // With the count after the colon, the sentence reads the same for one person as for many.
  admLimitReadings: (count: string) => `People who used up today’s AI readings: ${count}`,
  admLimitSignups: 'Sign-ups are paused for today: the day’s new accounts are reached',

  admActPeople: 'Active people',
  admActNew: 'New sign-ups',
  admActMeals: 'Meals logged',
  admHomeReturned: 'Came back',
  admHomeReturnedSub: 'logged a meal, and were back another day',
  admHomeCost: 'Cost',
  admChangeCaption: 'Change against the period before',
  admHomePerDay: 'Per day',
  admHomeCharts: { people: 'Active people', meals: 'Meals' },
  admActInPeriod: (count: string) => `${count} in the period`,

  admCatalog: 'Shelf catalog',
  admCatalogFine: 'Shelf catalog: up to date',
  admCatalogSample: 'Shelf catalog: the made-up sample',
  admCatalogError: 'Could not read the shelf catalog',
  admCatalogPrices: (day: string, lag: string) => `Prices of ${day} · ${lag}`,
  // Four counts as text, in a fixed order. They share a type, so the compiler won't notice two
  // that are swapped.
  admCatalogShelf: (active: string, seenLatest: string, newWeek: string, gone: string) =>
    `${countedText(active, 'product', 'products')} on the shelf · ${seenLatest} seen on the latest day · ${newWeek} new this week · ${gone} gone`,
  admCatalogPhotos: (without: string, newest: string) => `${without} without a photo · newest photo ${newest}`,
  admCatalogPhotosNone: 'never',
  admCatalogLabels: (real: string, lacking: string) =>
    `${countedText(real, 'food', 'foods')} with a real label · ${lacking} without`,
  // Zero or less counts as up to date, so a day ahead never shows a negative lag. One gives "1 day
  // ago", three gives "3 days behind".
  admCatalogBehind: (days: number) => (days <= 0 ? 'up to date' : plural(days, '1 day ago', `${days} days behind`)),
  admCatalogPricesLate: (days: number) => `Prices are ${counted(days, 'day', 'days')} behind`,
  admCatalogGone: (count: number) =>
    counted(count, 'barcode link points at a product that left', 'barcode links point at products that left'),
};

const el: typeof en = {
  admHomeViews: { summary: 'Σύνοψη', usage: 'Χρήση', cost: 'Κόστος' },

  admHomeWaiting: 'Σε περιμένουν',
  admNeedsNothing: 'Δεν εκκρεμεί τίποτα.',
  admHomeProposals: (count) => countedText(count, 'πρόταση σε περιμένει', 'προτάσεις σε περιμένουν'),
  // The whole verb phrase changes, not just a noun: "1" takes "εφαρμόστηκε … δεν έχει", "3" takes
  // "εφαρμόστηκαν … δεν έχουν", and the shared ending follows either.
  admHomeAuto: (count) =>
    `${countedText(count, 'εφαρμόστηκε αυτόματα και δεν έχει', 'εφαρμόστηκαν αυτόματα και δεν έχουν')} ελεγχθεί ακόμη`,
  admHomeFailures: (count) => `${countedText(count, 'αποτυχία', 'αποτυχίες')} AI σήμερα`,
  admLimitReadings: (count) => `Άτομα που εξάντλησαν τις σημερινές αναλύσεις AI: ${count}`,
  admLimitSignups: 'Οι εγγραφές σταμάτησαν για σήμερα: συμπληρώθηκε το ημερήσιο όριο νέων λογαριασμών',

  admActPeople: 'Ενεργοί χρήστες',
  admActNew: 'Νέες εγγραφές',
  admActMeals: 'Γεύματα',
  admHomeReturned: 'Ξαναήρθαν',
  admHomeReturnedSub: 'κατέγραψαν γεύμα και ξαναήρθαν άλλη μέρα',
  admHomeCost: 'Κόστος',
  admChangeCaption: 'Μεταβολή από την προηγούμενη περίοδο',
  admHomePerDay: 'Ανά μέρα',
  admHomeCharts: { people: 'Ενεργοί χρήστες', meals: 'Γεύματα' },
  admActInPeriod: (count) => `${count} στην περίοδο`,

  admCatalog: 'Κατάλογος προϊόντων',
  admCatalogFine: 'Κατάλογος προϊόντων: ενημερωμένος',
  admCatalogSample: 'Κατάλογος προϊόντων: δείγμα, όχι πραγματικός',
  admCatalogError: 'Δεν διαβάστηκε ο κατάλογος προϊόντων',
  admCatalogPrices: (day, lag) => `Τιμές στις ${day} · ${lag}`,
  // Each part agrees with its own count, so one line can mix forms: "1 νέο" beside "5 έφυγαν". The
  // separator is the same as in the English line.
  admCatalogShelf: (active, seenLatest, newWeek, gone) =>
    [
      `${countedText(active, 'προϊόν', 'προϊόντα')} στο ράφι`,
      `${countedText(seenLatest, 'βρέθηκε', 'βρέθηκαν')} την τελευταία μέρα`,
      `${countedText(newWeek, 'νέο', 'νέα')} αυτή την εβδομάδα`,
      countedText(gone, 'έφυγε', 'έφυγαν'),
    ].join(' · '),
  admCatalogPhotos: (without, newest) => `${without} χωρίς φωτογραφία · νεότερη φωτογραφία: ${newest}`,
  admCatalogPhotosNone: 'καμία',
  // Only the first count has a noun to agree with; the second stands before "χωρίς", which never
  // changes.
  admCatalogLabels: (real, lacking) =>
    `${countedText(real, 'τρόφιμο', 'τρόφιμα')} με πραγματική ετικέτα · ${lacking} χωρίς`,
  // The forms are feminine plural to agree with "Τιμές", the prices whose line has a place for
  // such a lag.
  admCatalogBehind: (days) => (days <= 0 ? 'ενημερωμένες' : plural(days, 'πριν από 1 ημέρα', `${days} ημέρες πίσω`)),
  admCatalogPricesLate: (days) => `Οι τιμές έχουν ${counted(days, 'μέρα', 'μέρες')} καθυστέρηση`,
  admCatalogGone: (count) =>
    counted(count, 'σύνδεση barcode δείχνει προϊόν που έφυγε', 'συνδέσεις barcode δείχνουν προϊόντα που έφυγαν'),
};

/** The console’s home and the state of the catalog. */
export const adminHome = { en, el };
