/*
 * Holds the English and Greek wording for deciding on proposed nutrition tables and barcode links,
 * from the lists and kinds through approval, rejection and undo to the warnings shown for risky
 * approvals. The functions receive counts as numbers, because the grammar depends on them, and
 * names, sizes and codes as finished text. Both objects share one shape, but their sentences are
 * split at different points, since Greek verbs change in places where the English words do not.
 */
import { counted, plural } from '../../grammar';

const en = {
  admPropLists: { pending: 'Waiting', auto: 'Automatic', history: 'History', gone: 'Gone' },
  admPropNoneWaiting: 'Nothing is waiting for you.',
  admNoLinks: 'Nothing here.',
  admPropKinds: {
    new: 'New pack',
    fix: 'Fixed numbers',
    link: 'Barcode is a product',
    report: 'Not this product',
    shelfNew: 'Shelf product’s table',
    shelfFix: 'Shelf label fixed',
  },

  // "Approved" and "rejected" read the same after any number, so English needs no grammar helper
  // here. With 3 and 1 the result is "earlier: 3 approved, 1 rejected".
  admPropMakerHistory: (approved: number, rejected: number) => `earlier: ${approved} approved, ${rejected} rejected`,
  // The noun and the verb both change and the singular spells out "One", so each form is a
  // complete sentence. A count of 4 gives "4 more proposals for this barcode are waiting." The
  // count leaves out the proposal being looked at, as "more" implies.
  admPropOthers: (count: number) =>
    plural(
      count,
      'One more proposal for this barcode is waiting.',
      `${count} more proposals for this barcode are waiting.`,
    ),
  admPropPartnerLink: 'The same person’s link of this barcode to the product waits too: decide them together.',
  admPropPartnerTable: 'The same person’s nutrition table for this product waits too: decide them together.',
  // The names arrive already joined into one string, so the separator between them is the caller's
  // choice.
  admPropReach: (names: string) => `Approving puts this table on: ${names}.`,

  admApprove: 'Approve',
  admPropSeen: 'Looked at',
  admReject: 'Reject',
  admPropUndo: 'Undo',
  admPropRejectWhy: 'Why is it rejected?',
  admPropUndoWhy: 'Why is it undone? What it replaced comes back.',

  admPropGoneTitle: 'This product has left the shelf',
  admPropGoneBody:
    'Approving links the barcode, for everyone, to a product that is no longer sold. A scan would open it without prices.',
  admPropGoneShelfBody:
    'This product has not been on the shelf for a while. Approving gives it this table, for everyone, though it is no longer sold.',
  admPropGoneConfirm: 'Approve anyway',
  admPropReplaceTitle: 'This replaces a real label',
  // The part about other sizes appears only when sizes is not empty, because an empty string on
  // the left of && is itself what gets inserted, which prints nothing. Its comma and space belong
  // to that part, so leaving it out keeps the punctuation right. With "500 g" the text goes on ",
  // and of the labels of 500 g, for everyone"; without sizes the bracket is followed directly by
  // ", for everyone".
  admPropReplaceBody: (shown: string, sizes: string) =>
    `Approving puts this table in place of what the product shows now (${shown})${sizes && `, and of the labels of ${sizes}`}, for everyone. An undo brings them back.`,
  admPropReplaceConfirm: 'Approve and replace',

  admNoGoneLinks: 'Every taught barcode points at a product on the shelf.',
  admLinkUnknown: 'Not in the shelf catalog',
  admLinkOtherSize: 'another size',
  admReplacementNone: 'None found',
  admLinkUseSuggestion: 'Use this',
  // The barcode is handled as text, which keeps any leading zeros that a number would drop.
  admGoneRemoveBody: (code: string) => `Barcode ${code} stops pointing at this product, for everyone.`,
};

