/*
 * Words the frame around the screens in English and Greek: tab names, the editor of the bottom
 * bar, and the messages shown when the diary or a screen does not open. Tab names are fixed
 * strings that can be handed to the bar’s functions, which build a label around them. Counting
 * goes through the shared counted helper, with each language giving its own two word forms.
 */
import { counted } from '../../grammar';

/**
 * The openElsewhere and gaveWay texts are two sides of one rule, that the diary is open in one
 * place at a time. The first is for a tab that finds the diary taken and waits, the second for a
 * tab that lost it to a newer one and may take it back.
 */
const en = {
  tabToday: 'Today',
  tabLog: 'Log',
  tabIdeas: 'Ideas',
  tabProgress: 'Progress',
  tabPrices: 'Prices',
  tabSettings: 'Settings',

  tabBarTitle: 'Bottom bar',
  tabBarHint: 'Choose what the bar at the foot of the screen shows, and in what order. Today and Settings always stay.',
  // The tab name comes after a colon, so it can be used exactly as it stands in this table: “Move
  // up: Progress”.
  tabBarUp: (tab: string) => `Move up: ${tab}`,
  tabBarDown: (tab: string) => `Move down: ${tab}`,
  tabBarShow: (tab: string) => `In the bar: ${tab}`,
  // Hands over the number with the singular first and the plural second; swapping the two would
  // give the wrong form for the count.
  tabBarCount: (count: number) => counted(count, 'tab', 'tabs'),

  openingDiary: 'Opening your diary…',
  diaryFailed: 'Diary failed to open',
  couldNotOpenDiary: 'Could not open the diary. Try again, or close the app and start it anew.',
  openElsewhereTitle: 'Your diary is open in another tab',
  openElsewhereBody: 'It can be open in only one place at a time. Close the other tab or window, and it opens here.',
  gaveWayTitle: 'Velmaris was opened in another tab',
  gaveWayBody: 'It can be open in only one place at a time. You can close this tab.',
  gaveWayReturn: 'Open it here',

  screenFailedTitle: 'This screen didn’t open',
  screenFailedBody: 'Check your connection and try again. What you have logged is safe.',

  notFound: 'Not found',
  notFoundTitle: 'This screen doesn’t exist',
  notFoundBody: 'The diary is still here. Head back to Today and photograph a plate.',
  goToToday: 'Go to Today',
};

/**
 * The hint quotes «Σήμερα» and «Ρυθμίσεις», and the not-found texts quote «Σήμερα» again, so
 * renaming either tab means changing those sentences too.
 */
const el: typeof en = {
  tabToday: 'Σήμερα',
  tabLog: 'Ημερολόγιο',
  tabIdeas: 'Ιδέες',
  tabProgress: 'Πορεία',
  tabPrices: 'Τιμές',
  tabSettings: 'Ρυθμίσεις',

  tabBarTitle: 'Κάτω μπάρα',
  tabBarHint:
    'Διάλεξε τι δείχνει η μπάρα στο κάτω μέρος της οθόνης και με ποια σειρά. Το «Σήμερα» και οι «Ρυθμίσεις» μένουν πάντα.',
  // The colon matters more here than in English: inside a sentence a Greek name could need another
  // case, but after a colon “Μετακίνηση πάνω: Πορεία” works for any tab.
  tabBarUp: (tab) => `Μετακίνηση πάνω: ${tab}`,
  tabBarDown: (tab) => `Μετακίνηση κάτω: ${tab}`,
  tabBarShow: (tab) => `Στην μπάρα: ${tab}`,
  tabBarCount: (count) => counted(count, 'καρτέλα', 'καρτέλες'),

  openingDiary: 'Ανοίγω το ημερολόγιό σου…',
  diaryFailed: 'Το ημερολόγιο δεν άνοιξε',
  couldNotOpenDiary: 'Δοκίμασε ξανά ή κλείσε την εφαρμογή και άνοιξέ την πάλι.',
  openElsewhereTitle: 'Το ημερολόγιό σου είναι ανοιχτό σε άλλη καρτέλα',
  openElsewhereBody:
    'Ανοίγει μόνο σε ένα σημείο τη φορά. Κλείσε την άλλη καρτέλα ή το άλλο παράθυρο και θα ανοίξει εδώ.',
  gaveWayTitle: 'Το Velmaris άνοιξε σε άλλη καρτέλα',
  gaveWayBody: 'Ανοίγει μόνο σε ένα σημείο τη φορά. Μπορείς να κλείσεις αυτή την καρτέλα.',
  gaveWayReturn: 'Άνοιξέ το εδώ',

  screenFailedTitle: 'Αυτή η οθόνη δεν άνοιξε',
  screenFailedBody: 'Έλεγξε τη σύνδεσή σου και δοκίμασε ξανά. Οι καταγραφές σου δεν χάθηκαν.',

  notFound: 'Δεν βρέθηκε',
  notFoundTitle: 'Αυτή η οθόνη δεν υπάρχει',
  notFoundBody: 'Το ημερολόγιο είναι στη θέση του. Γύρνα στο «Σήμερα» και φωτογράφισε ένα πιάτο.',
  goToToday: 'Πήγαινε στο «Σήμερα»',
};

/** The tabs, the bottom bar, the start and the not-found screen. */
export const shell = { en, el };
