/**
 * Words the connection to a phone's health store, from connecting and reading to refresh, failure
 * and the time of the last update. The store's name is passed in where the sentence can serve
 * different stores; the Android hint names Health Connect directly because its steps apply there.
 */
const en = {
  healthConnectAction: (store: string) => `Connect to ${store}`,
  healthRowHint: 'Weight, steps and walking, on their own',
  healthConnecting: 'Reading your history…',
  refreshHealth: (store: string) => `Refresh from ${store}`,
  updatedFromHealth: 'Updated from Health.',
  healthFailed: (store: string) => `Could not read ${store}. Try again in a moment.`,
  healthNothingReadAndroid:
    'Nothing came through from Health Connect. Open Health Connect, then App permissions, then Velmaris, and turn on what it may read.',
  // The time comes first in the arguments but last in the text: "09:40" and "Health Connect" give
  // "From Health Connect · updated 09:40". Both are strings, so swapping them compiles.
  healthFrom: (time: string, store: string) => `From ${store} · updated ${time}`,
};

const el: typeof en = {
  // The store name follows the neuter article το and is inserted unchanged.
  healthConnectAction: (store) => `Σύνδεση με το ${store}`,
  healthRowHint: 'Βάρος, βήματα και περπάτημα, αυτόματα',
  healthConnecting: 'Διαβάζω το ιστορικό σου…',
  refreshHealth: (store) => `Ανανέωση από το ${store}`,
  updatedFromHealth: 'Τα στοιχεία υγείας ενημερώθηκαν.',
  healthFailed: (store) => `Δεν μπορέσαμε να διαβάσουμε το ${store}. Δοκίμασε ξανά σε λίγο.`,
  healthNothingReadAndroid:
    'Δεν ήρθε τίποτα από το Health Connect. Άνοιξε το Health Connect, πήγαινε στις «Άδειες εφαρμογών», διάλεξε το Velmaris και ενεργοποίησε όσα μπορεί να διαβάζει.',
  healthFrom: (time, store) => `Από το ${store} · ενημέρωση ${time}`,
};

/** Readings from the phone’s health store. */
export const health = { en, el };