const el: typeof en = {
  admPropLists: { pending: 'Περιμένουν', auto: 'Αυτόματες', history: 'Ιστορικό', gone: 'Έφυγαν' },
  admPropNoneWaiting: 'Δεν σε περιμένει τίποτα.',
  admNoLinks: 'Δεν υπάρχει τίποτα εδώ.',
  admPropKinds: {
    new: 'Νέο προϊόν',
    fix: 'Διόρθωση τιμών',
    link: 'Αντιστοίχιση barcode',
    report: 'Δεν είναι αυτό',
    shelfNew: 'Πίνακας προϊόντος',
    shelfFix: 'Διόρθωση ετικέτας',
  },

  // The Greek verbs agree with their counts, so each one goes through counted separately. With 3
  // and 1 the first takes the plural "εγκρίθηκαν" and the second the singular "απορρίφθηκε".
  admPropMakerHistory: (approved, rejected) =>
    `προηγούμενες: ${counted(approved, 'εγκρίθηκε', 'εγκρίθηκαν')}, ${counted(rejected, 'απορρίφθηκε', 'απορρίφθηκαν')}`,
  // Only the opening differs between one and many in Greek, so the ending about the barcode is
  // written once, outside the plural call. The English version repeats it, because its verb comes
  // last.
  admPropOthers: (count) =>
    `${plural(count, 'Περιμένει άλλη μία πρόταση', `Περιμένουν άλλες ${count} προτάσεις`)} για αυτό το barcode.`,
  admPropPartnerLink:
    'Περιμένει και η σύνδεση αυτού του barcode με το προϊόν, από το ίδιο άτομο: αποφάσισε και για τα δύο μαζί.',
  admPropPartnerTable:
    'Περιμένει και ο διατροφικός πίνακας αυτού του προϊόντος, από το ίδιο άτομο: αποφάσισε και για τα δύο μαζί.',
  admPropReach: (names) => `Με την έγκριση ο πίνακας μπαίνει σε: ${names}.`,

  admApprove: 'Έγκριση',
  admPropSeen: 'Το είδα',
  admReject: 'Απόρριψη',
  admPropUndo: 'Αναίρεση',
  admPropRejectWhy: 'Γιατί απορρίπτεται;',
  admPropUndoWhy: 'Γιατί αναιρείται; Ό,τι αντικατέστησε επανέρχεται.',

  admPropGoneTitle: 'Αυτό το προϊόν έφυγε από το ράφι',
  admPropGoneBody:
    'Με την έγκριση το barcode συνδέεται, για όλους, με ένα προϊόν που δεν πωλείται πια. Το σκανάρισμα θα το ανοίγει χωρίς τιμές.',
  admPropGoneShelfBody:
    'Αυτό το προϊόν λείπει εδώ και καιρό από το ράφι. Με την έγκριση παίρνει αυτόν τον πίνακα, για όλους, αν και δεν πωλείται πια.',
  admPropGoneConfirm: 'Έγκριση παρ’ όλα αυτά',
  admPropReplaceTitle: 'Αντικαθιστά πραγματική ετικέτα',
  // The optional part works as in English, but it starts with a space and "και" where English has
  // a comma. That leading space has to stay inside the optional part, or a text without sizes
  // would get a stray gap before the comma.
  admPropReplaceBody: (shown, sizes) =>
    `Με την έγκριση ο πίνακας παίρνει τη θέση όσων δείχνει τώρα το προϊόν (${shown})${sizes && ` και των ετικετών στα ${sizes}`}, για όλους. Με αναίρεση επανέρχονται.`,
  admPropReplaceConfirm: 'Έγκριση και αντικατάσταση',

  admNoGoneLinks: 'Όλα τα barcode που μας έμαθαν οι χρήστες δείχνουν προϊόντα που υπάρχουν στο ράφι.',
  admLinkUnknown: 'Εκτός καταλόγου',
  admLinkOtherSize: 'άλλο μέγεθος',
  admReplacementNone: 'Δεν βρέθηκε',
  admLinkUseSuggestion: 'Βάλε αυτό',
  admGoneRemoveBody: (code) => `Το barcode ${code} παύει να δείχνει αυτό το προϊόν, για όλους.`,
};

/** Reviewing proposals and barcode links. */
export const adminReview = { en, el };
