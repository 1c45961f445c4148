/**
 * Holds the English and Greek wording for linking a scanned barcode to a product, exported
 * together as one object. Keys starting with teach cover a barcode that opened nothing, relink
 * ones a barcode that opened the wrong product, and link ones report how the request ended. The
 * sentences promise different things: most speak of a check before others are affected, while
 * linkAppliedForAll says the change already holds for everyone. A caller has to pick the key that
 * matches what really happened.
 */
const en = {
  // The code is a string, so a barcode such as 0012345 keeps its leading zeros on screen.
  teachTitle: (code: string) => `Which product is barcode ${code}?`,
  teachBody:
    'Search for it below and pick it. It goes into your diary now; once checked, this barcode opens it for everyone.',
  teachNotNow: 'Not now',

  teachOfferTitle: (code: string) => `We didn’t know barcode ${code}.`,
  teachOfferBody:
    'Looking for that same pack? Say so and pick it below. Once checked, every scan of the barcode will find it.',
  teachOfferYes: 'Yes, that’s the one',

  // Unlike teachBody, the text that follows promises no diary entry, just a request that leaves
  // the barcode unchanged until checked.
  relinkTitle: (code: string) => `Which is the right product for barcode ${code}?`,
  relinkBody: 'Search for it below and pick it. It is sent to be checked; until then the barcode stays as it is.',
  relinkKeep: 'Leave it as it is',
  relinkCantFind: 'I can’t find it in the list',
  relinkDropAsk: 'Report that this barcode is not the product it opened?',
  relinkDropYes: 'Yes, report it',

  linkSentForCheck: 'Barcode sent to be checked. Once approved, every scan finds this product.',
  linkAppliedForAll: 'From now on this barcode finds this product, for everyone.',
  linkReportSent: 'Thanks. It goes for checking; until then the barcode stays as it is.',
  linkForgotten: 'Taken back. The barcode no longer opens that product here, and it will not be proposed for everyone.',
  linkWithdrawFailed: 'It could not be taken back. Check your connection.',
  teachFailed: 'The barcode was not sent. Your meal was logged.',
};

/**
 * Typing this as typeof en makes a missing or misspelt key a compile error and gives the arrow
 * functions their parameter types.
 */
const el: typeof en = {
  // The semicolon inside the template is the Greek question mark, part of the visible text.
  teachTitle: (code) => `Ποιο προϊόν έχει το barcode ${code};`,
  teachBody:
    'Ψάξ’ το παρακάτω και διάλεξέ το. Μπαίνει τώρα στο ημερολόγιό σου· μόλις ελεγχθεί, αυτό το barcode θα το ανοίγει για όλους.',
  teachNotNow: 'Όχι τώρα',

  teachOfferTitle: (code) => `Δεν ξέραμε το barcode ${code}.`,
  teachOfferBody:
    'Ψάχνεις το ίδιο προϊόν; Πες το μας και διάλεξέ το παρακάτω. Μόλις ελεγχθεί, κάθε σκανάρισμα του barcode θα το βρίσκει.',
  teachOfferYes: 'Ναι, αυτό ψάχνω',

  relinkTitle: (code) => `Ποιο είναι το σωστό προϊόν για το barcode ${code};`,
  relinkBody: 'Ψάξ’ το παρακάτω και διάλεξέ το. Θα σταλεί για έλεγχο· ως τότε το barcode μένει όπως είναι.',
  relinkKeep: 'Άφησέ το όπως είναι',
  relinkCantFind: 'Δεν το βρίσκω στη λίστα',
  relinkDropAsk: 'Θέλεις να αναφέρεις ότι αυτό το barcode άνοιξε λάθος προϊόν;',
  relinkDropYes: 'Ναι, ανάφερέ το',

  linkSentForCheck: 'Το barcode στάλθηκε για έλεγχο. Μόλις εγκριθεί, κάθε σκανάρισμα θα βρίσκει αυτό το προϊόν.',
  linkAppliedForAll: 'Στο εξής το barcode θα ανοίγει αυτό το προϊόν για όλους.',
  linkReportSent: 'Ευχαριστούμε. Στάλθηκε για έλεγχο· ως τότε το barcode μένει όπως είναι.',
  linkForgotten: 'Η πρόταση ανακλήθηκε. Το barcode δεν ανοίγει πια αυτό το προϊόν εδώ και δεν θα προταθεί για όλους.',
  linkWithdrawFailed: 'Η ανάκληση δεν έγινε. Έλεγξε τη σύνδεσή σου.',
  teachFailed: 'Το barcode δεν στάλθηκε. Το γεύμα σου καταγράφηκε.',
};

/** Telling the app which product a barcode stands for. */
export const teaching = { en, el };
