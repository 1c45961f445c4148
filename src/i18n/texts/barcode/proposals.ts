const en = {
  myProposalsTitle: 'What you sent',
};

const el: typeof en = {
  myProposalsTitle: 'Όσα έστειλες',
};

/** Teaching a barcode, and what became of what the user sent. */
export const proposals = { en, el };
