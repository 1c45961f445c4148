/**
 * Tells a person what became of the labels, barcodes and reports they sent, in English and Greek.
 * Each entry has a kind, and its state is waiting, approved or rejected. Supermarket tables have
 * approval and rejection sentences of their own, and an approved report is worded by its barcode,
 * because its effect is that the code stops opening a product. A rejection is built from two
 * parts: a phrase from the reasons group is passed into the sentence.
 */
const en = {
  myProposalsTitle: 'What you sent',
  myProposalsHint: 'Labels and barcodes sent to be checked',
  myProposalsBody:
    'A label or a barcode you send is checked before it changes anything for everyone. Your meals keep the numbers you logged either way.',
  myProposalsFailed: 'The list could not be loaded. Check your connection.',
  myProposalsEmpty: 'Nothing sent yet.',

  proposalKinds: {
    label: 'Label',
    link: 'Barcode',
    report: 'Not this product',
    shelf: 'Supermarket product’s table',
  },

  proposalWaiting: 'Waiting to be checked',
  proposalApproved: (name: string) => `“${name}” was checked and is now there for everyone.`,
  // The reason lands between a colon and a full stop, so the phrases in proposalReasons start in
  // lower case and carry no stop. “Feta” with the unreadable phrase gives “Feta” was not accepted:
  // the photo could not be read.
  proposalRejected: (name: string, reason: string) => `“${name}” was not accepted: ${reason}.`,
  proposalReportApproved: (barcode: string) =>
    `Your report was checked: barcode ${barcode} no longer opens that product.`,
  proposalShelfApproved: (name: string) =>
    `The nutrition table you sent for “${name}” was checked: everyone now sees its real values.`,
  // Both parameters are strings, so swapping the name and the reason would compile and produce a
  // nonsense sentence.
  proposalShelfRejected: (name: string, reason: string) =>
    `The nutrition table you sent for “${name}” was not accepted: ${reason}.`,
  proposalReasons: {
    wrongProduct: 'it is a different product',
    unreadable: 'the photo could not be read',
    numbers: 'the numbers do not match the pack',
    another: 'another answer for this barcode was approved',
    other: 'it could not be confirmed',
  },
};

/**
 * Greek reasons follow the same rule as the English ones, lower case and no full stop, because
 * they are inserted mid-sentence.
 */
const el: typeof en = {
  myProposalsTitle: 'Όσα έστειλες',
  myProposalsHint: 'Ετικέτες και barcode που στάλθηκαν για έλεγχο',
  myProposalsBody:
    'Κάθε ετικέτα ή barcode που στέλνεις ελέγχεται πριν αλλάξει κάτι για όλους. Τα γεύματά σου κρατούν έτσι κι αλλιώς τις τιμές που κατέγραψες.',
  myProposalsFailed: 'Η λίστα δεν φορτώθηκε. Έλεγξε τη σύνδεσή σου.',
  myProposalsEmpty: 'Δεν έχεις στείλει κάτι ακόμη.',

  proposalKinds: {
    label: 'Ετικέτα',
    link: 'Barcode',
    report: 'Δεν είναι αυτό το προϊόν',
    shelf: 'Πίνακας προϊόντος σούπερ μάρκετ',
  },

  proposalWaiting: 'Περιμένει έλεγχο',
  // The neuter article before the quoted name lets any product name stand unchanged, whatever its
  // own gender.
  proposalApproved: (name) => `Το «${name}» ελέγχθηκε και το έχουν πλέον όλοι.`,
  proposalRejected: (name, reason) => `Το «${name}» δεν έγινε δεκτό: ${reason}.`,
  proposalReportApproved: (barcode) =>
    `Η αναφορά σου ελέγχθηκε: το barcode ${barcode} δεν ανοίγει πια εκείνο το προϊόν.`,
  proposalShelfApproved: (name) =>
    `Ο πίνακας που έστειλες για το «${name}» ελέγχθηκε: όλοι βλέπουν πλέον τις πραγματικές διατροφικές τιμές του.`,
  // Here the subject is the table, a masculine noun, hence «δεκτός» where the general rejection
  // has «δεκτό».
  proposalShelfRejected: (name, reason) => `Ο πίνακας που έστειλες για το «${name}» δεν έγινε δεκτός: ${reason}.`,
  proposalReasons: {
    wrongProduct: 'είναι άλλο προϊόν',
    unreadable: 'η φωτογραφία δεν διαβαζόταν',
    numbers: 'οι τιμές δεν ταιριάζουν με τη συσκευασία',
    another: 'εγκρίθηκε άλλη πρόταση για αυτό το barcode',
    other: 'δεν μπόρεσε να επιβεβαιωθεί',
  },
};

/** What became of what the user sent. */
export const proposals = { en, el };
